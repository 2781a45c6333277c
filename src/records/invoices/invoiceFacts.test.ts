/*
 * Checks how invoices are ordered by issue time and by number, how credit notes are signed and how
 * the jobs of a group are named. The records hold few fields, so that a missing one is itself a
 * case.
 */
import { expect, test } from 'vitest'
import {
  compareInvoiceNumbers,
  firstOtherNumberedInvoice,
  invoiceGroupJobLabel,
  isCreditNote,
  pickEarliestIssuedInvoice,
  signedInvoiceGross,
} from './invoiceFacts'

test('the earliest issued invoice, then the smaller id', () => {
  const unissued = { id: 'a' }
  const yesterday = { id: 'c', issuedAt: '2025-01-01T10:00:00Z' }
  const sameTime = { ...yesterday, id: 'b' }
  expect(pickEarliestIssuedInvoice([unissued, yesterday])).toBe(yesterday)
  // Both have the same time, so the smaller id wins although it stands last.
  expect(pickEarliestIssuedInvoice([yesterday, unissued, sameTime])).toBe(sameTime)
  expect(pickEarliestIssuedInvoice([{ id: 'z' }, unissued])).toBe(unissued)
})

test('numbers sort by value, and a deleted invoice is followed by the first that is left', () => {
  expect(['RE-10', 're-9', 'RE-9a'].sort(compareInvoiceNumbers)).toEqual(['re-9', 'RE-9a', 'RE-10'])
  const invoices = [{ id: 'a', invoiceNumber: 'R1' }, { id: 'b' }, { id: 'c', invoiceNumber: 'R3' }]
  const more = [...invoices, { id: 'd', invoiceNumber: 'R2' }]
  // R2 comes before R3 whatever the order of the list, and 'b' is passed over for want of a
  // number.
  expect(firstOtherNumberedInvoice(more, 'a')?.id).toBe('d')
  expect(firstOtherNumberedInvoice(invoices.slice(0, 2), 'a')).toBeUndefined()
})

test('only the type makes the amount of a credit note negative', () => {
  const linked = { id: 'a', creditNoteForInvoiceId: 'b', totals: { gross: 5 } }
  expect(isCreditNote(linked)).toBe(true)
  expect(signedInvoiceGross(linked)).toBe(5)
  expect(signedInvoiceGross({ ...linked, invoiceType: 'credit_note' })).toBe(-5)
})

test.each([
  [[{ reportNumber: ' ARB-2 ' }, { reportNumber: 'ARB-1' }, {}], 'rpt:x', 'ARB-1, ARB-2'],
  [[], 'sub:rpt:ARB-1|ARB-2', 'ARB-1, ARB-2'],
  [[], 'ids:1|2', ''],
])('lines %j and the signature %s name the jobs %j', (lines, signature, label) => {
  // The draft has no lines, so the next invoice names the jobs, trimmed and sorted. The signature
  // 'rpt:x' is read only if no invoice has a number.
  expect(invoiceGroupJobLabel([{ id: 'draft' }, { id: 'a', lines }], signature)).toBe(label)
})
