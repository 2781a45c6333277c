/*
 * Checks how a replacement car gets onto the invoice of its job and how the link between the two
 * follows the life of that invoice. The tests store a job and rental agreements in an in-memory
 * IndexedDB, bill, issue, credit or cancel, and then read invoiceId on the agreement. That field
 * is the shared state throughout: it names the invoice that bills the car, and is gone when the
 * car is free. Reasons for leaving a car out are read from the calls to the audit log.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { AppSettings } from '../../records/types/settings'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { useSettings } from '../../storage/stores/settings'
import { renumberDuplicateInvoice } from '../duplicates/renumberDuplicateInvoice'
import { createInvoiceFromJobs } from '../fromJobs/createInvoice'
import { issueInvoice } from '../issuing/issueInvoice'
import { cancelInvoice } from '../takingBack/cancelInvoice'
import { createCreditNote } from '../takingBack/createCreditNote'
import { freshBillingForEachTest } from '../testBilling'

const SETTINGS: AppSettings = { region: 'CH', vatRate: 8.1, mietfahrzeug: { enabled: true } }
freshBillingForEachTest(SETTINGS)
afterEach(() => vi.restoreAllMocks())

/** A tariff that this release doesn't know is billed at the stored total. */
const job = (id: string, net: number, payload: EstimateRecord['estimatePayload'] = {}) => ({
  id,
  reportNumber: `ARB-${id}`,
  status: 'Erledigt' as const,
  totalCHF: net,
  customerSnapshot: { company: 'Garage Keller', country: 'CH' },
  estimatePayload: {
    documentType: 'arbeitsrapport' as const,
    customerId: 'keller',
    profileId: 'tariff-2040',
    mwstRateUsed: 0,
    ...payload,
  },
})

/**
 * The amounts fit together: 3 days at 80 gross are 240, which is 222 net and 18 VAT. The id sets
 * the day of creation, so a higher digit means a newer agreement, and it has to be a single digit.
 */
const rental = (
  id: string,
  fields: Partial<RentalAgreementRecord> = {},
): RentalAgreementRecord => ({
  id,
  rentalNumber: `MV-${id}`,
  rapportId: '1',
  rapportNumber: 'ARB-1',
  status: 'active',
  createdAt: `2025-03-0${id}`,
  startDate: '2025-03-01',
  endDate: '2025-03-03',
  days: 3,
  paymentMethod: 'invoice_renter',
  currency: 'CHF',
  vatRate: 8.1,
  dailyRateGross: 80,
  netTotal: 222,
  vatAmount: 18,
  grossTotal: 240,
  ...fields,
})

const linkOf = async (id: string) => (await db.rentalAgreements.get(id))?.invoiceId

/**
 * Collects "number reason" for each car that was skipped, in the order of the calls. vi.mocked
 * changes only the type, so logActivity has to be a mock already when this runs.
 */
const skips = () =>
  vi
    .mocked(auditService.logActivity)
    .mock.calls.flatMap(([{ eventName, metadata }]) =>
      eventName === 'mietvertrag_auto_bill_skipped'
        ? `${metadata?.rentalNumber} ${metadata?.reason}`
        : [],
    )

/**
 * Fails at once when no invoice comes back, so that the tests can use the result without checking
 * it.
 */
async function billJob() {
  const invoice = await createInvoiceFromJobs(['1'])
  if (!invoice) throw new Error('not billed')
  return invoice
}

const GERMANY: AppSettings = { ...SETTINGS, region: 'DE', vatRate: 19 }
/**
 * The VAT is one cent below 19 % of the net amount, which would round to 15.97. This shows whether
 * the stored amount is used or a new one is worked out.
 */
const EUROS = { currency: 'EUR', vatRate: 19, netTotal: 84.03, vatAmount: 15.96, grossTotal: 99.99 }
/**
 * No end and no totals, but a day of return: the 1st to the 3rd of March are 3 days at 80, so the
 * same 240 as with an agreed end.
 */
const OPEN = {
  endDate: undefined,
  days: undefined,
  netTotal: undefined,
  vatAmount: undefined,
  grossTotal: undefined,
  returnedAt: '2025-03-03',
}
const CENTS = { netTotal: 23.15, vatAmount: 1.85, grossTotal: 25 }

