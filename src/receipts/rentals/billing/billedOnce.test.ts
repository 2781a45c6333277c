/*
 * Checks that a rental car is billed once and at its agreed price, whichever way the bill comes
 * about: by receipt, by the invoice of the job or by an invoice for the car alone. The tests drive
 * the real actions against an in-memory IndexedDB, which has to be set up before the database is
 * loaded. Most of them lend a car, bill it and let checkBills compare agreements and documents in
 * both directions. The sums follow from 8.1 percent VAT and amounts rounded to 0.05.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createInvoiceFromJobs } from '../../../invoicing/fromJobs/createInvoice'
import { readManualInvoice } from '../../../invoicing/manual/manualInvoice'
import { manualInvoiceTarget } from '../../../invoicing/manual/manualTarget'
import {
  createManualInvoice,
  updateManualInvoice,
} from '../../../invoicing/manual/storeManualInvoice'
import { vatStatusQuestion } from '../../../invoicing/questions'
import { cancelInvoice } from '../../../invoicing/takingBack/cancelInvoice'
import { freshBillingForEachTest } from '../../../invoicing/testBilling'
import { findUnbilledRest, priceAsBilled } from '../../../records/rentals/billedPrice'
import { findDoubleBilledRentals } from '../../../records/rentals/doubleBilledRentals'
import type { EstimateRecord } from '../../../records/types/estimate'
import type { InvoiceRecord } from '../../../records/types/invoice'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { db } from '../../../storage/database'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { useSettings } from '../../../storage/stores/settings'
import { toastManager } from '../../../ui/toasts'
import { cancelReceipt } from '../../cancelReceipt'
import { issueReceipt, readJobToSettle } from '../../issueReceipt'
import { quittungRapportTarget } from '../../receiptTarget'
import { cancelRental } from '../cancelRental'
import { changeRental } from '../changeRental'
import { issueRental } from '../issueRental'
import { recordReturn, undoReturn } from '../recordReturn'
import { billRental } from './billRental'

// Issuing a document renders a PDF; here a tiny file under the asked name takes its place.
vi.mock('../../../host/renderHtmlToPdf', () => ({
  renderHtmlToPdf: vi.fn(async (_: string, name: string) => new File(['%PDF'], name)),
}))
freshBillingForEachTest({ region: 'CH', vatRate: 8.1, mietfahrzeug: { enabled: true } })
beforeEach(() => vi.stubGlobal('window', { scrollTo: () => undefined }))

/** A tariff that this release doesn't know is billed at the stored total. */
const JOB: EstimateRecord = {
  id: 'job',
  reportNumber: 'ARB-1',
  status: 'Erledigt',
  totalCHF: 365.4,
  customerSnapshot: { firstName: 'Eva', surname: 'Muster', country: 'CH' },
  estimatePayload: { documentType: 'arbeitsrapport', profileId: 'tariff-2040', mwstRateUsed: 0 },
}

/**
 * Three days at 80 make 240 gross. The VAT in it is 240 × 8.1 / 108.1 = 17.98, rounded to 18.00,
 * which leaves 222 net. Most sums below go back to these numbers.
 */
const VALUES = {
  vehicleSnapshot: { make: 'VW', model: 'Polo', plate: 'ZH 1' },
  startDate: '2025-03-01',
  endDate: '2025-03-03',
  dailyRateGross: 80,
  termsSnapshot: '',
  paymentMethod: 'invoice_insurance',
  signatureType: 'none',
} as const

const CASH = { paymentMethod: 'cash', paymentDate: '2026-01-05' } as const

async function lend() {
  // The job has to be stored, because invoice and receipt read it by its id.
  await db.estimates.put(JOB)
  return issueRental({ job: JOB }, VALUES)
}

/**
 * Reads the job at the moment of the call, so the receipt sees what earlier steps have changed.
 */
const settle = async () => issueReceipt(await readJobToSettle('job'), CASH)

