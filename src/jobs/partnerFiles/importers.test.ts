/*
 * Runs the five importers of partner files against a fake IndexedDB and checks what they leave in
 * the database. Each file is written as a real package and read back, so that the tests go the
 * same way as a file from outside. Small base manifests, stored jobs and a delegation fit together
 * by number, plate and company, and a test changes just the part it is about. The database is
 * fresh for each test, and settings and master lists are put back afterwards.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { codeOf } from '../../records/jobFiles/subImportError'
import type { AuditEvent } from '../../records/types/audit'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import type { SubAssignment } from '../../records/types/subAssignment'
import { changeOpenJob, useOpenJob } from '../../state/openJob'
import { auditService } from '../../storage/audit/auditService'
import { decodeDocumentVersionSnapshot } from '../../storage/audit/versionSnapshot'
import { db } from '../../storage/database'
import type { PackedPhoto } from '../../storage/jobFiles/packagePhotos'
import { readPackage } from '../../storage/jobFiles/readPackage'
import { writePackage } from '../../storage/jobFiles/writePackage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { toIsoDay } from '../../utils/days'
import { STORED_JOBS } from '../changeStoredJob'
import { openRecordInEditor } from '../openRecord'
import { importAuftraggeberCorrection } from './importAuftraggeberCorrection'
import { importCompletionReport } from './importCompletionReport'
import { importSubForward } from './importSubForward'
import { importSubJob } from './importSubJob'
import { importSubOriginatedReport } from './importSubOriginatedReport'
import { type PartnerFile, readPartnerFile } from './readPartnerFile'
import { fillRecord } from './testing/fullJob'

freshDatabaseForEachTest()
// Prices and numbers depend on these settings, so each test starts from the same ones. The rate of
// 8.1 is also the one in WORK.
beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  useSettings.setState({ region: 'CH', company: 'Beulen AG', vatRate: 8.1, pricingUnitVersion: 2 })
})
afterEach(() => {
  // With true the whole state is replaced and not merged, so fields that a test has added go as
  // well.
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

/**
 * The work in most files and stored jobs. Its plate ZH 1 is also in ORDER and OWN_REPORT, by which
 * a file and a job are about the same car.
 */
const WORK: JobPayload = {
  documentType: 'arbeitsrapport',
  jobType: 'HAGEL',
  profileId: 'vffs-2025',
  calcRuleVersion: 6,
  pricingUnitVersion: 2,
  hourlyRateUsed: 150,
  mwstRateUsed: 8.1,
  vehicle: { make: 'VW', licensePlate: 'ZH 1' },
  panels: [{ id: 'roof', manualAW: 20 }],
}

/**
 * Differs from WORK in one value, so a stored 30 in place of 20 shows that the work of the file
 * has arrived.
 */
const MORE_WORK: JobPayload = { ...WORK, panels: [{ id: 'roof', manualAW: 30 }] }

/** A picture for each name. */
const packed = (name: string): PackedPhoto => ({
  photo: { id: name, caption: name },
  content: Uint8Array.of(255, 216, 255, ...new TextEncoder().encode(name)),
})

/**
 * The id comes back in the summary, which makes the entries distinguishable once they are in the
 * history.
 */
const event = (id: string): Partial<AuditEvent> => ({
  id,
  timestamp: '2026-07-01T08:00:00.000Z',
  eventName: 'document.saved',
  summary: `did ${id}`,
})

type Sent = {
  manifest: Partial<PartnerManifest>
  job?: Partial<EstimateRecord>
  photos?: readonly string[]
}

/** A file as any program could write it. */
async function receive({ manifest, job = { estimatePayload: WORK }, photos = [] }: Sent) {
  // These two kinds carry their record in a folder of its own; the others have it at the top of
  // the package.
  const isNested = manifest.isSubForward || manifest.isAuftraggeberCorrection
  // The fields of the test come last and replace the defaults, so a manifest with its own sender
  // or job wins over "Dellen GmbH" and the empty job.
  const file = await writePackage({
    manifest: { formatVersion: 1, sender: { company: 'Dellen GmbH' }, job: {}, ...manifest },
    record: { path: isNested ? 'payload/estimate.json' : 'estimate.json', content: job },
    photos: photos.map(packed),
  })
  return readPartnerFile(await readPackage(new Uint8Array(await file.arrayBuffer())))
}

/**
 * Has no history of its own, so importing it must leave the activity log empty.
 */
