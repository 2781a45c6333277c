/*
 * Runs receipts, invoices and jobs together against an in-memory IndexedDB, with only the PDF
 * printing replaced. The import of the fake database stands first because it sets the global that
 * the storage modules rely on. Most cases put jobs straight into the tables, settle them through
 * the same functions that the app calls, and then read back both the receipt and the job, as the
 * two must agree. Tariff, VAT rate and payment are fixed by helpers, so a case states only what
 * differs.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { renderHtmlToPdf } from '../host/renderHtmlToPdf'
import { createInvoiceFromJobs } from '../invoicing/fromJobs/createInvoice'
import { vatStatusQuestion } from '../invoicing/questions'
import { cancelInvoice } from '../invoicing/takingBack/cancelInvoice'
import { attachTestFolder, freshBillingForEachTest } from '../invoicing/testBilling'
import { deleteForGood } from '../jobs/lifecycle/removeJob'
import type { EstimateRecord } from '../records/types/estimate'
import type { ReceiptRecord } from '../records/types/receipt'
import type { AppSettings } from '../records/types/settings'
import { db } from '../storage/database'
import { useSettings } from '../storage/stores/settings'
import { todayIso } from '../utils/days'
import { cancelReceipt } from './cancelReceipt'
import { issueReceipt, openReceipt, readJobToSettle } from './issueReceipt'
import { quittungRapportTarget } from './receiptTarget'

// Vitest lifts this call above the imports, so the modules under test get the fake as well. A bare
// `vi.fn()` returns undefined, which is why a case needs an implementation before it prints.
vi.mock('../host/renderHtmlToPdf', () => ({ renderHtmlToPdf: vi.fn() }))
// The amounts below rest on this rate: 100 net gives 8.1 VAT and 108.1 gross.
freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })

const print = vi.mocked(renderHtmlToPdf)
/**
 * Returns a file under the name it was asked for; the content is only a stub.
 */
const printing = async (_: string, name: string) => new File(['%PDF'], name)

/** A tariff that this release doesn't know is billed at the stored total. */
const job = (id: string, net: number, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  reportNumber: `ARB-${id}`,
  status: 'Erledigt',
  totalCHF: net,
  rego: 'ZH 1',
  customerSnapshot: { firstName: 'Eva', surname: 'Muster', country: 'CH' },
  estimatePayload: { documentType: 'arbeitsrapport', profileId: 'tariff-2040', mwstRateUsed: 0 },
  ...fields,
})

const CASH = { paymentMethod: 'cash', paymentDate: '2026-01-05' } as const

/**
 * Reads the job right before issuing, so the amounts count as those just shown and the receipt
 * comes back at once. Cases about stale amounts call the two steps apart instead.
 */
async function settle(id: string, fields: Partial<ReceiptRecord> = {}) {
  print.mockImplementation(printing)
  return issueReceipt(await readJobToSettle(id), { ...CASH, ...fields })
}

/**
 * Sorted as text and not by value, so 'QUT-1000' comes before 'QUT-999'.
 */
const numbers = async () =>
  (await db.receipts.orderBy('receiptNumber').toArray()).map(
    ({ receiptNumber, status }) => `${receiptNumber} ${status}`,
  )

const COMPANY = { company: 'Muster AG', country: 'CH', kundeUstIdNr: 'CHE-123.456.788' }

// The sums are net, VAT and gross. 365.4 at 8.1 % is 29.5974, rounded to 29.6, which makes 395. In
// the second row 100.02 becomes 100 before the tax is added. The last row charges nothing,
// although the rate is 20.
test.each<[string, AppSettings, Partial<EstimateRecord>, number, string, number[]]>([
  ['hail', {}, {}, 365.4, 'CHF', [365.4, 29.6, 395]],
  ['francs have no single centimes', {}, {}, 100.02, 'CHF', [100, 8.1, 108.1]],
  [
    'a company abroad pays no VAT here',
    { region: 'AT', vatRate: 20 },
    { region: 'AT', customerSnapshot: COMPANY },
    186.05,
    'EUR',
    [186.05, 0, 186.05],
  ],
])(
  '%s: the receipt asks for what an invoice would',
  async (_, settings, fields, net, currency, sums) => {
    // Merged into the settings set up for each test, so an empty object keeps CH and 8.1.
    useSettings.setState(settings)
    // Two equal jobs, because one that has been invoiced can't be given a receipt too.
    await db.estimates.bulkAdd([job('1', net, fields), job('2', net, fields)])
    const [netTotal, vatAmount, gross] = sums
    const invoice = await createInvoiceFromJobs(['2'])
    expect(invoice).toMatchObject({ currency, totals: { netTotal, vatAmount, gross } })
    const amounts = { currency, netTotal, vatAmount, grossTotal: gross, paymentAmount: gross }
    expect(await settle('1')).toMatchObject(amounts)
    // Settling also writes the gross amount back to the job: 365.4 becomes 395.
    expect(await db.estimates.get('1')).toHaveProperty('totalCHF', gross)
  },
)