/**
 * Runs the action and returns a function that issues the invoice it has prepared. The gap lets a
 * test do something in between, or drop the invoice without storing it.
 */
async function billAlone(id: string) {
  if ('run' in billRental) await billRental.run(id)
  // The entry keeps the agreement's id and the VAT status, which tie the stored invoice to the
  // car.
  const { start, ...entry } = manualInvoiceTarget.get() ?? {}
  const usual = readManualInvoice(undefined, useSettings.getState(), { intro: '', closing: '' })
  // The prefilled values come last and so win over the usual ones.
  return () => createManualInvoice({ ...usual, ...start }, entry)
}

/** Each agreement names the live document that bills it, at the price that was agreed, and no other. */
async function checkBills() {
  // Cancelled invoices and those without a number don't count as bills. The net price of the car
  // is taken from its own line: marked RENTAL on the invoice of a job, without a jobId on one by
  // hand.
  const invoices = (await db.invoices.toArray()).flatMap((one) =>
    one.invoiceNumber && one.invoiceStatus !== 'Storniert'
      ? {
          id: one.id,
          rentalId: one.rentalAgreementId,
          net: one.lines?.find((line) => line.reportNumber === 'RENTAL' || !line.jobId)?.amount,
        }
      : [],
  )
  const receipts = (await db.receipts.toArray()).flatMap((one) =>
    one.status === 'cancelled'
      ? []
      : { id: one.id, rentalId: one.rentalAgreementId, net: one.rental?.netTotal },
  )
  // Documents without a car are left aside.
  const bills = [...invoices, ...receipts].filter(({ rentalId }) => rentalId)
  for (const rental of await db.rentalAgreements.toArray()) {
    const own = bills.filter(({ rentalId }) => rentalId === rental.id)
    // Invoice before receipt, in the order in which the bills are joined above, since the
    // comparison minds the order.
    const links = [rental.invoiceId, rental.receiptId].filter(Boolean)
    expect(links).toEqual(own.map(({ id }) => id))
    // Compares the whole list with a single entry, so a second live bill fails here as well as a
    // wrong price.
    if (own[0]) expect(own).toEqual([{ ...own[0], net: rental.netTotal }])
    if (rental.status === 'cancelled') expect(own).toEqual([])
  }
  // The count lets a test tell one bill from none, as an unbilled agreement passes the checks too.
  return bills.length
}

// The job's 365.40 and the car's 222 make 587.40 net; 8.1 percent of that is 47.58, rounded to
// 47.60, and the gross sum is 635.
test('a receipt asks for job and car, and frees both when it is cancelled', async () => {
  const { id } = await lend()
  const receipt = await settle()
  expect(receipt).toMatchObject({
    netTotal: 587.4,
    vatAmount: 47.6,
    grossTotal: 635,
    items: [{ lineTotal: 365.4 }],
    rental: { rentalNumber: 'MV-001', netTotal: 222, grossTotal: 240 },
  })
  expect(await checkBills()).toBe(1)
  await cancelReceipt(receipt?.id ?? '', 'Falsch')
  expect(await db.rentalAgreements.get(id)).not.toHaveProperty('receiptId')
  // The cancelled receipt has let go of both, so the invoice asks for the full 635 again.
  expect(await createInvoiceFromJobs(['job'])).toMatchObject({ totals: { gross: 635 } })
  expect(await checkBills()).toBe(1)
})

// The car goes at 222 + 18 on its own invoice. The job follows with 365.40 plus 8.1 percent, which
// is 395, so the 240 are not asked twice.
test('an invoice for the car alone is filled in, and repeats its VAT', async () => {
  const { id } = await lend()
  const invoice = await (await billAlone(id))()
  expect(invoice).toMatchObject({
    totals: { netTotal: 222, vatAmount: 18, gross: 240 },
    customerSnapshot: { name: 'Eva Muster' },
    lines: [{ description: 'Ersatzwagen VW Polo — Miete 01.03.2025–03.03.2025' }],
    manualIntroText: expect.stringContaining('MV-001 stellen wir Ihnen die Mietkosten für 3 Tage'),
    manualClosingText: expect.stringContaining('{Zahlungsfrist}'),
  })
  // The job is billed without the car.
  expect(await createInvoiceFromJobs(['job'])).toMatchObject({ totals: { gross: 395 } })
  expect(await checkBills()).toBe(1)
})