const ORDER: Partial<PartnerManifest> = {
  assignment: { agreedAmount: 100 },
  job: { reportNumber: 'ARB-7', vehicle: { plate: 'ZH 1' } },
}
/**
 * The number is that of the job from storeJob, and the default sender is the company of
 * storeDelegation; together they let the report find its job.
 */
const REPORT: Partial<PartnerManifest> = {
  isCompletionReport: true,
  originalReportNumber: 'ARB-7',
  subAuditLog: ['a', 'b'].map(event),
}
/**
 * Two history entries, which the tests below count again in the database.
 */
const OWN_REPORT: Partial<PartnerManifest> = {
  isSubOriginated: true,
  job: { reportNumber: 'SUB-1', vehicle: { plate: 'ZH 1' } },
  subAuditLog: ['a', 'b'].map(event),
}
/**
 * Answers the job that storeOwnReport puts under SUB-1.
 */
const CORRECTION: Partial<PartnerManifest> = {
  isAuftraggeberCorrection: true,
  originalReportNumber: 'SUB-1',
}
const FORWARD: Partial<PartnerManifest> = {
  isSubForward: true,
  job: { reportNumber: 'SUB-1' },
  forwardOrigin: { companyName: 'Muster AG', rateSnapshot: { region: 'CH', hourlyRate: 150 } },
}

/**
 * The id is fixed, so tests can read the job back as 'job' and delegations and photos can refer to
 * it.
 */
const storeJob = (fields: Partial<EstimateRecord> = {}) =>
  estimateRepo.save({
    id: 'job',
    reportNumber: 'ARB-7',
    status: 'In Arbeit',
    estimatePayload: WORK,
    ...fields,
  })

/**
 * Belongs to the job above and names the default sender of receive. Without it a completion report
 * finds nothing to complete.
 */
const storeDelegation = (fields: Partial<SubAssignment> = {}) =>
  estimateRepo.saveSubAssignment({
    id: 'a',
    estimateId: 'job',
    subcontractorId: 5,
    subcontractorSnapshot: { companyName: 'Dellen GmbH' },
    jobExportSentAt: '2026-07-02',
    ...fields,
  })

const OWN_ORIGIN: SubJobOrigin = { subOriginKind: 'sub_originated', senderCompany: 'Dellen GmbH' }

const storeOwnReport = (fields: Partial<EstimateRecord> = {}) =>
  storeJob({
    reportNumber: 'SUB-1',
    subJobOrigin: OWN_ORIGIN,
    estimatePayload: { ...WORK, documentType: 'sub_arbeitsrapport' },
    ...fields,
  })

/**
 * The number under which an order is stored here. It differs from the ARB-7 in the order itself,
 * so a test can tell which of the two was used.
 */
const given = { reportNumber: 'SUB-1', auftraggeberId: 1 }
const terms = { auftraggeberId: 1, terms: { source: 'entered' } } as const

/** All that an import can leave behind. */
const countRows = async () => ({
  jobs: await db.estimates.count(),
  photos: await db.photos.count(),
  history: await db.activity_logs.count(),
  versions: await db.document_versions.count(),
})

/** The browser dies at the given write: that one and all that follow never happen. */
async function withDeathAt(write: number, action: () => Promise<unknown>) {
  // Counts the writes of all object stores together, as the methods are replaced on the shared
  // prototype.
  let done = 0
  const { put, add, delete: remove } = IDBObjectStore.prototype
  const orDie = <Call extends typeof put | typeof remove>(call: Call) =>
    function (this: IDBObjectStore, ...args: Parameters<Call>) {
      done += 1
      // With "greater or equal" the writes after the fatal one fail too, so no cleanup code can
      // repair anything, just as in a browser that is gone.
      if (done >= write) throw new Error('killed')
      return Reflect.apply(call, this, args)
    }
  Object.assign(IDBObjectStore.prototype, {
    put: orDie(put),
    add: orDie(add),
    delete: orDie(remove),
  })
  try {
    await action()
    // True only if no write was refused. An action with 5 writes fails for 1 to 5 and gets through
    // at 6, where done is 5. This holds even if the action swallowed the error and returned
    // normally.
    return done < write
  } catch {
    return false
  } finally {
    // The prototype is shared by all tests, so the real methods must come back however the action
    // ended.
    Object.assign(IDBObjectStore.prototype, { put, add, delete: remove })
  }
}

