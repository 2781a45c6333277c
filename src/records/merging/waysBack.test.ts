/*
 * Checks that the links back to invoices, receipts and successors are worked out from the papers
 * that name a record. The given invoices are laid beside fixed receipts and rental agreements, and
 * only the id 'deleted' counts as deleted. Each test hands a record to the function for its kind
 * and compares the links that come out.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import { findWaysBack } from './waysBack'

const bill = (id: string, fields: Partial<InvoiceRecord> = {}): InvoiceRecord => ({
  id,
  invoiceNumber: `RE-${id}`,
  jobIds: ['job'],
  ...fields,
})

/**
 * The cancelled receipt sorts before the live one by id, so it would be linked if it weren't left
 * out.
 */
const linksOf = (invoices: readonly InvoiceRecord[]) =>
  findWaysBack(
    {
      invoices,
      receipts: [
        { id: 'cancelled', rapportId: 'job', status: 'cancelled' },
        { id: 'receipt', rapportId: 'job', rentalAgreementId: 'rental' },
      ],
      rentalAgreements: [{ id: 'rental' }, { id: 'new', replacesRentalId: 'rental' }],
    },
    (id) => id === 'deleted',
  )

// RE-1 goes before RE-2 whatever the order of the list. The id 'unknown' is neither stored nor
// deleted, so it stays although RE-1 bills the job.
test.each<[string, string | undefined, InvoiceRecord[], string | undefined]>([
  ['an invoice that was deleted elsewhere', 'deleted', [], undefined],
  ['one that is on the way', 'unknown', [bill('1')], 'unknown'],
  ['one of two that bill it', 'deleted', [bill('2'), bill('1')], '1'],
  ['one that was cancelled', '1', [bill('1', { invoiceStatus: 'Storniert' })], undefined],
  ['a draft', undefined, [bill('1', { invoiceNumber: '' })], undefined],
  [
    'nothing, though an older one bills it',
    undefined,
    [bill('1', { jobIds: [], estimateId: 'job' })],
    '1',
  ],
  ['an old one that names no job', '1', [bill('1', { jobIds: undefined })], '1'],
])('a job that names %s', (_, invoiceId, invoices, expected) => {
  const job: EstimateRecord = { id: 'job', status: 'Erledigt', invoiceId, quittungId: 'receipt' }
  const linked = linksOf(invoices).estimates(job)
  expect(linked).toEqual({ ...job, invoiceId: expected })
  // The very same object must come back: once the links are right, a second run has nothing to
  // set.
  expect(linksOf(invoices).estimates(linked)).toBe(linked)
})

test('credited, replaced and billed papers name what credits, replaces and bills them', () => {
  const credit = bill('credit', { jobIds: [], creditNoteForInvoiceId: '1' })
  const draft = bill('draft', { invoiceNumber: '', replacesInvoiceId: '1' })
  const rented = bill('2', { jobIds: [], rentalAgreementId: 'rental' })
  const links = linksOf([bill('1'), credit, draft, rented])
  // The dead link gives way to the draft, whose empty number is carried over as it is.
  expect(links.invoices(bill('1', { replacedByInvoiceId: 'deleted' }))).toEqual({
    ...bill('1'),
    creditedByInvoiceId: 'credit',
    creditedByInvoiceNumber: 'RE-credit',
    replacedByInvoiceId: 'draft',
    replacedByInvoiceNumber: '',
  })
  expect(links.rentalAgreements({ id: 'rental' })).toEqual({
    id: 'rental',
    invoiceId: '2',
    receiptId: 'receipt',
    replacedByRentalId: 'new',
  })
})

test('of a split, the car names the half that bills more of it', () => {
  const half = (id: string, splitPairInvoiceId: string, rentalBilledAmount: number) =>
    bill(id, {
      jobIds: [],
      rentalAgreementId: 'rental',
      splitPairInvoiceId,
      customerSnapshot: { rentalBilledAmount },
    })
  const billOf = (...shares: [number, number]) =>
    linksOf([half('A', 'B', shares[0]), half('B', 'A', shares[1])]).rentalAgreements({
      id: 'rental',
    }).invoiceId
  // A sorts first. At 18 against 222 its pair B bills more and takes its place; at 222 against 18
  // A stays. At 0 and 240 A drops out beforehand, and at 0 and 0 both do.
  expect([billOf(18, 222), billOf(222, 18), billOf(0, 240), billOf(0, 0)]).toEqual([
    'B',
    'A',
    'B',
    undefined,
  ])
})
