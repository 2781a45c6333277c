/*
 * Sends jobs back and forth between a principal and his subcontractor through real package files,
 * and checks that both count the same money and that untouched work is not taken as changed. One
 * process plays both businesses: they share a single database and the same stores, and switching
 * the settings decides whose rates apply. So the switch has to come before a step that stores,
 * exports or imports for the other side, and records of one side are removed where the other must
 * not meet them.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { sampleHailJob } from '../../documents/samples/sampleJobs'
import { HAIL_JOBS, PARKING_JOBS } from '../../documents/samples/tariffJobs'
import { computeAssignmentBlindPayloadHash } from '../../records/jobFiles/payloadHash'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import type { PaymentModel } from '../../records/types/paymentModel'
import type { AppSettings } from '../../records/types/settings'
import { useOpenJob } from '../../state/openJob'
import { auditService } from '../../storage/audit/auditService'
import { readPackage } from '../../storage/jobFiles/readPackage'
import { writePackage } from '../../storage/jobFiles/writePackage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { openRecordInEditor } from '../openRecord'
import { computeSubAmountFromTerms, getSubPricing } from '../pricing/subAmountOfJob'
import { CHEAP, DEAR as PRINCIPAL } from '../pricing/testing/priceLists'
import { saveCurrentEstimate } from '../saveCurrentEstimate'
import { getOfferedAmount } from './getOfferedAmount'
import { importAuftraggeberCorrection } from './importAuftraggeberCorrection'
import { importCompletionReport } from './importCompletionReport'
import { importSubJob } from './importSubJob'
import { importSubOriginatedReport } from './importSubOriginatedReport'
import { countTotal } from './partnerPrices'
import { readPartnerFile, requireJob } from './readPartnerFile'
import { exportAuftraggeberCorrection } from './writing/exportAuftraggeberCorrection'
import { exportCompletionReport } from './writing/exportCompletionReport'
import { exportSubJob } from './writing/exportSubJob'
import { buildRateSnapshotFromSettings } from './writing/manifestSender'

freshDatabaseForEachTest()
beforeEach(() => void vi.stubGlobal('window', { scrollTo: () => undefined }))
afterEach(() => {
  // The stores live as long as the module, so a test would otherwise inherit the rates and lists
  // of the one before. Passing true replaces the state instead of merging into it.
  useOpenJob.setState(useOpenJob.getInitialState(), true)
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

/** Files of older releases don't tell the share of small material. */
const SUBCONTRACTOR: AppSettings = { ...CHEAP, kleinmaterialPercent: 4 }

/**
 * Replaces the whole state, so that no rate of the other business lingers where the new settings
 * have none.
 */
const become = (settings: AppSettings) => useSettings.setState(settings, true)

/** As older releases stored it, without the rates that it was priced by. */
async function storeJob(entries: JobPayload) {
  const payload: JobPayload = { status: 'In Arbeit', documentType: 'arbeitsrapport', ...entries }
  const job: EstimateRecord = { ...sampleHailJob(6, PRINCIPAL, payload), id: 'job' }
  // The total is counted under the settings in force now, so the caller has to become the right
  // business first. The id is fixed: storing again overwrites the previous job.
  return estimateRepo.save(countTotal({ ...job, reportNumber: 'ARB-7', status: 'In Arbeit' }))
}

async function sendJob() {
  const assignment = { id: 'a', estimateId: 'job', subcontractorId: 5 }
  const sent = await exportSubJob({ jobId: 'job', assignment, permissions: {}, subRecord: {} })
  // Records what went out and when, as the principal would have it after sending. A later
  // completion report has this hash to be measured against.
  await estimateRepo.saveSubAssignment({
    ...assignment,
    exportPayloadHash: sent?.exportPayloadHash,
    jobExportSentAt: new Date().toISOString(),
  })
  return sent?.file
}

const open = async (file: Blob | undefined) =>
  readPackage(new Uint8Array((await file?.arrayBuffer()) ?? []))

/** The same file as a release writes it that pins no rates. */
async function withoutPins(file: File | undefined) {
  const { manifest } = await open(file)
  // Takes the stored job as it lies, without the rates that an export adds, and keeps the manifest
  // of the real file. The principal's job must therefore still be in the database.
  const content = (await estimateRepo.get('job')) ?? {}
  return writePackage({ manifest, record: { path: 'estimate.json', content } })
}

async function receive(file: Blob | undefined) {
  const given = { reportNumber: 'SUB-1', auftraggeberId: 1 }
  const { estimateId = '' } =
    (await importSubJob(await readPartnerFile(await open(file)), given)) ?? {}
  // Read back from the database, so the tests see what was stored and not what the import
  // returned.
  return estimateRepo.get(estimateId)
}