describe('an import that is cut off anywhere and repeated', () => {
  // Each row has a name, what must be stored beforehand, the file, and the import. The file is
  // packed and read anew for each try.
  it.each<[string, () => Promise<unknown>, Sent, (sent: Sent) => Promise<unknown>]>([
    [
      'a job',
      async () => undefined,
      { manifest: ORDER, photos: ['a', 'b'] },
      async (sent) => importSubJob(await receive(sent), given),
    ],
    [
      'a report of a subcontractor',
      async () => undefined,
      { manifest: OWN_REPORT, photos: ['a', 'b'] },
      async (sent) => importSubOriginatedReport(await receive(sent)),
    ],
    [
      'a finished job',
      async () => {
        await storeJob()
        // A photo that was there before. The report's two photos must replace it, so 2 are
        // expected at the end and not 3.
        await estimateRepo.savePhoto({ id: 'old', estimateId: 'job' })
        await storeDelegation()
      },
      { manifest: REPORT, job: { estimatePayload: MORE_WORK }, photos: ['a', 'b'] },
      async (sent) => importCompletionReport(await receive(sent)),
    ],
    [
      'a correction',
      () => storeOwnReport(),
      { manifest: CORRECTION, job: { estimatePayload: MORE_WORK } },
      async (sent) => importAuftraggeberCorrection(await receive(sent)),
    ],
    [
      'a report that was passed on',
      async () => undefined,
      { manifest: FORWARD, photos: ['a', 'b'] },
      async (sent) => importSubForward(await receive(sent), terms),
    ],
  ])('brings %s once, with all that belongs to it', async (_, prepare, sent, take) => {
    await prepare()
    const before = await countRows()
    let write = 1
    // Dies at the first write, then at the second and so on, until one try gets through. After
    // each death the rows must be as before, which shows that no half import stays at any point.
    while (!(await withDeathAt(write, () => take(sent)))) {
      // A kept version is no harm: the next try finds it.
      expect({ ...(await countRows()), versions: 0 }).toEqual({ ...before, versions: 0 })
      write += 1
    }
    // At least two tries must really have died; otherwise the loop would have proved nothing about
    // a cut in the middle.
    expect(write).toBeGreaterThan(2)
    const after = await countRows()
    const isNew = before.jobs === 0
    // Only the rows that change a stored job bring a record of their own. They leave exactly one
    // version, however many tries came before.
    const changes = sent.job ? 1 : 0
    expect(after).toEqual({
      jobs: 1,
      photos: sent.photos?.length ?? 0,
      history: sent.manifest.subAuditLog?.length ?? 0,
      versions: isNew ? 0 : changes,
    })
    // Nobody saw that it was through, and so it is opened again.
    await take(sent)
    expect(await countRows()).toEqual(after)
  })
})

test('a file that is opened in two windows at once makes one job', async () => {
  const files = await Promise.all(
    [ORDER, OWN_REPORT, FORWARD].map((manifest) => receive({ manifest })),
  )
  const [order, report, forward] = files as [PartnerFile, PartnerFile, PartnerFile]
  for (const take of [
    () => importSubJob(order, given),
    () => importSubOriginatedReport(report),
    () => importSubForward(forward, terms),
  ]) {
    // Both are started before either is awaited, so the second may look for the job while the
    // first hasn't stored it yet.
    const [one, two] = await Promise.all([take(), take()])
    expect(one?.estimateId).toBe(two?.estimateId)
    // Needed beside the comparison of ids, which would also pass if both were undefined.
    expect(await db.estimates.count()).toBe(1)
    // Clears the way for the next kind of file, whose count has to start at zero again.
    await estimateRepo.remove(one?.estimateId ?? '')
  }
})

