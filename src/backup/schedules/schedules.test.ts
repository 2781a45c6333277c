/*
 * Runs the daily and weekly backups against a work folder in memory, a fake IndexedDB and a
 * stubbed localStorage. The tests move the date by hand and then look at which files lie in the
 * backup folder. They cover when a backup is due, when none may be written, and which old ones are
 * pruned.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { attachFolderGuard } from '../../host/workFolder/unsettledFolder'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { isDailyBackupDue, pruneDailyAutoBackups, runDailyAutoBackup } from './dailyBackup'
import { isWeeklyBackupDue, runWeeklySafeBackup } from './weeklyBackup'

let fs: VaultFs
vi.mock('../../host/workFolder/vaultAdapter', async (original) => ({
  ...(await original<object>()),
  // Reads the variable at each call, since every test gets a new file system.
  getVaultAdapter: () => fs,
}))

freshDatabaseForEachTest()

let texts = new Map<string, string>()
const storeSettings = (settings: object) => texts.set('xqb_pdr_settings', JSON.stringify(settings))

beforeEach(async () => {
  // Only Date is faked: the database and the file system need real timers to go on. Months count
  // from 0, so this is 8 May, half past midnight local time. East of that offset from UTC the UTC
  // date is still 7 May, which would show up in a wrong file name.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 8, 0, 30) })
  texts = new Map([['xqb_pdr_device_id', 'pdr-office']])
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => void texts.set(key, text),
  })
  vi.stubGlobal('window', { zelvanoHost: {} })
  for (const kind of ['log', 'warn', 'error'] as const) {
    vi.spyOn(console, kind).mockImplementation(() => undefined)
  }
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
})

/**
 * Cuts off '_backups/', which has 9 characters.
 */
const listBackups = async () =>
  (await listVaultDirectory('_backups')).map(({ relativePath }) => relativePath.slice(9)).sort()

const at = (day: number, hour: number, minute: number) =>
  new Date(2026, 4, day, hour, minute).toISOString()

// The last two columns say whether the daily and the weekly one are due. 23:59 of yesterday is
// only 31 minutes ago and still makes the daily one due, because the calendar day counts and not
// 24 hours.
test.each([
  ['none yet', undefined, true, true],
  ['what is no time', 'x', true, true],
  ['the last minute of yesterday', at(7, 23, 59), true, false],
  ['the first minute of today', at(8, 0, 1), false, false],
  ['a week ago', at(1, 0, 30), true, true],
  ['what a wrong clock has written', at(30, 0, 0), true, true],
])('after %s the next one is due', (_, last, isDue, isDueForWeek) => {
  expect(isDailyBackupDue(last)).toBe(isDue)
  expect(isWeeklyBackupDue(last)).toBe(isDueForWeek)
})

test('the day has one backup, by its own date and whichever device makes it', async () => {
  await db.estimates.add({ id: 'a', updatedAt: '1' } as never)
  expect(await runDailyAutoBackup()).toBe(at(8, 0, 30))
  expect(await listBackups()).toEqual(['2026-05-08--auto.zip'])
  vi.setSystemTime(new Date(2026, 4, 8, 9))
  // Nothing has stored the time of the first run, so the backup is due again. The file of today is
  // found, and its time of 0:30 is returned instead of 9:00.
  expect(await runDailyAutoBackup()).toBe(at(8, 0, 30))
  storeSettings({ autoBackupEnabled: false })
  vi.setSystemTime(new Date(2026, 4, 9, 9))
  expect(await runDailyAutoBackup()).toBeNull()
  expect(await listBackups()).toHaveLength(1)
})

test('no backup goes into what lies in the place of the folder', async () => {
  await db.estimates.add({ id: 'a', updatedAt: '1' } as never)
  // With this answer runBackup refuses to write and gives ok false, which the daily run turns into
  // null.
  attachFolderGuard(async () => async () => 'changed')
  expect(await runDailyAutoBackup()).toBeNull()
  attachFolderGuard(null)
  expect(await listBackups()).toEqual([])
})

const daily = (day: number) => `2026-04-${String(day).padStart(2, '0')}--auto.zip`

async function keepDays(count: number) {
  for (let day = 1; day <= count; day += 1) await writeVaultRelative(`_backups/${daily(day)}`, 'x')
}

test('older days make room, and nothing else does', async () => {
  await keepDays(16)
  const manual = '2026-01-01--081500--manual.zip'
  await writeVaultRelative(`_backups/${manual}`, 'x')
  // Zero prunes nothing; it doesn't mean that no backup is kept.
  await pruneDailyAutoBackups(0)
  expect(await listBackups()).toHaveLength(17)
  // Of 16 days the newest 14 stay, so 1 and 2 April go and the list starts at day 3. The manual
  // one is older than all of them and stays, because its name lacks the daily ending.
  await pruneDailyAutoBackups(14)
  expect(await listBackups()).toEqual([
    manual,
    ...Array.from({ length: 14 }, (_, i) => daily(i + 3)),
  ])
})

// No estimate is added here. A run that answers null ends before the pruning, so all 20 stay,
// though that is more than are usually kept.
test('after a loss the empty database pushes out no backup', async () => {
  await keepDays(20)
  expect(await runDailyAutoBackup()).toBeNull()
  expect(await runWeeklySafeBackup()).toBeNull()
  expect(await listBackups()).toHaveLength(20)
})

test('days without their photos push out none that have them', async () => {
  await keepDays(3)
  storeSettings({ autoBackupKeepCount: 2, photoStorage: 'dexie' })
  await db.estimates.add({ id: 'a', updatedAt: '1' } as never)
  // The file of this photo doesn't exist, so each backup below is noted as partial.
  await db.photos.add({ id: 'p', estimateId: 'a', sortOrder: 0, relativePath: 'gone.jpg' } as never)
  for (const day of [8, 9, 10]) {
    vi.setSystemTime(new Date(2026, 4, day, 9))
    await runDailyAutoBackup()
  }
  // Two are kept of each kind: of the whole ones 2 and 3 April, of the partial ones 9 and 10 May.
  // In a single count the two newest, both partial, would have pushed out April.
  expect(await listBackups()).toEqual([
    daily(2),
    daily(3),
    '2026-05-09--auto.zip',
    '2026-05-10--auto.zip',
  ])
})
