/*
 * Checks where photos go when the database is full: into the work folder if there is one,
 * otherwise back to the caller as an error. The full database is played by a bulkPut that refuses
 * rows with bytes.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { storePhotos } from './storePhotos'

freshDatabaseForEachTest()

let vault: VaultFs
beforeEach(() => {
  vault = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs: vault } })
  vi.spyOn(console, 'warn').mockReturnValue()
})

const photo = {
  id: 'a',
  estimateId: 'job',
  compressedDataUrl: `data:image/jpeg;base64,${btoa('a')}`,
}

/** A row with bytes finds no room. */
function fillDatabase() {
  // Bound before the spy takes its place; looked up later, it would be the fake calling itself.
  const put = db.photos.bulkPut.bind(db.photos)
  vi.spyOn(db.photos, 'bulkPut').mockImplementation(((rows: (typeof photo)[]) => {
    if (!rows.some((row) => row.compressedDataUrl)) return put(rows)
    throw new DOMException('No room', 'QuotaExceededError')
  }) as never)
}

test('photos that a full device has no room for lie in the work folder alone', async () => {
  // Without a picked folder the fallback does not start. The second test leaves this out.
  await vault.pickDirectory()
  await db.estimates.put({ id: 'job', reportNumber: 'KV-7', lastFolderPath: '2026/Garage/KV-7' })
  fillDatabase()
  await storePhotos('job', [], [photo])
  const relativePath = '2026/Garage/KV-7/Fotos/a.jpg'
  // The row keeps its place and gains a path, but has no compressedDataUrl any more.
  expect(await estimateRepo.getPhotosForEstimate('job')).toEqual([
    { id: 'a', estimateId: 'job', sortOrder: 0, relativePath },
  ])
  // The bytes must have reached the file, as the row no longer has them.
  expect((await vault.readVaultFile({ relativePath })).body.base64).toBe(btoa('a'))
})

test('without a work folder the user is told', async () => {
  await db.estimates.put({ id: 'job', reportNumber: 'KV-7' })
  fillDatabase()
  await expect(storePhotos('job', [], [photo])).rejects.toThrow('quota')
})