// The numbers are net, VAT and gross. For job and car, 365.40 and 222 make 587.40; the VAT is
// 29.60 for the job and the fixed 18 for the car, so 47.60. In euros 19 and 15.96 make 34.96,
// where 19 % of the whole 184.03 would round to 34.97.
test.each<[string, AppSettings, number, Partial<RentalAgreementRecord>, number[]]>([
  ['job and car', SETTINGS, 365.4, {}, [587.4, 47.6, 635]],
  ['a car without an agreed end', SETTINGS, 365.4, OPEN, [587.4, 47.6, 635]],
  ['the VAT of the car is fixed', SETTINGS, 100, CENTS, [123.15, 9.95, 133.1]],
  ['euros', GERMANY, 100, EUROS, [184.03, 34.96, 218.99]],
])('%s', async (_, settings, net, fields, [netTotal, vatAmount, gross]) => {
  useSettings.setState(settings, true)
  await db.estimates.add({ ...job('1', net), region: settings.region ?? 'CH' })
  await db.rentalAgreements.add(rental('1', fields))
  const invoice = await billJob()
  expect(invoice).toMatchObject({
    totals: { netTotal, vatAmount, gross },
    lines: [{ reportNumber: 'ARB-1' }, { reportNumber: 'RENTAL' }],
    customerSnapshot: { rentalNumber: 'MV-1' },
  })
  // The link has to go both ways: the invoice names the rental, and the agreement holds the id of
  // the invoice.
  expect(await linkOf('1')).toBe(invoice.id)
})

test('the newest car is billed, and of the others is said why they are not', async () => {
  await db.estimates.add(job('1', 100))
  // The third to the seventh are newer than the second, but each has one field that rules it out.
  // So the second is the newest that can be billed.
  await db.rentalAgreements.bulkAdd([
    rental('1'),
    rental('2'),
    rental('3', { endDate: undefined }),
    rental('4', { currency: 'EUR' }),
    rental('5', { paymentMethod: 'cash' }),
    rental('6', { kostenlos: true }),
    rental('7', { status: 'cancelled' }),
  ])
  expect(await billJob()).toMatchObject({ rentalAgreementId: '2' })
  // Only the open end and the other currency are logged. The older car, the one paid in cash, the
  // free one and the cancelled one leave no entry.
  expect(skips()).toEqual(['MV-3 open_ended', 'MV-4 currency_mismatch'])
})

test('a surcharge has the car in its price already', async () => {
  // The surcharge has a price of 0, so its mere presence keeps the car off the invoice.
  const parkSurcharges = [{ type: 'Ersatzwagen', priceCHF: 0, days: 2 }]
  await db.estimates.add(job('1', 100, { parkSurcharges }))
  await db.rentalAgreements.add(rental('1'))
  expect(await billJob()).not.toHaveProperty('rentalAgreementId')
  expect(skips()).toEqual(['MV-1 park_surcharge'])
})

test('an invoice for several jobs takes no car along, and says how many wait', async () => {
  await db.estimates.bulkAdd([job('1', 100), job('2', 100)])
  await db.rentalAgreements.bulkAdd([rental('1'), rental('2', { rapportId: '2' })])
  // Both cars could be billed with their own job alone; together each is logged with the reason
  // "batch".
  expect(await createInvoiceFromJobs(['1', '2'])).not.toHaveProperty('rentalAgreementId')
  expect(skips()).toEqual(['MV-1 batch', 'MV-2 batch'])
})

test('cancelled, the car is free again; the invoice in its place bills the same one', async () => {
  await db.estimates.add(job('1', 100))
  await db.rentalAgreements.add(rental('1'))
  const first = await billJob()
  // This agreement is newer than the billed one. If the replacement simply looked for the newest
  // car, it would take this one.
  await db.rentalAgreements.add(rental('2'))
  await cancelInvoice(first.id, 'Falsch', 'replace')
  const [second] = await db.invoices.where('invoiceNumber').equals('RE-002').toArray()
  expect(second).toMatchObject({ rentalAgreementId: '1' })
  expect(await linkOf('1')).toBe(second?.id)
  // Without a replacement, the field itself has to disappear from the agreement.
  await cancelInvoice(second?.id ?? '', 'Falsch', 'nothing')
  expect(await db.rentalAgreements.get('1')).not.toHaveProperty('invoiceId')
})

test('whoever has paid for a lent car alone has paid its next bill, with or without the job', async () => {
  // Both invoices bill the car without a job. The first has a number and is paid in full, the
  // second is still a draft.
  const bill = { rentalAgreementId: '1', jobIds: [], totals: { gross: 240 }, currency: 'CHF' }
  const paid = { invoiceNumber: 'RE-007', actualPaymentAmount: 240 }
  await db.estimates.add(job('1', 100))
  await db.rentalAgreements.add(rental('1', { invoiceId: 'first' }))
  await db.invoices.bulkAdd([
    { ...bill, ...paid, id: 'first' },
    { ...bill, id: 'second', invoiceNumber: '' },
  ])
  await cancelInvoice('first', 'Falsch', 'nothing')
  // The payment moves when the next bill is issued: the draft then has the 240, and the cancelled
  // invoice has 0 left, so the money isn't counted twice.
  await issueInvoice('second')
  expect(await db.invoices.get('second')).toMatchObject({ actualPaymentAmount: 240 })
  expect(await db.invoices.get('first')).toMatchObject({ actualPaymentAmount: 0 })
  await cancelInvoice('second', 'Falsch', 'nothing')
  // The same 240 move on once more, now to an invoice for job and car together.
  expect(await billJob()).toMatchObject({ rentalAgreementId: '1', actualPaymentAmount: 240 })
})