test.each([...HAIL_JOBS, ...PARKING_JOBS])(
  'a job of the tariff %s costs the principal the same in the workshop of his subcontractor, and saving it there is no change',
  async (profileId, entries) => {
    become(PRINCIPAL)
    const { totalCHF = 0 } = await storeJob({ profileId, ...entries })
    // Without this, two totals of zero would pass as equal.
    expect(totalCHF).toBeGreaterThan(0)
    const file = await sendJob()
    const older = await withoutPins(file)
    become(SUBCONTRACTOR)
    for (const sent of [file, older]) {
      const received = await receive(sent)
      const { id = '' } = received ?? {}
      expect(received?.totalCHF).toBe(totalCHF)
      await openRecordInEditor(id)
      // The same id means that the editor saved over the imported job and made no second one.
      expect(await saveCurrentEstimate({ suppressNavigation: true })).toBe(id)
      expect((await estimateRepo.get(id))?.totalCHF).toBe(totalCHF)
      expect((await exportCompletionReport({ jobId: id }))?.rapportModified).toBe(false)
      // The next file carries the same job and must arrive in a workshop that has not yet imported
      // it.
      await estimateRepo.remove(id)
    }
  },
)

test('a report that calls itself unchanged is compared with the work that was sent', async () => {
  become(PRINCIPAL)
  await storeJob({ profileId: 'vffs-2025' })
  const file = await sendJob()
  become(SUBCONTRACTOR)
  const received = (await receive(file)) ?? { id: '' }
  // Lets the subcontractor report and returns what the principal concludes from it, which may
  // differ from what the report says of itself.
  const isTakenAsChanged = async () => {
    become(SUBCONTRACTOR)
    const report = await exportCompletionReport({ jobId: received.id })
    expect(report?.rapportModified).toBe(false)
    become(PRINCIPAL)
    const before = (await estimateRepo.get('job')) ?? { id: 'job' }
    const done = await importCompletionReport(await readPartnerFile(await open(report?.file)))
    // The import may have changed the principal's job. Putting it back lets the next call start
    // from the work as it was sent.
    await estimateRepo.save(before)
    return done?.rapportModified
  }
  expect(await isTakenAsChanged()).toBe(false)
  const { estimatePayload = {} } = received
  const isChangedBy = async (entries: JobPayload) => {
    const payload = { ...estimatePayload, ...entries }
    // Hashing the altered entries makes them look like the state that was once received, so the
    // report calls itself unmodified even though the work differs. Only the principal's own
    // comparison can then notice it.
    const importPayloadHash = computeAssignmentBlindPayloadHash(payload)
    become(SUBCONTRACTOR)
    await estimateRepo.save({ ...received, estimatePayload: payload, importPayloadHash })
    return isTakenAsChanged()
  }
  expect(await isChangedBy({ pauschalMode: 'AW', pauschalAW: 500 })).toBe(true)
  // What nobody had entered contradicts nothing.
  expect(await isChangedBy({ notiz: 'Schlüssel im Büro' })).toBe(false)
})

test('a report that changes nothing leaves no earlier state to be looked up', async () => {
  become(PRINCIPAL)
  await storeJob({ profileId: 'vffs-2025' })
  // Saving through the editor first brings the job into its saved form with its rates, so that the
  // report has nothing left to add to it.
  await openRecordInEditor('job')
  await saveCurrentEstimate({ suppressNavigation: true })
  const file = await sendJob()
  become(SUBCONTRACTOR)
  const { id: jobId = '' } = (await receive(file)) ?? {}
  const report = await exportCompletionReport({ jobId })
  become(PRINCIPAL)
  await importCompletionReport(await readPartnerFile(await open(report?.file)))
  expect(await auditService.getVersionsForEntity('estimate', 'job')).toEqual([])
})

test('a report changes the work, and what the principal has priced meanwhile is still billed', async () => {
  become(PRINCIPAL)
  const { totalCHF: sentTotal = 0 } = await storeJob({ profileId: 'vffs-2025' })
  const file = await sendJob()
  become(SUBCONTRACTOR)
  const { id: subId = '' } = (await receive(file)) ?? {}
  const report = await exportCompletionReport({ jobId: subId })

  become(PRINCIPAL)
  const job = await estimateRepo.get('job')
  const fremdleistungen = [{ label: 'Lackierer', price: 300 }]
  const estimatePayload = { ...job?.estimatePayload, fremdleistungen }
  // The total of 1 is deliberately wrong: it has to be counted anew from the entries when the
  // report arrives.
  await estimateRepo.save({ ...job, id: 'job', estimatePayload, totalCHF: 1 })
  await importCompletionReport(await readPartnerFile(await open(report?.file)))
  const after = await estimateRepo.get('job')
  expect(after?.estimatePayload?.fremdleistungen).toEqual(fremdleistungen)
  // The added 300 carries 8.1 % VAT, so the total grows by 324.30. With 0 digits toBeCloseTo
  // accepts a difference below 0.5, which leaves room for rounding.
  expect(after?.totalCHF).toBeCloseTo(sentTotal + 300 * 1.081, 0)
})

