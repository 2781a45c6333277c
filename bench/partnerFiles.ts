/*
 * Times how long it takes to find the job that a partner's file belongs to among 20,000 jobs,
 * beside reading the list of jobs alone. It runs in Node on an IndexedDB in memory, whose import
 * stands first so that the database finds it in place. The jobs are stored once, then each kind of
 * file is looked up against a freshly read list.
 */
import 'fake-indexeddb/auto'
import type { PartnerFile, PartnerFileKind } from '../src/jobs/partnerFiles/readPartnerFile'
import type { PartnerManifest } from '../src/records/jobFiles/partnerManifest'
import type { EstimateRecord } from '../src/records/types/estimate'
import type { SubAssignment } from '../src/records/types/subAssignment'
import { db } from '../src/storage/database'
import { estimateRepo } from '../src/storage/repository/estimateRepo'
import { findAffected, hasLocalEdits } from '../src/subcontracting/files/findAffected'
import { bestTime } from './shared/bestTime'
import { report } from './shared/report'

const JOBS = 20_000
const ROUNDS = 5
/** Times as long as reading the list once. */
const ALLOWED = 1.2

const panels = Array.from({ length: 13 }, (_, id) => ({ id: `${id}`, manualAW: id }))

/** A third of each: own jobs, received ones and reports of subcontractors. */
const jobs = Array.from({ length: JOBS }, (_, index): EstimateRecord => {
  const number = `ARB-${index}`
  // The remainder of the index by 3 picks the kind: job 0 is an own one, job 1 was received and
  // job 2 came from a subcontractor.
  const kinds = [
    {},
    { subJobOrigin: { originalReportNumber: number, senderCompany: 'Beulen AG' } },
    { originatedBySub: { subRapportNumber: number, subCompany: 'Beulen AG' } },
  ]
  // The index serves as milliseconds since 1970, so job 0 is the oldest and job 19,999 the newest.
  return {
    id: `${index}`,
    reportNumber: number,
    updatedAt: new Date(index).toISOString(),
    ...kinds[index % kinds.length],
    estimatePayload: { documentType: 'sub_arbeitsrapport', panels },
  }
})
/**
 * Every job has an assignment, and all name the same company, so the company alone does not tell
 * which job is meant.
 */
const assignments = jobs.map(
  ({ id }): SubAssignment => ({
    id,
    estimateId: id,
    subcontractorId: 1,
    subcontractorSnapshot: { companyName: 'Beulen AG' },
  }),
)
// Stored in one go and before the clock, since only reading is measured.
await db.estimates.bulkPut(jobs)

/** The oldest job of its kind, so that all others are looked at before. */
const fileOf = (kind: PartnerFileKind, index: number): PartnerFile => {
  const manifest: PartnerManifest = {
    formatVersion: 1,
    sender: { company: 'Beulen AG' },
    job: { reportNumber: `ARB-${index}` },
  }
  return { kind, manifest, photos: [], photoCount: 0, hasAllPhotos: true, hasWorkOrderPdf: false }
}
/**
 * The numbers match the kinds above: 1 is a received job, 2 a report of a subcontractor and 0 an
 * own job that comes back completed.
 */
const files = [fileOf('job', 1), fileOf('sub_originated', 2), fileOf('completion', 0)]

const timeOf = (work: () => Promise<unknown>) => bestTime(ROUNDS, work)

/**
 * The yardstick: one reading of the whole list without any search.
 */
const reading = await timeOf(estimateRepo.list)
const lists = { auftraggeber: [], subcontractors: [], settings: {}, assignments }
for (const file of files) {
  const time = await timeOf(async () => {
    // Reading is timed here as well. With a limit of 1.2, the search and the check for local edits
    // together may take a fifth of one reading.
    const affected = findAffected(file, { ...lists, jobs: await estimateRepo.list() })
    // A search that finds nothing must not pass as a quick one.
    if (!affected.target) throw new Error(`The job of a file was not found: ${file.kind}`)
    hasLocalEdits(file, affected)
  })
  report(`finding the job of a file (${file.kind}), beside reading ${JOBS}`, time / reading, {
    unit: '×',
    atMost: ALLOWED,
  })
}
