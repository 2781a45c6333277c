/*
 * Tests the import of a principal's job against a fresh database and address book. The helper
 * fileOf builds a file from one sender, and each test changes only the sender, terms or customer
 * it is about. The cases follow what the import leaves behind: one principal and one job however
 * often a file comes, a report number that is free, terms agreed here, and contact details changed
 * only after a yes. An archived job must stop the import before anything is stored.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { storeAgreedAmount } from '../../invoicing/principals/storeAgreedTerms'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PaymentModel } from '../../records/types/paymentModel'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { toastManager } from '../../ui/toasts'
import { generateUUID } from '../../utils/uuid'
import { importReceivedJob } from './importReceivedJob'
import { changedPrincipalQuestion } from './principalQuestion'

freshDatabaseForEachTest()
beforeEach(() => {
  // Spies on the question and the toasts last for one test only.
  vi.restoreAllMocks()
  vi.stubGlobal('window', { scrollTo: () => undefined })
  vi.stubGlobal('localStorage', { setItem: () => undefined, getItem: () => null })
  // The state is replaced, not merged, so each test starts without principals.
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  // The own sender id, here, differs from the there of the files, which thus come from another
  // workshop.
  useSettings.setState({ region: 'CH', subSenderId: 'here', pricingUnitVersion: 2 }, true)
})

const listPrincipals = () => useMasterLists.getState().auftraggeber
const storePrincipals = (...auftraggeber: AuftraggeberRecord[]) =>
  useMasterLists.setState({ auftraggeber })

type Sent = { sender?: object; assignment?: object; customer?: object }

/**
 * Sender, assignment and customer are spread last, so a test can override single values and keep
 * the rest.
 */
function fileOf(reportNumber: string, { sender, assignment, customer }: Sent = {}): PartnerFile {
  const manifest: PartnerManifest = {
    formatVersion: 1,
    exportedAt: '2026-07-01T08:00:00.000Z',
    sender: { company: 'Beulen AG', senderId: 'there', appVersion: '4.26.63', ...sender },
    assignment: { paymentModel: { type: 'percentage', percentage: 80 }, ...assignment },
    job: { reportNumber, customerName: 'Garage Huber' },
  }
  // Each file gets a new job id. A file sent again can therefore not be matched by that id, only
  // by what else it says about the report.
  const job: EstimateRecord = {
    ...{ id: generateUUID(), reportNumber, customerName: 'Garage Huber' },
    customerSnapshot: { company: 'Garage Huber', email: 'huber@garage.example', ...customer },
    estimatePayload: { documentType: 'arbeitsrapport', jobType: 'HAGEL', notiz: 'Dach' },
  }
  const photos = { photos: [], photoCount: 0, hasAllPhotos: true, hasWorkOrderPdf: false }
  return { kind: 'job', manifest, job, payloadHash: 'hash', ...photos }
}

/**
 * The report number also serves as id, unless more says otherwise.
 */
const store = (reportNumber: string, more: Partial<EstimateRecord> = {}) =>
  estimateRepo.save({ id: reportNumber, reportNumber, estimatePayload: {}, ...more })

test('the first file of a principal adds him, his customer and the job, the next one changes them', async () => {
  await importReceivedJob(fileOf('ARB-7', { sender: { iban: 'CH1' } }))
  const [principal] = listPrincipals()
  expect(principal).toMatchObject({
    ...{ companyName: 'Beulen AG', senderId: 'there', iban: 'CH1', isActive: true },
    lastPaymentModel: { percentage: 80 },
  })
  const [job] = await estimateRepo.list()
  expect(job).toMatchObject({
    reportNumber: 'ARB-7',
    subJobOrigin: { auftraggeberId: principal?.id, originalReportNumber: 'ARB-7' },
    estimatePayload: { documentType: 'sub_arbeitsrapport' },
  })

  const customer = { email: 'neu@garage.example' }
  // This file has no IBAN and an empty phone. Neither may wipe out what is stored, so CH1 is still
  // expected below.
  const again = fileOf('ARB-7', { sender: { company: 'Beulen AG', phone: '' }, customer })
  if (again.job?.estimatePayload) again.job.estimatePayload.notiz = 'Dach und Haube'
  await importReceivedJob(again)
  // A single job with its first id shows that the second file changed it and added none.
  expect(await estimateRepo.list()).toMatchObject([
    { id: job?.id, reportNumber: 'ARB-7', estimatePayload: { notiz: 'Dach und Haube' } },
  ])
  expect(listPrincipals()).toMatchObject([{ id: principal?.id, iban: 'CH1' }])
  expect(useMasterLists.getState().auftraggeberCustomers).toMatchObject([
    { auftraggeberId: principal?.id, company: 'Garage Huber', email: 'neu@garage.example' },
  ])
  // The history may be written after the import has returned, so the check is repeated until both
  // events are there.
  await expect
    .poll(async () => (await db.activity_logs.toArray()).map(({ eventName }) => eventName))
    .toEqual(expect.arrayContaining(['document.imported', 'document.delegated_resend_imported']))
})

