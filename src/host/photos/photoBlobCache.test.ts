import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { shortSha256Hex } from '../../utils/sha256'
import { createMemoryVaultFs } from '../testing/memoryVaultFs'
import {
  cachePhotoBytes,
  evictIfOver,
  getCachedDataUrl,
  PHOTO_CACHE_MAX_BYTES,
  resolveVaultPhotoUrlAsync,
} from './photoBlobCache'

freshDatabaseForEachTest()

const jpeg = (content: string) => new Blob([content], { type: 'image/jpeg' })
const cachedPaths = () => db.photoBlobCache.toCollection().primaryKeys()

test('bytes of another version are not shown; without a hash nobody can tell', async () => {
  await cachePhotoBytes('hashed', 'a', jpeg('1'))
  await cachePhotoBytes('unknown', undefined, jpeg('2'))
  expect(await getCachedDataUrl('hashed', 'a')).toBe('data:image/jpeg;base64,MQ==')
  expect(await getCachedDataUrl('hashed')).toBe('data:image/jpeg;base64,MQ==')
  expect(await getCachedDataUrl('hashed', 'b')).toBeNull()
  expect(await getCachedDataUrl('unknown', 'b')).toBe('data:image/jpeg;base64,Mg==')
})

test('photos that were not looked at for long make room', async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  for (const path of ['a', 'b', 'c']) {
    vi.advanceTimersByTime(1000)
    await cachePhotoBytes(path, 'x', jpeg('1234'))
  }
  vi.advanceTimersByTime(1000)
  const now = Date.now()
  await getCachedDataUrl('a', 'x')
  await vi.waitFor(async () => expect((await db.photoBlobCache.get('a'))?.lastAccessedMs).toBe(now))
  await evictIfOver(12)
  expect(await cachedPaths()).toEqual(['a', 'b', 'c'])
  await evictIfOver(11)
  expect(await cachedPaths()).toEqual(['a', 'c'])
  await cachePhotoBytes('huge', 'x', new Blob([new Uint8Array(PHOTO_CACHE_MAX_BYTES + 1)]))
  expect(await cachedPaths()).toEqual([])
})

test('a photo is read from its file once, if its hash tells that it is the same', async () => {
  const fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  await fs.writeVaultFile({ relativePath: 'a.jpg', content: 'photo', encoding: 'text' })
  const read = vi.spyOn(fs, 'readVaultFile')
  const show = async (hash?: string) =>
    (await fetch(await resolveVaultPhotoUrlAsync('a.jpg', hash))).text()
  expect([await show(), await show()]).toEqual(['photo', 'photo'])
  expect(await cachedPaths()).toEqual([])
  const hash = shortSha256Hex('photo')
  expect(await show(hash)).toBe('photo')
  await vi.waitFor(async () => expect(await cachedPaths()).toEqual(['a.jpg']))
  expect(await show(hash)).toBe('photo')
  expect(read).toHaveBeenCalledTimes(3)
  expect(await resolveVaultPhotoUrlAsync('none.jpg', hash)).toBe('')

  // Another device has turned it, and the file follows behind the record.
  const turned = shortSha256Hex('turned')
  expect(await show(turned)).toBe('photo')
  await fs.writeVaultFile({ relativePath: 'a.jpg', content: 'turned', encoding: 'text' })
  expect(await show(turned)).toBe('turned')
})
