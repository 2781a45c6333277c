import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultFile, readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import type { AppSettings } from '../../records/types/settings'
import { deleteAppStorage, getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { isTextSafe } from '../../storage/storedTexts'
import {
  editSettings,
  readStoredSettings,
  SETTINGS_STORAGE_KEY,
  storeSettings,
} from '../../storage/stores/settings'
import { takeOverPrimaryRole, writePrimaryDevice } from './primaryDevice'
import { mirrorSettings, readForgottenSettings, readVaultSettings } from './sharedSettings'

vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))

freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(() => {
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  const texts = new Map([['xqb_pdr_device_id', 'pdr-office']])
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => void texts.set(key, text),
    removeItem: (key: string) => void texts.delete(key),
  })
  store({ company: 'Dellen AG', qrIban: 'CH1', logo: 'data:logo' })
})
afterEach(async () => {
  await isTextSafe(SETTINGS_STORAGE_KEY)
  editSettings(() => ({}))
})

const PATH = '_index/settings.json'
const CLAIM = '_index/primary-device.json'

const store = (fields: AppSettings) => storeSettings((now) => ({ ...now, ...fields }))
const readFile = async () => (await readVaultJson(PATH)) as AppSettings & { clearedKeys: string[] }

test('only the primary device publishes, and only what is stored', async () => {
  expect(await mirrorSettings()).toBe(false)
  expect(await takeOverPrimaryRole()).toBe(true)
  editSettings((now) => ({ ...now, company: 'half typ' }))
  expect(await mirrorSettings()).toBe(true)
  expect(await readVaultSettings()).toMatchObject({ company: 'Dellen AG', logo: 'data:logo' })
  expect(await readFile()).not.toHaveProperty('logo')
})

test('what was changed while the folder was away is published once it is back', async () => {
  await takeOverPrimaryRole()
  const { settingsUpdatedAt = 0 } = readStoredSettings()
  const away = vi.spyOn(fs, 'writeVaultFile').mockResolvedValue({ status: 503, body: {} })
  store({ company: 'Dellen GmbH', logo: 'data:new' })
  expect(await mirrorSettings()).toBe(false)
  away.mockRestore()
  expect(await mirrorSettings()).toBe(true)
  const published = await readVaultSettings()
  expect(published).toMatchObject({ company: 'Dellen GmbH', logo: 'data:new' })
  expect(published?.settingsUpdatedAt).toBeGreaterThan(settingsUpdatedAt)
  const write = vi.spyOn(fs, 'writeVaultFile')
  expect(await mirrorSettings()).toBe(true)
  expect(write).not.toHaveBeenCalled()
})

test('settings that another device has published later stay as long as nothing changes here', async () => {
  await takeOverPrimaryRole()
  const theirs = { company: 'Später', settingsUpdatedAt: Date.now() + 3_600_000 }
  await writeVaultRelative(PATH, JSON.stringify(theirs))
  expect(await mirrorSettings()).toBe(true)
  expect(await readFile()).toEqual(theirs)
  store({ city: 'Bern' })
  await mirrorSettings()
  const { company, settingsUpdatedAt } = await readFile()
  expect([company, settingsUpdatedAt]).toEqual(['Dellen AG', theirs.settingsUpdatedAt + 1])
})

test('a computer that was put back to an earlier state finds the settings that it has published since', async () => {
  await takeOverPrimaryRole()
  const KEY = 'xqb_pdr_confirmed_settings'
  const [settings, confirmed] = [readStoredSettings(), await getAppStorage(KEY)]
  store({ hourlyRate: 155 })
  await mirrorSettings()
  expect(await readForgottenSettings(readStoredSettings())).toBeNull()
  storeSettings(() => settings)
  await setAppStorage(KEY, confirmed)
  expect(await readForgottenSettings(settings)).toMatchObject({ hourlyRate: 155 })
  store({ city: 'Bern' })
  expect(await readForgottenSettings(readStoredSettings())).toBeNull()
})

test('an account that was closed on the primary device is empty on the others too', async () => {
  await takeOverPrimaryRole()
  store({ qrIban: '', logo: '' })
  await mirrorSettings()
  store({ city: 'Bern' })
  await mirrorSettings()
  const own: AppSettings = { qrIban: 'CH1', logo: 'data:logo', smtpHost: 'mail.own' }
  const laid = { ...own, ...(await readVaultSettings()) }
  expect(laid).toMatchObject({ qrIban: undefined, logo: undefined, smtpHost: 'mail.own' })
  store({ qrIban: 'CH2' })
  await mirrorSettings()
  expect(await readVaultSettings()).toMatchObject({ qrIban: 'CH2' })
})

test('an empty device that takes over clears nothing on the others', async () => {
  await takeOverPrimaryRole()
  await deleteAppStorage('xqb_pdr_confirmed_settings')
  storeSettings(() => ({ company: 'Neu' }))
  await takeOverPrimaryRole()
  expect((await readFile()).clearedKeys).toEqual([])
})

