import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { attachWorkFolderMirror } from '../../host/workFolder/workFolderMirror'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editMasterList, useMasterLists } from '../../storage/stores/masterLists'
import {
  editSettings,
  storeAllSettings,
  storeSettings,
  useSettings,
} from '../../storage/stores/settings'
import { mirror } from '../mirror'
import { useFolderRead } from '../running/folderRead'
import { followSharedFiles } from './followSharedFiles'
import {
  noteOwnChanges,
  notePeerSettings,
  publishPeerSettings,
  readPeerSettingsLedger,
} from './peerSettingsLedger'

freshDatabaseForEachTest()

let fs: VaultFs
let stop = () => {}
beforeEach(async () => {
  const stored = new Map([['xqb_pdr_device_id', 'pdr-hall']])
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
  })
  fs = createMemoryVaultFs()
  await fs.setStoredPath({ path: '/folder' })
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  attachWorkFolderMirror(async () => mirror)
  await writeVaultRelative('_index/primary-device.json', '{"deviceId":"pdr-office"}')
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  for (const log of ['log', 'warn'] as const) vi.spyOn(console, log).mockReturnValue()
})
afterEach(() => {
  stop()
  useFolderRead.setState(useFolderRead.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  useSettings.setState(useSettings.getInitialState(), true)
})

const customers = async () => readVaultJson('_index/customers.json')

/** Lets the pause pass as often as it takes. */
const untilShared = (check: () => Promise<unknown>) =>
  vi.waitFor(async () => {
    await vi.advanceTimersByTimeAsync(30_000)
    await check()
  })

test('a new customer is shared once the folder was read, also after it was away', async () => {
  stop = followSharedFiles()
  editMasterList('customers', () => [{ id: 'a', surname: 'Hofer' }])
  await vi.advanceTimersByTimeAsync(60_000)
  expect(await customers()).toBeNull()
  const away = vi.spyOn(fs, 'writeVaultFile').mockResolvedValue({ status: 503, body: {} })
  useFolderRead.setState({ isRead: true })
  await vi.waitFor(async () => {
    await vi.advanceTimersByTimeAsync(1_000)
    expect(away).toHaveBeenCalled()
  })
  away.mockRestore()
  await untilShared(async () => expect(await customers()).toMatchObject([{ id: 'a' }]))
})

test('the primary device hears which lists were changed here, and nothing else', async () => {
  const readOwn = () => readVaultJson('_index/settings-peer-pdr-hall.json')
  useFolderRead.setState({ isRead: true })
  storeSettings((now) => ({ ...now, parkModesEnabled: ['aw'] }))
  stop = followSharedFiles()
  await untilShared(async () => expect(await readVaultJson('_index/counters.json')).not.toBeNull())
  expect(await readOwn()).toBeNull()
  storeSettings((now) => ({ ...now, parkModesEnabled: ['aw', 'smart'] }))
  await untilShared(async () =>
    expect(await readOwn()).toMatchObject({
      keys: { parkModesEnabled: { value: ['aw', 'smart'] } },
    }),
  )
  expect(await readVaultJson('_index/settings.json')).toBeNull()
})

test('a setting that waited for "Speichern" is shared as soon as it is saved', async () => {
  const readCounters = () => readVaultJson('_index/counters.json')
  useFolderRead.setState({ isRead: true })
  stop = followSharedFiles()
  await untilShared(async () => expect(await readCounters()).not.toBeNull())
  editSettings((now) => ({ ...now, invoiceNextNumber: 300 }))
  await vi.advanceTimersByTimeAsync(60_000)
  expect(await readCounters()).not.toMatchObject({ invoiceNextNumber: 300 })
  storeAllSettings()
  await untilShared(async () =>
    expect(await readCounters()).toMatchObject({ invoiceNextNumber: 300 }),
  )
})

test('what the primary device changes while the folder is away is there once it is back', async () => {
  await writeVaultRelative('_index/primary-device.json', '{"deviceId":"pdr-hall"}')
  useFolderRead.setState({ isRead: true })
  storeSettings((now) => ({ ...now, hourlyRate: 145 }))
  stop = followSharedFiles()
  const readRate = () => readVaultJson('_index/settings.json')
  await untilShared(async () => expect(await readRate()).toMatchObject({ hourlyRate: 145 }))
  const away = vi.spyOn(fs, 'readVaultFile').mockResolvedValue({ status: 503, body: {} })
  storeSettings((now) => ({ ...now, hourlyRate: 150 }))
  await vi.advanceTimersByTimeAsync(120_000)
  expect(away).toHaveBeenCalled()
  away.mockRestore()
  await untilShared(async () => expect(await readRate()).toMatchObject({ hourlyRate: 150 }))
})

test('the first device becomes the primary one as soon as its company is saved, and surely nobody is', async () => {
  vi.spyOn(console, 'info').mockReturnValue()
  await fs.removeVaultPath({ relativePath: '_index/primary-device.json' })
  const readPrimary = () => readVaultJson('_index/primary-device.json')
  useFolderRead.setState({ isRead: true })
  storeSettings((now) => ({ ...now, hourlyRate: 180 }))
  stop = followSharedFiles()
  await vi.advanceTimersByTimeAsync(60_000)
  editSettings((now) => ({ ...now, company: 'Beulen AG' }))
  await vi.advanceTimersByTimeAsync(60_000)
  expect(await readPrimary()).toBeNull()
  const away = vi.spyOn(fs, 'readVaultFile').mockResolvedValue({ status: 503, body: {} })
  const write = vi.spyOn(fs, 'writeVaultFile')
  storeAllSettings()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(write).not.toHaveBeenCalled()
  away.mockRestore()
  await untilShared(async () =>
    expect(await readVaultJson('_index/settings.json')).toMatchObject({
      company: 'Beulen AG',
      hourlyRate: 180,
    }),
  )
  expect(await readPrimary()).toMatchObject({ deviceId: 'pdr-hall' })
})

test('a list that is changed twice while the clock is slow is new twice, and known in each folder', async () => {
  const ahead = Date.now() + 60_000
  const change = (list: string[]) => storeSettings((now) => ({ ...now, hagelPanelOrder: list }))
  const readOwn = () => readVaultJson('_index/settings-peer-pdr-hall.json')
  change(['roof'])
  notePeerSettings({ hagelPanelOrder: ahead })
  for (const [turn, list] of [['hood'], ['door']].entries()) {
    change(list)
    await publishPeerSettings()
    const hagelPanelOrder = { value: list, updatedAt: ahead + turn + 1 }
    expect(await readOwn()).toMatchObject({ keys: { hagelPanelOrder } })
  }
  await fs.removeVaultPath({ relativePath: '_index/settings-peer-pdr-hall.json' })
  await fs.setStoredPath({ path: '/other' })
  await publishPeerSettings()
  expect(await readOwn()).toMatchObject({ keys: { hagelPanelOrder: { value: ['door'] } } })
})

test('an own list on the primary device is newer than the one that another device had changed before', async () => {
  await writeVaultRelative('_index/primary-device.json', '{"deviceId":"pdr-hall"}')
  storeSettings((now) => ({ ...now, hagelPanelOrder: ['roof', 'hood'] }))
  noteOwnChanges()
  const before = Date.now()
  storeSettings((now) => ({ ...now, hagelPanelOrder: ['hood', 'roof'] }))
  noteOwnChanges()
  expect(readPeerSettingsLedger().hagelPanelOrder).toBeGreaterThanOrEqual(before)
})
