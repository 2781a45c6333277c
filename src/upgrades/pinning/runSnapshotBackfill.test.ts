/*
 * Stores jobs that have a total but no rates in a fake IndexedDB, runs the backfill over them and
 * then changes the office rates to see whether a total moves. The jobs are priced by the same
 * priceJob that checks them later, so settings and customers have to be in their stores before a
 * job is built. The switch between RATES and CHANGED gives the checks their force: a pinned job
 * ignores it, an unpinned one follows it. Two smaller tests cover a total that today's rates don't
 * give, and a merge with another device.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { mergeCopies } from '../../records/merging/mergeCopies'
import { ALL_PARTS, stampSave } from '../../records/merging/stamps'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { listSnapshotBackfillCandidates } from './listSnapshotBackfillCandidates'
import { priceJob } from './missingRates'
import { type BackfillProgress, runSnapshotBackfill } from './runSnapshotBackfill'

freshDatabaseForEachTest()

const RATES: AppSettings = {
  region: 'CH',
  hourlyRate: 145,
  bvatAwRate: 128,
  vatRate: 8.1,
  vdRate: 20,
  demontageAnsatz: 110,
  parkschadenAnsatz: 133,
  defaultDivider: 12,
  kleinmaterialPercent: 2,
}

/**
 * Differs from RATES in every number and adds three parking tables, so that a rate which was not
 * pinned can show up as a moved total.
 */
const CHANGED: AppSettings = {
  region: 'CH',
  hourlyRate: 199,
  bvatAwRate: 188,
  vatRate: 9.5,
  vdRate: 45,
  demontageAnsatz: 77,
  parkschadenAnsatz: 177,
  defaultDivider: 10,
  kleinmaterialPercent: 5,
  parkBvatSettings: { prepAwPerPanel: 1 },
  parkSmartSettings: { firstPanelAw: 1 },
  parkDentTableSettings: { sizeTable: { '3': 1 } },
}

/**
 * Together with the jobs that have no customer these make three cases: house rates, a discount
 * with an own hourly rate, and a customer abroad.
 */
const CUSTOMERS = [
  { id: 'regular', country: 'CH', standardrabatt: 10, hourlyRate: 120, pricingUnitVersion: 2 },
  { id: 'abroad', country: 'Deutschland', kundeUstIdNr: 'DE123' },
]

const PARKING = { jobType: 'PARKSCHADEN', documentType: 'parkschadenrapport' } as const

const TARIFFS: JobPayload[] = [
  { profileId: 'vffs-2025' },
  { profileId: 'zurich-2024' },
  { profileId: 'pauschal', pauschalMode: 'AW', pauschalAW: 50 },
  { profileId: 'austrian_2025' },
  { profileId: 'bvat-2025' },
  { profileId: 'upex_2026' },
  { ...PARKING, parkPricingMode: 'BVAT' },
  { ...PARKING, parkPricingMode: 'SMART' },
  { ...PARKING, parkPricingMode: 'DENT_TABLE' },
  { ...PARKING, parkPricingMode: 'AW_BASED' },
  { ...PARKING, parkPricingMode: 'FLAT', parkFlatPriceCHF: 480 },
  { ...PARKING },
]

/** As an earlier release has stored it: with its total, and without any rate. */
function oldJob(index: number): EstimateRecord {
  // For job-40 the tariff is 40 % 12 = 4, austrian_2025, the dents are 3 + 40 % 37 = 6, and 40 % 3
  // = 1 makes the customer 'regular'.
  const tariff = TARIFFS[index % TARIFFS.length] ?? {}
  const dents = 3 + (index % 37)
  const customerId = [undefined, 'regular', 'abroad'][index % 3]
  // Seven different minutes at most, so many jobs share one time, and their place in the list is
  // put to the test as well.
  const day = new Date(Date.UTC(2023, 0, 1, 0, index % 7)).toISOString()
  const job: EstimateRecord = {
    id: `job-${index}`,
    region: 'CH',
    reportNumber: `KV-${index}`,
    createdAt: day,
    updatedAt: day,
    estimatePayload: {
      documentType: 'kostenvoranschlag',
      jobType: 'HAGEL',
      pricingUnitVersion: 2,
      ...tariff,
      ...(customerId && { customerId }),
      panels: [
        {
          id: 'roof',
          dentSizes: { small: dents, medium: 5, large: 0 },
          vordrucken: index % 2 === 0,
          bvatDentCounts: { s20: dents },
          upexBands: { c10: dents },
        },
      ],
      demontageItems: [{ label: 'Himmel', aw: index % 11 }],
      parkDamageItems: [{ panelName: 'Tür', bvatSize: 100, dentCount: 2, priceCHF: 10 * dents }],
      parkDentItems: [{ panelName: 'Tür', sizeCm: 3 }],
    },
  }
  // Priced by whatever the stores hold at this moment, which is why storeOldJobs fills them first.
  // A job without a price gets 0.
  return { ...job, totalCHF: priceJob(job, getSubPricing()) ?? 0 }
}

