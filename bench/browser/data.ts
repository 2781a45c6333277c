import { db } from '../../src/data/database'
import { nextReportNumber } from '../../src/data/numbering/nextReportNumber'
import type { EstimateRecord } from '../../src/data/records/estimate'
import { estimateRepo } from '../../src/data/repository/estimateRepo'
import { HAIL_PANELS } from '../../src/engine/hail/hailPanels'
import { listPlain, openPlain, readPlain, savePlain } from './plainDatabase'

const JOBS = 20_000
const MOST_JOBS = 100_000
const BATCH = 1000

/** A car after a hailstorm, about as large as the editor stores it. */
const job = (index: number): EstimateRecord => ({
  id: `job-${index}`,
  region: 'CH',
  kvaNr: `4711-${index}`,
  reportNumber: `ARB-${String(index).padStart(3, '0')}`,
  status: 'In Arbeit',
  version: 1,
  createdAt: new Date(1_700_000_000_000 + index * 60_000).toISOString(),
  updatedAt: new Date(1_700_000_000_000 + index * 90_000).toISOString(),
  customerName: `Muster ${index} AG`,
  rego: `ZH ${100_000 + index}`,
  insurance: 'Beispiel Versicherung',
  city: 'Zürich',
  totalCHF: 1000 + index,
  customerSnapshot: { id: index, company: `Muster ${index} AG`, surname: 'Muster' },
  estimatePayload: {
    documentType: 'arbeitsrapport',
    jobType: 'HAGEL',
    profileId: 'vffs-2025',
    pricingUnitVersion: 2,
    hourlyRateUsed: 145,
    discountUsed: 10,
    vehicle: { make: 'Skoda', model: 'Octavia', licensePlate: `ZH ${100_000 + index}` },
    panels: HAIL_PANELS.map(({ id, nameKey, defaultGlue }, panel) => ({
      id,
      nameKey,
      glueTech: defaultGlue,
      dentSizes: { small: 20 + panel, medium: 3 + panel, large: panel % 4 },
      bvatDentCounts: { s10: 10 + panel, s20: 5, s30: panel % 4 },
      techniker: 'Toni',
    })),
  },
})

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

/** Each number is given to a new job. The first one of a prefix is looked for among all the others. */
async function numberJobs() {
  await storeJobs(JOBS, MOST_JOBS)
  const times: number[] = []
  for (let index = MOST_JOBS; index < MOST_JOBS + 50; index += 1) {
    let reportNumber = ''
    const next = async () => {
      reportNumber = (await nextReportNumber({}, 'arbeitsrapport')).reportNumber
    }
    times.push(await timed(next))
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
  numberJobs,
}
export type Works = typeof works
Object.assign(globalThis, { works })