test.each<[string, PaymentModel]>([
  ['a share', { type: 'percentage', percentage: 80, subGetsVorbereitung: false }],
  ['a rate', { type: 'aw_rate', awRate: 97 }],
])('a subcontractor is told beforehand what he bills later for %s', async (_, paymentModel) => {
  for (const [profileId, entries] of [...HAIL_JOBS, ...PARKING_JOBS]) {
    become(PRINCIPAL)
    await storeJob({ profileId, ...entries })
    const { manifest, readRecord } = await open(await sendJob())
    const assignment = { paymentModel, currency: 'CHF' }
    // Neither the total nor the figures beside it are believed.
    const job = { ...(manifest.job as object), totalAW: 9999 }
    const content = { ...((await readRecord('estimate.json')) as object), totalCHF: 1 }
    const file = await writePackage({
      manifest: { ...manifest, assignment, job },
      record: { path: 'estimate.json', content },
    })
    become(SUBCONTRACTOR)
    // Worked out from the file alone, before anything is imported; the amount after the import has
    // to match it exactly.
    const offered = getOfferedAmount(
      requireJob(await readPartnerFile(await open(file))),
      assignment,
    )
    const received = (await receive(file)) ?? { id: '' }
    // A share of the forged total would be 80 % of 1, thus 0.80, and would fail here.
    expect(offered).toBeGreaterThan(50)
    expect(offered).toBe(computeSubAmountFromTerms(received, getSubPricing()).subAmount)
    await estimateRepo.remove(received.id)
  }
})

/** The subcontractor makes a report for his principal, who takes it over. */
async function reportDamage(entries: JobPayload, principal: AuftraggeberRecord) {
  become(SUBCONTRACTOR)
  // The subcontractor's own entry for his principal. With a rateSnapshot the job is priced by the
  // principal's rates, without one by the subcontractor's. It has to be in the list before the job
  // is stored and saved.
  useMasterLists.setState({ auftraggeber: [principal] })
  const subJobOrigin: SubJobOrigin = {
    subOriginKind: 'sub_originated',
    auftraggeberId: principal.id,
    senderCompany: 'Beulen AG',
  }
  await storeJob({ ...entries, documentType: 'sub_arbeitsrapport', subJobOrigin })
  await openRecordInEditor('job')
  await saveCurrentEstimate({ suppressNavigation: true })
  const made = await estimateRepo.get('job')
  const sent = await exportCompletionReport({ jobId: 'job', kind: 'sub_originated' })
  // Both businesses share the database, so the sender's copy has to go before the principal
  // imports the report. The caller gets it back as made.
  await estimateRepo.remove('job')
  become(PRINCIPAL)
  const report = await readPartnerFile(await open(sent?.file))
  const { estimateId = '' } = (await importSubOriginatedReport(report)) ?? {}
  return { made: { ...made, id: 'job' }, taken: await estimateRepo.get(estimateId) }
}

test.each([...HAIL_JOBS, ...PARKING_JOBS])(
  'a report of the tariff %s comes back from the principal as it was, when he has changed nothing',
  async (profileId, entries) => {
    // The subcontractor knows the principal's rates, so both sides price alike and the totals can
    // be compared exactly.
    const rateSnapshot = buildRateSnapshotFromSettings(PRINCIPAL, '2026-07-01T00:00:00.000Z')
    const { made, taken } = await reportDamage({ profileId, ...entries }, { id: 1, rateSnapshot })
    expect(taken?.totalCHF).toBe(made.totalCHF)
    const file = await exportAuftraggeberCorrection({ estimateId: taken?.id ?? '' })
    become(SUBCONTRACTOR)
    // Puts the subcontractor's job back, since the correction needs the job that it refers to.
    await estimateRepo.save(made)
    const correction = await readPartnerFile(await open(file))
    expect(await importAuftraggeberCorrection(correction)).toMatchObject({ changed: false })
  },
)

test('the customer of a principal pays his VAT, also where the subcontractor reckoned with his own', async () => {
  const { made, taken } = await reportDamage({ profileId: 'vffs-2025' }, { id: 1 })
  expect(made.estimatePayload?.mwstRateUsed).toBe(19)
  expect(taken?.estimatePayload?.mwstRateUsed).toBe(8.1)
  // Takes the subcontractor's 19 % out and puts 8.1 % on: a total of 119 would be 100 net and
  // become 108.10.
  expect(taken?.totalCHF).toBeCloseTo(((made.totalCHF ?? 0) / 1.19) * 1.081, 0)
})
