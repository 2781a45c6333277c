/*
 * Plays through what happens when settings of the primary device meet those of this one: being
 * offered them, fetching them on request, and claiming the role. `offer` hands over a made-up scan
 * result, while the tests about fetching and claiming put real JSON files into a folder in memory.
 * The mocked dialogs give the answers of the user, and the stored settings show the outcome. The
 * timestamp that is stored with them decides whether a later offer is still news.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { askWhichValues } from '../../dialogs/valueQuestion'
import { smtpServerOf } from '../../host/mail/mailAccounts'
import { readPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { defaultSettings } from '../../records/defaultSettings'
import type { AppSettings } from '../../records/types/settings'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import {
  editSettings,
  readStoredSettings,
  storeSettings,
  useSettings,
} from '../../storage/stores/settings'
import { emptyScanResult } from '../scan/scanResult'
import { claimPrimaryRole } from './claimPrimaryRole'
import { offerPrimarySettings, takeOverPrimarySettings } from './offerPrimarySettings'
import { attachSettingWords } from './settingWords'

vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
vi.mock('../../dialogs/valueQuestion', () => ({ askWhichValues: vi.fn() }))
// Resolves at once, so that no question is held back until the screen is at rest.
vi.mock('../../ui/whenAtRest', () => ({ whenAtRest: async () => undefined }))

freshDatabaseForEachTest()
beforeEach(() => {
  // This device is `pdr-hall`. The settings come from other ids, and after a claim this one must
  // stand in the folder.
  const stored = new Map([['xqb_pdr_device_id', 'pdr-hall']])
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
  })
  vi.stubGlobal('window', { zelvanoHost: {} })
  attachSettingWords(async () => ({
    // Labels and values are plain field names and strings, so the expected questions can be
    // written out in full.
    describeSetting: (field, settings) => ({ label: field, value: String(settings[field]) }),
  }))
  // A reset also drops the calls counted so far. Without further word the user says yes to taking
  // the settings over.
  vi.mocked(showConfirm).mockReset().mockResolvedValue(true)
  // Without an answer set, the mock gives undefined, which means that the question is put off.
  vi.mocked(askWhichValues).mockReset()
})
afterEach(() => {
  attachSettingWords(null)
  useSettings.setState(useSettings.getInitialState(), true)
})

const offer = (nextSettings: Partial<AppSettings>, nextSettingsTimestamp: number) =>
  offerPrimarySettings({
    ...emptyScanResult(),
    primaryDevice: { deviceId: 'pdr-office', deviceName: 'Büro' },
    nextSettings,
    nextSettingsTimestamp,
  })

const set = (change: Partial<AppSettings>) => storeSettings((now) => ({ ...now, ...change }))

test('the settings of the primary device are asked about once, and a no stays', async () => {
  vi.mocked(showConfirm).mockResolvedValue(false)
  set({ company: 'Garage' })
  await offer({ company: 'Büro AG' }, 1)
  // Newer and different, and still no second question: the no has stored `pdr-office` as the
  // device that was asked about.
  await offer({ company: 'Büro GmbH' }, 2)
  expect(showConfirm).toHaveBeenCalledTimes(1)
  expect(readStoredSettings()).toMatchObject({
    company: 'Garage',
    lastImportedPrimaryDeviceId: 'pdr-office',
  })
})

test('what was read before newer settings were taken over takes nothing back', async () => {
  await offer({ hourlyRate: 120 }, 1)
  await offer({ hourlyRate: 130 }, 2)
  // Its timestamp 1 is below the stored 2, so the rate stays at 130 instead of falling back to
  // 120.
  await offer({ hourlyRate: 120 }, 1)
  expect(readStoredSettings()).toMatchObject({ hourlyRate: 130, settingsUpdatedAt: 2 })
})

test('whoever has changed his mind takes them over without another question', async () => {
  const fs = createMemoryVaultFs()
  await fs.setStoredPath({ path: '/folder' })
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  const put = (name: string, content: object) =>
    writeVaultRelative(`_index/${name}.json`, JSON.stringify(content))
  // The folder has no settings yet, so there is nothing to take over.
  expect(await takeOverPrimarySettings()).toBe(false)
  await put('primary-device', { deviceId: 'pdr-office' })
  // These fields concern one device alone. They stand in the shared file here to show that they
  // are left out on the way in.
  const ownOnly = { schemaVersion: 1, imapHost: 'imap.dieb.ch', smtpPassOwner: {} }
  await put('settings', { company: 'Büro AG', settingsUpdatedAt: 3, ...ownOnly })
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  await offer({ company: 'Büro AG' }, 3)
  expect(await takeOverPrimarySettings()).toBe(true)
  // The one call is the offer that was refused; asking for the settings by hand is answer enough.
  expect(showConfirm).toHaveBeenCalledTimes(1)
  expect(readStoredSettings()).toMatchObject({ company: 'Büro AG', settingsUpdatedAt: 3 })
  for (const field of Object.keys(ownOnly)) expect(readStoredSettings()).not.toHaveProperty(field)
})

test('the screens stay in the language of the device, and its papers are in that of the business', async () => {
  const fs = createMemoryVaultFs()
  await fs.setStoredPath({ path: '/folder' })
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  // For the office, `auto` means German papers. Copied as it is to a device in Portuguese, it
  // would mean Portuguese ones, so `de` is stored in its place.
  const office = { language: 'de', documentLanguage: 'auto', settingsUpdatedAt: 3 }
  await writeVaultRelative('_index/primary-device.json', '{"deviceId":"pdr-office"}')
  await writeVaultRelative('_index/settings.json', JSON.stringify(office))
  set({ language: 'pt', documentLanguage: 'auto' })
  await takeOverPrimarySettings()
  expect(readStoredSettings()).toMatchObject({
    language: 'pt',
    documentLanguage: 'de',
    ownTextsLanguage: 'de',
  })

  // With the same language on both sides `auto` means the same, and can stay.
  set({ language: 'de', documentLanguage: 'auto' })
  await takeOverPrimarySettings()
  expect(readStoredSettings()).toMatchObject({ language: 'de', documentLanguage: 'auto' })
})

test('nobody is asked whether he wants the settings that he has', async () => {
  set({ company: 'Büro AG' })
  // A null for something that was never set here is no difference either. The device is noted all
  // the same, as if the user had answered.
  await offer({ company: 'Büro AG', parkSmartSettings: null }, 1)
  expect(showConfirm).not.toHaveBeenCalled()
  expect(readStoredSettings()).toMatchObject({ lastImportedPrimaryDeviceId: 'pdr-office' })
})

test('what only one device changes stays on both, and the same field is asked about', async () => {
  // Accepted as a whole, these values become the common ground that the next offer is compared
  // with.
  await offer({ company: 'Büro AG', phone: '1', email: 'a', autoBackupEnabled: false }, 1)
  expect(readStoredSettings()).toMatchObject({ company: 'Büro AG', settingsUpdatedAt: 1 })
  set({ phone: '2', email: 'b' })
  vi.mocked(askWhichValues).mockResolvedValue(['other'])
  // The phone is still 1 there and became 2 only here, so 2 stays without a question. The email
  // went from `a` to `b` here and to `c` there, so the user has to choose. The backup field is
  // missing from this offer and keeps its false.
  await offer({ company: 'Büro AG', phone: '1', email: 'c', auditRetentionMonths: null }, 2)
  expect(vi.mocked(askWhichValues).mock.calls).toEqual([
    [[{ field: 'email', label: 'email', own: 'b', other: 'c', who: 'Büro' }]],
  ])
  expect(readStoredSettings()).toMatchObject({
    phone: '2',
    email: 'c',
    autoBackupEnabled: false,
    auditRetentionMonths: null,
  })
  expect(showConfirm).toHaveBeenCalledTimes(1)
})

test('a question that is put off changes nothing, and comes once in each run', async () => {
  await offer({ email: 'a' }, 1)
  set({ email: 'b' })
  vi.mocked(askWhichValues).mockResolvedValue(undefined)
  // The city clashes with nothing and is taken over at once. The timestamp stays at 1, so the
  // settings stamped 2 still count as news, but the email is not asked about again.
  for (let scan = 0; scan < 3; scan += 1) await offer({ email: 'c', city: 'Zug' }, 2)
  expect(askWhichValues).toHaveBeenCalledTimes(1)
  // Older settings are offered again by the next scan.
  expect(readStoredSettings()).toMatchObject({ email: 'b', city: 'Zug', settingsUpdatedAt: 1 })
})

test('whoever takes the place of a lost device first takes over what he has not set himself', async () => {
  const fs = createMemoryVaultFs()
  await fs.setStoredPath({ path: '/folder' })
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  const put = (name: string, content: object) =>
    writeVaultRelative(`_index/${name}.json`, JSON.stringify(content))
  const lost = { company: 'Büro AG', iban: 'CH1', hourlyRate: 155, phone: '1' }
  await put('primary-device', { deviceId: 'pdr-lost', deviceName: 'Laptop' })
  await put('settings', { ...lost, settingsUpdatedAt: 3 })
  const readFolder = async () => [
    (await readPrimaryDevice())?.deviceId,
    await readVaultJson('_index/settings.json'),
  ]
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  await offer(lost, 3)
  // Replaces everything, as on a new computer where only the phone has been entered.
  storeSettings(() => ({ ...defaultSettings(), phone: '2' }))

  // A folder that does not answer must not pass for one without settings; a claim would then
  // publish the nearly empty ones of this device.
  const read = vi.spyOn(fs, 'readVaultFile').mockResolvedValue({ status: 503, body: {} })
  expect(await claimPrimaryRole()).toBe('failed')
  read.mockRestore()
  // Half of it, as while the folder is synchronised.
  await writeVaultRelative('_index/settings.json', '{"company": "Bü')
  // What is cut off cannot be parsed, and this device has no company data that could stand in for
  // it.
  expect(await claimPrimaryRole()).toBe('failed')
  await put('settings', { ...lost, settingsUpdatedAt: 3 })
  // The phone differs and the question about it is put off. That leaves the folder as it was, and
  // not even the IBAN, which nobody has set here, is taken over.
  expect(await claimPrimaryRole()).toBe('putOff')
  expect(await readFolder()).toEqual(['pdr-lost', expect.objectContaining(lost)])
  expect(readStoredSettings()).toMatchObject({ phone: '2', iban: '' })

  vi.mocked(askWhichValues).mockResolvedValue(['own'])
  // The choice for the phone completes the set: 2 from here, the other three from the folder. Only
  // then is it published under the id of this device.
  expect(await claimPrimaryRole()).toBe('claimed')
  expect(vi.mocked(askWhichValues).mock.lastCall?.[0]).toMatchObject([{ own: '2', other: '1' }])
  const published = expect.objectContaining({ ...lost, phone: '2' })
  expect(await readFolder()).toEqual(['pdr-hall', published])
})

test('another account for the money is taken over only by whoever has seen it', async () => {
  set({ iban: 'CH 1', smtpHost: 'mail.buero.ch', smtpUser: 'ich' })
  editSettings((now) => ({ ...now, smtpPass: 'geheim' }))
  // The same account apart from a space, so there is nothing to ask, and 11 becomes the stored
  // timestamp.
  await offer({ iban: 'CH1' }, 11)
  expect(askWhichValues).not.toHaveBeenCalled()
  vi.mocked(askWhichValues).mockResolvedValue(undefined)
  const changed = { iban: 'CH2', qrIban: 'CH3', smtpHost: 'mail.dieb.ch', smtpUser: 'ich' }
  await offer(changed, 12)
  // Nobody has changed the IBAN here since the last offer, which for other fields means taking
  // over the new value silently. Accounts are asked about even so, also one that is not set here.
  // The mail server is not among the questions.
  expect(vi.mocked(askWhichValues).mock.calls).toEqual([
    [
      [
        expect.objectContaining({ field: 'iban', own: 'CH1', other: 'CH2' }),
        expect.objectContaining({ field: 'qrIban', other: 'CH3' }),
      ],
    ],
  ])
  expect(readStoredSettings()).toMatchObject({ iban: 'CH1', settingsUpdatedAt: 11 })

  vi.mocked(askWhichValues).mockResolvedValue(['own', 'own'])
  // The second call in all comes with 13. At 14 the same accounts are offered again, and the
  // earlier choice holds without a question.
  for (const updatedAt of [13, 14]) await offer(changed, updatedAt)
  expect(askWhichValues).toHaveBeenCalledTimes(2)
  expect(readStoredSettings()).toMatchObject({ iban: 'CH1', settingsUpdatedAt: 14 })
  expect(readStoredSettings().qrIban).toBeUndefined()

  // The new mail server has been taken over, but the password was entered for the old one and does
  // not go along with it.
  const { host, pass } = smtpServerOf(useSettings.getState())
  expect([host, pass]).toEqual(['mail.dieb.ch', ''])
})