test('a cancelled receipt frees its job, and no number is given twice', async () => {
  // The counter holds the next number to give, so the first receipt is QUT-999 and the second
  // needs a fourth digit.
  useSettings.setState({ reportCounters: { quittung: 999 } })
  // A field that the record type doesn't know; it has to survive the writes of settling and
  // cancelling.
  await db.estimates.add(job('1', 100, { notiz: 'von einem anderen Fenster' } as object))
  const first = await settle('1')
  expect(await db.estimates.get('1')).toMatchObject({ quittungId: first?.id, status: 'Erledigt' })
  await expect(createInvoiceFromJobs(['1'])).rejects.toThrow('Quittung')
  await db.estimates.update('1', { isArchived: true })
  await expect(deleteForGood('1')).rejects.toThrow('QUT-999')
  await db.estimates.update('1', { isArchived: false })

  // The spaces around the reason are there to be trimmed, as the stored reason shows further down.
  await cancelReceipt(first?.id ?? '', ' Falscher Betrag ')
  const freed = await db.estimates.get('1')
  expect(freed).toHaveProperty('notiz')
  expect(freed).not.toHaveProperty('quittungId')
  await settle('1')
  expect(await numbers()).toEqual(['QUT-1000 active', 'QUT-999 cancelled'])
  expect(await db.receipts.get(first?.id ?? '')).toMatchObject({
    cancellationReason: 'Falscher Betrag',
  })
  // The job now belongs to QUT-1000. A second cancelling of QUT-999 must fail and leave that newer
  // link alone.
  await expect(cancelReceipt(first?.id ?? '', 'Nochmals')).rejects.toThrow('inzwischen geändert')
  expect(await db.estimates.get('1')).toHaveProperty('quittungId')
})

// 'as before' follows `wasLiable`, 'as today' its opposite, since the setting is flipped halfway.
// Liable means 108.1 on 100 net, otherwise the gross stays at 100.
test.each([
  { wasLiable: true, answer: 'as before', gross: 108.1 },
  { wasLiable: true, answer: 'as today', gross: 100 },
  { wasLiable: false, answer: 'as before', gross: 100 },
  { wasLiable: false, answer: 'as today', gross: 108.1 },
] as const)(
  'VAT at first: $wasLiable: a receipt or an invoice in place of a cancelled one is taxed $answer',
  async ({ wasLiable, answer, gross }) => {
    // Answers in place of the user. The count at the end expects three questions for three jobs,
    // so issuing what was just opened must not ask again.
    const ask = vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue(answer)
    useSettings.setState({ mwstPflichtig: wasLiable })
    await db.estimates.bulkAdd([job('1', 100), job('2', 100), job('3', 100)])
    // Each job gets a document that is then cancelled: receipts for 1 and 2, an invoice for 3.
    // Afterwards 1 and 3 get a receipt and 2 an invoice, which covers a change of document in both
    // directions.
    await cancelReceipt((await settle('1'))?.id ?? '', 'Falscher Name')
    await cancelReceipt((await settle('2'))?.id ?? '', 'Zahlt später')
    await cancelInvoice((await createInvoiceFromJobs(['3']))?.id ?? '', 'Zahlt bar', 'nothing')
    useSettings.setState({ mwstPflichtig: !wasLiable })
    for (const id of ['1', '3']) {
      await openReceipt(id)
      const shown = quittungRapportTarget.get()
      expect(shown?.bill.grossTotal).toBe(gross)
      const receipt = shown && (await issueReceipt(shown, CASH))
      // Derived from the expected sum: 108.1 means that VAT was charged, 100 that it was not.
      const isMwstPflichtig = gross > 100
      expect(receipt).toMatchObject({ grossTotal: gross, paymentAmount: gross, isMwstPflichtig })
    }
    expect(await createInvoiceFromJobs(['2'])).toMatchObject({ totals: { gross } })
    const totals = (await db.estimates.toArray()).map(({ totalCHF }) => totalCHF)
    expect(totals).toEqual([gross, gross, gross])
    expect(ask).toHaveBeenCalledTimes(3)
  },
)

test('work that is paid before anybody called it done is done on the day that its receipt names', async () => {
  // An earlier document date keeps the day of the work apart from today, which is expected only as
  // the display date in the list.
  const estimatePayload = { ...job('1', 100).estimatePayload, documentDate: '2025-11-20' }
  await db.estimates.add(job('1', 100, { status: 'Akzeptiert', estimatePayload }))
  const receipt = await settle('1')
  expect(await db.estimates.get('1')).toMatchObject({
    status: 'Erledigt',
    estimatePayload: { repairDate: receipt?.repairDate, listDisplayDate: todayIso() },
  })
})

test('a job whose link names a cancelled receipt is billed; one with a live receipt that it does not name is not', async () => {
  // Link and receipt disagree in two ways: job 1 names a receipt that no longer counts, and job 2
  // names none although an active one points to it. The field on the job is therefore not enough
  // to decide by.
  await db.receipts.bulkAdd([
    { id: 'old', rapportId: '1', status: 'cancelled' },
    { id: 'live', rapportId: '2', receiptNumber: 'QUT-007', status: 'active' },
  ])
  await db.estimates.bulkAdd([job('1', 100, { quittungId: 'old' }), job('2', 100)])
  expect(await createInvoiceFromJobs(['1'])).toHaveProperty('invoiceNumber', 'RE-001')
  await expect(createInvoiceFromJobs(['2'])).rejects.toThrow('Quittung')
  await expect(settle('2')).rejects.toThrow('QUT-007')
})

