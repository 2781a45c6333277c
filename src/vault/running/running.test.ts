/*
 * Drives the launch reading and the rescans from outside and checks what they leave in the stores,
 * the stored settings and the database. The scanner, the update of old layouts and the dialog are
 * replaced, while taking over settings, applying results and the locks run as they are, on a file
 * system in memory. Each test decides what the scanner answers, starts a launch, and then looks at
 * the state or at the requests that the scanner got. The modules under test remember the last
 * launch and the last rescan in variables of their own, which no reset here reaches, so paths and
 * clock values must not collide between tests.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { readPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { setStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { attachWorkFolderMirror, WITHOUT_MIRROR } from '../../host/workFolder/workFolderMirror'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { readStoredSettings, storeSettings, useSettings } from '../../storage/stores/settings'
import { gapCheckMirror } from '../gapCheck/gapCheckMirror'
import { startGapChecks } from '../gapCheck/startGapChecks'
import { emptyScanResult, type VaultScanRequest, type VaultScanResult } from '../scan/scanResult'
import { useWorkFolder } from '../useWorkFolder'
import { useFolderRead, whenFolderRead } from './folderRead'
import { rescanWorkFolder } from './rescanWorkFolder'
import { runLaunchVaultScan } from './runLaunchVaultScan'
import { attachSettingWords } from './settingWords'

/**
 * Vitest moves the calls of vi.mock above the imports, so what their factories use has to be
 * hoisted too.
 */
const scanner = vi.hoisted(() => ({
  scanVaultIntoDatabase: vi.fn(),
  hasVaultChangedSinceLastScan: vi.fn(),
}))
vi.mock('./loadScanner', () => ({ loadScanner: async () => scanner }))
// With false, both the launch and a rescan would end before they reach the scanner.
vi.mock('../oldLayouts/updateLayouts', () => ({ updateLayouts: async () => true }))
vi.mock('../gapCheck/gapCheckMirror', () => ({ gapCheckMirror: vi.fn(async () => null) }))
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
vi.mock('../../ui/whenAtRest', () => ({ whenAtRest: async () => undefined }))

freshDatabaseForEachTest()

/**
 * The stub of localStorage looks this variable up at each call, so a new map in beforeEach is
 * enough to start afresh.
 */
let stored: Map<string, string>
const setStored = (key: string, value: string) => void stored.set(key, value)

/**
 * The time of the reading is taken when this is called. A launch counts as up to date only if that
 * time isn't before its own start, so tests that check isUpToDate need it made during the scan,
 * not handed over ready-made beforehand.
 */
const result = (found: Partial<VaultScanResult> = {}): VaultScanResult => ({
  ...emptyScanResult(),
  isWhole: true,
  userSettingsPatch: { lastVaultScanAt: new Date().toISOString() },
  ...found,
})

beforeEach(async () => {
  stored = new Map([['xqb_pdr_device_id', 'pdr-office']])
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: setStored,
    removeItem: (key: string) => stored.delete(key),
  })
  const fs = createMemoryVaultFs()
  // A launch for the path of the one before, with a reading already noted, would just return the
  // old promise. The random path keeps a test from getting the launch of its predecessor.
  await fs.setStoredPath({ path: `/folder ${Math.random()}` })
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  attachWorkFolderMirror(async () => WITHOUT_MIRROR)
  // The reset also drops answers that a test queued for one call and didn't use up.
  scanner.scanVaultIntoDatabase.mockReset().mockImplementation(async () => result())
  scanner.hasVaultChangedSinceLastScan.mockReset().mockResolvedValue(true)
})
afterEach(() => {
  // With true the state is replaced instead of merged, so that fields which a test has added go as
  // well.
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  useFolderRead.setState(useFolderRead.getInitialState(), true)
})

test('what runs by itself waits until the folder was read, also when that fails', async () => {
  const order: string[] = []
  const waiting = whenFolderRead().then(() => order.push('sweep'))
  scanner.scanVaultIntoDatabase.mockImplementation(async () => {
    order.push('scan')
    throw new Error('The drive is off')
  })
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  // The second call finds the same path and isReading set, so it waits for the first launch: one
  // scan, not two. The launch catches the failure itself, so neither call rejects.
  await Promise.all([runLaunchVaultScan(), runLaunchVaultScan()])
  await waiting
  expect(order).toEqual(['scan', 'sweep'])
  expect(useFolderRead.getState()).toMatchObject({ isReading: false, isRead: true })
})

