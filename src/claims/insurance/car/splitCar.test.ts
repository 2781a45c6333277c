/*
 * Runs the checks before a split and the description after it against an in-memory database, with
 * real invoices and only the dialog replaced. Each test stores a job and its agreements, splits or
 * confirms, then changes the stored rows and looks at what the user would be told. The texts are
 * compared with the German table.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../../dialogs/confirm'
import { readSplitCars, readSplitFacts } from '../../../invoicing/split/readSplitFacts'
import { SPLIT_CAR, splitAsShown, splitJob } from '../../../invoicing/split/testSplit'
import { cancelInvoice } from '../../../invoicing/takingBack/cancelInvoice'
import { createCreditNote } from '../../../invoicing/takingBack/createCreditNote'
import { freshBillingForEachTest } from '../../../invoicing/testBilling'
import { de } from '../../../locales/de'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { db } from '../../../storage/database'
import { confirmSplitCar } from './confirmSplitCar'
import { describeBilledCar } from './describeBilledCar'

// Stands in for the dialog, so the answers are set by the tests and the messages can be read back.
vi.mock('../../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
freshBillingForEachTest({ region: 'CH', vatRate: 8.1, mietfahrzeug: { enabled: true } })
// Answers yes unless a test says otherwise; the reset also drops the calls that an earlier test
// left behind.
beforeEach(() => {
  vi.mocked(showConfirm).mockReset().mockResolvedValue(true)
})

const COMPANY = { vatMode: 'company_full_deduction', selbstbehalt: 200 } as const

/** Amounts stay on one line. */
const plain = (text: string) => text.replace(/\u00a0/g, ' ')

/**
 * Reads everything anew from the database on each call, so a change made just before is seen. The
 * ids of the case's own invoices go along, as they do when the dialog reads its cars.
 */
async function describe() {
  const facts = await readSplitFacts('job')
  const { insuranceInvoice, customerInvoice } = facts.billing
  const ids = [insuranceInvoice, customerInvoice].flatMap((invoice) => invoice?.id ?? [])
  const cars = await readSplitCars(facts.job, facts.price, ids)
  const { summary, warnings } = describeBilledCar(facts, cars, de.t, 'CH')
  return { summary: plain(summary), warnings }
}

test('a billed car says who pays it, and what has changed since', async () => {
  await db.estimates.add(splitJob(1081))
  await db.rentalAgreements.add(SPLIT_CAR)
  const [insurance] = await splitAsShown(COMPANY, 'insurance')
  // At 8.1% the net of 300.00 carries 24.30 of VAT, together 324.30.
  expect(await describe()).toEqual({
    summary:
      'Ersatzwagen (Mietvertrag MV-1) CHF 324.30 verrechnet: Versicherung CHF 300.00 (netto), Kunde CHF 24.30 (MwSt)',
    warnings: [],
  })
  // The changes add up: each call keeps what the one before has written to the agreement.
  const change = async (fields: Partial<RentalAgreementRecord>) => {
    await db.rentalAgreements.update('car', fields)
    return (await describe()).warnings
  }
  expect(await change({ grossTotal: 400 })).toEqual([de.t.insuranceRentalSnapshotMismatchWarning])
  await createCreditNote(insurance?.id ?? '', { reason: 'Kulanz' })
  // Putting the total back to 324.30 removes the mismatch, so only the warning that follows from
  // the credit note is left.
  expect(await change({ grossTotal: 324.3 })).toEqual([de.t.insuranceRentalVatSliverWarning])
  // An id that belongs to neither bill also takes away the amounts for the VAT check, hence one
  // warning and not two.
  expect(await change({ invoiceId: 'x' })).toEqual([de.t.insuranceRentalForeignInvoiceWarning])
})

test('a car that stayed out is still to be billed, and free again after a cancellation', async () => {
  await db.estimates.add(splitJob(1081))
  await db.rentalAgreements.bulkAdd([
    { ...SPLIT_CAR, paymentMethod: 'invoice_renter' },
    { ...SPLIT_CAR, id: 'paid', rentalNumber: 'MV-2', paymentMethod: 'cash' },
  ])
  // No payer for the car is given here, so the split bills the repair alone.
  const [insurance] = await splitAsShown(COMPANY)
  // MV-2 is paid in cash and is therefore not reported as waiting for a bill.
  expect(await describe()).toEqual({
    summary: de.t.insuranceRentalNotBilledSummary,
    warnings: [`MV-1: ${de.t.insuranceRentalNotBilledYetHint}`],
  })
  await cancelInvoice(insurance?.id ?? '', 'Falsch', 'nothing')
  const facts = await readSplitFacts('job')
  const { pick } = await readSplitCars(facts.job, facts.price, [])
  expect(pick?.id).toBe('car')
})

test('before a split the user hears of a newer agreement and of a car in the report', async () => {
  const parkSurcharges = [{ type: 'Ersatzwagen', priceCHF: 120 }]
  await db.estimates.add(splitJob(1081, { estimatePayload: { parkSurcharges } }))
  await db.rentalAgreements.bulkAdd([
    { ...SPLIT_CAR, createdAt: '2026-03-01' },
    { ...SPLIT_CAR, id: 'newer', rentalNumber: 'MV-2', createdAt: '2026-03-02' },
  ])
  const facts = await readSplitFacts('job')
  const confirm = () => confirmSplitCar(facts, { agreementId: 'car', billedTo: 'customer' })
  expect(await confirm()).toMatchObject({ agreementId: 'car', parkSurchargeOverride: true })
  // The order counts: first the newer agreement, then the surcharge.
  expect(vi.mocked(showConfirm).mock.calls.map(([{ message }]) => plain(message))).toEqual([
    expect.stringContaining('MV-1 ist nicht mehr die neueste'),
    expect.stringContaining('(CHF 120.00). Mietvertrag MV-1 (CHF 324.30)'),
  ])
  vi.mocked(showConfirm).mockResolvedValue(false)
  expect(await confirm()).toBe('refused')
  // The dialog would still answer no, yet the call throws, because eligibility is looked at before
  // any question.
  await db.rentalAgreements.update('car', { status: 'cancelled' })
  await expect(confirm()).rejects.toThrow('nicht mehr verrechenbar')
})