describe('a file that lies', () => {
  it('brings no bill, state, key or signature into a new job, and no total', async () => {
    // The record is filled with fields an honest order wouldn't bring, and claims a total of 1
    // although its work is worth more.
    const job = { ...fillRecord('X', 1), estimatePayload: WORK, totalCHF: 1, isArchived: true }
    const order = { ...ORDER, subAuditLog: [event('a')] }
    const { estimateId = '' } =
      (await importSubJob(await receive({ manifest: order, job }), given)) ?? {}
    const stored = await estimateRepo.get(estimateId)
    // The total is worked out from the work; the 1 from the file would fail here.
    expect(stored?.totalCHF).toBeGreaterThan(300)
    expect(stored).toMatchObject({ status: 'Neu', reportNumber: 'SUB-1' })
    for (const name of ['invoiceId', 'quittungId', 'isArchived', 'transferredTo', 'emailSentAt']) {
      expect(stored).not.toHaveProperty(name)
    }
    expect(stored).not.toHaveProperty('customerApprovalSignature')
    // The order did carry one history entry, and it must not be taken over.
    expect(await db.activity_logs.count()).toBe(0)
  })

  it('cannot fill the history, nor break its chain', async () => {
    // Far more entries than are kept: of 100,000 only 200 may reach the database.
    const subAuditLog = Array.from({ length: 100_000 }, (_, index) => event(`${index}`))
    const { estimateId = '' } =
      (await importSubOriginatedReport(
        await receive({ manifest: { ...OWN_REPORT, subAuditLog } }),
      )) ?? {}
    const history = await db.activity_logs.where({ entityId: estimateId }).toArray()
    expect(history).toHaveLength(200)
    // An entry keeps its own time, but the sender's name in front and the import time in the
    // metadata show that it came from outside.
    expect(history[0]).toMatchObject({
      summary: expect.stringMatching(/^\[Sub: Dellen GmbH\] did /),
      timestamp: '2026-07-01T08:00:00.000Z',
      metadata: { _importedAt: expect.any(String) },
    })
  })

  // The second column changes the delegation, undefined meaning that none is stored, and the third
  // changes the job. The last is the code the import must fail with.
  it.each<[string, Partial<SubAssignment> | undefined, Partial<EstimateRecord>, string]>([
    ['that nobody was given', undefined, {}, 'SUB_COMPLETION_NO_MATCH'],
    ['whose delegation was cancelled', { workStatus: 'Storniert' }, {}, 'SUB_COMPLETION_NO_MATCH'],
    [
      'of another subcontractor',
      { subcontractorId: 6, subcontractorSnapshot: { companyName: 'Andere AG' } },
      {},
      'SUB_COMPLETION_NO_MATCH',
    ],
    ['that is archived', {}, { isArchived: true }, 'SUB_RESEND_ARCHIVED'],
  ])('changes no job %s', async (_, delegation, fields, code) => {
    useMasterLists.setState({ subcontractors: [{ id: 5, companyName: 'Dellen GmbH' }] })
    await storeJob(fields)
    const before = await estimateRepo.get('job')
    if (delegation) await storeDelegation(delegation)
    const file = await receive({ manifest: REPORT, job: { estimatePayload: MORE_WORK } })
    // A successful import becomes the text 'imported', so it fails the comparison as surely as a
    // wrong code does.
    expect(await importCompletionReport(file).then(() => 'imported', codeOf)).toBe(code)
    // The whole record is compared, so that a refusal which had already changed something would
    // show.
    expect(await estimateRepo.get('job')).toEqual(before)
  })

  it.each([
    ['Storniert', 'kann nicht'],
    ['Übergeben', 'übergeben'],
  ] as const)('brings no job back that is %s', async (status, text) => {
    await storeJob({ status })
    await storeDelegation()
    // Not awaited here, as the rejection itself is what the next line checks.
    const done = importCompletionReport(await receive({ manifest: REPORT }))
    await expect(done).rejects.toThrow(text)
    expect((await estimateRepo.get('job'))?.status).toBe(status)
  })
})

test.each([
  ['an order before the job was given to him anew', '2026-07-01', 'ZH 12'],
  ['an earlier order of this delegation', '2026-07-03', 'ZH 1'],
])('a report that answers %s, of %s, leaves the plate %s', async (_, workWrittenAt, plate) => {
  const vehicle = { licensePlate: 'ZH 12' }
  await storeJob({ estimatePayload: { ...WORK, vehicle } })
  const assignedAt = '2026-07-02'
  // The hashes differ, so in both rows the file answers an older export. What decides is the day:
  // work written on 07-01 lies before the assignment of 07-02 and leaves ZH 12, while work of
  // 07-03 brings its ZH 1.
  await storeDelegation({ assignedAt, exportPayloadHash: 'new', exchangedEntries: { vehicle } })
  const manifest = { ...REPORT, originalExportHash: 'old' }
  const job = { estimatePayload: WORK, subJobOrigin: { workWrittenAt } }
  // Importing the same file again must not turn the result round, although the first import has
  // updated the stored entries.
  for (const _time of ['first', 'once more']) {
    await importCompletionReport(await receive({ manifest, job }))
    const { estimatePayload } = (await estimateRepo.get('job')) ?? {}
    expect(estimatePayload?.vehicle?.licensePlate).toBe(plate)
  }
})

