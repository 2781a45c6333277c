/*
 * Runs the rental jobs against an in-memory IndexedDB and checks the stored records and the
 * history. `lend` issues an agreement from shared values, `stored` reads it back, and `toldOf`
 * collects the summaries logged under an event name. The fake database is imported first because
 * it has to be in place before the storage modules load. Numbers such as MV-001 rely on each test
 * starting with fresh billing.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { attachTestFolder, freshBillingForEachTest } from '../../invoicing/testBilling'
import { loadRentalList } from '../../lists/rentalList'
import type { EstimateRecord } from '../../records/types/estimate'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { useSettings } from '../../storage/stores/settings'
import { toastManager } from '../../ui/toasts'
import type { RentalValues } from './buildRental'
import { cancelRental } from './cancelRental'
import { changeRental } from './changeRental'
import { issueRental } from './issueRental'
import { openRental } from './openRental'
import { recordReturn, undoReturn } from './recordReturn'
import { rentalTarget } from './rentalTarget'

const SETTINGS = {
  region: 'CH',
  vatRate: 8.1,
  mietfahrzeug: { excess: { vollkasko: 1000 }, included: { vollkasko: true } },
}
freshBillingForEachTest(SETTINGS)
// Puts back what a test spied on, such as the toasts or `console.warn`, so that it doesn't reach
// into the next one.
afterEach(() => vi.restoreAllMocks())

const JOB: EstimateRecord = {
  id: 'job',
  reportNumber: 'ARB-1',
  customerSnapshot: {
    company: 'Muster AG',
    salutation: 'mrs',
    firstName: 'Eva',
    surname: 'Muster',
    showContactPersonOnInvoice: false,
    billingAddress: { street: 'Seeweg 1', postalCode: '8000', city: 'Zürich' },
  },
}

const POLO = { make: 'VW', model: 'Polo', plate: 'ZH 1' }

/**
 * First and last day both count: 1 to 3 March is 3 days, and 3 × 80 gives 240 gross.
 */
const VALUES: RentalValues = {
  vehicleSnapshot: POLO,
  startDate: '2025-03-01',
  endDate: '2025-03-03',
  dailyRateGross: 80,
  termsSnapshot: 'Vollgetankt zurück',
  paymentMethod: 'invoice_renter',
  signature: 'Eva',
  signatureType: 'typed',
  signedBy: 'Eva Muster',
  place: 'Zürich',
}

/**
 * A key that is passed as undefined still overrides, so `{ endDate: undefined }` makes an open
 * end.
 */
const lend = (values: Partial<RentalValues> = {}) =>
  issueRental({ job: JOB }, { ...VALUES, ...values })

/**
 * The cast hides that an unknown id yields undefined.
 */
const stored = async (id: string) => (await db.rentalAgreements.get(id)) as RentalAgreementRecord

/**
 * `vi.mocked` only changes the type. `logActivity` must already be a mock, or there are no calls
 * to read.
 */
const toldOf = (name: string) =>
  vi
    .mocked(auditService.logActivity)
    .mock.calls.flatMap(([event]) => (event.eventName === name ? event.summary : []))

test('a new agreement knows renter, price and what was agreed on that day', async () => {
  const rental = await lend()
  // The rate is gross, so VAT is taken out of it: 240 holds 17.98 at 8.1 %, which is stored as 18
  // and leaves 222 net.
  expect(await stored(rental.id)).toMatchObject({
    rentalNumber: 'MV-001',
    rapportId: 'job',
    status: 'active',
    customerCompany: 'Muster AG',
    customerName: 'Frau Eva Muster',
    customerAddress: 'Seeweg 1\n8000 Zürich',
    days: 3,
    currency: 'CHF',
    netTotal: 222,
    vatAmount: 18,
    grossTotal: 240,
    excessSnapshot: { vollkasko: 1000 },
    includedSnapshot: { vollkasko: true },
  })
  // `\s` also matches a non-breaking space between currency and amount.
  expect(toldOf('mietvertrag_issued')).toEqual([
    expect.stringMatching(/^ARB-1: Mietvertrag erstellt MV-001 \(VW Polo · CHF\s240.00\)$/),
  ])
})

// Both totals are undefined rather than 0. The free car still has its 3 days; the open end has
// none.
test.each<[string, Partial<RentalValues>, object]>([
  ['an open end', { endDate: undefined }, { days: undefined, grossTotal: undefined }],
  ['a free car', { kostenlos: true, dailyRateGross: 0 }, { days: 3, grossTotal: undefined }],
])('%s has no price yet', async (_, values, amounts) => {
  const { id } = await lend(values)
  expect(await stored(id)).toMatchObject(amounts)
})

