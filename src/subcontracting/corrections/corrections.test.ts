/*
 * Runs corrections and later changes of reports against a fake IndexedDB, from the impact shown to
 * the user up to the replaced bill. Each test starts with three reports of one principal on one
 * issued bill and then alters report 2, the bill or a neighbouring report. The repository, the
 * billing and the assessment are the real ones; sending is mocked, so the tests can check whether
 * and how the new bill would have gone out.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { noticeTarget } from '../../dialogs/notice'
import { createInvoiceFromJobs } from '../../invoicing/fromJobs/createInvoice'
import { runDualSend } from '../../invoicing/principals/runDualSend'
import { createCreditNote } from '../../invoicing/takingBack/createCreditNote'
import { freshBillingForEachTest } from '../../invoicing/testBilling'
import { importAuftraggeberCorrection } from '../../jobs/partnerFiles/importAuftraggeberCorrection'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { de } from '../../locales/de'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'
import { describeReceivedJob } from '../received/describeReceivedJob'
import { assessBill } from './assessCorrectionInvoice'
import { importCorrection, tellCorrectionImpact } from './importCorrection'
import { replaceOutdatedBill } from './replaceBill'

// Nothing is mailed here; the calls of the mock stand for what the principal would get.
vi.mock('../../invoicing/principals/runDualSend', () => ({ runDualSend: vi.fn() }))

// The VAT rate is the same as mwstRateUsed in the reports below.
freshBillingForEachTest({ region: 'CH', vatRate: 8.1, paymentTermsDays: 30 })

/** Written here for a principal; its price is that of flat parking damage. */
function report(id: string, price: number, currency = 'CHF'): EstimateRecord {
  // Used twice, on the record and in its payload. The currency sits in the assignment terms, which
  // is where isUnclear looks for a second one.
  const subJobOrigin = {
    subOriginKind: 'sub_originated',
    ...{ auftraggeberId: 4, senderCompany: 'Beulen AG' },
    senderTax: { region: 'CH' },
    assignmentTerms: { currency, paymentModel: { type: 'percentage', percentage: 83 } },
  } as const
  return {
    ...{ id, reportNumber: `SUB-${id}`, status: 'Erledigt', subJobOrigin },
    estimatePayload: {
      documentType: 'sub_arbeitsrapport',
      jobType: 'PARKSCHADEN',
      reportNumber: `SUB-${id}`,
      parkPricingMode: 'FLAT',
      parkFlatPriceCHF: price,
      mwstRateUsed: 8.1,
      subJobOrigin,
    },
  }
}

/**
 * Each call makes a new file object. What the user was told is kept by object, so a test has to
 * import the same one that it passed to tell.
 */
const correctionOf = (price: number): PartnerFile => ({
  kind: 'correction',
  manifest: {
    formatVersion: 2,
    exportedAt: '2026-08-01T08:00:00.000Z',
    isAuftraggeberCorrection: true,
    originalReportNumber: 'SUB-2',
    sender: { company: 'Beulen AG' },
    job: { reportNumber: 'SUB-2' },
  },
  job: report('2', price),
  ...{ photos: [], photoCount: 0, hasAllPhotos: true, hasWorkOrderPdf: false },
})

const IDS = ['1', '2', '3']
/**
 * The bill as it was issued; tests read it anew by its id to see what has become of it.
 */
let bill: InvoiceRecord

beforeEach(async () => {
  // Clears the calls of runDualSend, which would otherwise add up across tests and break the
  // checks for exactly one call.
  vi.clearAllMocks()
  // This principal has no mail address; a test that expects replaceOutdatedBill to send must add
  // one.
  useMasterLists.setState({ auftraggeber: [{ id: 4, companyName: 'Beulen AG' }] })
  // The prices are 312.37, 624.74 and 937.11, so report 2 starts at 624.74.
  await db.estimates.bulkAdd(IDS.map((id) => report(id, 312.37 * Number(id))))
  const issued = await createInvoiceFromJobs(IDS)
  if (!issued) throw new Error('The reports were not billed.')
  bill = issued
})