// The customer sits in another country, yet the 18 of VAT stay on the bill, because the car was
// lent with them.
test('a car that was lent with VAT is billed with it, also to a company abroad', async () => {
  const customerSnapshot = { company: 'Garage Est', country: 'FR', kundeUstIdNr: 'FR1' }
  await db.estimates.put({ ...JOB, customerSnapshot })
  const { id } = await issueRental({ job: JOB }, VALUES)
  expect(await (await billAlone(id))()).toMatchObject({
    totals: { netTotal: 222, vatAmount: 18, gross: 240 },
    customerSnapshot: { company: 'Garage Est', country: 'FR', kundeUstIdNr: '' },
  })
})

test('a car without an end is billed by the day', async () => {
  await db.estimates.put(JOB)
  const { id } = await issueRental({ job: JOB }, { ...VALUES, endDate: undefined })
  // The returned function isn't called, so no invoice is stored and the car can be billed again
  // after its return.
  await billAlone(id)
  // One day at 80 gross is 80 / 1.081 = 74.01 net.
  expect(manualInvoiceTarget.get()?.start).toMatchObject({
    lines: [{ quantity: 1, unitPrice: 74.01, description: expect.stringContaining('74.01 à Tag') }],
    customIntroText: expect.stringContaining('Mietkosten ab 01.03.2025'),
  })
  // First and last day both count, so 1 to 5 March are five days and 400 gross. The VAT of 29.97
  // is rounded to 29.95, which leaves 370.05.
  await recordReturn(id, '2025-03-05')
  await billAlone(id)
  expect(manualInvoiceTarget.get()?.start).toMatchObject({
    // As much as with an agreed end: 400.00.
    lines: [{ quantity: 1, unitPrice: 370.05, vatAmount: 29.95 }],
    customIntroText: expect.stringContaining('5 Tage (01.03.2025–05.03.2025)'),
  })
})

// The agreement says 240 in all four cases. Lent with VAT, it is 222 net, with 18 on top or
// nothing. Lent without, the 240 are the net price, and taxing them today adds 8.1 percent: 19.44,
// rounded to 19.45.
test.each([
  { wasLiable: true, answer: 'as before', sums: [222, 18, 240] },
  { wasLiable: true, answer: 'as today', sums: [222, 0, 222] },
  { wasLiable: false, answer: 'as before', sums: [240, 0, 240] },
  { wasLiable: false, answer: 'as today', sums: [240, 19.45, 259.45] },
] as const)(
  'lent with VAT: $wasLiable: its bill is taxed $answer, and so it stays when it is edited',
  async ({ wasLiable, answer, sums: [netTotal, vatAmount, gross] }) => {
    const ask = vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue(answer)
    // The setting is turned round between lending and billing; this difference is what makes the
    // question come up.
    useSettings.setState({ mwstPflichtig: wasLiable })
    const { id } = await lend()
    useSettings.setState({ mwstPflichtig: !wasLiable })
    const invoice = await (await billAlone(id))()
    // The pattern takes any white space after the currency, a non-breaking one too.
    const amount = expect.stringMatching(/^CHF\s240\.00$/)
    expect(ask).toHaveBeenCalledExactlyOnceWith({ number: 'MV-001', amount, wasLiable })
    const totals = { netTotal, vatAmount, gross }
    expect(invoice).toMatchObject({ totals })
    if (!invoice) return
    const typed = readManualInvoice(invoice, useSettings.getState(), { intro: '', closing: '' })
    // Saved under both settings in turn: the totals must follow the answer given at issue, not the
    // setting of the day.
    for (const mwstPflichtig of [true, false]) {
      useSettings.setState({ mwstPflichtig })
      await updateManualInvoice(invoice, typed)
      expect(await estimateRepo.getInvoice(invoice.id)).toMatchObject({ totals })
    }
  },
)