describe('photos of a finished job', () => {
  const names = async () =>
    (await estimateRepo.getPhotosForEstimate('job')).map(({ caption }) => caption)

  // The file goes back to an export of 07-02. The photo of 07-01 was part of that, the one of
  // 07-03 was not. The last sending on 07-05 lies after both; going by that day, an import would
  // take 'added later' for a sent photo and lose it.
  beforeEach(async () => {
    await storeJob()
    await storeDelegation({ jobExportSentAt: '2026-07-05' })
    const add = (caption: string, addedAt: string, sortOrder = 1) =>
      estimateRepo.savePhoto({ id: caption, estimateId: 'job', caption, addedAt, sortOrder })
    await add('sent', '2026-07-01', 0)
    // The job was sent once more since, which brings no photos.
    await add('added later', '2026-07-03')
  })

  const origin = { subJobOrigin: { exportedAt: '2026-07-02' } }
  const report = (photos: string[], manifest: Partial<PartnerManifest> = {}) =>
    receive({
      manifest: { ...REPORT, ...manifest },
      job: { estimatePayload: WORK, ...origin },
      photos,
    })

  it('take the place of those that were sent, and the next report that of these', async () => {
    await importCompletionReport(await report(['roof', 'door']))
    expect(await names()).toEqual(['roof', 'door', 'added later'])
    await importCompletionReport(await report(['hood', 'door']))
    expect(await names()).toEqual(['hood', 'door', 'added later'])
    // A report without photos removes none, not even those of the report before.
    await importCompletionReport(await report([]))
    expect(await names()).toEqual(['hood', 'door', 'added later'])
  })

  // An incomplete set can't show which photos the subcontractor dropped, so 'sent' stays beside
  // the new one.
  it('replace none where the subcontractor could not read all of his', async () => {
    await importCompletionReport(await report(['roof'], { arePhotosMissing: true }))
    expect(await names()).toEqual(['roof', 'sent', 'added later'])
  })
})

