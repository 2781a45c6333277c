/*
 * Holds the two finders of billing mistakes to their verdicts: one number on several invoices, and
 * one job on several bills. The rows vary a shared fixture in just the fields that change the
 * outcome. The first two tables settle what counts as a group at all; the last two settle which
 * invoice stays and which are surplus.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../types/invoice'
import { findDoubleBilledJobs, findDuplicateInvoiceNumbers } from './duplicateInvoices'

/**
 * Two of these without further fields share both number and job, so they clash by number but are
 * no double billing, which needs different numbers.
 */
const invoice = (id: string, fields: Partial<InvoiceRecord> = {}): InvoiceRecord => ({
  id,
  invoiceNumber: 'RE-050',
  invoiceStatus: 'Rechnung erstellt',
  jobIds: ['job'],
  ...fields,
})
const sent = { emailSentAt: '2026-03-01T10:00:00Z' }
const cancelled = { invoiceStatus: 'Storniert' } as const

// The keeper is the earliest issued one, unless exactly one is with its customer: 'b' is then
// locked although only 'a' has an issue date. Halves pass only as a pair of two that name each
// other.
test.each<[string, InvoiceRecord[], object[]]>([
  [
    'two jobs',
    [
      invoice('late', { jobIds: ['b'], issuedAt: '2026-03-02' }),
      invoice('early', { issuedAt: '2026-03-01' }),
      invoice('never', { jobIds: ['c'] }),
    ],
    [{ kind: 'number_clash', defaultKeeperId: 'early', keeperLocked: false }],
  ],
  [
    'one job, one of them sent',
    [invoice('a', { issuedAt: '2026-03-01' }), invoice('b', sent)],
    [{ kind: 'same_job', defaultKeeperId: 'b', keeperLocked: true }],
  ],
  ['one of them cancelled', [invoice('a'), invoice('b', cancelled)], []],
  [
    'the halves of a split',
    [invoice('a', { splitPairInvoiceId: 'b' }), invoice('b', { splitPairInvoiceId: 'a' })],
    [],
  ],
  ['drafts', [invoice('a', { invoiceNumber: '' }), invoice('b', { invoiceNumber: '' })], []],
])('a number given twice: %s', (_name, invoices, groups) => {
  expect(findDuplicateInvoiceNumbers(invoices)).toMatchObject(groups)
  expect(findDuplicateInvoiceNumbers(invoices)).toHaveLength(groups.length)
})

/**
 * Halves naming each other count as one bill. Their line has no jobId, so the label comes from
 * invoiceGroupJobLabel.
 */
const half = (id: string, splitPairInvoiceId: string, invoiceNumber: string) =>
  invoice(id, { splitPairInvoiceId, invoiceNumber, lines: [{ reportNumber: 'ARB-2' }] })

/**
 * RE-9 comes before RE-10 and RE-050 by its number; as plain text it would come last.
 */
const re9 = { invoiceNumber: 'RE-9', lines: [{ reportNumber: 'ARB-2' }] }

// Expected are the first invoices of each bill, in order of number: RE-7A, RE-7B, RE-8A and RE-8B
// make the bills [a, b] and [c, d], hence 'a' and 'c'. Once every bill is with a customer, nothing
// is reported.
test.each<[string, InvoiceRecord[], string[]]>([
  ['not sent yet', [invoice('b', { invoiceNumber: 'RE-10' }), invoice('a', re9)], ['a', 'b']],
  ['one of them sent', [invoice('b', sent), invoice('a', re9)], ['a', 'b']],
  ['both of them sent', [invoice('b', sent), invoice('a', { ...re9, ...sent })], []],
  [
    'one of them with another job',
    [invoice('b', { jobIds: ['job', 'other'] }), invoice('a', re9)],
    ['a', 'b'],
  ],
  [
    'one of them credited in full',
    [
      invoice('b', { totals: { gross: 100 } }),
      invoice('a', re9),
      invoice('credit', {
        invoiceType: 'credit_note',
        creditNoteForInvoiceId: 'b',
        totals: { gross: 100 },
      }),
    ],
    [],
  ],
  [
    'one in the place of the other',
    [invoice('b', { replacesInvoiceId: 'a' }), invoice('a', re9)],
    [],
  ],
  ['cancelled', [invoice('b', cancelled), invoice('a', re9)], []],
  ['by hand, without a job', [invoice('b', { jobIds: [] }), invoice('a', { jobIds: [] })], []],
  ['under one number', [invoice('b'), invoice('a')], []],
  ['to insurer and customer', [half('b', 'a', 'RE-7B'), half('a', 'b', 'RE-7A')], []],
  [
    'to insurer and customer on two devices',
    [
      half('d', 'c', 'RE-8B'),
      half('b', 'a', 'RE-7B'),
      half('a', 'b', 'RE-7A'),
      half('c', 'd', 'RE-8A'),
    ],
    ['a', 'c'],
  ],
  [
    'to insurer and customer, and once more over everything',
    [half('b', 'a', 'RE-7B'), half('a', 'b', 'RE-7A'), invoice('all', re9)],
    ['a', 'all'],
  ],
])('a job billed twice: %s', (_name, invoices, ids) => {
  const [group] = findDoubleBilledJobs(invoices)
  expect(group?.invoices.map(({ id }) => id) ?? []).toEqual(ids)
  expect(group?.jobLabel).toBe(ids.length > 0 ? 'ARB-2' : undefined)
})

test.each<[string, Partial<InvoiceRecord>, string]>([
  ['the first one', {}, 'a'],
  ['the one that has gone out', sent, 'b'],
  ['the one that is paid', { payments: [{ id: 'p', amount: 100 }] }, 'b'],
])('of two bills for one job, %s is to stay', (_, fields, kept) => {
  const bills = [invoice('a', re9), invoice('b', { ...fields, invoiceNumber: 'RE-10' })]
  expect(findDoubleBilledJobs(bills)).toMatchObject([{ defaultKeeperId: kept }])
  // Both carry RE-050 here, so the other finder has to choose the same keeper.
  const clash = [invoice('a', { issuedAt: '2026-03-01' }), invoice('b', fields)]
  expect(findDuplicateInvoiceNumbers(clash)).toMatchObject([{ defaultKeeperId: kept }])
})

// Payment and delivery decide first, then the number of jobs, then the clashes. In the first row
// both bill one job, but RE-9 clashes once and RE-10 never, so 'b' stays.
test.each<[string, Partial<InvoiceRecord>, string, string[]]>([
  ['goes', {}, 'b', ['a']],
  ['stays when its customer has it', sent, 'a', ['b']],
  ['stays when it bills another job too', { jobIds: ['job', 'third'] }, 'a', ['b']],
])(
  'of two bills for one job, the one whose number another job has too %s',
  (_, fields, kept, surplus) => {
    // Shares the number of 'a' but not its job, so it makes RE-9 a clash without joining the
    // group.
    const other = invoice('other', { jobIds: ['other'], invoiceNumber: 'RE-9' })
    const bills = [
      invoice('a', { ...re9, ...fields }),
      invoice('b', { invoiceNumber: 'RE-10' }),
      other,
    ]
    const [group] = findDoubleBilledJobs(bills)
    expect(group?.defaultKeeperId).toBe(kept)
    expect(group?.surplus.map(({ id }) => id)).toEqual(surplus)
  },
)
