import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import type { DocumentStatus } from '../engine/documentTypes'
import type { EstimateRecord } from '../records/types/estimate'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { listenToWrites } from '../storage/writtenRows'
import { loadEstimatesList, useJobList } from './loadEstimatesList'

freshDatabaseForEachTest()

const DRAFT = 'Draft' as DocumentStatus

let stopListening = () => {}
afterEach(() => stopListening())

const job = (id: string, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  status: 'Entwurf',
  updatedAt: `2026-01-0${id}T08:00:00.000Z`,
  estimatePayload: { documentType: 'kostenvoranschlag' },
  ...fields,
})

/** The list as it is after an application start. */
async function startWith(...jobs: EstimateRecord[]) {
  const told = new Promise((resolve) => {
    stopListening = listenToWrites('estimates', resolve)
  })
  await db.estimates.bulkAdd(jobs)
  await told
  stopListening()
  stopListening = listenToWrites('estimates', loadEstimatesList)
  await loadEstimatesList('all')
}

const listed = () => useJobList.getState().jobs ?? []
const ids = () => listed().map(({ id }) => id)

test('every change shows by itself, and only changed jobs are read again', async () => {
  await startWith(job('1'), job('2'), job('3'))
  expect(ids()).toEqual(['3', '2', '1'])
  const [, second] = listed()

  const readAll = vi.spyOn(estimateRepo, 'iterateChunked')
  await estimateRepo.change('1', (now) => ({ ...now, status: 'Akzeptiert' }))
  await estimateRepo.remove('3')
  await estimateRepo.save(job('4'))
  await vi.waitFor(() => expect(ids()).toEqual(['4', '1', '2']))
  expect(listed().map(({ status }) => status)).toEqual(['Entwurf', 'Akzeptiert', 'Entwurf'])
  expect(listed()[2]).toBe(second)
  expect(readAll).not.toHaveBeenCalled()

  await db.estimates.clear()
  await vi.waitFor(() => expect(ids()).toEqual([]))
})

test('a job that the program changes by itself keeps its place', async () => {
  await startWith(job('1'), job('2'), job('3'))
  const pin = (now: EstimateRecord) => ({ ...now, kvaNr: '7' })
  await estimateRepo.change('1', pin, { isAutomatic: true, preserveUpdatedAt: true })
  await vi.waitFor(() => expect(listed().some(({ kvaNr }) => kvaNr === '7')).toBe(true))
  expect(ids()).toEqual(['3', '2', '1'])
})

test('after a failed read the list keeps what it had, and the next one misses nothing', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  await startWith(job('1'), job('2'))
  vi.spyOn(estimateRepo, 'get').mockRejectedValueOnce(new Error('the disk is busy'))
  await estimateRepo.save(job('3'))
  await vi.waitFor(() => expect(useJobList.getState().hasFailed).toBe(true))
  expect(ids()).toEqual(['2', '1'])
  await loadEstimatesList()
  expect(ids().sort()).toEqual(['1', '2', '3'])
  expect(useJobList.getState().hasFailed).toBe(false)
})

test('jobs of earlier days are brought up to date where they are stored, and keep their place', async () => {
  const company = { company: 'Garage Meier' }
  const write = vi.spyOn(estimateRepo, 'changeAll')
  await startWith(
    job('1', { status: DRAFT, customerName: 'Meier', customerSnapshot: company }),
    job('2', { status: 'Abgeschlossen', estimatePayload: { documentType: 'arbeitsrapport' } }),
    job('3'),
  )
  const upgraded = [
    { id: '1', status: 'Entwurf', customerName: 'Garage Meier' },
    { id: '2', status: 'Erledigt' },
    { id: '3', status: 'Entwurf' },
  ].map((changed) => ({ ...changed, updatedAt: job(changed.id).updatedAt }))
  expect([...listed()].reverse()).toMatchObject(upgraded)
  expect(write).not.toHaveBeenCalled()
  await vi.waitFor(async () => expect(await db.estimates.toArray()).toMatchObject(upgraded))
})

test('a job from before the time of the last change is listed by that of its beginning', async () => {
  const createdAt = '2026-01-02T12:00:00.000Z'
  await startWith(job('1'), job('2', { updatedAt: undefined, createdAt }), job('3'))
  expect(ids()).toEqual(['3', '2', '1'])
  expect(await db.estimates.get('2')).toEqual(job('2', { updatedAt: createdAt, createdAt }))
})

test('a job that cannot be brought up to date is listed all the same', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(estimateRepo, 'changeAll').mockRejectedValue(new Error('the disk is full'))
  await startWith(job('1', { status: DRAFT }))
  expect(listed()).toMatchObject([{ status: 'Entwurf' }])
  await vi.waitFor(() => expect(warn).toHaveBeenCalled())
})
