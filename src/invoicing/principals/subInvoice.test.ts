/*
 * Checks how received jobs are billed to their principal, with the real repository on an in-memory
 * IndexedDB. The tests store jobs, call createInvoiceFromJobs and compare the returned invoice as
 * well as the records that are left in the database. They cover the amounts, refusals, the
 * question for a missing share, replacement after a cancellation and the date of the work.
 * Questions to the user are replaced by spies, whose answers decide how the billing goes on.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import type { AppSettings } from '../../records/types/settings'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { createInvoiceFromJobs } from '../fromJobs/createInvoice'
import { missingShareQuestion, vatStatusQuestion } from '../questions'
import { cancelInvoice } from '../takingBack/cancelInvoice'
import { freshBillingForEachTest } from '../testBilling'

// The settings that tests start from. A test that sets only some fields relies on the rest, such
// as the 30 days for payment.
freshBillingForEachTest({ region: 'CH', vatRate: 8.1, paymentTermsDays: 30 })
afterEach(() => vi.restoreAllMocks())

type Terms = NonNullable<SubJobOrigin['assignmentTerms']>

const SHARE: Terms = { paymentModel: { type: 'percentage', percentage: 80 } }
const FIXED: Terms = { paymentModel: { type: 'fixed', fixedAmount: 425 } }
/** A rate gives nothing where the price has no work units. */
const RATE: Terms = { paymentModel: { type: 'aw_rate', awRate: 120 } }

/** Received from a principal; its price is that of flat parking damage. */
function job(id: string, price: number, terms: Terms, origin: SubJobOrigin = {}): EstimateRecord {
  // The order of the spreads matters: terms may replace the currency CHF, and origin may replace
  // the principal or his tax data.
  const subJobOrigin = {
    ...{ auftraggeberId: 4, senderCompany: 'Beulen AG', senderTax: { region: 'CH' } },
    assignmentTerms: { currency: 'CHF', ...terms },
    ...origin,
  }
  // The origin stands on the record and again in its payload, as both copies are expected to
  // change together later on. The id must be a single digit, or repairDate is no valid date.
  return {
    ...{ id, reportNumber: `SUB-${id}`, status: 'In Arbeit', subJobOrigin },
    customerSnapshot: { company: 'Garage Huber' },
    estimatePayload: {
      documentType: 'sub_arbeitsrapport',
      jobType: 'PARKSCHADEN',
      parkPricingMode: 'FLAT',
      parkFlatPriceCHF: price,
      repairDate: `2026-07-0${id}`,
      subJobOrigin,
    },
  }
}

const AUSTRIA: AppSettings = { region: 'AT', vatRate: 20 }
const inEuros = { ...SHARE, currency: 'EUR' }
const austrian = { senderTax: { region: 'AT' } }
/**
 * With a VAT number in another country than the Austrian seller, this principal is billed without
 * VAT.
 */
const german = { senderTax: { region: 'DE' }, senderBranding: { vatNumber: 'DE123456789' } }

// The numbers are net, VAT and gross. 80 % of 2918.40 is 2334.72, which becomes 2334.70 in francs;
// 8.1 % of that is 189.11, which becomes 189.10. In euros cents are kept: 3368.936 becomes
// 3368.94. For three cars the VAT is three times 34.40, the rounded VAT of one, and not the
// 103.275 that the sum of 1275 would give.
test.each<[string, AppSettings, EstimateRecord[], number[]]>([
  ['80 % in francs', {}, [job('1', 2918.4, SHARE)], [2334.7, 189.1, 2523.8]],
  ['80 % in euros', AUSTRIA, [job('1', 4211.17, inEuros, austrian)], [3368.94, 673.79, 4042.73]],
  [
    '80 % for a business abroad',
    AUSTRIA,
    [job('1', 4211.17, inEuros, german)],
    [3368.94, 0, 3368.94],
  ],
  ['three cars', {}, ['1', '2', '3'].map((id) => job(id, 900, FIXED)), [1275, 103.2, 1378.2]],
])('%s', async (_, settings, jobs, [netTotal, vatAmount, gross]) => {
  useSettings.setState(settings)
  await db.estimates.bulkAdd(jobs)
  const invoice = await createInvoiceFromJobs(jobs.map(({ id }) => id))
  // The jobs were stored from the first to the third of July, and their lines are expected with
  // the latest on top.
  expect(invoice).toMatchObject({
    ...{ invoiceNumber: 'RE-001', invoiceSubType: 'sub_invoice', customerName: 'Beulen AG' },
    totals: { netTotal, vatAmount, gross },
    lines: jobs.map(({ reportNumber }) => ({ reportNumber })).toReversed(),
  })
  // Billing links each job to the invoice but leaves its status alone: work that is still going on
  // stays "In Arbeit".
  for (const { id } of jobs) {
    expect(await estimateRepo.get(id)).toMatchObject({
      invoiceId: invoice?.id,
      status: 'In Arbeit',
    })
  }
})

