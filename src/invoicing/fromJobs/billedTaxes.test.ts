/*
 * Checks that the list of jobs, the printed report and the invoice ask for the same sum while the
 * facts behind the VAT change: the customer's VAT id, the liability of the business and its rate.
 * A test saves a job under one set of facts, changes the settings or the customer in the stores,
 * bills or cancels, and reads the sums again with readTotals. The order matters, since a job is
 * priced by what the stores hold when it is saved. The question about the VAT status is mocked
 * wherever a test expects an answer to it.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { getReportContext } from '../../documents/report/reportContext'
import { sum } from '../../engine/sum'
import { newJob } from '../../jobs/newJob'
import { openRecordInEditor } from '../../jobs/openRecord'
import { saveCurrentEstimate } from '../../jobs/saveCurrentEstimate'
import { attachBilling } from '../../jobs/saving/billingPort'
import { de } from '../../locales/de'
import type { CustomerRecord } from '../../records/types/customer'
import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate, putInEditor } from '../../state/openJob'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { issueInvoice } from '../issuing/issueInvoice'
import { payInFull } from '../payments/payInFull'
import { vatStatusQuestion } from '../questions'
import { splitAsShown } from '../split/testSplit'
import { cancelInvoice } from '../takingBack/cancelInvoice'
import { attachTestFolder, freshBillingForEachTest } from '../testBilling'
import { billingOfSaves } from './billingOfSaves'
import { createInvoiceFromJobs } from './createInvoice'

const GARAGE: CustomerRecord = { id: 'garage', company: 'Autohaus', country: 'DE' }
/**
 * The same customer but for the VAT id, so a test that swaps the two changes nothing else.
 */
const WITH_VAT_ID = { ...GARAGE, kundeUstIdNr: 'DE123456789' }

// The rate of 8.1 is where the factor 1.081 in the tests comes from: a net of 1000 is a gross of
// 1081.
freshBillingForEachTest({ region: 'CH', vatRate: 8.1, hourlyRate: 145 })
beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  // Saves get the real billing, updateBilling included, so what a later save does to an invoice is
  // tested too.
  attachBilling(async () => billingOfSaves)
  useMasterLists.setState({ customers: [GARAGE] })
})
// With true as its second argument, setState replaces the whole state instead of merging, so no
// customer is left over for the next test.
afterEach(() => useMasterLists.setState(useMasterLists.getInitialState(), true))

/**
 * The one roof states its dents in three forms, so that the same panel serves all four hail
 * profiles of JOBS.
 */
const panels = [
  { id: 'roof', dentSizes: { small: 20 }, bvatDentCounts: { s20: 12 }, upexBands: { c10: 20 } },
]
const hail = (profileId: string): JobPayload => ({ jobType: 'HAGEL', profileId, panels })
const JOBS: [string, JobPayload][] = [
  ['VFFS', hail('vffs-2025')],
  ['Austrian', hail('austrian_2025')],
  ['BVAT', hail('bvat_2025')],
  ['UPEX', hail('upex_2026')],
  ['parking', { jobType: 'PARKSCHADEN', parkPricingMode: 'FLAT', parkFlatPriceCHF: 870 }],
]

async function saveJob(entries: JobPayload) {
  const kind = entries.jobType === 'PARKSCHADEN' ? 'PARKSCHADEN' : 'HAGEL'
  const job = newJob(kind, useSettings.getState())
  const customerId = 'garage'
  // Hail jobs are saved as a work report; a parking job keeps the type that newJob gave it.
  const documentType = job.jobType === 'HAGEL' ? 'arbeitsrapport' : job.documentType
  // The order of the spreads counts: the entries of the test win over the defaults of newJob, and
  // the customer is set last.
  putInEditor({ currentEstimate: { ...job, documentType, ...entries, customerId } })
  return (await saveCurrentEstimate()) ?? ''
}

/** What the list of jobs, the printed report and the invoice ask for. */
async function readTotals(id: string) {
  const job = await estimateRepo.get(id)
  const invoice = await estimateRepo.getInvoice(job?.invoiceId ?? '')
  const settings = useSettings.getState()
  // The first customer in the store stands for that of the job, so a test that reads totals has to
  // keep him in first place.
  const [customer] = useMasterLists.getState().customers
  const texts = { ...de, locale: 'de' } as const
  const terms = { customer, rateCustomer: customer, settings, ownSettings: settings, texts }
  const report = getReportContext(job ?? { id }, { ...terms, withDiscount: true }, {})
  return {
    list: job?.totalCHF,
    report: report.totals.total,
    invoice: invoice?.totals?.gross,
    exemption: report.vatExemption,
  }
}