test('what was signed keeps its VAT, excess and price when another field is corrected', async () => {
  const opened = await lend()
  const told = vi.spyOn(toastManager, 'add')
  // The agreed end is 3 March, hence the toast about one day.
  await recordReturn(opened.id, '2025-03-04')
  expect(told.mock.calls[0]?.[0].title).toContain('1 Tag später zurück als vereinbart')
  // Other settings after signing: recalculating from them would show as 19 % or an excess of 2000.
  useSettings.setState({
    vatRate: 19,
    mietfahrzeug: { excess: { vollkasko: 2000 }, included: {} },
  })
  // `opened` was taken before the return was recorded. That `returnedAt` survives shows that the
  // change builds on the stored record, not on the copy passed in.
  await changeRental(opened, { ...VALUES, paymentMethod: 'cash' })
  const paid = await stored(opened.id)
  expect(paid).toMatchObject({
    paymentMethod: 'cash',
    returnedAt: '2025-03-04',
    vatRate: 8.1,
    vatAmount: 18,
    excessSnapshot: { vollkasko: 1000 },
  })
  // The payment method is not among the things a change is told about.
  expect(toldOf('mietvertrag_changed')).toEqual([])
  // The agreement is still signed, so another price is refused, and the stored record stays
  // exactly as it was.
  await expect(changeRental(paid, { ...VALUES, dailyRateGross: 99.9 })).rejects.toThrow(
    'anders, als der Kunde unterschrieben hat',
  )
  expect(await stored(opened.id)).toEqual(paid)

  const unsigned = { ...VALUES, signature: '', signatureType: 'none' } as const
  // The signature has to go first; only then can the period change. 5 days × 80 make 400, still at
  // the old VAT rate of 8.1.
  await changeRental(paid, unsigned)
  await changeRental(await stored(opened.id), { ...unsigned, endDate: '2025-03-05' })
  expect(await stored(opened.id)).toMatchObject({ days: 5, vatRate: 8.1, grossTotal: 400 })
  // One entry for two changes: removing the signature is not told, the new period and amount are.
  expect(toldOf('mietvertrag_changed')).toEqual([
    expect.stringMatching(/01\.03\.2025–03\.03\.2025 → .*CHF\s240\.00 → CHF\s400\.00/),
  ])
})

test('the next car is paid for as the last one, unless that was special to its customer', async () => {
  // `openRental` gets only the id, so the job must be in the database.
  await db.estimates.put(JOB)
  const proposed: (string | undefined)[] = []
  for (const paymentMethod of ['invoice_renter', 'other'] as const) {
    await lend({ paymentMethod, paymentMethodOther: 'Tausch' })
    // Loaded anew in each round, so that the list knows the agreement just issued before a payment
    // method is proposed.
    await loadRentalList('all')
    await openRental('job')
    proposed.push(rentalTarget.get()?.usualPayment)
    rentalTarget.close()
  }
  // 'other' with its text 'Tausch' belongs to that one customer, so the proposal falls back to
  // cash.
  expect(proposed).toEqual(['invoice_renter', 'cash'])
})

test('a name that was corrected in the job reaches the agreement with its next correction', async () => {
  const opened = await lend()
  // Company and salutation are gone too, so the renter is no longer 'Muster AG' and the name loses
  // its 'Frau'.
  await db.estimates.put({ ...JOB, customerSnapshot: { firstName: 'Eva', surname: 'Mustér' } })
  await changeRental(opened, { ...VALUES, place: 'Bern' })
  expect(await stored(opened.id)).toMatchObject({ customerName: 'Eva Mustér', grossTotal: 240 })
  expect(toldOf('mietvertrag_changed')).toEqual([expect.stringContaining('Muster AG → Eva Mustér')])
  // A job whose customer is empty must not wipe the name from the agreement.
  await db.estimates.update('job', { customerSnapshot: {} })
  await changeRental(await stored(opened.id), VALUES)
  expect(await stored(opened.id)).toMatchObject({ customerName: 'Eva Mustér' })
})

