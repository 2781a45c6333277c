/*
 * Runs pickRentalForSplitInvoice over one rental at a time, each case changing a single base
 * rental and a context that fit together. The expected reason is null where the car can be billed;
 * otherwise it names the check that stops it. The last test passes several cars, to fix which one
 * is picked and how the rest are counted.
 */
import { expect, test } from 'vitest'
import type { RentalAgreementRecord } from '../types/rental'
import { pickRentalForSplitInvoice, type RentalPickContext } from './pickRental'
import type { RentalReason } from './rentalBilling'

const rental: RentalAgreementRecord = {
  id: 'car',
  status: 'active',
  createdAt: '2025-06-01T08:00:00Z',
  endDate: '2025-06-03',
  currency: 'CHF',
  vatRate: 8.1,
  netTotal: 222,
  vatAmount: 18,
  grossTotal: 240,
}

const context: RentalPickContext = {
  splitCurrency: 'CHF',
  effectiveSplitVatRate: 8.1,
  jobVatExempt: false,
  pairInvoiceIds: [undefined],
}

/**
 * A rental with a start and a daily rate but neither end nor total. It becomes billable only
 * through endWithReturn, because rentalSplitIneligibility refuses an empty end.
 */
const OPEN = { endDate: '', startDate: '2025-06-01', dailyRateGross: 80, grossTotal: undefined }

const draft = { invoiceId: 'draft', rentalAgreementId: 'car' }
const receipt = { receiptId: 'q', rentalAgreementId: 'car' }

type Case = [
  reason: RentalReason | null,
  rental: Partial<RentalAgreementRecord>,
  context?: Partial<RentalPickContext>,
]

// The base rental passes every check, so a reason comes from the change alone. Where two apply,
// the earlier check wins: cancelled and kostenlos together give 'cancelled'.
test.each<Case>([
  [null, {}],
  ['cancelled', { status: 'cancelled', kostenlos: true }],
  ['kostenlos', { kostenlos: true }],
  ['billed_by_this_split', { invoiceId: 'own' }, { pairInvoiceIds: ['own'] }],
  ['draft_pending', { invoiceId: 'draft' }, { invoiceScan: [draft] }],
  ['already_invoiced', { invoiceId: 'gone' }, { invoiceScan: [draft] }],
  ['billed_by_receipt', {}, { receiptScan: [receipt] }],
  [null, {}, { receiptScan: [{ ...receipt, cancelled: true }] }],
  ['draft_pending', {}, { invoiceScan: [draft] }],
  ['open_ended', { endDate: '', grossTotal: undefined }],
  [null, { ...OPEN, returnedAt: '2025-06-03' }],
  ['zero_amount', { grossTotal: 0 }],
  ['currency_mismatch', { currency: 'EUR' }],
  ['vat_rate_mismatch', {}, { effectiveSplitVatRate: 0 }],
  ['vat_exempt_job', {}, { jobVatExempt: true }],
])('%s: %o, %o', (reason, change, other) => {
  const { pick, candidates } = pickRentalForSplitInvoice([{ ...rental, ...change }], {
    ...context,
    ...other,
  })
  expect(candidates[0]?.reason).toBe(reason)
  expect(pick?.id).toBe(reason ? undefined : 'car')
})

test('of several cars the newest is billed, and the others are counted', () => {
  const newer = { ...rental, id: 'newer', createdAt: '2025-06-02T08:00:00Z' }
  // Three cars are eligible and one is picked, so 2 are left over.
  const result = pickRentalForSplitInvoice([rental, newer, { ...rental, id: 'third' }], context)
  expect([result.pick?.id, result.extraEligibleCount]).toEqual(['newer', 2])
})