const allAre = (total: number | undefined, exemption: string | null = null) => {
  // One digit means a difference below 0.05: 100.00 and 100.04 count as equal, 100.00 and 100.10
  // don't. The exemption has to match exactly.
  const close = expect.closeTo(total ?? 0, 1)
  return { list: close, report: close, invoice: close, exemption }
}

async function saveNote(id: string) {
  await openRecordInEditor(id)
  // A note has no bearing on the price, so a sum that differs afterwards comes from the save
  // itself. Getting the same id back shows that no second job was made.
  changeEstimate((job) => ({ ...job, notiz: 'Schlüssel im Büro' }))
  expect(await saveCurrentEstimate()).toBe(id)
}

test.each(JOBS)(
  '%s: a billed job stays taxed when its customer gets a VAT id',
  async (_, entries) => {
    const id = await saveJob(entries)
    const { report: offered } = await readTotals(id)
    await createInvoiceFromJobs([id])
    useMasterLists.setState({ customers: [WITH_VAT_ID] })
    expect(await readTotals(id)).toEqual(allAre(offered))
    // Reading alone could hide a new price that only a save would store, hence the second look
    // after one.
    await saveNote(id)
    expect(await readTotals(id)).toEqual(allAre(offered))
  },
)

test.each(JOBS)(
  '%s: a customer with a VAT id since the save is billed as his report says',
  async (_, entries) => {
    const id = await saveJob(entries)
    useMasterLists.setState({ customers: [WITH_VAT_ID] })
    const { list = 0, report: offered } = await readTotals(id)
    // The saved total still contains the VAT while the report already leaves it out: 1081 in the
    // list is 1000 on the report.
    expect(offered).toBeCloseTo(list / 1.081, 1)
    await createInvoiceFromJobs([id])
    // The VAT id is taken away again, to show that the billed job keeps its exemption and no
    // longer follows the address book.
    useMasterLists.setState({ customers: [GARAGE] })
    expect(await readTotals(id)).toEqual(allAre(offered, 'reverse_charge'))
  },
)

test.each(JOBS)(
  '%s: a business that is no longer liable bills and lists the net',
  async (_, entries) => {
    const id = await saveJob(entries)
    useSettings.setState({ mwstPflichtig: false })
    const { list = 0, report: offered } = await readTotals(id)
    // Before billing, only the report has followed the new status. The list catches up with the
    // invoice, which the next totals check.
    expect(offered).toBeCloseTo(list / 1.081, 1)
    await createInvoiceFromJobs([id])
    expect(await readTotals(id)).toEqual(allAre(offered))
    // Liable once more, the business saves the billed job again, and that must not bring the VAT
    // back.
    useSettings.setState({ mwstPflichtig: true })
    await saveNote(id)
    expect(await readTotals(id)).toEqual(allAre(offered))
  },
)

test.each(JOBS)(
  '%s: a business that has become liable asks for VAT on the report as on the invoice',
  async (_, entries) => {
    useSettings.setState({ mwstPflichtig: false })
    const id = await saveJob(entries)
    useSettings.setState({ mwstPflichtig: true })
    const { list = 0, report: offered } = await readTotals(id)
    // Here the saved total is the net, so the report adds the VAT: 1000 becomes 1081.
    expect(offered).toBeCloseTo(list * 1.081, 1)
    await createInvoiceFromJobs([id])
    expect(await readTotals(id)).toEqual(allAre(offered))
  },
)

test.each(JOBS)('%s: work of December is billed at the rate of December', async (_, entries) => {
  const id = await saveJob(entries)
  const { report: offered } = await readTotals(id)
  // The rate rises only after the save, so 8.1 on the invoice can come from the job alone and not
  // from the settings.
  useSettings.setState({ vatRate: 8.5 })
  const invoice = await createInvoiceFromJobs([id])
  expect(invoice?.totals?.vatRate).toBe(8.1)
  expect(await readTotals(id)).toEqual(allAre(offered))
  // The invoice that takes the place of this one has to keep the old rate as well.
  await cancelInvoice(invoice?.id ?? '', 'Tippfehler', 'replace')
  expect(await readTotals(id)).toEqual(allAre(offered))
})

