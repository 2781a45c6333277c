/*
 * Checks that saving before an export reaches the open job and the waiting ones, with one job that
 * refuses to be saved. The saving itself is mocked; the stores of open and waiting jobs are the
 * real ones.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { saveCurrentEstimate } from '../jobs/saveCurrentEstimate'
import {
  changeEstimate,
  changeOpenJob,
  hasUnsavedEntries,
  putInEditor,
  useOpenJob,
  useWaitingJobs,
} from '../state/openJob'
import { saveBeforeExport } from './saveBeforeExport'

vi.mock('../jobs/saveCurrentEstimate')

const openJob = (id: string) => putInEditor({ currentEstimate: {}, currentEstimateId: id })

const saved: (string | null)[] = []

beforeEach(() => {
  saved.length = 0
  vi.mocked(saveCurrentEstimate).mockImplementation(async () => {
    const { session, currentEstimate, currentEstimateId } = useOpenJob.getState()
    if (currentEstimateId === 'locked') return undefined
    saved.push(currentEstimateId)
    // Making the current estimate the untouched one is what lets the job count as saved
    // afterwards.
    changeOpenJob(session, { untouchedEstimate: currentEstimate })
    return currentEstimateId ?? 'new'
  })
})

it('saves the open job and all that wait, and leaves the editor as it was', async () => {
  // Each job put into the editor sends the one before it, with its unsaved notes, to the waiting
  // ones. So 'locked' and 'b' wait while 'open' is open.
  for (const id of ['locked', 'b', 'open']) {
    openJob(id)
    changeEstimate((job) => ({ ...job, notes: id }))
  }
  expect(await saveBeforeExport()).toBe(false)
  expect(saved).toEqual(['open', 'b'])
  expect(useOpenJob.getState().currentEstimateId).toBe('open')
  // A saved job no longer waits; the one that failed keeps its place and its entries.
  expect(useWaitingJobs.getState().jobs.map(({ currentEstimateId }) => currentEstimateId)).toEqual([
    'locked',
  ])
  expect(hasUnsavedEntries(useOpenJob.getState())).toBe(false)
})