test('what was agreed on here stays until the terms of the principal give something', async () => {
  // Sends the same report again with other terms and another note, and returns the one job that is
  // stored.
  const send = async (paymentModel: PaymentModel, notiz: string) => {
    const file = fileOf('ARB-7', { assignment: { paymentModel, currency: 'CHF' } })
    // A flat parking price has nothing that a rate per AW could be applied to, so with such a rate
    // the amount has to be agreed on here.
    const parking = {
      jobType: 'PARKSCHADEN',
      parkPricingMode: 'FLAT',
      parkFlatPriceCHF: 480,
    } as const
    if (file.job) file.job.estimatePayload = { ...file.job.estimatePayload, ...parking, notiz }
    await importReceivedJob(file)
    return (await estimateRepo.list())[0] ?? { id: '' }
  }
  const rate = { type: 'aw_rate', awRate: 93 } as const
  // The agreed 312.37 is stored as 312.35, rounded to five hundredths.
  await storeAgreedAmount((await send(rate, 'Dach')).id, 312.37)
  expect(await send(rate, 'Dach und Haube')).toMatchObject({
    subJobOrigin: { ownTerms: 'amount', assignmentTerms: { agreedAmount: 312.35 } },
  })
  // Eighty percent of the flat 480 gives 384, so the principal's terms now yield an amount and the
  // one agreed on here must go.
  const { subJobOrigin } = await send({ type: 'percentage', percentage: 80 }, 'Dach')
  expect(subJobOrigin?.ownTerms).toBeUndefined()
  expect(subJobOrigin?.assignmentTerms?.agreedAmount).toBeUndefined()
})

type Known = { prefix?: string; taken?: string; archived?: string; forwarded?: string }

// Each row holds the title, the number in the file, what is known beforehand and the number
// expected; an empty one means that the sent number stays.
test.each<[string, string, Known, string]>([
  ['his, where he gave it out for this workshop', 'SUB-KLM-007', { prefix: 'SUB-QRS-' }, ''],
  [
    'one of the series where that is taken',
    'SUB-KLM-007',
    { prefix: 'SUB-QRS-', taken: 'SUB-KLM-007' },
    'SUB-QRS-005',
  ],
  ['his also where an archived job has it', 'SUB-KLM-007', { archived: 'SUB-KLM-007' }, ''],
  [
    'another one where a report that was handed on has it',
    'SUB-KLM-007',
    { prefix: 'SUB-QRS-', forwarded: 'SUB-KLM-007' },
    'SUB-QRS-005',
  ],
  ['one of the series instead of his own', 'ARB-7', { prefix: 'SUB-QRS-' }, 'SUB-QRS-005'],
  ['his own without a series', 'ARB-7', {}, ''],
  ['the next own one where both are taken', 'ARB-7', { taken: 'ARB-7' }, 'SUB--001'],
  ['the next own one where he has none', '', {}, 'SUB--001'],
])('a new job gets %s', async (_, sent, { prefix, taken, archived, forwarded }, expected) => {
  // The counter stands at 4, so the next number of the series SUB-QRS- is 005.
  storePrincipals({
    ...{ id: 4, companyName: 'Beulen AG', senderId: 'there', subRapportCounter: 4 },
    ...(prefix && { actualRapportPrefix: prefix }),
  })
  if (taken) await store(taken)
  if (archived) await store(archived, { isArchived: true })
  const subJobOrigin = { forwardedTo: { subCompany: 'Keller' } }
  // Archived like the case before it, so that only forwardedTo can make the difference: here the
  // number counts as taken.
  if (forwarded) await store(forwarded, { isArchived: true, subJobOrigin })
  await importReceivedJob(fileOf(sent))
  // Only a job that came by import has importedAt, which sets it apart from those stored above.
  const added = (await estimateRepo.list()).find((job) => job.subJobOrigin?.importedAt)
  expect(added?.reportNumber).toBe(expected || sent)
  // The counter moves to 5 only if the series gave the number; a sent number or a SUB--001 leaves
  // it at 4.
  expect(listPrincipals()[0]?.subRapportCounter).toBe(expected.startsWith('SUB-QRS') ? 5 : 4)
})