// Notices and master lists live outside the database, so they are reset here lest one test shows
// up in the next.
afterEach(() => {
  noticeTarget.close()
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

/**
 * Does what happens before the user confirms: the impact is worked out for the stored report 2 and
 * remembered for this file.
 */
async function tell(file: PartnerFile) {
  const target = await estimateRepo.get('2')
  return target && tellCorrectionImpact(file, target)
}

test('a corrected car on a bill for three is billed anew, to the cent as it was promised', async () => {
  const file = correctionOf(947.35)
  const impact = await tell(file)
  expect(impact).toMatchObject({
    ...{ payoutChanged: true, autoEligible: true, oldGross: bill.totals?.gross },
    reportNumbers: ['SUB-1', 'SUB-2', 'SUB-3'],
  })
  // Importing the same file object lets the check compare the present impact with the one told
  // above.
  expect(await importCorrection(file)).toBe(true)
  const before = await estimateRepo.getInvoice(bill.id)
  const after = await estimateRepo.getInvoice(before?.replacedByInvoiceId ?? '')
  expect(before).toMatchObject({ invoiceStatus: 'Storniert' })
  // The new bill must come to the very gross that was announced, not just to a similar one.
  expect(after).toMatchObject({ invoiceNumber: 'RE-002', totals: { gross: impact?.newGross } })
  // All three reports move to the new bill, including the two that were not corrected.
  for (const id of IDS) expect((await estimateRepo.get(id))?.invoiceId).toBe(after?.id)
  expect(runDualSend).toHaveBeenCalledExactlyOnceWith(
    '2',
    expect.objectContaining({ withInvoice: true }),
  )
})

test('a correction that changes no money leaves the bill alone', async () => {
  // The same product as in the setup, so the price is equal to the last digit.
  const file = correctionOf(312.37 * 2)
  expect(await tell(file)).toMatchObject({ payoutChanged: false })
  await importCorrection(file)
  expect(await estimateRepo.getInvoice(bill.id)).toMatchObject({
    invoiceStatus: bill.invoiceStatus,
  })
  expect(runDualSend).not.toHaveBeenCalled()
})

test('nothing happens when another car on the bill has changed since the user was told', async () => {
  // Report 3 drops from 937.11 to 50 after the user was told, so the new gross is another one
  // although the file itself is unchanged.
  const file = correctionOf(947.35)
  await tell(file)
  await estimateRepo.change('3', (job) => ({
    ...job,
    estimatePayload: report('3', 50).estimatePayload,
  }))
  await expect(importCorrection(file)).rejects.toThrow(de.t.subCorrectionStaleRead)
  // The refusal comes before the import, so report 2 keeps its old price as well.
  expect((await estimateRepo.get('2'))?.estimatePayload?.parkFlatPriceCHF).toBe(312.37 * 2)
})

const changeBill = (change: Partial<InvoiceRecord>) =>
  estimateRepo.changeInvoice(bill.id, (invoice) => ({ ...invoice, ...change }))

// Each row prepares one obstacle and names the end of its reason key. The cancelled bill also
// carries a payment, which shows that the cancellation is told first. The price of 0 produces a
// draft line that is not above zero, and the row with EUR leaves two currencies on one bill.
test.each<[string, () => Promise<unknown>, number, string]>([
  ['paid', () => changeBill({ actualPaymentAmount: 10 }), 900, 'Paid'],
  [
    'cancelled',
    () => changeBill({ invoiceStatus: 'Storniert', actualPaymentAmount: 10 }),
    900,
    'Cancelled',
  ],
  ['without one of its cars', () => db.estimates.delete('1'), 900, 'JobMissing'],
  ['with a car for nothing', async () => undefined, 0, 'ZeroLine'],
  ['in two currencies', () => estimateRepo.save(report('3', 900, 'EUR')), 900, 'BatchGate'],
])('a bill that is %s stays, and the user is told why', async (_, prepare, price, reason) => {
  await prepare()
  const file = correctionOf(price)
  const reasonKey = `subCorrectionInvoiceReason${reason}`
  expect(await tell(file)).toMatchObject({ autoEligible: false, payoutChanged: true, reasonKey })
  // Read after the preparation, since one row has already set the status to cancelled.
  const { invoiceStatus } = (await estimateRepo.getInvoice(bill.id)) ?? {}
  await importCorrection(file)
  // An obstacle holds back just the new bill; the correction of the report is still taken over.
  expect((await estimateRepo.get('2'))?.estimatePayload?.parkFlatPriceCHF).toBe(price)
  expect(await estimateRepo.getInvoice(bill.id)).toMatchObject({ invoiceStatus })
})

test('a correction whose bill a crash has left behind is offered again by the same file', async () => {
  // Calls the inner import directly, which leaves the report corrected and the old bill standing,
  // as if the work had stopped between the two steps.
  await importAuftraggeberCorrection(correctionOf(947.35))
  expect((await estimateRepo.get('2'))?.changedAfterInvoice).toBe(true)
  const file = correctionOf(947.35)
  // The report already has the new price, yet the payout counts as changed because the draft is
  // compared with the old bill and not with the earlier report.
  const impact = await tell(file)
  expect(impact).toMatchObject({ payoutChanged: true, autoEligible: true })
  await importCorrection(file)
  const { replacedByInvoiceId = '' } = (await estimateRepo.getInvoice(bill.id)) ?? {}
  expect((await estimateRepo.getInvoice(replacedByInvoiceId))?.totals?.gross).toBe(impact?.newGross)
})

test('a report that was changed here after its bill is billed anew with its note, if nothing else has changed', async () => {
  // With an address, the replacement is also sent.
  const withAddress = { id: 4, companyName: 'Beulen AG', email: 'office@beulen.example' }
  useMasterLists.setState({ auftraggeber: [withAddress] })
  const { estimatePayload } = report('2', 947.35)
  await estimateRepo.change('2', (job) => ({ ...job, estimatePayload, changedAfterInvoice: true }))
  const shown = await assessBill(bill.id)
  if (!shown) throw new Error('There is no bill')
  expect(shown).toMatchObject({ payoutChanged: true, autoEligible: true })
  // One unit more in the new gross makes the consequence differ from the one worked out again, so
  // the call must throw.
  const other = { ...shown, newGross: shown.newGross + 1 }
  await expect(replaceOutdatedBill('2', other, '')).rejects.toThrow(de.t.subBillChangedMeanwhile)

  await replaceOutdatedBill('2', shown, 'Delle am Dach')
  const { replacedByInvoiceId = '' } = (await estimateRepo.getInvoice(bill.id)) ?? {}
  expect((await estimateRepo.getInvoice(replacedByInvoiceId))?.totals?.gross).toBe(shown.newGross)
  const sent = { withInvoice: true, changeNote: 'Delle am Dach' }
  // Exactly one call in all proves that the refused attempt above sent nothing.
  expect(runDualSend).toHaveBeenCalledExactlyOnceWith('2', expect.objectContaining(sent))
})

/**
 * Stands for a change made here instead of one from a partner file, so the flag is set by hand.
 */
const changeReport = (price: number) =>
  estimateRepo.change('2', (job) => ({
    ...job,
    estimatePayload: report('2', price).estimatePayload,
    changedAfterInvoice: true,
  }))

test('for a principal without an address the bill is replaced too, and the user hands it over', async () => {
  await changeReport(947.35)
  const shown = await assessBill(bill.id)
  if (!shown) throw new Error('There is no bill')
  await replaceOutdatedBill('2', shown, '')
  const { invoiceId = '', changedAfterInvoice } = (await estimateRepo.get('2')) ?? {}
  expect((await estimateRepo.getInvoice(invoiceId))?.totals?.gross).toBe(shown.newGross)
  // Replacing the bill also clears the flag, so the report no longer counts as changed after its
  // invoice.
  expect(changedAfterInvoice).toBe(false)
  expect(runDualSend).not.toHaveBeenCalled()
  // Leaving out the mail is no failure, so no alert may appear.
  expect(noticeTarget.get()).toBeNull()
})

test('what a credit note has taken off the bill is not asked for again', async () => {
  // 500 is below the 624.74 that was billed, so the difference credited further down is positive.
  await changeReport(500)
  const { oldGross = 0, newGross = 0 } = (await assessBill(bill.id)) ?? {}
  // Loads job and invoices anew on each call, because credit notes and changes in between must
  // show.
  const describe = async () => {
    const [job, jobs] = [await estimateRepo.get('2'), await estimateRepo.list()]
    const invoices = await estimateRepo.listInvoices()
    return job && describeReceivedJob(job, invoices, getSubPricing(), jobs)
  }
  expect(await describe()).toMatchObject({ isBillOutdated: true })
  // Credits exactly the difference, which brings the old gross down to the new one.
  await createCreditNote(bill.id, { reason: 'weniger', partialGross: oldGross - newGross })
  expect(await assessBill(bill.id)).toMatchObject({ payoutChanged: false, oldGross: newGross })
  expect(await describe()).toMatchObject({ isBillOutdated: false })
  // A further drop to 400 shows that the credit note settles just the change it was made for.
  await changeReport(400)
  expect(await assessBill(bill.id)).toMatchObject({ payoutChanged: true, oldGross: newGross })
  expect(await describe()).toMatchObject({ isBillOutdated: true })
})