describe('a report that a subcontractor made by himself', () => {
  const take = async (
    manifest: Partial<PartnerManifest> = {},
    entries = WORK,
    subJobOrigin: SubJobOrigin = {},
  ) => {
    // The plate goes into the manifest as well as the record, so that both name the same car
    // unless a test sets the manifest's job itself.
    const plate = entries.vehicle?.licensePlate
    const job = { reportNumber: 'SUB-1', vehicle: { plate } }
    const sent = {
      manifest: { ...OWN_REPORT, job, ...manifest },
      job: { estimatePayload: entries, subJobOrigin },
    }
    return importSubOriginatedReport(await receive(sent))
  }
  const otherCar = { vehicle: { licensePlate: 'BE 9' } }
  const other = { sender: { company: 'Andere AG' } }

  it('keeps its number, unless another one has it: then both are there', async () => {
    // A job of the workshop itself, for the same car but from no subcontractor. It must not be
    // overwritten, though it holds the number.
    await storeJob({ reportNumber: 'SUB-1' })
    expect(await take()).toMatchObject({ reportNumber: 'SUB-1-2', overwritten: false })
    expect(await take(other, { ...WORK, ...otherCar })).toMatchObject({ reportNumber: 'SUB-1-3' })
    // For the same car another one has taken over the work.
    expect(await take({ sender: { company: 'Dritte AG' } })).toMatchObject({
      reportNumber: 'SUB-1-2',
      previousSubCompany: 'Dellen GmbH',
    })
    // The file says it was passed on from Dritte AG, whose report is SUB-1-2. The sender's own
    // earlier report SUB-1-3 comes before that link.
    const forwardedFrom = { subCompany: 'Dritte AG' }
    expect(await take(other, { ...WORK, ...otherCar }, { forwardedFrom })).toMatchObject({
      reportNumber: 'SUB-1-3',
    })
    // Neither company nor plate fits any report here. Only the link to Dritte AG leads to SUB-1-2,
    // which changes hands once more.
    const newPlate = { ...WORK, vehicle: { licensePlate: 'ZH 12' } }
    const fourth = { sender: { company: 'Vierte AG' } }
    expect(await take(fourth, newPlate, { forwardedFrom })).toMatchObject({
      reportNumber: 'SUB-1-2',
      previousSubCompany: 'Dritte AG',
    })
    // The workshop's own job and two reports: six imports made only two new jobs.
    expect(await estimateRepo.list()).toHaveLength(3)
  })

  it('tells the other devices what was done with it', async () => {
    vi.stubGlobal('window', { zelvanoHost: {} })
    await take()
    const lines = await db.auditOutbox.toArray()
    // The file has two history entries, and the outbox holds a global and an estimate line twice.
    expect(lines.map(({ kind }) => kind)).toEqual(['global', 'estimate', 'global', 'estimate'])
  })

  it('gets a number of this workshop when it has none', async () => {
    // Replaces the manifest's whole job, so both number and plate are missing there. The second
    // import must not be taken for the first, and it needs the counter to have moved on.
    const nameless = { job: { vehicle: {} } }
    const numbers = [await take(nameless), await take(nameless)].map((one) => one?.reportNumber)
    expect(numbers).toEqual(['ARB-001', 'ARB-002'])
  })

  it('is not paid twice: whoever was paid stays', async () => {
    const { estimateId = '' } = (await take()) ?? {}
    const paid = await estimateRepo.get(estimateId)
    // Marked by hand, as the user would do it, with the rest of the origin kept.
    const originatedBySub = { ...paid?.originatedBySub, paidAt: '2026-07-08' }
    await estimateRepo.save({ ...paid, id: estimateId, originatedBySub })
    expect(await take(other).then(() => 'imported', codeOf)).toBe(
      'SUB_ORIGINATED_SUB_CHANGED_WHILE_PAID',
    )
    // The same company may still correct its report, and the paid mark survives that.
    expect(await take()).toMatchObject({ overwritten: true })
    expect((await estimateRepo.get(estimateId))?.originatedBySub?.paidAt).toBe('2026-07-08')
  })

  it('drops what was noted of its terms and figures only when it brings others', async () => {
    const assignment = { agreedAmount: 100, paymentTermsDays: 30 }
    const { estimateId = '' } = (await take({ assignment })) ?? {}
    const stored = await estimateRepo.get(estimateId)
    const noted = {
      assignmentTermsOverride: { note: 'mehr' },
      figuresChangedAt: '2026-07-08',
      correctionSentAt: '2026-07-08',
    }
    const originatedBySub = { ...stored?.originatedBySub, ...noted }
    await estimateRepo.save({ ...stored, id: estimateId, originatedBySub })
    // The same terms and figures again: what was noted here stays, except correctionSentAt, which
    // falls away as soon as a new report has come in.
    await take({ assignment })
    const kept = (await estimateRepo.get(estimateId))?.originatedBySub
    expect(kept).toMatchObject({
      assignmentTermsOverride: { note: 'mehr' },
      figuresChangedAt: '2026-07-08',
    })
    expect(kept).not.toHaveProperty('correctionSentAt')
    // Now the amount is 120 instead of 100 and there is a new figure, so the notes on the old ones
    // no longer apply.
    await take({ assignment: { agreedAmount: 120 }, job: { ...OWN_REPORT.job, totalAW: 9 } })
    const renewed = (await estimateRepo.get(estimateId))?.originatedBySub
    expect(renewed).toMatchObject({
      jobExtras: { totalAW: 9 },
      assignmentTerms: { agreedAmount: 120 },
    })
    expect(renewed).not.toHaveProperty('assignmentTermsOverride')
    expect(renewed).not.toHaveProperty('figuresChangedAt')
  })

  it('is done once its subcontractor says so, and never undone', async () => {
    const statusAfter = async (...sent: Parameters<typeof take>) =>
      (await estimateRepo.get((await take(...sent))?.estimateId ?? ''))?.status
    expect(await statusAfter()).toBe('In Arbeit')
    expect(await statusAfter({ withInvoice: true })).toBe('Erledigt')
    // The plain file comes after the final one here, and the status must not fall back to 'In
    // Arbeit'.
    expect(await statusAfter()).toBe('Erledigt')
    const job = await estimateRepo.list().then(([first]) => first)
    // By both times a later change of this workshop is told from the report.
    expect(job?.originatedBySub?.importedAt).toBe(job?.updatedAt)
  })
})