test('of two windows that settle one job, one is refused with the reason', async () => {
  await db.estimates.bulkAdd([job('1', 100), job('2', 100)])
  // Waits for both attempts to end and returns the reasons of those that failed. A list with
  // exactly one entry shows that one went through and the other didn't.
  const reasonsOf = async (tries: Promise<unknown>[]) =>
    (await Promise.allSettled(tries)).flatMap((one) =>
      one.status === 'rejected' ? [String(one.reason)] : [],
    )
  const twice = await reasonsOf([settle('1'), settle('1')])
  expect(twice).toEqual([expect.stringContaining('QUT-001')])
  const both = await reasonsOf([settle('2'), createInvoiceFromJobs(['2'])])
  // Either attempt may win, so both refusals are accepted; the links on the job then prove that
  // just one document was attached.
  expect(both).toEqual([expect.stringMatching(/Rechnung RE-001|Quittung/)])
  const { invoiceId, quittungId } = (await db.estimates.get('2')) ?? {}
  expect([invoiceId, quittungId].filter(Boolean)).toHaveLength(1)
})

test('without a PDF nothing is stored, and the next try gets the same number', async () => {
  await db.estimates.add(job('1', 100))
  const target = await readJobToSettle('1')
  // Fails a single print. The number must not be used up by it, so the later attempt still gets
  // QUT-001.
  print.mockRejectedValueOnce(new Error('API 502'))
  await expect(issueReceipt(target, CASH)).rejects.toThrow()
  expect(await db.receipts.count()).toBe(0)
  expect(await db.estimates.get('1')).not.toHaveProperty('quittungId')
  expect(await settle('1')).toHaveProperty('receiptNumber', 'QUT-001')
})

test('what was changed since the customer was told is asked about', async () => {
  await db.estimates.add(job('1', 100))
  const shown = await readJobToSettle('1')
  // 90 net with 8.1 % is 97.29, shown as 97.3, while the customer was told 108.1.
  await db.estimates.update('1', { totalCHF: 90 })
  // Undefined means that nothing was issued; the target is opened again with the new amounts and a
  // flag to have them acknowledged.
  expect(await issueReceipt(shown, CASH)).toBeUndefined()
  expect(quittungRapportTarget.get()).toMatchObject({
    bill: { grossTotal: 97.3 },
    staleAckRequired: true,
  })
  // While the page is printed, the car gets another plate and the job a remark.
  print.mockImplementationOnce(async (html, name) => {
    // Written after the job was read and before the receipt is stored. The new plate has to reach
    // the receipt, and the remark must not be overwritten by the older copy of the job.
    await db.estimates.update('1', { rego: 'ZH 2', notiz: 'neu' } as object)
    return printing(html, name)
  })
  // Serves any print after the first, so the change is made just once.
  print.mockImplementation(printing)
  const issued = await issueReceipt(await readJobToSettle('1'), CASH)
  expect(issued).toHaveProperty('vehicleSummary', 'ZH 2')
  expect(await db.estimates.get('1')).toMatchObject({ notiz: 'neu', quittungId: issued?.id })
})

test('a job that can no longer be written keeps its receipt from being issued or cancelled', async () => {
  await db.estimates.add(job('1', 100))
  const issued = await settle('1')
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const refuse = () => {
    throw new Error('The disk is full')
  }
  // Makes each update of a job throw. Cancelling has to change the receipt and the job together,
  // so the receipt must still be active afterwards.
  db.estimates.hook('updating', refuse)
  await expect(cancelReceipt(issued?.id ?? '', 'Grund')).rejects.toThrow()
  // Taken off again, as the hook sits on the shared database object and would make later updates
  // fail.
  db.estimates.hook('updating').unsubscribe(refuse)
  expect(await numbers()).toEqual(['QUT-001 active'])
})

test('a number of another device is left to it, and the paper names the one that was given', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const foreign: ReceiptRecord = { id: 'foreign', receiptNumber: 'QUT-001' }
  // Plays the shared folder, keyed by receipt number. QUT-001 is taken there while the local
  // database knows nothing of it.
  const files = new Map([['QUT-001', foreign]])
  await attachTestFolder({
    readReceiptRecordFromVault: async ({ receiptNumber = '' }) => files.get(receiptNumber) ?? null,
    async mirrorReceipt(receipt) {
      files.set(receipt.receiptNumber ?? '', receipt)
      return true
    },
  })
  await db.estimates.add(job('1', 100))
  expect(await settle('1')).toHaveProperty('receiptNumber', 'QUT-002')
  // Compared by identity: a mirrored receipt under the same number would have replaced the entry
  // in the map.
  expect(files.get('QUT-001')).toBe(foreign)
})
