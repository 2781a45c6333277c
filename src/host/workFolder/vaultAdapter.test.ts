import 'fake-indexeddb/auto'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { db } from '../../storage/database'
import { createMemoryVaultFs } from '../testing/memoryVaultFs'
import { createPhoneStandIn } from '../testing/phoneStandIn'
import {
  clearBaseDirectory,
  getBaseDirectoryHandle,
  getStoredDirectoryPath,
  isFileSystemAccessSupported,
  pickBaseDirectory,
  queryFsPermissionState,
  reclaimFsPermission,
  setStoredDirectoryPath,
} from './baseDirectory'
import { getActiveAdapterLabel, getVaultAdapter, setUseCloudSync } from './vaultAdapter'
import { attachWorkFolderMirror, workFolderMirror } from './workFolderMirror'

const clearContentHashCache = vi.fn()
let folder: string

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'zelvano-phone-'))
  const stored = new Map<string, string>()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  })
  const unattached = await workFolderMirror()
  attachWorkFolderMirror(async () => ({ ...unattached, clearContentHashCache }))
  clearContentHashCache.mockClear()
})

afterEach(async () => {
  attachWorkFolderMirror(null)
  vi.unstubAllGlobals()
  await rm(folder, { recursive: true })
})

test('the switch of a phone takes effect at the next operation', async () => {
  vi.stubGlobal('window', { Capacitor: createPhoneStandIn(folder) })
  expect(getActiveAdapterLabel()).toBe('android-local')
  setUseCloudSync(true)
  expect(getActiveAdapterLabel()).toBe('android-webdav')
  expect((await getVaultAdapter()?.pickDirectory())?.body.code).toBe('WEBDAV_USE_PICKER')
  await vi.waitFor(() => expect(clearContentHashCache).toHaveBeenCalledTimes(1))
  setUseCloudSync(false)
  expect(getActiveAdapterLabel()).toBe('android-local')
})

test('a desktop host without files has no work folder', () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  expect([getActiveAdapterLabel(), getVaultAdapter()]).toEqual(['desktop', null])
})

test('the chosen folder is known, and what was known of the old one is forgotten', async () => {
  vi.stubGlobal('window', { zelvanoHost: { fs: createMemoryVaultFs() } })
  expect(isFileSystemAccessSupported()).toBe(true)
  expect(await getBaseDirectoryHandle()).toBeNull()
  expect(await pickBaseDirectory()).toEqual({ success: true, path: 'memory' })
  expect(await getBaseDirectoryHandle()).toEqual({ name: 'memory', isHostFolder: true })
  expect(await reclaimFsPermission()).toBe(true)
  expect(await setStoredDirectoryPath('/other')).toBe(true)
  expect(await getStoredDirectoryPath()).toBe('/other')
  await clearBaseDirectory()
  expect(await queryFsPermissionState()).toBe('none')
  await vi.waitFor(() => expect(clearContentHashCache).toHaveBeenCalledTimes(3))
})

test('a plain browser remembers the name of its folder', async () => {
  expect(await getStoredDirectoryPath()).toBeNull()
  expect(await queryFsPermissionState()).toBe('none')
  expect(await pickBaseDirectory()).toEqual({ success: false, path: '' })
  expect(await setStoredDirectoryPath('x')).toBe(false)
  await db.appStorage.put({ key: 'autoSave_dirPath', value: 'Werkstatt' })
  expect(await getStoredDirectoryPath()).toBe('Werkstatt')
  await clearBaseDirectory()
  expect(await getStoredDirectoryPath()).toBeNull()
})