test('a report that was paid before the job was given anew brings its work, and leaves the new order open', async () => {
  // The job now has a new number, and the report still answers the old one. It is found through
  // previousDocumentNumber.
  await storeJob({ reportNumber: 'ARB-8', previousDocumentNumber: 'ARB-7' })
  const paymentModel = { type: 'fixed', fixedAmount: 100 } as const
  await storeDelegation({ paymentModel, agreedAmount: 100, workStatus: 'In Arbeit' })
  await importCompletionReport(
    await receive({ manifest: REPORT, job: { estimatePayload: MORE_WORK } }),
  )
  expect(await estimateRepo.get('job')).toMatchObject({
    reportNumber: 'ARB-8',
    status: 'In Arbeit',
    estimatePayload: { panels: [{ manualAW: 30 }] },
  })
  const row = await db.sub_assignments.get('a')
  // The work was taken in above, but the delegation isn't completed by it: status and amount
  // belong to the new order.
  expect(row).toMatchObject({ workStatus: 'In Arbeit', agreedAmount: 100 })
  expect(row).not.toHaveProperty('completionReportReceivedAt')
  // He hasn't got that work with the new order.
  expect(row).toHaveProperty('figuresChangedAt')
})

describe('work that is told of in a file', () => {
  beforeEach(() => {
    vi.stubEnv('TZ', 'Europe/Zurich')
    // Only Date is faked. Real timers have to go on, since the database work may wait for them. It
    // is 11:00 in Zurich at that moment.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-07-02T09:00:00Z') })
  })
  afterEach(() => {
    vi.useRealTimers()
    vi.unstubAllEnvs()
  })

  // Zurich is two hours ahead of UTC in summer: 21:30Z is 23:30 on the same day, and 22:30Z is
  // already 00:30 on the next. A time in the future, a damaged one or none at all gives the day of
  // the import.
  it.each([
    ['that was written late in the evening', '2026-06-30T21:30:00.000Z', '2026-06-30'],
    ['that was written after midnight', '2026-06-30T22:30:00.000Z', '2026-07-01'],
    ['of a clock that runs ahead', '2027-01-01T00:00:00.000Z', '2026-07-02'],
    ['without a time', undefined, '2026-07-02'],
    ['with a damaged time', '2026-06-31T99:00', '2026-07-02'],
  ])('was done on its day there, in a file %s', async (_, exportedAt, day) => {
    await storeJob()
    await storeDelegation()
    await importCompletionReport(await receive({ manifest: { ...REPORT, exportedAt } }))
    const { completedAt = '' } = (await estimateRepo.getSubAssignment('a')) ?? {}
    expect(toIsoDay(completedAt)).toBe(day)
    const days = async (id: string) => {
      const { repairDate, listDisplayDate } = (await estimateRepo.get(id))?.estimatePayload ?? {}
      return [repairDate, listDisplayDate]
    }
    // The list goes by the day of the import, whatever day the work was done on.
    expect(await days('job')).toEqual([day, '2026-07-02'])

    // A report that is begun first and finished by a second file goes through the change of a
    // stored job, with the same days as above.
    const begun = await receive({ manifest: OWN_REPORT })
    const done = await receive({ manifest: { ...OWN_REPORT, exportedAt, withInvoice: true } })
    const { estimateId = '' } = (await importSubOriginatedReport(begun)) ?? {}
    await importSubOriginatedReport(done)
    expect(await days(estimateId)).toEqual([day, '2026-07-02'])
    await estimateRepo.remove(estimateId)
    // After the removal the finished file makes a new job at once. That path sets the repair date
    // but no day for the list.
    const { estimateId: atOnce = '' } = (await importSubOriginatedReport(done)) ?? {}
    expect(await days(atOnce)).toEqual([day, undefined])
  })

  it('was not done on a day that was planned here for later', async () => {
    // The planned day lies after the file was written, so it can't be the day of the work and
    // gives way to 06-30.
    await storeJob({ estimatePayload: { ...WORK, repairDate: '2026-07-20' } })
    await storeDelegation()
    const manifest = { ...REPORT, exportedAt: '2026-06-30T08:00:00.000Z' }
    await importCompletionReport(await receive({ manifest }))
    expect((await estimateRepo.get('job'))?.estimatePayload?.repairDate).toBe('2026-06-30')
  })

  it('names its repair date itself where it has one, also as it is corrected', async () => {
    await storeJob()
    await storeDelegation()
    // A date named in the file holds even if it is later than the export, as 07-20 is. The third
    // one corrects the second, so the stored date must follow each import.
    for (const repairDate of ['2026-07-20', '2026-06-25', '2026-06-24']) {
      const job = { estimatePayload: { ...WORK, repairDate } }
      const manifest = { ...REPORT, exportedAt: '2026-06-30T08:00:00.000Z' }
      await importCompletionReport(await receive({ manifest, job }))
      expect((await estimateRepo.get('job'))?.estimatePayload?.repairDate).toBe(repairDate)
      // So does the statement.
      const { completedAt = '' } = (await estimateRepo.getSubAssignment('a')) ?? {}
      expect(toIsoDay(completedAt)).toBe(repairDate)
    }
  })
})