test('a car that was billed while it was away shows what its bill asks, and its return the rest', async () => {
  await db.estimates.put(JOB)
  const { id } = await issueRental({ job: JOB }, { ...VALUES, endDate: undefined })
  // Three days are settled with 240 before the return is taken back.
  await recordReturn(id, '2025-03-03')
  const receiptId = (await settle())?.id ?? ''
  await undoReturn(id)
  // Set up after the first return, so the first call it sees belongs to the second one.
  const told = vi.spyOn(toastManager, 'add')
  // Seven days at 80 are 560, of which the receipt asked 240. The message has to name both sums.
  await recordReturn(id, '2025-03-07')
  const [rental, receipt] = [await estimateRepo.getRental(id), await db.receipts.get(receiptId)]
  expect(told.mock.calls[0]?.[0].title).toMatch(/MV-001\. .*CHF\s240\.00.*CHF\s560\.00/)
  // The true end is shown beside the billed price, not beside the 560 that the days would give.
  const shown = rental && priceAsBilled(rental, { invoice: undefined, receipt })
  expect(shown).toMatchObject({ endDate: '2025-03-07', grossTotal: 240 })
  await undoReturn(id)
  // Back on the day that was billed there is no rest, so the message is the plain one.
  await recordReturn(id, '2025-03-03')
  expect(told.mock.calls[1]?.[0]).toMatchObject({ title: 'Rückgabe erfasst: MV-001' })
})

test('an invoice by hand, the invoice of the job and a receipt tell what the car brings', () => {
  const rental = { id: 'a', startDate: '2025-03-01', dailyRateGross: 60, currency: 'CHF' }
  // Seven days at 60: 420 is due when no bill says otherwise.
  const back = { ...rental, returnedAt: '2025-03-07' }
  const none = { invoice: undefined, receipt: undefined }
  const byHand = { id: 'b', currency: 'CHF', jobIds: [], totals: { gross: 180 } }
  // The total of a job's invoice covers more than the car, so the car's own 120 in the snapshot is
  // taken instead of the 180.
  const ofJob = { ...byHand, jobIds: ['job'], customerSnapshot: { rentalGrossTotal: 120 } }
  const grossOf = (one: RentalAgreementRecord, invoice?: InvoiceRecord) =>
    priceAsBilled(one, { ...none, invoice }).grossTotal
  // An open rental has no price until a bill gives it one.
  expect([grossOf(rental), grossOf(rental, byHand)]).toEqual([undefined, 180])
  expect([grossOf(back), grossOf(back, byHand), grossOf(back, ofJob)]).toEqual([420, 180, 120])
  // An agreed end with its stored total of 300 stands, whatever the invoice says.
  expect(grossOf({ ...back, endDate: '2025-03-05', grossTotal: 300 }, byHand)).toBe(300)
  // A rest is told as the sum due and the sum billed, here 420 against 180.
  expect(findUnbilledRest(back, { ...none, invoice: byHand })).toEqual({ due: 420, billed: 180 })
  // A bill of 389.40 falls 30.60 short of 420, and this small a gap isn't reported.
  const nearly = { ...byHand, totals: { gross: 389.4 } }
  expect(findUnbilledRest(back, { ...none, invoice: nearly })).toBeUndefined()
})

/**
 * One of two actions on the same agreement that start together. It may fail, and its result isn't
 * looked at.
 */
type Rival = (rental: RentalAgreementRecord) => Promise<unknown>

/**
 * Would raise the price from 240 to 270, so a bill at the old price beside the changed agreement
 * shows up in checkBills.
 */
const changePrice: Rival = (rental) => changeRental(rental, { ...VALUES, dailyRateGross: 90 })
const reissue: Rival = (reissueOf) => issueRental({ job: JOB, reissueOf }, VALUES)