test('a drive that never answers holds up the reminders for five minutes', async () => {
  // The time limit is set only for a folder that was read before; without this date the launch
  // would wait for the scanner without end.
  storeSettings((now) => ({ ...now, lastVaultScanAt: '2026-01-05T10:00:00.000Z' }))
  let answer = () => {}
  const hanging = new Promise<VaultScanResult>((end) => {
    answer = () => end(result())
  })
  scanner.scanVaultIntoDatabase.mockReturnValue(hanging)
  // Only the timeouts are faked; dates stay real, as the launch compares them with the time of the
  // reading.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const launch = runLaunchVaultScan()
  await vi.waitFor(() => expect(scanner.scanVaultIntoDatabase).toHaveBeenCalled())
  await vi.advanceTimersByTimeAsync(4 * 60_000)
  expect(useFolderRead.getState().isRead).toBe(false)
  // The timer was set before the scanner was called, so 4 and 1 minutes reach its 300,000 ms. Only
  // isRead changes then: the reading itself goes on.
  await vi.advanceTimersByTimeAsync(60_000)
  expect(useFolderRead.getState()).toMatchObject({ isRead: true, isReading: true })
  vi.useRealTimers()
  answer()
  await launch
})

test('a reading that a clock of the future has noted is made again', async () => {
  storeSettings((now) => ({ ...now, lastVaultScanAt: '2099-01-05T10:00:00.000Z' }))
  await runLaunchVaultScan()
  expect(scanner.scanVaultIntoDatabase).toHaveBeenCalled()
  scanner.scanVaultIntoDatabase.mockRejectedValue(new Error('The drive is off'))
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  // The successful reading has replaced the date, so it is set ahead once more. It is later than
  // the start of the launch, yet must not pass for a reading when the scan fails.
  storeSettings((now) => ({ ...now, lastVaultScanAt: '2099-01-05T10:00:00.000Z' }))
  await setStoredDirectoryPath(`/other ${Math.random()}`)
  await runLaunchVaultScan()
  expect(useFolderRead.getState()).toMatchObject({ isRead: true, isUpToDate: false })
})

test('a folder that is new here shows its progress until somebody works on', async () => {
  const shown: unknown[] = []
  const look = () => shown.push(useFolderRead.getState().firstSync?.processed)
  scanner.scanVaultIntoDatabase.mockImplementation(async ({ onProgress }: VaultScanRequest) => {
    onProgress?.({ phase: 'importing', processed: 3, total: 9 })
    look()
    // This is what working on does to the progress. The next report finds no firstSync and must
    // not bring it back, hence undefined after 3.
    useFolderRead.setState({ firstSync: null })
    onProgress?.({ phase: 'importing', processed: 4, total: 9 })
    look()
    return result({ recordFilesSeen: 9 })
  })
  await runLaunchVaultScan()
  expect(shown).toEqual([3, undefined])
  expect(useWorkFolder.getState().hasRecords).toBe(true)
  expect(readStoredSettings().autoRefreshSharedFolder).toBe(true)
})

// The business charges 120 and this device 145: a yes takes over 120, a no leaves 145.
test.each([
  [true, 120],
  [false, 145],
])(
  'a device that joins is asked for the settings of the business before the records are read, and with %s never again',
  async (isWanted, hourlyRate) => {
    // A field without a description adds no line about the rate to the question.
    attachSettingWords(async () => ({ describeSetting: () => undefined }))
    const put = (name: string, content: object) =>
      writeVaultRelative(`_index/${name}.json`, JSON.stringify(content))
    const primaryDevice = { deviceId: 'pdr-boss' }
    await put('primary-device', primaryDevice)
    await put('settings', { hourlyRate: 120, settingsUpdatedAt: 3 })
    storeSettings((now) => ({ ...now, hourlyRate: 145 }))
    const shown: unknown[] = []
    const look = () => {
      const { firstSync, isOffering } = useFolderRead.getState()
      // True while the progress can be seen: a first reading is under way and no question about
      // settings is open.
      shown.push(firstSync && !isOffering)
    }
    vi.mocked(showConfirm).mockImplementation(async () => {
      look()
      return isWanted
    })
    // After a no the rate is 145 as before, so only the noted primary device tells that the
    // question was answered.
    const isAnswered = () =>
      vi.waitFor(() =>
        expect(readStoredSettings()).toMatchObject({
          hourlyRate,
          lastImportedPrimaryDeviceId: 'pdr-boss',
        }),
      )
    vi.spyOn(console, 'error').mockImplementation(() => undefined)
    scanner.scanVaultIntoDatabase
      .mockImplementationOnce(async () => {
        // The offer runs beside the reading. Waiting for it inside the scan shows that the
        // question doesn't depend on the records being read.
        await isAnswered()
        await vi.waitFor(() => expect(useFolderRead.getState().isOffering).toBe(false))
        look()
        // A failed reading leaves no date, so the second launch reads the same folder as a first
        // one again and meets the same offer.
        throw new Error('The program was closed')
      })
      // Looked at with the settings of the start.
      .mockImplementationOnce(async () =>
        result({ primaryDevice, nextSettings: { hourlyRate: 120 }, nextSettingsTimestamp: 3 }),
      )
    await runLaunchVaultScan()
    await runLaunchVaultScan()
    await isAnswered()
    // One entry comes from the question and one from the first scan. A second question would add a
    // third.
    expect(shown).toEqual([false, true])
  },
)