// Five jobs, two statuses at first and two answers make twenty cases.
test.each(
  JOBS.flatMap(([name, entries]) =>
    ([true, false] as const).flatMap((wasLiable) =>
      (['as before', 'as today'] as const).map((answer) => ({ name, entries, wasLiable, answer })),
    ),
  ),
)(
  '$name, VAT at first: $wasLiable: an invoice in place of another one is taxed $answer',
  async ({ entries, wasLiable, answer }) => {
    const ask = vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue(answer)
    useSettings.setState({ mwstPflichtig: wasLiable })
    const id = await saveJob(entries)
    const first = await createInvoiceFromJobs([id])
    const { invoice: asked = 0 } = await readTotals(id)
    useSettings.setState({ mwstPflichtig: !wasLiable })
    await cancelInvoice(first?.id ?? '', 'Falscher Name', 'replace')
    // Today's status is the opposite of the first one. A business that was liable drops the VAT,
    // 1081 to 1000, and one that wasn't adds it, 1000 to 1081; the answer 'as before' leaves the
    // sum alone.
    const factor = { 'as before': 1, 'as today': wasLiable ? 1 / 1.081 : 1.081 }[answer]
    const totals = await readTotals(id)
    // A little wider than the tolerance of allAre, so that a rounding step of 0.05 still passes.
    expect(Math.abs((totals.invoice ?? 0) - asked * factor)).toBeLessThan(0.06)
    expect(totals).toEqual(allAre(totals.invoice))
    await saveNote(id)
    expect(await readTotals(id)).toEqual(totals)
    // The save of the note must not ask again.
    expect(ask).toHaveBeenCalledOnce()
  },
)

test('whoever got an invoice that is cancelled is asked for the same sum by the next one, paid or not', async () => {
  const ask = vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue('as before')
  const [paid, unpaid] = [await saveJob(hail('vffs-2025')), await saveJob(hail('vffs-2025'))]
  for (const id of [paid, unpaid]) {
    const first = await createInvoiceFromJobs([id])
    // Only the first of two equal jobs is paid, so the two differ in nothing but the payment.
    if (id === paid) await payInFull([first?.id ?? ''])
    await cancelInvoice(first?.id ?? '', 'Falscher Name', 'nothing')
  }
  useSettings.setState({ mwstPflichtig: false })
  const next = await createInvoiceFromJobs([paid])
  // The payment of the cancelled invoice has to cover the next one exactly, which it can't if the
  // VAT is dropped.
  expect(next?.totals).toMatchObject({ vatRate: 8.1, gross: next?.actualPaymentAmount })
  expect(ask).toHaveBeenCalledOnce()
  // Both jobs have the same entries, so the gross of the paid one is also what the unpaid one has
  // to cost.
  const totals = { vatRate: 8.1, gross: next?.totals?.gross }
  await saveNote(unpaid)
  expect(await createInvoiceFromJobs([unpaid])).toMatchObject({ totals })
  expect(await readTotals(unpaid)).toEqual(allAre(totals.gross))
  expect(ask).toHaveBeenCalledTimes(2)
})

test('a draft asks for what its job costs by then, with the VAT that its customer was told', async () => {
  vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue('as before')
  const id = await saveJob(hail('vffs-2025'))
  const first = await createInvoiceFromJobs([id])
  await cancelInvoice(first?.id ?? '', 'Zwei Dellen mehr', 'nothing')
  useSettings.setState({ mwstPflichtig: false })
  // Whatever number is looked up, the folder answers with a record of another id. The invoice
  // therefore stays a draft without a number.
  const isTaken = async () => ({ id: 'other' })
  await attachTestFolder({ readInvoiceRecordFromVault: isTaken })
  const draft = await createInvoiceFromJobs([id])
  expect(draft).toMatchObject({ invoiceNumber: '', totals: first?.totals })
  await openRecordInEditor(id)
  // Three times as many dents, 60 for 20, raise the price while the draft is waiting.
  changeEstimate((job) => ({ ...job, panels: [{ id: 'roof', dentSizes: { small: 60 } }] }))
  await saveCurrentEstimate()
  // A folder without that answer lets the draft be issued now.
  await attachTestFolder()
  const issued = await issueInvoice(draft?.id ?? '')
  expect(issued?.totals).toMatchObject({ vatRate: 8.1 })
  // If the first gross were missing, Infinity would make this fail instead of letting it pass.
  expect(issued?.totals?.gross).toBeGreaterThan(first?.totals?.gross ?? Infinity)
  expect(await readTotals(id)).toEqual(allAre(issued?.totals?.gross))
})

test.each(['as before', 'as today'] as const)(
  'a split in place of a cancelled one is taxed %s',
  async (answer) => {
    const ask = vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue(answer)
    const id = await saveJob({ ...hail('vffs-2025'), vehicle: { insurance: 'Helvetia' } })
    const split = async () => {
      const halves = await splitAsShown({ selbstbehalt: 100 }, 'none', id)
      // The halves are compared by their sum, as the deductible only shifts money between them.
      return { halves, gross: sum(halves.map(({ totals }) => totals?.gross ?? 0)) }
    }
    const first = await split()
    await cancelInvoice(first.halves[0]?.id ?? '', 'Falscher Name', 'nothing')
    useSettings.setState({ mwstPflichtig: false })
    const { gross } = await split()
    // The answer 'as today' takes the VAT out of the sum, 1081 to 1000, since the business isn't
    // liable by now.
    expect(gross).toBeCloseTo(first.gross / (answer === 'as before' ? 1 : 1.081), 1)
    expect(await readTotals(id)).toMatchObject({ list: gross, report: gross })
    expect(ask).toHaveBeenCalledOnce()
  },
)

