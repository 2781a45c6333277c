import { beforeEach, expect, test } from 'vitest'
import {
  changeEstimate,
  changeOpenJob,
  dropEntries,
  putInEditor,
  takeUpJob,
  useOpenJob,
  useWaitingJobs,
} from './openJob'

beforeEach(() => {
  useOpenJob.setState(useOpenJob.getInitialState(), true)
  useWaitingJobs.setState({ jobs: [] })
})

test('a job put into the editor takes nothing from the one before, and its late answers miss it', () => {
  const first = putInEditor({
    currentEstimate: { reportNumber: 'KOST-001' },
    currentEstimateId: 'a',
    attachedPhotos: [{ id: 'photo', estimateId: 'a' }],
  })
  putInEditor({ currentEstimate: { reportNumber: 'KOST-002' }, currentEstimateId: 'b' })
  changeOpenJob(first, { attachedPhotos: [{ id: 'late', estimateId: 'a' }] })

  const { currentEstimate, currentEstimateId, attachedPhotos } = useOpenJob.getState()
  expect(currentEstimate.reportNumber).toBe('KOST-002')
  expect(currentEstimateId).toBe('b')
  expect(attachedPhotos).toEqual([])
})

test('a job left with entries waits, takes late answers, and comes back with all of it', () => {
  const session = putInEditor({ currentEstimate: {}, attachedPhotos: undefined })
  changeEstimate((job) => ({ ...job, notiz: 'typed' }))
  putInEditor({ currentEstimate: {} })
  changeOpenJob(session, { attachedPhotos: [{ id: 'read late', estimateId: 'a' }] })

  expect(takeUpJob((job) => job.session === session)).toBe(true)
  expect(useOpenJob.getState()).toMatchObject({
    currentEstimate: { notiz: 'typed' },
    attachedPhotos: [{ id: 'read late' }],
  })
  // The other one was left without entries.
  expect(useWaitingJobs.getState().jobs).toEqual([])
})

test('a save that ends after its job was left leaves nothing waiting', () => {
  const session = putInEditor({ currentEstimate: {} })
  changeEstimate((job) => ({ ...job, notiz: 'typed' }))
  const saved = useOpenJob.getState().currentEstimate
  putInEditor({ currentEstimate: {} })
  changeOpenJob(session, { untouchedEstimate: saved })
  expect(useWaitingJobs.getState().jobs).toEqual([])
})

test('a job whose entries were taken back does not wait', () => {
  putInEditor({ currentEstimate: { panels: [{ id: 'roof', dentSizes: { small: 2 } }] } })
  for (const small of [3, 2]) {
    changeEstimate((job) => ({ ...job, notiz: '', panels: [{ id: 'roof', dentSizes: { small } }] }))
  }
  putInEditor({ currentEstimate: {} })
  expect(useWaitingJobs.getState().jobs).toEqual([])
})

test('dropped entries can be brought back', () => {
  putInEditor({ currentEstimate: {} })
  changeEstimate((job) => ({ ...job, notiz: 'typed' }))
  const restore = dropEntries(useOpenJob.getState())
  expect(useOpenJob.getState().currentEstimate).toEqual({})
  restore()
  expect(takeUpJob((job) => job.currentEstimate.notiz === 'typed')).toBe(true)
})