test('only a credit note for all of it frees the car, and without it the car is billed again', async () => {
  await db.estimates.add(job('1', 100))
  await db.rentalAgreements.add(rental('1'))
  const invoice = await billJob()
  // 240 is just the gross price of the car, out of 348.10 for the whole invoice. Even so, a credit
  // for a part leaves the link in place.
  const part = await createCreditNote(invoice.id, { reason: 'Kulanz', partialGross: 240 })
  expect(await linkOf('1')).toBe(invoice.id)
  // The partial credit has to go first, so that the next credit note covers the whole invoice.
  await cancelInvoice(part.id, 'Falsch', 'nothing')
  const whole = await createCreditNote(invoice.id, { reason: 'Kulanz' })
  expect(await linkOf('1')).toBeUndefined()

  // A receipt now bills the freed car. Cancelling the credit note would bill it a second time, so
  // it is refused with the number of that receipt.
  await db.receipts.add({ id: 'q', receiptNumber: 'QUT-1', rapportId: '1', rentalAgreementId: '1' })
  await expect(cancelInvoice(whole.id, 'Falsch', 'nothing')).rejects.toThrow('QUT-1')
  await db.receipts.clear()
  await cancelInvoice(whole.id, 'Falsch', 'nothing')
  // Once the receipt is gone, the original invoice takes its car back.
  expect(await linkOf('1')).toBe(invoice.id)
})

test.each<[string, Partial<RentalAgreementRecord>]>([
  ['was billed by another document', { invoiceId: 'other' }],
  ['has another price', { netTotal: 300 }],
  ['was cancelled', { status: 'cancelled' }],
])('a draft that a crash has left is not issued when its car %s', async (_, fields) => {
  await db.estimates.add(job('1', 100))
  await db.rentalAgreements.add(rental('1'))
  const { id, invoiceNumber } = await billJob()
  // Rebuilds what a crash leaves behind: the invoice has no number, and neither job nor car is
  // linked to it.
  await db.invoices.update(id, { invoiceNumber: '' })
  await db.estimates.update('1', { invoiceId: undefined })
  await db.invoices.add({ id: 'other', invoiceNumber: 'RE-9', rentalAgreementId: '1' })
  // The other invoice claims the car only in the first case. It is removed for the others, so that
  // the price or the status alone has to cause the refusal.
  if (!fields.invoiceId) await db.invoices.delete('other')
  await db.rentalAgreements.update('1', { invoiceId: undefined, ...fields })
  await expect(issueInvoice(id)).rejects.toThrow('MV-1 wurde inzwischen anderweitig verrechnet')
  expect(invoiceNumber).toBe('RE-001')
  // The refused draft must not have used up a number.
  expect((await db.invoices.get(id))?.invoiceNumber).toBe('')
})

test('of a split the larger half is linked, and hands the link on only when it is credited', async () => {
  // Both halves name the same agreement, but it can hold only one invoiceId. rentalBilledAmount
  // tells how much of the car each half bills: 222 for the customer against 18 for the insurer.
  const half = { rentalAgreementId: '1', jobIds: [], totals: { gross: 100 }, lines: [] }
  await db.rentalAgreements.add(rental('1'))
  await db.invoices.bulkAdd([
    {
      ...half,
      id: 'insurer',
      invoiceSubType: 'insurance_direct',
      splitPairInvoiceId: 'customer',
      customerSnapshot: { rentalBilledAmount: 18 },
    },
    {
      ...half,
      id: 'customer',
      invoiceSubType: 'customer_deductible',
      splitPairInvoiceId: 'insurer',
      customerSnapshot: { rentalBilledAmount: 222 },
    },
  ])
  await issueInvoice('insurer')
  // The insurer's half was issued, and still the link goes to the half with the larger amount.
  expect(await linkOf('1')).toBe('customer')
  await createCreditNote('customer', { reason: 'Kulanz' })
  // The full credit ends the claim of the customer's half, so the other half takes over. Only when
  // that is cancelled too does the car become free.
  expect(await linkOf('1')).toBe('insurer')
  await cancelInvoice('insurer', 'Falsch', 'nothing')
  expect(await linkOf('1')).toBeUndefined()
})

test('two invoices with one number for one car keep it until one of them is cancelled', async () => {
  // The agreement is linked to one of the two, but both name it, and neither may get a new number
  // while the car would stay billed twice.
  await db.rentalAgreements.add(rental('1', { invoiceId: 'here' }))
  const bill = { invoiceNumber: 'RE-1', rentalAgreementId: '1', totals: { gross: 240 } }
  await db.invoices.bulkAdd([
    { ...bill, id: 'here' },
    { ...bill, id: 'there' },
  ])
  for (const id of ['here', 'there']) {
    await expect(renumberDuplicateInvoice(id)).rejects.toThrow('MV-1 ist bereits verrechnet')
  }
  expect(await db.invoices.where('invoiceNumber').equals('RE-1').count()).toBe(2)
})
