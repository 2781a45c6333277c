/*
 * Runs the photo check of a job against a real repository on fake-indexeddb and a work folder held
 * in memory, so only the toast is mocked. Each test puts a job and photo rows into the database,
 * writes files into the folder, and then runs the check by the job's id. The outcome is read from
 * the toast, or from the file and the photo row where the place matters.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultFile, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { attachJobFolders } from '../../host/workFolder/workFolderMirror'
import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { showToast } from '../../ui/toasts'
import { runPhotoCheck } from './runPhotoCheck'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
freshDatabaseForEachTest()
beforeEach(() => {
  vi.clearAllMocks()
  vi.stubGlobal('window', { zelvanoHost: { fs: createMemoryVaultFs() } })
  vi.spyOn(console, 'log').mockReturnValue()
})

const FOLDER = '2026/Garage/KV-7 VW'

// The third case has two rows with old paths and both files in the folder: two links are made. The
// fourth adds a row for 2.jpg, which is never written, so one stays missing and the tone turns to
// error.
test.each([
  [[], 'Dieser Auftrag hat keine Fotos', 'success'],
  [[`${FOLDER}/Fotos/0.jpg`], 'Alle Fotos vorhanden', 'success'],
  [['old/0.jpg', 'old/1.jpg'], '2 Foto(s) wieder verknüpft', 'success'],
  [
    ['old/0.jpg', 'old/1.jpg', 'old/2.jpg'],
    '2 Foto(s) wieder verknüpft · 1 Foto(s) fehlen im Arbeitsordner',
    'error',
  ],
])('of photos at %j the check says "%s"', async (paths, text, tone) => {
  await db.estimates.put({ id: 'job', reportNumber: 'KV-7', lastFolderPath: FOLDER })
  await db.photos.bulkPut(
    paths.map((relativePath, index) => ({ id: `${index}`, estimateId: 'job', relativePath })),
  )
  // Both files are there in every case, even for the job without rows: what counts is the rows,
  // not the files.
  for (const id of [0, 1]) await writeVaultRelative(`${FOLDER}/Fotos/${id}.jpg`, 'jpeg')
  await runPhotoCheck('job')
  expect(showToast).toHaveBeenCalledWith({ text, tone })
})

test('a photo that came late into a folder which the job has left is found there', async () => {
  await db.estimates.put({ id: 'job', reportNumber: 'KV-7', lastFolderPath: FOLDER })
  await db.photos.put({ id: '0', estimateId: 'job', relativePath: `${FOLDER}/Fotos/0.jpg` })
  await writeVaultRelative('2026/Huber AG/KV-7 VW/Fotos/0.jpg', 'jpeg')
  await runPhotoCheck('job')
  // The text speaks of no new links, so the path in the row must hold again by the time the photos
  // are counted.
  expect(showToast).toHaveBeenCalledWith({ text: 'Alle Fotos vorhanden', tone: 'success' })
})

test('photos stay in the folder to which another device has moved the job', async () => {
  attachJobFolders(() => import('../../host/jobFolders/jobFolders'))
  const moved = '2026/Huber AG/KV-7 VW - ZH 1'
  const job: EstimateRecord = {
    id: 'job',
    reportNumber: 'KV-7',
    customerSnapshot: { company: 'Huber AG' },
    estimatePayload: {
      documentDate: '2026-06-01',
      vehicle: { make: 'VW', licensePlate: 'ZH 1' },
    },
  }
  await db.estimates.put({ ...job, lastFolderPath: '2026/Garage/KV-7 VW - ZH 1' })
  // Three folders differ here: the one in this row, the last one the job knew, and the one that
  // holds the files.
  await db.photos.put({ id: '0', estimateId: 'job', relativePath: `${FOLDER}/Fotos/0.jpg` })
  await writeVaultRelative(`${moved}/_record.json`, JSON.stringify(job))
  await writeVaultRelative(`${moved}/Fotos/0.jpg`, 'jpeg')
  await runPhotoCheck('job')
  expect(await readVaultFile(`${moved}/Fotos/0.jpg`)).not.toBeNull()
  expect(await db.photos.get('0')).toMatchObject({ relativePath: `${moved}/Fotos/0.jpg` })
})