test('an archived job is named, and updated once it is restored', async () => {
  const file = await receive({ manifest: ORDER })
  const { estimateId = '' } = (await importSubJob(file, given)) ?? {}
  // Lays the fields over the job as it is stored now, so what an earlier call has set stays until
  // it is replaced.
  const archive = async (fields: Partial<EstimateRecord>) =>
    estimateRepo.save({ ...(await estimateRepo.get(estimateId)), id: estimateId, ...fields })
  const code = () => importSubJob(file, given).then((result) => result?.updated, codeOf)
  const stored = await archive({ isArchived: true })
  expect(await code()).toBe('SUB_RESEND_ARCHIVED')
  const forwardedTo = { subCompany: 'Andere AG' }
  await archive({ subJobOrigin: { ...stored.subJobOrigin, forwardedTo } })
  // The job is archived and passed on at once; that it was passed on is what the user hears.
  expect(await code()).toBe('SUB_RESEND_FORWARDED')
  // forwardedTo is still set here, so being passed on doesn't by itself stop an update. It counts
  // only together with the archive.
  await archive({ isArchived: false })
  expect(await code()).toBe(true)
})

test('a report that was passed on never takes the place of another one', async () => {
  const file = await receive({ manifest: FORWARD })
  const codes = () => importSubForward(file, terms).then((result) => result?.updated, codeOf)
  const forwardedTo = { subCompany: 'Dellen GmbH' }
  // Our own report SUB-1 was passed on to the very company that now sends a report under that
  // number. The conflict is told as one with our own forward.
  await storeOwnReport({ subJobOrigin: { ...OWN_ORIGIN, forwardedTo } })
  await expect(importSubForward(file, terms)).rejects.toMatchObject({
    code: 'SUB_FORWARD_NUMBER_CONFLICT',
    ownForward: true,
  })
  await estimateRepo.remove('job')
  // With the number free, the first import makes the job and the second updates it. The calls run
  // one after the other.
  expect([await codes(), await codes()]).toEqual([false, true])
})

describe('a job that is open in the editor', () => {
  beforeEach(async () => {
    await storeOwnReport()
    await openRecordInEditor('job')
    const { session, currentEstimate } = useOpenJob.getState()
    // Changed in the editor only, not stored, so each test starts with an entry that an import
    // could lose.
    changeOpenJob(session, { currentEstimate: { ...currentEstimate, notiz: 'typed' } })
  })
  afterEach(() => useOpenJob.setState(useOpenJob.getInitialState(), true))

  const correct = async () =>
    importAuftraggeberCorrection(
      await receive({ manifest: CORRECTION, job: { estimatePayload: MORE_WORK } }),
    )

  it('is saved before a file changes it, so that what was typed can be looked up', async () => {
    expect(await correct()).toMatchObject({ changed: true })
    // The editor has to show the corrected work as well; with the old state still open, the next
    // save would undo the correction.
    expect(useOpenJob.getState().currentEstimate.panels?.[0]?.manualAW).toBe(30)
    const [version] = await auditService.getVersionsForEntity('estimate', 'job')
    expect(version?.metadata).toEqual({ source: 'auftraggeber_correction_import' })
    // The version was kept after the typed note was saved and before the correction replaced it,
    // so the note can be found there.
    expect(await decodeDocumentVersionSnapshot(version)).toMatchObject({
      estimatePayload: { notiz: 'typed' },
    })
  })

  it('stays as it is when that fails', async () => {
    // Fails only the first write, which is the saving of the typed entries. The import must then
    // give up without touching the job or the editor.
    vi.spyOn(STORED_JOBS, 'write').mockRejectedValueOnce(new Error('no room'))
    expect(await correct()).toBeUndefined()
    expect(useOpenJob.getState().currentEstimate.notiz).toBe('typed')
  })
})