test('what a customer was told by a receipt says nothing of the VAT of the principal', async () => {
  // The question has an answer ready, so that a wrong call shows up in the last expectation and
  // doesn't leave the test waiting.
  const ask = vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue('as before')
  useSettings.setState({ mwstPflichtig: false })
  await db.estimates.add(job('1', 900, FIXED))
  await db.receipts.add({ id: 'q', rapportId: '1', status: 'cancelled', vatRate: 8.1 })
  // 425 is the fixed amount alone. The 8.1 % on the cancelled receipt must not come back, since
  // the business charges no VAT by now.
  expect(await createInvoiceFromJobs(['1'])).toMatchObject({ totals: { gross: 425 } })
  expect(ask).not.toHaveBeenCalled()
})

test('the bill is due when it was agreed with the principal, and says what he was told before', async () => {
  const told = { completionReportSentAt: '2026-07-02T08:00:00.000Z', completionChangeNote: 'Dach' }
  // The 60 days of the terms must win over the 30 days of the settings.
  await db.estimates.add({ ...job('1', 900, { ...FIXED, paymentTermsDays: 60 }), ...told })
  expect(await createInvoiceFromJobs(['1'])).toMatchObject({
    paymentTermsDays: 60,
    subCompletionInfo: { changeNote: 'Dach', rapportModified: true },
  })
})

test.each<[string, EstimateRecord, RegExp]>([
  [
    'of another principal',
    job('2', 9, FIXED, { auftraggeberId: 5 }),
    /verschiedenen Auftraggebern/,
  ],
  ['in another currency', job('2', 9, { ...FIXED, currency: 'EUR' }), /Währungen/],
  [
    'of this workshop',
    { id: '2', estimatePayload: { documentType: 'arbeitsrapport' } },
    /gemischt/,
  ],
  ['that is billed already', { ...job('2', 9, FIXED), invoiceId: 'r' }, /SUB-2 → RE-9/],
])('a job %s is refused, and nothing is stored', async (_, other, reason) => {
  // This invoice gives the case of a job billed already its number for the message. It is also the
  // one that the count at the end still finds, so a count of 2 would mean that a refused bill was
  // stored.
  await db.invoices.add({ id: 'r', invoiceNumber: 'RE-9', jobIds: [] })
  await db.estimates.bulkAdd([job('1', 900, FIXED), other])
  await expect(createInvoiceFromJobs(['1', '2'])).rejects.toThrow(reason)
  expect(await db.invoices.count()).toBe(1)
})

test('where the terms give nothing, the agreed share is asked for, kept, and told to the principal', async () => {
  const told = { completionReportSentAt: '2026-07-02T08:00:00.000Z', completionSentFinal: true }
  // Only the first job lacks a share, because its rate needs work units and a flat price has none.
  // The second has a fixed amount, and yet nothing is billed when the user gives up.
  await db.estimates.bulkAdd([{ ...job('1', 480, RATE), ...told }, job('2', 900, FIXED)])
  const ask = vi.spyOn(missingShareQuestion, 'ask').mockResolvedValueOnce(undefined)
  expect(await createInvoiceFromJobs(['1', '2'])).toBeUndefined()
  // Giving up must not touch the job either: what was sent as final still counts as final.
  expect(await estimateRepo.get('1')).toMatchObject({ completionSentFinal: true })

  ask.mockResolvedValueOnce(80)
  const invoice = await createInvoiceFromJobs(['1'])
  // The preview is worked out from the price of the job: 50 % of 480 is 240. The list has one
  // entry, as one job was asked about.
  expect(ask.mock.lastCall?.[0].preview(50)).toEqual([240])
  // 80 % of 480 is 384 net; with 31.10 of VAT that makes 415.10.
  expect(invoice).toMatchObject({ totals: { netTotal: 384, gross: 415.1 } })
  // The answer goes to the slot for parking work and into both copies of the origin. Because the
  // terms have changed, completionSentFinal falls back to false.
  const percentage = { type: 'percentage', percentage: 80, percentageBase: 'net_after_discount' }
  const subJobOrigin = { assignmentTerms: { parkPaymentModel: percentage } }
  expect(await estimateRepo.get('1')).toMatchObject({
    ...{ subJobOrigin, completionSentFinal: false, estimatePayload: { subJobOrigin } },
  })
})

