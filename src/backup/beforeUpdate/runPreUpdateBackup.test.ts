/*
 * Runs the real runPreUpdateBackup and its ladder of attempts against a mocked runBackup, a mocked
 * question and a localStorage kept in a Map. The tests look at three things: which attempts were
 * made and in what order, whether the user was asked, and what is left of the mark that names
 * begun attempts. The database holds one estimate, because an empty one ends the run before the
 * first attempt.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import * as baseDirectory from '../../host/workFolder/baseDirectory'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { APP_BUILD_VERSION } from '../../utils/version'
import type { BackupRunResult } from '../runBackup'
import * as backups from '../runBackup'
import { preUpdateBackupRun } from './preUpdateBackupRun'
import { runPreUpdateBackup } from './runPreUpdateBackup'

// The user says no by default, so a result of true can only come from a path that asks nothing.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => false) }))

freshDatabaseForEachTest()

/**
 * Must stay the same text as ATTEMPTED_KEY in runPreUpdateBackup.ts, else the tests would set and
 * read a mark that the code doesn't know.
 */
const MARK = 'xqb_preupdate_backup_attempted'
const texts = new Map<string, string>()

// The stored directory '/work' is what adds the vault attempt to the ladder; without it the third
// failure case would end after two attempts.
beforeEach(async () => {
  texts.clear()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => void texts.set(key, text),
    removeItem: (key: string) => void texts.delete(key),
  })
  vi.stubGlobal('window', { zelvanoHost: {} })
  for (const kind of ['warn', 'error'] as const) vi.spyOn(console, kind).mockReturnValue()
  vi.spyOn(baseDirectory, 'getStoredDirectoryPath').mockResolvedValue('/work')
  await db.estimates.add({ id: 'a', updatedAt: '1' } as never)
})

// The mocked question is created once for the whole file, so its calls are cleared here; otherwise
// the questions of one test would count in the next.
afterEach(() => {
  vi.restoreAllMocks()
  vi.mocked(showConfirm).mockClear()
  vi.unstubAllGlobals()
})

type Answer = Partial<BackupRunResult & { ok: true }> | string

/** Answers of the attempts by their target and scope; a text is a failure. */
function letBackups(answers: { [attempt: string]: Answer }) {
  const made: string[] = []
  vi.spyOn(backups, 'runBackup').mockImplementation(async ({ target, tier, suffix } = {}) => {
    const attempt = `${target} ${tier}`
    made.push(`${attempt} ${suffix?.replace(APP_BUILD_VERSION, '#')}`)
    // An attempt that the test doesn't name fails with 'broken', so a forgotten answer shows up as
    // a further attempt in the list.
    const answer = answers[attempt] ?? 'broken'
    if (typeof answer === 'string') return { ok: false, error: answer }
    const filename = `${suffix}.zip`
    return { ok: true, filename, timestamp: '', missingPhotos: 0, unreadableRows: 0, ...answer }
  })
  return made
}

const FULL = 'safe vollstaendig pre-update-v#'
const DATA = 'safe standard pre-update-v#--daten'
const DATA_IN_VAULT = 'vault standard pre-update-v#--daten'

test('with a whole backup where it belongs, the update goes on without a question', async () => {
  const log = vi.spyOn(auditService, 'logActivity').mockResolvedValue(undefined as never)
  const made = letBackups({ 'safe vollstaendig': {} })
  expect(await runPreUpdateBackup()).toBe(true)
  expect(made).toEqual([FULL])
  expect(texts.has(MARK)).toBe(false)
  expect(log.mock.calls).toMatchObject([
    [
      {
        eventName: 'backup.pre_update_run',
        metadata: { tier: 'vollstaendig', target: 'safe', fromVersion: APP_BUILD_VERSION },
      },
    ],
  ])
})

const elsewhere = { usedFallback: true, fallbackTier: 'documents', effectiveDir: '/home/Backups' }

// Columns: name, mark left by an earlier run, answers, attempts expected in order, and the
// question expected; null stands for no question and a result of true.
test.each<[string, string | undefined, { [attempt: string]: Answer }, string[], RegExp | null]>([
  [
    'a disk without room for photos still takes the data',
    undefined,
    { 'safe vollstaendig': 'ENOSPC', 'safe standard': {} },
    [FULL, DATA],
    null,
  ],
  [
    'another folder than the chosen one is shown',
    undefined,
    { 'safe vollstaendig': elsewhere },
    [FULL],
    /Sie liegt hier: \/home\/Backups$/,
  ],
  [
    'of several failures the one is told that helps most',
    undefined,
    { 'safe vollstaendig': 'broken', 'safe standard': 'ENOSPC' },
    [FULL, DATA, DATA_IN_VAULT],
    /^Backup vor dem Update fehlgeschlagen.*\n\nNicht genügend Speicherplatz/,
  ],
  [
    'what the application did not survive is left out once',
    'full-safe',
    { 'safe standard': {} },
    [DATA],
    null,
  ],
  [
    'and told when nothing else is left',
    'full-safe,standard-safe,standard-vault',
    {},
    [],
    /fehlgeschlagen.*\n\nBackup wird übersprungen/,
  ],
])('%s', async (_what, mark, answers, attempts, question) => {
  if (mark) texts.set(MARK, mark)
  const made = letBackups(answers)
  // The mocked user declines, so the result is false exactly where a question is expected.
  expect(await runPreUpdateBackup()).toBe(question === null)
  expect(made).toEqual(attempts)
  // The mark goes even when attempts failed or were left out, so the next update tries the whole
  // ladder again.
  expect(texts.has(MARK)).toBe(false)
  const asked = vi.mocked(showConfirm).mock.calls.map(([{ message }]) => message)
  expect(asked).toEqual(question ? [expect.stringMatching(question)] : [])
})

test('whoever skips it is asked once, and the running backup ends at the host too', async () => {
  texts.set(MARK, 'standard-safe')
  const cancel = vi.fn(async () => ({ status: 200, body: {} }))
  vi.stubGlobal('window', { zelvanoHost: { backup: { cancel } } })
  // This backup never settles by itself; only the cancel function of the run can bring the
  // outcome.
  vi.spyOn(backups, 'runBackup').mockImplementation(({ progress } = {}) => {
    progress?.onSession?.('s1')
    return new Promise(() => {})
  })
  const outcome = runPreUpdateBackup()
  // The old mark stays in front and the running attempt is added behind it. After the cancel only
  // the old part is left, since an attempt that the user stopped did not kill the application.
  await vi.waitFor(() => expect(texts.get(MARK)).toBe('standard-safe,full-safe'))
  preUpdateBackupRun.get()?.cancel()
  expect(await outcome).toBe(false)
  expect(cancel).toHaveBeenCalledWith({ sessionId: 's1' })
  expect(texts.get(MARK)).toBe('standard-safe')
  expect(preUpdateBackupRun.get()).toBeNull()
  // The defaults turn a missing call into an undefined question, so the test fails at the match
  // and not while unpacking.
  const [[question] = []] = vi.mocked(showConfirm).mock.calls
  expect(question?.message).toMatch(/^Die Sicherung wurde auf Ihren Wunsch abgebrochen/)
})

test('an empty database has nothing to save, and pushes out no backup', async () => {
  await db.estimates.clear()
  const made = letBackups({})
  expect(await runPreUpdateBackup()).toBe(true)
  expect(made).toEqual([])
})