test.each<[string, Rival, Rival]>([
  ['invoice and receipt', () => createInvoiceFromJobs(['job']), settle],
  ['invoice and changed price', () => createInvoiceFromJobs(['job']), changePrice],
  ['invoice and reissue', () => createInvoiceFromJobs(['job']), reissue],
  ['receipt and cancelled agreement', settle, ({ id }) => cancelRental(id, 'Falsch')],
  ['receipt and changed price', settle, changePrice],
])('two windows at once, %s: the car is billed once at its price', async (_, one, other) => {
  // Both orders are played, since the action that starts first may have the better chance.
  for (const rivals of [
    [one, other],
    [other, one],
  ]) {
    // The setup before each test doesn't run between the two rounds, so the tables are emptied by
    // hand.
    await Promise.all(
      [db.estimates, db.rentalAgreements, db.invoices, db.receipts].map((table) => table.clear()),
    )
    const rental = await lend()
    // Waits for both even if one is refused. Which of them wins is left open.
    const outcomes = await Promise.allSettled(rivals.map((rival) => rival(rental)))
    const refusals = outcomes.flatMap((one) =>
      one.status === 'rejected' ? String(one.reason) : [],
    )
    // A refusal has to speak of the bill; any other error would be a failure of its own and
    // mustn't pass as a lost race.
    for (const refusal of refusals) expect(refusal).toMatch(/Rechnung|Quittung|verrechnet/)
    // Holds for either winner, because it compares the bill with the price the agreement has now.
    await checkBills()
    quittungRapportTarget.close()
  }
})

// The invoice is prepared first and the receipt issued meanwhile. Storing must therefore look at
// the agreement again, and the refusal names the receipt that came first.
test('an invoice for a car that was billed since it was opened is not stored', async () => {
  const { id } = await lend()
  const issue = await billAlone(id)
  await settle()
  await expect(issue()).rejects.toThrow('QUT-001: Der Mietvertrag MV-001 ist bereits verrechnet')
  expect(await db.invoices.count()).toBe(0)
})

test('of two documents that two devices have issued for one car, the other one bills it on', async () => {
  const { id } = await lend()
  const invoice = await createInvoiceFromJobs(['job'])
  // Written straight into the tables, as the actions would refuse a second bill for the car.
  const twin = { ...invoice, id: 'twin', invoiceNumber: 'RE-900' }
  const receipt = { id: 'paid', receiptNumber: 'QUT-900', rapportId: 'job', rentalAgreementId: id }
  await db.invoices.add(twin)
  await db.receipts.bulkAdd([receipt, { ...receipt, id: 'paid twice', receiptNumber: 'QUT-901' }])
  // The agreement has one link for an invoice and one for a receipt, so of four live documents it
  // names two.
  await db.rentalAgreements.update(id, { receiptId: 'paid' })
  const bills = async () => {
    const [double] = findDoubleBilledRentals(
      await db.invoices.toArray(),
      await db.receipts.toArray(),
    )
    return double?.bills.map(({ number }) => number)
  }
  // All four are reported, the invoices ahead of the receipts.
  expect(await bills()).toEqual([invoice?.invoiceNumber, 'RE-900', 'QUT-900', 'QUT-901'])

  // Cancelling a linked document must pass the link on to the one of its kind that still bills the
  // car; an emptied link would let the car be billed anew.
  await cancelInvoice(invoice?.id ?? '', 'Doppelt', 'nothing')
  await cancelReceipt('paid', 'Doppelt')
  expect(await db.rentalAgreements.get(id)).toMatchObject({
    invoiceId: 'twin',
    receiptId: 'paid twice',
  })
  // The twin invoice is now the last live bill, so nothing is double and the agreement names it
  // alone.
  await cancelReceipt('paid twice', 'Doppelt')
  expect(await bills()).toBeUndefined()
  await checkBills()
})
