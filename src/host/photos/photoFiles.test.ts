import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { createMemoryVaultFs } from '../testing/memoryVaultFs'
import { readVaultFileAsDataUrl } from '../workFolder/vaultFiles'
import type { VaultFs } from '../workFolder/vaultFs'
import { dataUrlToBlobLocal } from './imageBytes'
import { buildVaultPhotoUrl, getPhotoDisplaySource, isPhotoFolderModeActive } from './photoDisplay'
import { hydratePhotosForRender } from './photoHydration'
import { writePhotoBytesToVault } from './photoWriting'

freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(() => {
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})

const put = (relativePath: string, content: string) =>
  fs.writeVaultFile({ relativePath, content, encoding: 'text' })

const dataUrl = (content: string) => `data:image/jpeg;base64,${btoa(content)}`
const folderPath = { year: '2025', firma: 'Meier AG', jobFolder: 'KV-7' }
const FOTOS = '2025/Meier AG/KV-7/Fotos'

const PHOTOS = [
  { id: 'inline', compressedDataUrl: dataUrl('1') },
  { id: 'in/place', relativePath: `${FOTOS}/in-place.jpg` },
  { id: 'elsewhere', relativePath: 'old/elsewhere.jpg' },
  { id: 'copied', relativePath: 'gone/copied.jpg' },
  { id: 'lost', relativePath: 'gone/lost.jpg' },
  { id: 'broken', compressedDataUrl: 'data:image/jpeg;base64,%' },
  { id: 'nothing' },
  { id: '', compressedDataUrl: dataUrl('2') },
]

test('a photo counts as written only when its file is surely there', async () => {
  await put('old/elsewhere.jpg', '3')
  await put(`${FOTOS}/copied.jpg`, '4')
  await put(`${FOTOS}/lost.jpg`, '')
  expect(await writePhotoBytesToVault(folderPath, PHOTOS)).toEqual({
    confirmedIds: new Set(['inline', 'in/place', 'elsewhere', 'copied']),
    unconfirmedIds: new Set(['lost', 'broken', 'nothing']),
  })
  expect(await readVaultFileAsDataUrl(`${FOTOS}/inline.jpg`)).toBe(dataUrl('1'))
  expect(await readVaultFileAsDataUrl(`${FOTOS}/elsewhere.jpg`)).toBe(dataUrl('3'))

  vi.spyOn(fs, 'listVaultDir').mockResolvedValue({ status: 500, body: {} })
  const { unconfirmedIds } = await writePhotoBytesToVault(folderPath, PHOTOS)
  expect(unconfirmedIds).toContain('copied')
})

test('a folder that takes no photos is tried three times', async () => {
  vi.useFakeTimers()
  const save = vi.spyOn(fs, 'saveFiles').mockResolvedValue({ status: 500, body: { error: 'full' } })
  const written = expect(writePhotoBytesToVault(folderPath, PHOTOS)).rejects.toThrow('full')
  await vi.advanceTimersByTimeAsync(1250)
  await written
  expect(save).toHaveBeenCalledTimes(3)
})

test('a document gets all photos in their order, and those without bytes are reported', async () => {
  await put('old/elsewhere.jpg', '3')
  const photos = PHOTOS.slice(0, 4)
  const hydrated = await hydratePhotosForRender(photos, { concurrency: 2 })
  expect(hydrated.map((photo) => photo.compressedDataUrl)).toEqual([
    dataUrl('1'),
    undefined,
    dataUrl('3'),
    undefined,
  ])
  expect(vi.mocked(console.warn).mock.calls.flat()).toEqual([
    '[photos:hydrate]',
    expect.stringMatching(/^2\/4 photo/),
    [`${FOTOS}/in-place.jpg`, 'gone/copied.jpg'],
  ])
})

test('the desktop host shows photos by their address', () => {
  const photo = { id: 'a', relativePath: '2025/Garage #1/Fotos/50% ü.jpg' }
  const address = 'zelvano-photo://vault/2025/Garage%20%231/Fotos/50%25%20%C3%BC.jpg'
  expect(getPhotoDisplaySource({ ...photo, contentHash: 'f0' }, 7)).toBe(`${address}?v=f0&at=7`)
  expect(getPhotoDisplaySource({ ...photo, compressedDataUrl: 'data:' }, 7)).toBe('data:')
  expect(isPhotoFolderModeActive({}, '/work')).toBe(true)
  expect(isPhotoFolderModeActive({ photoStorage: 'dexie' }, '/work')).toBe(false)
  expect(isPhotoFolderModeActive({}, null)).toBe(false)
  vi.stubGlobal('window', {})
  expect(buildVaultPhotoUrl('a.jpg')).toBe('')
  expect(isPhotoFolderModeActive({}, 'Werkstatt')).toBe(false)
})

test.each([
  ['data:image/png;base64,MQ==', 'image/png'],
  ['data:;base64,MQ==', 'image/jpeg'],
  ['data:image/png;base64,', undefined],
  ['data:image/png;base64', undefined],
  ['data:text/plain,100%', undefined],
])('the bytes of %s', (text, type) => {
  expect(dataUrlToBlobLocal(text)?.type).toBe(type)
})
