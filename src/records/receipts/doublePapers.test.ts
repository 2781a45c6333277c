/*
 * Looks for papers that were issued twice: one number on several receipts, and one job settled by
 * more than one receipt or bill. Two small builders make the records, and each case changes only
 * the fields that matter to it.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'
import { findNumbersGivenTwice, findReceiptedTwice } from './doublePapers'

/**
 * The id is also the day of createdAt, so a lower id means an older paper. It has to be a single
 * digit to give a proper date.
 */
const receipt = (id: string, rapportId: string, fields: ReceiptRecord | object = {}) => ({
  ...{ id, rapportId, receiptNumber: 'QUT-002', createdAt: `2026-03-0${id}` },
  ...fields,
})

/**
 * Each bill covers two jobs, so it must be found by any of its jobs and not only by a sole one.
 */
const invoice = (id: string, fields: Partial<InvoiceRecord> = {}): InvoiceRecord => ({
  ...{ id, invoiceNumber: `RE-${id}`, jobIds: ['job', 'other'], totals: { gross: 100 } },
  ...fields,
})

// The papers go in as 2, 1 and come out oldest first. The receipt without a number forms no group,
// and once one of the pair is cancelled, the other is alone.
test('one number on papers of two devices is found until one is cancelled', () => {
  const numberOf = ({ receiptNumber }: ReceiptRecord) => receiptNumber
  const papers = [receipt('2', 'b'), receipt('1', 'a'), receipt('3', 'c', { receiptNumber: '' })]
  const [group, ...others] = findNumbersGivenTwice(papers, numberOf)
  expect(group).toMatchObject({ number: 'QUT-002', papers: [{ id: '1' }, { id: '2' }] })
  expect(others).toEqual([])
  const cancelled = receipt('2', 'b', { status: 'cancelled' as const })
  expect(findNumbersGivenTwice([cancelled, receipt('1', 'a')], numberOf)).toEqual([])
})

// It takes two papers to settle a job twice. The halves of a split count as one bill, which with
// the receipt still makes two; a credit note of 100 against a bill of 100 leaves the receipt
// alone.
test.each<[string, InvoiceRecord[], ReceiptRecord[], object[]]>([
  [
    'a receipt without reception and a bill of the office',
    [invoice('1')],
    [receipt('1', 'job')],
    [{ receipts: [{ id: '1' }], invoices: [{ id: '1' }] }],
  ],
  ['two receipts', [], [receipt('2', 'job'), receipt('1', 'job')], [{ receipts: [{}, {}] }]],
  [
    'both halves of a split once',
    [invoice('1', { splitPairInvoiceId: '2' }), invoice('2', { splitPairInvoiceId: '1' })],
    [receipt('1', 'job')],
    [{ invoices: [{ id: '1' }] }],
  ],
  ['nothing of another job', [invoice('1')], [receipt('1', 'third')], []],
  ['no cancelled bill', [invoice('1', { invoiceStatus: 'Storniert' })], [receipt('1', 'job')], []],
  [
    'no bill for a principal',
    [invoice('1', { invoiceSubType: 'sub_invoice' })],
    [receipt('1', 'job')],
    [],
  ],
  [
    'no bill that was credited in full',
    [
      invoice('1'),
      invoice('2', {
        invoiceType: 'credit_note',
        creditNoteForInvoiceId: '1',
        totals: { gross: 100 },
      }),
    ],
    [receipt('1', 'job')],
    [],
  ],
])('a job that is settled twice: %s', (_, invoices, receipts, found) => {
  expect(findReceiptedTwice(invoices, receipts)).toMatchObject(found)
  // The count is checked by itself, so that an empty expectation really means that no job was
  // found.
  expect(findReceiptedTwice(invoices, receipts)).toHaveLength(found.length)
})