test('only the principal can mend terms that give nothing for hail, but for a share that is missing', async () => {
  // Takes the parking entries of job() and puts hail over them, with the price left at 0 because
  // it comes from the panels.
  const hail = (id: string, terms: Terms): EstimateRecord => {
    const { estimatePayload, ...received } = job(id, 0, terms)
    const panels = [{ id: 'roof', nameKey: 'roof', manualAW: 30 }]
    const entries = {
      jobType: 'HAGEL',
      profileId: 'vffs-2025',
      hourlyRateUsed: 100,
      panels,
    } as const
    return { ...received, estimatePayload: { ...estimatePayload, ...entries } }
  }
  // Neither job has a usable amount, but for different reasons: the first has a fixed model
  // without its amount, the second a percentage model without its percentage. Only the second can
  // be completed by asking.
  await db.estimates.bulkAdd([
    hail('1', { paymentModel: { type: 'fixed' } }),
    hail('2', { paymentModel: { type: 'percentage', subGetsConsumables: false } }),
  ])
  await expect(createInvoiceFromJobs(['1'])).rejects.toThrow(/keinen Betrag \(0.00\): SUB-1\./)
  vi.spyOn(missingShareQuestion, 'ask').mockResolvedValueOnce(80)
  expect(await createInvoiceFromJobs(['2'])).toMatchObject({ totals: { netTotal: 320 } })
  // The answer fills the gap in the existing model. Its other fields, here subGetsConsumables,
  // must survive.
  expect((await estimateRepo.get('2'))?.subJobOrigin?.assignmentTerms?.paymentModel).toMatchObject({
    percentage: 80,
    subGetsConsumables: false,
  })
})

test('a cancelled bill is replaced by one to the same principal, and both name each other', async () => {
  await db.estimates.bulkAdd([job('1', 900, FIXED), job('2', 900, FIXED)])
  const cancelled = await createInvoiceFromJobs(['1', '2'])
  await cancelInvoice(cancelled?.id ?? '', 'Falsch', 'replace')
  const invoices = await estimateRepo.listInvoices()
  // The replacement is made within cancelInvoice, so the test finds it as the invoice that has
  // another id.
  const fresh = invoices.find(({ id }) => id !== cancelled?.id)
  expect(fresh).toMatchObject({
    ...{ invoiceNumber: 'RE-002', invoiceSubType: 'sub_invoice', customerName: 'Beulen AG' },
    replacesInvoiceNumber: 'RE-001',
  })
  expect(await estimateRepo.getInvoice(cancelled?.id ?? '')).toMatchObject({
    ...{ invoiceStatus: 'Storniert', replacedByInvoiceNumber: 'RE-002' },
  })
})

test('work that is billed before its end was done today, and not when it was ordered', async () => {
  // Only Date is faked. The in-memory database needs real timers to finish its transactions, and
  // would hang with faked ones.
  vi.useFakeTimers({ now: new Date('2026-07-20T10:00:00'), toFake: ['Date'] })
  // Without a repair date, only the day of the order is left on the job.
  const ordered = { documentDate: '2026-07-02', repairDate: '' }
  const store = async (id: string, fields: Partial<EstimateRecord>) => {
    const { estimatePayload, ...rest } = job(id, 900, FIXED)
    const entries = { ...estimatePayload, ...ordered }
    await db.estimates.add({ ...rest, ...fields, estimatePayload: entries })
    return (await createInvoiceFromJobs([id]))?.lines?.[0]?.date
  }
  // A job in progress takes the faked day of billing, the 20th; a finished one falls back on its
  // document date, the 2nd.
  expect(await store('1', {})).toBe('20.07.2026')
  expect(await store('2', { status: 'Erledigt' })).toBe('02.07.2026')
  vi.useRealTimers()
})