test('a customer who is entered while the folder is read stays', async () => {
  scanner.scanVaultIntoDatabase.mockImplementation(async () => {
    // The request already holds the list without this customer, so the result can't know of him;
    // applying it has to keep what is in the store by then.
    useMasterLists.setState({ customers: [{ id: 'new', surname: 'Neu' }] })
    return result({ customersReplaced: true, nextCustomers: [{ id: 'theirs', surname: 'Halle' }] })
  })
  await runLaunchVaultScan()
  expect(
    useMasterLists
      .getState()
      .customers.map(({ id }) => id)
      .sort(),
  ).toEqual(['new', 'theirs'])
})

test('the first device with a company becomes the primary one of the folder', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => undefined)
  scanner.scanVaultIntoDatabase.mockResolvedValue(result({ shouldAutoClaimPrimary: true }))
  await runLaunchVaultScan()
  await vi.waitFor(async () =>
    expect(await readPrimaryDevice()).toMatchObject({ deviceId: 'pdr-office' }),
  )
})

test('rescans keep their distance, and a whole walk that found nothing rests longer', async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => undefined)
  const clock = vi.spyOn(performance, 'now')
  const rescanAt = (now: number) => {
    clock.mockReturnValue(now)
    return rescanWorkFolder('tick-30s')
  }
  // Before a launch no path is set, so this call is turned away without starting the pause.
  await rescanAt(1e6)
  expect(scanner.hasVaultChangedSinceLastScan).not.toHaveBeenCalled()
  await runLaunchVaultScan()
  await rescanAt(2e6)
  await rescanAt(2e6 + 2_000)
  expect(scanner.hasVaultChangedSinceLastScan).toHaveBeenCalledTimes(1)
  await rescanAt(2e6 + 10_000)
  await rescanAt(2e6 + 40_000)
  const requests: VaultScanRequest[] = scanner.scanVaultIntoDatabase.mock.calls.map(([one]) => one)
  // The launch doesn't set the field. The rescan at 2,000,000 walks in vain; 2 s later is within
  // the pause of 3 s; after 10 s a look is allowed but no walk. That look is answered as whole and
  // without news too, so the 30 s count from it, and at 40 s they are just over.
  expect(requests.map(({ isWalkWanted }) => isWalkWanted)).toEqual([undefined, true, false, true])
})

test.each([
  ['has got all from the folder waits with its', [], 0],
  ['had jobs before makes its', [{ id: 'a', reportNumber: 'KV-1' }], 1],
])('a device that %s first look for what the folder lacks', async (_, jobs, looks) => {
  // The stub takes listeners and never calls them, so no event of the page sets off a look.
  vi.stubGlobal('document', { addEventListener: () => undefined })
  // Records are counted before the reading. With none here and 9 files seen, all came from the
  // folder and it is noted that there are no gaps; a single job is enough to prevent that.
  await db.estimates.bulkPut(jobs)
  scanner.scanVaultIntoDatabase.mockResolvedValue(result({ recordFilesSeen: 9 }))
  const stop = startGapChecks()
  await runLaunchVaultScan()
  // That no look happens can only be told after giving it some time.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(gapCheckMirror).toHaveBeenCalledTimes(looks)
  stop()
})

test('a folder that could not be read is read as soon as somebody chooses it again', async () => {
  // An empty result carries no date of a reading, so the second launch reads again. The third
  // finds one and shares the finished launch, which leaves two scans.
  scanner.scanVaultIntoDatabase.mockResolvedValueOnce(emptyScanResult())
  await runLaunchVaultScan()
  expect(useFolderRead.getState().isUpToDate).toBe(false)
  await runLaunchVaultScan()
  expect(useFolderRead.getState().isUpToDate).toBe(true)
  await runLaunchVaultScan()
  expect(scanner.scanVaultIntoDatabase).toHaveBeenCalledTimes(2)
})

test('the first look in a new year begins its numbers, also where nobody else works', async () => {
  const year = new Date().getFullYear() % 100
  // In 2026 these are RE-25- and RE-26-. Invoice 007 of the old series makes 8 the next number
  // there, while the new series has to begin at 1, even after a reading that wasn't whole.
  const [last, now] = [year - 1, year].map((one) => `RE-${String(one).padStart(2, '0')}-`)
  storeSettings((settings) => ({ ...settings, invoicePrefix: last, invoiceNextNumber: 8 }))
  const createdAt = '2025-12-30T08:00:00.000Z'
  await db.invoices.add({ id: 'a', invoiceNumber: `${last}007`, createdAt, updatedAt: createdAt })
  scanner.scanVaultIntoDatabase.mockResolvedValue(result({ isWhole: false }))
  await runLaunchVaultScan()
  expect(readStoredSettings()).toMatchObject({ invoicePrefix: now, invoiceNextNumber: 1 })
})
