/*
 * Runs the real scan against a work folder in memory and a fake IndexedDB, to check what it makes
 * of the files under _index. The tests cover who claims to be the primary device, when shared
 * settings are news, and what becomes of a list that fails to read. put plays the other device,
 * scan starts as at a launch with empty local lists, and what one scan remembers counts for the
 * next one in the same test.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import type { AppSettings } from '../../records/types/settings'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { scanVaultIntoDatabase } from './scanVaultIntoDatabase'

freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(async () => {
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  // The scan looks for its file system on the window, which has to exist before the first call.
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
})

const put = (name: string, content: unknown) =>
  writeVaultRelative(`_index/${name}.json`, JSON.stringify(content))

const scan = (currentUserSettings: AppSettings = {}) =>
  scanVaultIntoDatabase({
    storedDirectoryPath: 'memory',
    lastVaultScanAt: undefined,
    localCustomers: [],
    currentUserSettings,
    localSubcontractors: [],
    localAuftraggeber: [],
    localAuftraggeberCustomers: [],
    localInsuranceCompanies: [],
    peerSettingsLedger: {},
    isLaunch: true,
  })

test('a business without primary device gets the first that knows who it is', async () => {
  const isClaiming = async (own: AppSettings) => (await scan(own)).shouldAutoClaimPrimary
  expect([await isClaiming({}), await isClaiming({ company: 'Meier AG' })]).toEqual([false, true])
  // From here on the file is listed, and that alone ends the claim, though the company is the same
  // as before.
  await put('primary-device', { deviceId: 'pdr-hall' })
  expect(await isClaiming({ company: 'Meier AG' })).toBe(false)
})

/**
 * The file holds just the city: both languages are added on the way, while settingsUpdatedAt and
 * schemaVersion are left out.
 */
const NEWS = { city: 'Bern', documentLanguage: 'de', ownTextsLanguage: 'de' }

// The file says 5. A local 4 is older and gives way, 5 is equal and stays, and 9 still gives way
// because the last import came from another primary device.
test.each([
  [{}, true],
  [{ lastImportedPrimaryDeviceId: 'pdr-hall' }, false],
  [{ lastImportedPrimaryDeviceId: 'pdr-hall', settingsUpdatedAt: 4 }, true],
  [{ lastImportedPrimaryDeviceId: 'pdr-hall', settingsUpdatedAt: 5 }, false],
  [{ lastImportedPrimaryDeviceId: 'pdr-old', settingsUpdatedAt: 9 }, true],
])('with %j the settings of the primary device are news: %s', async (own, isNews) => {
  await put('primary-device', { deviceId: 'pdr-hall', deviceName: 'Halle' })
  await put('settings', { city: 'Bern', settingsUpdatedAt: 5, schemaVersion: 1 })
  const { nextSettings, primaryDevice } = await scan(own)
  expect(primaryDevice).toMatchObject({ deviceName: 'Halle' })
  expect(nextSettings).toEqual(isNews ? NEWS : null)
})

test('the settings that nobody has answered to yet are news at each start', async () => {
  await put('primary-device', { deviceId: 'pdr-hall' })
  await put('settings', { city: 'Bern', settingsUpdatedAt: 5 })
  await scan()
  expect((await scan()).nextSettings).toEqual(NEWS)
})

test('a list that cannot be read is read the next time', async () => {
  await scan()
  await put('customers', [{ id: '1', company: 'Meier AG' }])
  const { readVaultFile } = fs
  // Just the customers fail; other files still go to the real reader, so the scan itself runs to
  // its end.
  fs.readVaultFile = async (request) =>
    request.relativePath.endsWith('customers.json')
      ? ({ status: 503, body: {} } as never)
      : readVaultFile(request)
  expect((await scan()).nextCustomers).toBeNull()
  fs.readVaultFile = readVaultFile
  expect((await scan()).nextCustomers).toMatchObject([{ company: 'Meier AG' }])
  // The read before this one succeeded and the file has not changed since, so the list is not
  // handed out again.
  expect((await scan()).nextCustomers).toBeNull()
})