test('a storage that the browser has emptied clears nothing either', async () => {
  await takeOverPrimaryRole()
  const before = await readFile()
  localStorage.removeItem(SETTINGS_STORAGE_KEY)
  expect(await mirrorSettings()).toBe(false)
  expect(await readFile()).toEqual(before)
})

test('of a damaged file only the sound settings are taken over', async () => {
  const sound = {
    auditRetentionMonths: null,
    parkDentTableSettings: null,
    parkSmartSettings: { sizeAw: { 10: 4 }, prepAwCap: 8 },
    vatRate: 8.1,
    iban: 'CH2',
  }
  const ofOlderReleases = {
    parkSmartSettings: { sizeAw: { 10: '4.0', 20: null, 30: '' }, prepAwCap: 8 },
    paymentTermsDays: '14',
    vdRate: '25.50',
  }
  const damaged = {
    enabledHailMatrices: { a: 1 },
    region: { a: 1 },
    docScanProviderAccountId: { a: 1 },
    hourlyRate: 'much',
    qrIban: { a: 1 },
    reminderIntervalDays: 'soon',
    parkBvatSettings: { sizeAw: { 10: 'much' } },
    mietfahrzeug: { enabled: true, vehicles: { a: 1 } },
    mwstPflichtig: 'no',
    language: { a: 1 },
  }
  store({ language: 'fr', documentLanguage: 'it' })
  const file = { ...sound, ...ofOlderReleases, ...damaged, settingsUpdatedAt: 1 }
  await writeVaultRelative(PATH, JSON.stringify(file))
  const settings = await readVaultSettings()
  expect(settings).toMatchObject({ ...sound, paymentTermsDays: 14, vdRate: 25.5 })
  const now: { [name: string]: unknown } = readStoredSettings()
  const next: { [name: string]: unknown } = { ...now, ...settings }
  for (const name of Object.keys(damaged)) expect([name, next[name]]).toEqual([name, now[name]])
  expect(next.documentLanguage).toBe('it')
})

test.each(['x', 5, ['ARB'], { rechnung: 5 }])(
  'damaged prefixes %j leave the number series as they are',
  async (reportPrefixes) => {
    await writeVaultRelative(PATH, JSON.stringify({ reportPrefixes, settingsUpdatedAt: 1 }))
    expect(await readVaultSettings()).not.toHaveProperty('reportPrefixes')
    const flat = { rechnung: 'RE-', arbeitsrapport: 'ARB-' }
    await writeVaultRelative(PATH, JSON.stringify({ reportPrefixes: flat, settingsUpdatedAt: 1 }))
    expect(await readVaultSettings()).toHaveProperty('reportPrefixes', flat)
  },
)

test('the scan key of an older file is read once, and the next write drops it', async () => {
  await writeVaultRelative(PATH, JSON.stringify({ docScanApiKey: 'key', settingsUpdatedAt: 1 }))
  expect(await readVaultSettings()).toMatchObject({ docScanApiKey: 'key' })
  await takeOverPrimaryRole()
  expect(await readFile()).not.toHaveProperty('docScanApiKey')
  await writeVaultRelative(PATH, '{"docScanApiKey":"key","company"')
  await takeOverPrimaryRole()
  const { body } = await fs.listVaultDir({ relativePath: '_index' })
  for (const { relativePath } of body.entries ?? []) {
    const text = new TextDecoder().decode((await readVaultFile(relativePath)) ?? undefined)
    expect(text).not.toContain('docScanApiKey')
  }
})

test('of two devices that claim a new folder at once one is the primary device', async () => {
  const claim = (id: string) => writePrimaryDevice(id, ' ', { onlyIfAbsent: true })
  expect((await Promise.all([claim('a'), claim('b')])).filter(Boolean)).toHaveLength(1)
  expect(await readVaultJson(CLAIM)).toMatchObject({ deviceName: 'Zelvano Gerät' })
  expect(await writePrimaryDevice('c', 'Büro')).toBe(true)
  expect(await readVaultJson(CLAIM)).toMatchObject({ deviceId: 'c', deviceName: 'Büro' })
})

test('a role that was taken over without its settings gets them at the next run', async () => {
  await takeOverPrimaryRole()
  const theirs = { company: 'Anderes Gerät', settingsUpdatedAt: Date.now() + 1000 }
  await writeVaultRelative(PATH, JSON.stringify(theirs))
  const { writeVaultFile } = fs
  fs.writeVaultFile = async (request) =>
    request.relativePath === PATH ? { status: 507, body: {} } : writeVaultFile(request)
  expect(await takeOverPrimaryRole()).toBe(false)
  fs.writeVaultFile = writeVaultFile
  expect(await mirrorSettings()).toBe(true)
  expect(await readVaultSettings()).toMatchObject({ company: 'Dellen AG' })
})