/**
 * Replaces the whole state instead of merging: otherwise the parking tables of CHANGED would
 * survive the way back to RATES.
 */
const openOffice = (settings: AppSettings) => useSettings.setState(settings, true)

async function storeOldJobs(count: number) {
  openOffice(RATES)
  useMasterLists.setState({ customers: CUSTOMERS })
  const jobs = Array.from({ length: count }, (_, index) => oldJob(index))
  // As a release without stamps left them.
  await db.estimates.bulkAdd(jobs)
  // Read back, so that callers compare with the order in which the repository lists the jobs.
  return estimateRepo.list()
}

const describe = ({ id, updatedAt, totalCHF }: EstimateRecord) => ({ id, updatedAt, totalCHF })

/** Those that would cost something else if they were opened now. */
async function listMoved() {
  const context = getSubPricing()
  const jobs = await estimateRepo.list()
  // A difference below 0.005 is rounding: 100.004 against 100 has not moved, 100.01 has.
  return jobs.filter(
    (job) => Math.abs((priceJob(job, context) ?? 0) - (job.totalCHF ?? 0)) >= 0.005,
  )
}

function changeAllRates() {
  openOffice(CHANGED)
  useMasterLists.setState({ customers: CUSTOMERS.map((row) => ({ ...row, standardrabatt: 33 })) })
}

test('a thousand old jobs of all tariffs keep total and place, whatever rates come', async () => {
  const before = await storeOldJobs(1000)
  changeAllRates()
  // Proves that the new rates matter; without it, the empty listMoved at the end could mean
  // nothing. The old rates then have to come back, because the stored totals come out by them.
  expect((await listMoved()).length).toBeGreaterThan(700)
  openOffice(RATES)
  useMasterLists.setState({ customers: CUSTOMERS })

  // The program ends in the middle, and goes on with the next start.
  const kill = ({ processed }: BackfillProgress) => {
    // Progress is reported before its batch is written, so the throw at 500 leaves the first 500
    // pinned. That needs a batch size that divides 500: with 200, the first report to reach it
    // would be 600, and 400 jobs would remain.
    if (processed >= 500) throw new Error('killed')
  }
  await expect(runSnapshotBackfill(kill)).rejects.toThrow('killed')
  expect(await runSnapshotBackfill()).toMatchObject({ migrated: 500, left: [], failed: [] })

  changeAllRates()
  // Compared as lists, so the order counts along with updatedAt and total.
  expect((await estimateRepo.list()).map(describe)).toEqual(before.map(describe))
  expect(await listMoved()).toEqual([])
  expect(await listSnapshotBackfillCandidates()).toEqual([])
})

test('a job that was saved by other rates stays as it is, and is named first', async () => {
  await storeOldJobs(24)
  // RATES don't give this total, so pinning them would change what the job costs.
  await db.estimates.update('job-0', { totalCHF: 99.5 })
  const before = await estimateRepo.get('job-0')
  const [first, ...others] = await listSnapshotBackfillCandidates()
  expect(first).toMatchObject({ id: 'job-0', totalToday: expect.any(String) })
  // An absent totalToday means that today's rates still give the stored total.
  expect(others.filter(({ totalToday }) => totalToday)).toEqual([])

  expect(await runSnapshotBackfill()).toMatchObject({ migrated: 23, left: [{ id: 'job-0' }] })
  expect(await estimateRepo.get('job-0')).toEqual(before)
  changeAllRates()
  // The other 23 hold by their pinned rates, while job-0 is still priced by those of the office.
  expect((await listMoved()).map(({ id }) => id)).toEqual(['job-0'])
})

test('what another device entered meanwhile wins over the rates that were added here', async () => {
  await storeOldJobs(1)
  const old = (await estimateRepo.get('job-0')) as EstimateRecord
  const entered = { ...old, estimatePayload: { ...old.estimatePayload, hourlyRateUsed: 99 } }
  // Stamped from the job as it was before the backfill, so both copies part from the same state
  // and neither knows of the other.
  const stamps = stampSave({ stored: old, changed: [ALL_PARTS], version: 1, writer: 'other' })
  await runSnapshotBackfill()
  const pinned = (await estimateRepo.get('job-0')) as EstimateRecord
  const { record } = mergeCopies('estimates', pinned, { ...entered, version: 1, stamps })
  expect(record.estimatePayload?.hourlyRateUsed).toBe(99)
})