test('what somebody else has paid for a job tells nothing of the VAT of its next payer', async () => {
  const ask = vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue('as before')
  const id = await saveJob(hail('vffs-2025'))
  const first = await createInvoiceFromJobs([id])
  await payInFull([first?.id ?? ''])
  await cancelInvoice(first?.id ?? '', 'Falscher Kunde', 'nothing')
  useSettings.setState({ mwstPflichtig: false })
  useMasterLists.setState({ customers: [GARAGE, { id: 'other', company: 'Hofer' }] })
  await openRecordInEditor(id)
  // The job changes hands after the cancellation, so the earlier invoice told its new customer
  // nothing.
  changeEstimate((job) => ({ ...job, customerId: 'other' }))
  await saveCurrentEstimate()
  expect(await createInvoiceFromJobs([id])).toMatchObject({ customerName: 'Hofer' })
  // The status did change, which would raise the question if the payer were still the same.
  expect(ask).not.toHaveBeenCalled()
})

test('only the status of the business stays: a customer abroad is still billed without VAT', async () => {
  vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue('as before')
  const id = await saveJob(hail('vffs-2025'))
  const first = await createInvoiceFromJobs([id])
  useSettings.setState({ mwstPflichtig: false, vatLiableSince: '1970-01-01' })
  useMasterLists.setState({ customers: [WITH_VAT_ID] })
  await cancelInvoice(first?.id ?? '', 'UID fehlt', 'replace')
  const { invoice = 0, ...others } = await readTotals(id)
  // The answer restores the liability of the business, yet the VAT id that the customer has by now
  // exempts him: 1081 becomes 1000.
  expect(invoice).toBeCloseTo((first?.totals?.gross ?? 0) / 1.081, 1)
  expect(others).toMatchObject({ list: invoice, exemption: 'reverse_charge' })
})

test.each(JOBS)(
  '%s: both halves of a split have the VAT that the report names from then on',
  async (_, entries) => {
    useSettings.setState({ mwstPflichtig: false })
    const id = await saveJob({ ...entries, vehicle: { insurance: 'Helvetia' } })
    useSettings.setState({ mwstPflichtig: true })
    const { report: offered } = await readTotals(id)
    const halves = await splitAsShown({ selbstbehalt: 100 }, 'none', id)
    // The job was saved without VAT, so this holds only if both halves add it as the report does.
    expect(sum(halves.map(({ totals }) => totals?.gross ?? 0))).toBeCloseTo(offered ?? 0, 1)
    expect(await readTotals(id)).toMatchObject({ list: offered, report: offered })
  },
)

test('a report gives no reason of the customer for a VAT that the business never charged', async () => {
  useSettings.setState({ mwstPflichtig: false })
  useMasterLists.setState({ customers: [WITH_VAT_ID] })
  const id = await saveJob(hail('vffs-2025'))
  await createInvoiceFromJobs([id])
  const totals = await readTotals(id)
  expect(totals).toEqual(allAre(totals.invoice))
  // Liable, but only from a day far ahead: the report still has no exemption to name.
  useSettings.setState({ mwstPflichtig: true, vatLiableSince: '2999-01-01' })
  expect(await readTotals(id)).toEqual(totals)
  // With a start long past, the liability covers the invoice too, and the customer's VAT id
  // becomes the reason. The sums stay as they are.
  useSettings.setState({ mwstPflichtig: true, vatLiableSince: '1970-01-01' })
  expect(await readTotals(id)).toEqual(allAre(totals.invoice, 'reverse_charge'))
})

test('jobs of two VAT rates share no bill', async () => {
  const december = await saveJob(hail('vffs-2025'))
  useSettings.setState({ vatRate: 8.5 })
  const ids = [december, await saveJob(hail('vffs-2025'))]
  // The message may name the two rates in either order.
  await expect(createInvoiceFromJobs(ids)).rejects.toThrow(/8.1 %.*8.5 %|8.5 %.*8.1 %/)
  // The refusal has to come before anything is stored.
  expect(await db.invoices.count()).toBe(0)
})

test('a job that was billed elsewhere keeps its VAT, whatever becomes of the business', async () => {
  useSettings.setState({ mwstPflichtig: false })
  const id = await saveJob(hail('vffs-2025'))
  // Written straight to the table, so that no save prices the job anew.
  await db.estimates.update(id, { externBilledAt: '2026-01-05' })
  useSettings.setState({ mwstPflichtig: true })
  const { list, report } = await readTotals(id)
  // Compared exactly: with VAT added, the report would be 8.1 % above the list.
  expect(report).toBe(list)
})
