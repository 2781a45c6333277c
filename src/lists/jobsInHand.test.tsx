/*
 * Plays through the start of the app with a slow database: the jobs in hand have to be known while
 * the full list is still being read, and a job finished in between must not fall back to its old
 * status. A paused read holds the list half finished for as long as the checks need. The second
 * run adds a large import during the pause.
 */
import { renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import type { EstimateRecord } from '../records/types/estimate'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { loadEstimatesList, useJobList, useJobsInHand, useLiveJobList } from './loadEstimatesList'

freshDatabaseForEachTest()

const report = (id: string, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  status: 'In Arbeit',
  updatedAt: `2026-01-0${id}T08:00:00.000Z`,
  estimatePayload: { documentType: 'arbeitsrapport' },
  ...fields,
})

const idsOf = (jobs: readonly EstimateRecord[] | undefined) => jobs?.map(({ id }) => id).sort()

test.each([
  ['', 0],
  [' during an import', 301],
])(
  'what is in hand is known before the oldest job, and what was finished meanwhile stays so%s',
  async (_, imported) => {
    // Both stores outlive a run, so the second would otherwise start with the jobs of the first.
    useJobList.setState(useJobList.getInitialState())
    useJobsInHand.setState(useJobsInHand.getInitialState())
    await db.estimates.bulkAdd([
      report('1'),
      report('2', { status: 'Neu' }),
      // Was billed by an earlier release, which left its status.
      report('3', { invoiceId: 'invoice' }),
      report('4', { status: 'Erledigt' }),
    ])
    // Read before anything changes. Job 1 is still 'In Arbeit' in these rows, whatever is written
    // later.
    const rows = await estimateRepo.list()
    let readOn = () => {}
    const pause = new Promise<void>((resolve) => {
      readOn = resolve
    })
    // Gives one row, waits for readOn and then hands out the rest, by then out of date.
    vi.spyOn(estimateRepo, 'iterateChunked').mockImplementationOnce(async function* () {
      yield rows.slice(0, 1)
      await pause
      yield rows.slice(1)
    })
    const shown: (string | undefined)[] = []
    // Keeps the status of job 1 from every complete list; half-read ones may still lack it.
    const stop = useJobList.subscribe(({ jobs, isIncomplete }) => {
      if (!isIncomplete) shown.push(jobs?.find(({ id }) => id === '1')?.status)
    })
    void loadEstimatesList('all')
    const { unmount } = renderHook(useLiveJobList)

    const inHand = () => useJobsInHand.getState().jobs
    // Job 4 is finished and stays out. Job 3 belongs to those in hand by its stored status, but is
    // shown as finished because of its invoice.
    await vi.waitFor(() => expect(idsOf(inHand())).toEqual(['1', '2', '3']))
    expect(inHand()?.find(({ id }) => id === '3')?.status).toBe('Erledigt')
    // Whoever presses one of them finds it in the list.
    await vi.waitFor(() => expect(idsOf(useJobList.getState().jobs)).toEqual(['1', '2', '3', '4']))
    expect(useJobList.getState().isIncomplete).toBe(true)

    await estimateRepo.change('1', (job) => ({ ...job, status: 'Erledigt' }))
    await vi.waitFor(() => expect(idsOf(inHand())).toEqual(['2', '3']))
    // Where it is listed, it is no longer in work either.
    const listed = () => useJobList.getState().jobs?.find(({ id }) => id === '1')
    await vi.waitFor(() => expect(listed()?.status).toBe('Erledigt'))
    expect(useJobList.getState().isIncomplete).toBe(true)
    // The leading zero keeps these ids apart from 1 to 4.
    const others = Array.from({ length: imported }, (_, index) => report(`0${index}`))
    await db.estimates.bulkAdd(others)
    // Jobs 2 and 3 are left, plus what was imported: 2 or 303.
    await vi.waitFor(() => expect(inHand()).toHaveLength(2 + imported))
    // Now the old row of job 1 arrives. The write made meanwhile has to win over it.
    readOn()
    await vi.waitFor(() => expect(useJobList.getState().isIncomplete).toBe(false))
    expect(new Set(shown)).toEqual(new Set(['Erledigt']))
    stop()
    unmount()
  },
)
