import { findDelegation } from '../../src/jobs/partnerFiles/findDelegation'
import { findCorrectionTarget } from '../../src/jobs/partnerFiles/findTargets'
import { db } from '../../src/storage/database'
import { nextReportNumber } from '../../src/storage/numbering/nextReportNumber'
import { estimateRepo } from '../../src/storage/repository/estimateRepo'
import { job } from './job'
import { listPlain, openPlain, readPlain, savePlain } from './plainDatabase'

const JOBS = 20_000
const MOST_JOBS = 100_000
const BATCH = 1000

async function timed(action: () => Promise<unknown>) {
  const start = performance.now()
  await action()
  return performance.now() - start
}

const storeJobs = (first = 0, end = JOBS) =>
  timed(async () => {
    for (let start = first; start < end; start += BATCH) {
      await db.estimates.bulkPut(Array.from({ length: BATCH }, (_, index) => job(start + index)))
    }
  })

type Work = (jobIndex: number) => Promise<unknown>

/**
 * In turns, so that what slows the machine down meets both. Each has jobs of its own: whoever comes
 * second to a job finds it in memory.
 */
async function compare(what: string, runs: number, ours: Work, plain: Work) {
  const times = { what, ours: [] as number[], plain: [] as number[] }
  for (let run = 0; run < runs; run += 1) {
    times.ours.push(await timed(() => ours(someJob(2 * run))))
    times.plain.push(await timed(() => plain(someJob(2 * run + 1))))
  }
  return times
}

/** Far apart in the database. */
const someJob = (count: number) => (count * 7919) % JOBS

async function compareRecords() {
  const plain = await openPlain()
  return [
    await compare(
      'list all jobs',
      9,
      () => estimateRepo.list(),
      () => listPlain(plain),
    ),
    await compare(
      'read one job',
      500,
      (index) => estimateRepo.get(`job-${index}`),
      (index) => readPlain(plain, `job-${index}`),
    ),
    await compare(
      'save one job',
      500,
      (index) => estimateRepo.save(job(index)),
      (index) => savePlain(plain, job(index)),
    ),
  ]
}

/** The job of a partner's file among all that were ever given to subcontractors. */
async function findPartnerJob() {
  const assignments = Array.from({ length: JOBS }, (_, index) => ({
    id: `assignment-${index}`,
    estimateId: `job-${index}`,
    subcontractorId: index % 50,
  }))
  const manifest = { formatVersion: 1, sender: {}, job: {}, originalReportNumber: 'ARB-19999' }
  const find = async () => {
    const jobs = await estimateRepo.list()
    findCorrectionTarget(manifest, jobs, [])
    return findDelegation(manifest, { assignments, jobs, subcontractors: [] })
  }
  return compare("find a partner's job", 15, find, () => estimateRepo.list())
}

/** One after another: a single one takes less than the clock of a page can tell. */
async function readSomePlainly(plain: IDBDatabase, first: number) {
  for (let index = 0; index < 10; index += 1)
    await readPlain(plain, `job-${someJob(first + index)}`)
}

/** Each number is given to a new job. The first one of a prefix is looked for among all the others. */
async function numberJobs() {
  await storeJobs(JOBS, MOST_JOBS)
  const plain = await openPlain()
  const times = { ours: [] as number[], plain: [] as number[] }
  for (let index = MOST_JOBS; index < MOST_JOBS + 50; index += 1) {
    let reportNumber = ''
    const next = async () => {
      reportNumber = (await nextReportNumber({}, 'arbeitsrapport')).reportNumber
    }
    times.ours.push(await timed(next))
    times.plain.push(await timed(() => readSomePlainly(plain, index)))
    await estimateRepo.save({ ...job(index), reportNumber })
  }
  return times
}

/** Called from outside the page, which is closed and opened anew between them. */
const works = {
  storeJobs: () => storeJobs(),
  openDatabase: () => timed(() => db.open()),
  openPlainly: () => timed(openPlain),
  compareRecords,
  findPartnerJob,
  numberJobs,
}
export type Works = typeof works
Object.assign(globalThis, { works })