// Both sent numbers are taken and both imports run at the same time. If they read the counter
// before either had raised it, both would end up with SUB-QRS-001.
test('files that are taken over at once get numbers of their own', async () => {
  await Promise.all([store('A'), store('B')])
  storePrincipals({ id: 4, senderId: 'there', actualRapportPrefix: 'SUB-QRS-' })
  await Promise.all([importReceivedJob(fileOf('A')), importReceivedJob(fileOf('B'))])
  // Sorted, since it is not fixed which of the two files gets 001.
  expect((await estimateRepo.list()).map((job) => job.reportNumber).sort()).toEqual([
    ...['A', 'B', 'SUB-QRS-001', 'SUB-QRS-002'],
  ])
})

test.each([true, false])('changed data are taken over only if wanted: %s', async (isWanted) => {
  // The stored principal has no sender id and is archived, so he has to be found by other details,
  // such as his name.
  const stored = { id: 4, companyName: 'Beulen AG', phone: '1', iban: 'CH1', street: 'Seeweg' }
  storePrincipals({ ...stored, notiz: 'ours', archivedAt: 3 })
  const ask = vi.spyOn(changedPrincipalQuestion, 'ask').mockResolvedValue(isWanted)
  await importReceivedJob(fileOf('ARB-7', { sender: { iban: 'CH2', phone: '1', country: 'CH' } }))
  // Only the IBAN is asked about: the phone is the same, and the country fills a gap instead of
  // replacing a value.
  expect(ask).toHaveBeenCalledWith({
    company: 'Beulen AG',
    changes: [{ field: 'iban', stored: 'CH1', incoming: 'CH2' }],
  })
  const [principal] = listPrincipals()
  // Sender id and active state are expected with either answer, as are the street and the note
  // that the file does not mention. Only the IBAN depends on the answer.
  expect(principal).toMatchObject({
    ...{ street: 'Seeweg', notiz: 'ours', senderId: 'there', isActive: true },
    iban: isWanted ? 'CH2' : 'CH1',
  })
  expect(principal?.archivedAt).toBeUndefined()
})

test('a file for a job in the archive changes nothing', async () => {
  const origin = { senderCompany: 'Beulen AG', originalReportNumber: 'ARB-7' }
  const estimatePayload = { documentType: 'sub_arbeitsrapport' } as const
  // The stored job has a number of its own, SUB-1, and is tied to the file by the sender's company
  // and the original number ARB-7.
  await store('SUB-1', { subJobOrigin: origin, isArchived: true, estimatePayload })
  await expect(importReceivedJob(fileOf('ARB-7'))).rejects.toMatchObject({
    code: 'SUB_RESEND_ARCHIVED',
  })
  // The refusal must come before the principal is stored, or he would be left behind without a
  // job.
  expect(listPrincipals()).toEqual([])
  expect(await estimateRepo.list()).toHaveLength(1)
})

test('a prefix that another principal uses is replaced, and the user is told both', async () => {
  storePrincipals({ id: 4, companyName: 'Andere AG', actualRapportPrefix: 'SUB-ABC-' })
  const tell = vi.spyOn(toastManager, 'add')
  await importReceivedJob(fileOf('ARB-7', { assignment: { assignedRapportPrefix: 'SUB-ABC-' } }))
  // The new principal stands second, after the one that was stored first.
  const prefix = listPrincipals()[1]?.actualRapportPrefix ?? ''
  // The new prefix keeps the form of three capital letters, but must not be ABC again.
  expect(prefix).toMatch(/^SUB-(?!ABC)[A-Z]{3}-$/)
  expect(tell.mock.calls[0]?.[0].title).toContain(prefix)
})