test('of a billed car neither period nor price changes, and it is neither cancelled nor reissued', async () => {
  const first = await lend()
  // The link runs from the invoice to the agreement here; `first` itself carries no `invoiceId`.
  await db.invoices.add({
    id: 'bill',
    invoiceNumber: 'RE-7',
    rentalAgreementId: first.id,
    createdAt: '2025',
    totals: { gross: 240 },
  })
  await expect(changeRental(first, { ...VALUES, dailyRateGross: 90 })).rejects.toThrow('RE-7')
  await expect(cancelRental(first.id, 'x')).rejects.toThrow('RE-7')
  await expect(issueRental({ job: JOB, reissueOf: first }, VALUES)).rejects.toThrow('RE-7')
  // Fields outside period and price stay open to correction, even when billed.
  await changeRental(first, { ...VALUES, place: 'Bern' })
  expect(await stored(first.id)).toMatchObject({ place: 'Bern', grossTotal: 240 })
  // The refused reissue must not leave a second agreement behind.
  expect(await db.rentalAgreements.count()).toBe(1)
})

test('a receipt that was cancelled holds up nothing, and its link goes', async () => {
  const { id } = await lend()
  await db.receipts.add({ id: 'paid', receiptNumber: 'QUT-1', status: 'active', createdAt: '2025' })
  // This time the agreement points to the receipt. While the receipt is active it blocks the
  // cancellation; once cancelled it no longer does.
  await db.rentalAgreements.update(id, { receiptId: 'paid' })
  await expect(cancelRental(id, 'x')).rejects.toThrow('QUT-1')
  await db.receipts.update('paid', { status: 'cancelled' })
  await cancelRental(id, ' Doppelt ')
  const cancelled = await stored(id)
  expect(cancelled).toMatchObject({ status: 'cancelled', cancellationReason: 'Doppelt' })
  // The key itself must be gone, not merely be undefined.
  expect(cancelled).not.toHaveProperty('receiptId')
  await expect(recordReturn(id, '2025-03-04')).rejects.toThrow('inzwischen')
  await expect(changeRental(cancelled, VALUES)).rejects.toThrow('inzwischen')
})

test('a new agreement takes the place of the old one, and the car stays returned', async () => {
  const old = await lend()
  await recordReturn(old.id, '2025-03-04')
  // The return was recorded on the old agreement and has to move to the new one, as the car is
  // back either way.
  const next = await issueRental({ job: JOB, reissueOf: old }, { ...VALUES, dailyRateGross: 70 })
  expect(next).toMatchObject({
    rentalNumber: 'MV-002',
    replacesRentalId: old.id,
    returnedAt: '2025-03-04',
  })
  expect(await stored(old.id)).toMatchObject({
    status: 'cancelled',
    cancellationReason: 'Neuausstellung',
    replacedByRentalId: next.id,
  })
  expect(toldOf('mietvertrag_cancelled')).toEqual(['ARB-1: Mietvertrag storniert MV-001 → MV-002'])
  // `old` is a copy from before and still says active, so the refusal has to come from what is
  // stored now.
  await expect(issueRental({ job: JOB, reissueOf: old }, VALUES)).rejects.toThrow('inzwischen')
  expect(await db.rentalAgreements.count()).toBe(2)
})

test('the return of a car can be taken back', async () => {
  const { id } = await lend()
  await recordReturn(id, '2025-03-04')
  await recordReturn(id, '2025-03-05')
  // Recording again replaces the day of return, while the agreed end stays untouched.
  expect(await stored(id)).toMatchObject({ returnedAt: '2025-03-05', endDate: '2025-03-03' })
  await undoReturn(id)
  // Undoing twice is harmless and is told only once.
  await undoReturn(id)
  expect(await stored(id)).not.toHaveProperty('returnedAt')
  expect(toldOf('mietvertrag_return_undone')).toHaveLength(1)
})

test('a number of another device is left to it', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  // The folder already holds MV-001 under a foreign id, although the local database knows nothing
  // of it.
  const files = new Map([['MV-001', { id: 'foreign' }]])
  await attachTestFolder({
    readRentalRecordFromVault: async ({ rentalNumber = '' }) => files.get(rentalNumber) ?? null,
    async mirrorRental(rental) {
      files.set(rental.rentalNumber ?? '', rental)
      return true
    },
  })
  expect(await lend()).toHaveProperty('rentalNumber', 'MV-002')
  // The foreign file must survive: skipping to MV-002 is only half of it, not overwriting MV-001
  // is the other.
  expect(files.get('MV-001')).toEqual({ id: 'foreign' })
})
