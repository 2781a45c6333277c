/*
 * Checks the repair of photo paths against a work folder in memory and a fake database. Photos are
 * stored with paths into a folder whose name has changed since; the tests then vary which files
 * exist and whether the folder can be read. The last one passes a finished outcome to followHeal
 * and looks at the open job.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { hasUnsavedEntries, putInEditor, useOpenJob } from '../../state/openJob'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { followHeal } from './followHeal'
import { healRecordPhotoPaths } from './healRecordPhotoPaths'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
freshDatabaseForEachTest()

let vault: VaultFs
beforeEach(() => {
  vault = createMemoryVaultFs()
  // The code under test finds the work folder through this host object, so the tests can fill and
  // break it.
  vi.stubGlobal('window', { zelvanoHost: { fs: vault } })
  vi.spyOn(console, 'log').mockReturnValue()
  vi.spyOn(console, 'warn').mockReturnValue()
})

const FOLDER = '2026/Garage/KV-7 VW'
const job = { id: 'job', reportNumber: 'KV-7', lastFolderPath: FOLDER }

async function storePhotos(...names: string[]) {
  await db.estimates.put(job)
  // The paths name the folder \"KV-7 old\", while the job itself lies in \"KV-7 VW\".
  await db.photos.bulkPut(
    names.map((id, sortOrder) => ({
      id,
      estimateId: 'job',
      sortOrder,
      relativePath: `2026/Garage/KV-7 old/Fotos/${id}.jpg`,
    })),
  )
}

test('photos find their files again, and those without one are told', async () => {
  await storePhotos('a', 'b')
  await writeVaultRelative(`${FOLDER}/Fotos/a.jpg`, 'jpeg')
  // Only a.jpg exists, so a is linked again and b stays unresolved. Nothing is missing yet,
  // because without an audit nobody looks for bytes.
  expect(await healRecordPhotoPaths(job)).toMatchObject({ changed: 1, unresolved: 1, missing: 0 })
  expect((await estimateRepo.getPhotosForEstimate('job')).map((row) => row.relativePath)).toEqual([
    `${FOLDER}/Fotos/a.jpg`,
    '2026/Garage/KV-7 old/Fotos/b.jpg',
  ])
  // The first run stored the new path of a, so nothing changes now. The audit finds no bytes for
  // b.
  expect(await healRecordPhotoPaths(job, { audit: true })).toMatchObject({ changed: 0, missing: 1 })
})

test('a folder out of reach says nothing about its photos', async () => {
  await storePhotos('a')
  // Listing and reading both have to fail, since a photo with a path outside the job's folder is
  // looked for by reading it.
  vi.spyOn(vault, 'listVaultDir').mockImplementation(async () => ({ status: 500, body: {} }))
  vi.spyOn(vault, 'readVaultFile').mockImplementation(async () => ({ status: 500, body: {} }))
  const outcome = await healRecordPhotoPaths(job, { audit: true })
  expect(outcome).toMatchObject({ unresolved: 0, missing: 0, listingFailed: true })
})

test('linking photos again is no entry in the open job', async () => {
  const photos = [{ id: 'a', relativePath: 'old' }, { id: 'b' }]
  putInEditor({ currentEstimate: {}, currentEstimateId: 'job', attachedPhotos: photos })
  const healed = { changed: 1, unresolved: 0, missing: 0, total: 2, listingFailed: false }
  followHeal(job, { ...healed, photos: [{ id: 'a', relativePath: 'new' }] }, 'open')
  expect(useOpenJob.getState().attachedPhotos?.[0]).toEqual({ id: 'a', relativePath: 'new' })
  // The new path must go into the untouched rows too, else the job would seem to have unsaved
  // entries.
  expect(hasUnsavedEntries(useOpenJob.getState())).toBe(false)
})
