/*
 * Runs the log migration on a work folder held in memory and compares the files it leaves with the
 * expected ones. `put` fills the folder while the clock stands in 2023, `migrate` sets it to 2026
 * and runs, and `readFiles` returns what lies there then. Failures are staged by swapping single
 * methods of the shared `fs`, which is made anew before each test.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { getAppStorage } from '../../storage/repository/appStorage'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { isJsonlMigrationInProgress } from '../logs/migrationFlag'
import { shardFolderFor, shardYearFor } from './flatLogs'
import { logSplitTarget, offerLogSplit } from './offerLogSplit'
import { logsDoneKey, runJsonlShardingMigration } from './runJsonlShardingMigration'

freshDatabaseForEachTest()

const JOB = '2023/Garage AG/KV-7 VW Golf - ZH 1'

/** As small as a test wants them, in the same proportion. */
vi.mock('../jsonLines', async (original) => ({
  ...(await original<object>()),
  AUDIT_SHARD_ROLLOVER_BYTES: 4096,
}))
// The log of 18,206 bytes further down exceeds this ceiling and is split; the other logs stay far
// below it.
vi.mock('../../host/workFolder/workFolderLayout', async (original) => ({
  ...(await original<object>()),
  AUDIT_SHARD_READ_CEILING_BYTES: 16_384,
}))

let fs: VaultFs

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  vi.setSystemTime(Date.parse('2023-05-01'))
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  logSplitTarget.close()
})

async function put(path: string, content: string) {
  await fs.writeVaultFile({ relativePath: path, content, encoding: 'text' })
}

async function readFiles(folder = '') {
  const { entries = [] } = (await fs.listVaultDir({ relativePath: folder, recursive: true })).body
  const files: { [path: string]: string } = {}
  for (const { relativePath, isFile } of entries) {
    if (!isFile || relativePath.startsWith('_index/')) continue
    // `atob` gives one character for each byte, so lengths are byte counts and an "ü" comes back
    // as two characters.
    files[relativePath] = atob((await fs.readVaultFile({ relativePath })).body.base64 ?? '')
  }
  return files
}

const migrate = (autoBackup = false) => {
  // With the clock three years on, a moved log can get the name 2023 only from its own time.
  vi.setSystemTime(Date.parse('2026-05-01'))
  const isWaiting: boolean[] = []
  const onProgress = () => void isWaiting.push(isJsonlMigrationInProgress())
  return runJsonlShardingMigration('memory', { autoBackup, onProgress }).then((result) => {
    expect(isWaiting.every(Boolean)).toBe(true)
    expect(isJsonlMigrationInProgress()).toBe(false)
    return result
  })
}

test('old logs go into the files of their year, beside those that are there', async () => {
  await put('_audit/email_logs.jsonl', '{"id":"old"}\n')
  // The first part of 2023 is taken, so the old log becomes part 2 and neither content changes.
  await put('_audit/email_logs/2023.jsonl', '{"id":"new"}\n')
  await put(`${JOB}/_history.jsonl`, '{"id":"a"}')
  await put(`${JOB}/Dokumente/_history.jsonl`, 'of the user')
  // Counts as one of the three consolidated logs, though an empty one is just removed and leaves
  // no shard.
  await put('_audit/tombstones.jsonl', '')
  await offerLogSplit()
  expect(logSplitTarget.get()).toBe('memory')
  expect(await migrate()).toMatchObject({ ok: true, consolidated: 3, failed: 0 })
  expect(await readFiles()).toEqual({
    '_audit/email_logs/2023.jsonl': '{"id":"new"}\n',
    '_audit/email_logs/2023.2.jsonl': '{"id":"old"}\n',
    [`${JOB}/_history/2023.jsonl`]: '{"id":"a"}',
    [`${JOB}/Dokumente/_history.jsonl`]: 'of the user',
  })
  expect(await getAppStorage(logsDoneKey('memory'))).toBe(true)
})

test('a folder without old logs is never asked about', async () => {
  await put('_audit/email_logs/2023.jsonl', '{}\n')
  await offerLogSplit()
  expect(logSplitTarget.get()).toBeNull()
  expect(await getAppStorage(logsDoneKey('memory'))).toBe(true)
})

/** As `atob` gives it. */
const utf8 = (text: string) => String.fromCharCode(...new TextEncoder().encode(text))

test('a log that no device could read any more is split between its lines, and only once', async () => {
  // Each line has 1,011 or 1,012 bytes, so four fit into a shard of 4,096 and a fifth doesn't.
  const lines = Array.from({ length: 18 }, (_, n) => `{"id":"${n}${'ü'.repeat(500)}"}\n`)
  await put('_audit/activity_logs.jsonl', lines.join(''))
  const { removeVaultPath } = fs
  // All pieces get written but the old file can't be deleted, like a run that broke off just
  // before its end.
  fs.removeVaultPath = async () => ({ status: 500, body: {} })
  expect(await migrate()).toMatchObject({ ok: false, failed: 1 })
  const broken = await readFiles('_audit/activity_logs')
  fs.removeVaultPath = removeVaultPath
  expect(await migrate()).toMatchObject({ ok: true, consolidated: 1 })
  const shards = await readFiles('_audit')
  // The second run recognised each piece by its bytes, wrote none again and only removed the old
  // file.
  expect(shards).toEqual(broken)
  expect(Object.values(shards).join('')).toBe(utf8(lines.join('')))
  expect(Object.values(shards).every(({ length }) => length <= 4096)).toBe(true)
})

test('what could not be copied before stays where it is', async () => {
  for (const name of ['a', 'b']) await put(`2023/${name}/x/_history.jsonl`, `{"id":"${name}"}\n`)
  const { writeVaultFile } = fs
  const refuse = (part: string) => {
    // Both calls of `refuse` wrap the method caught above, so the second replaces the first
    // instead of adding to it.
    fs.writeVaultFile = async (request) =>
      request.relativePath.includes(part) ? { status: 500, body: {} } : writeVaultFile(request)
  }
  refuse('migration_backup')
  expect(await migrate(true)).toMatchObject({ ok: false, consolidated: 0, failed: 0 })
  refuse('2023/a/x/_history.jsonl.bak')
  const { backupFolder, ...result } = await migrate(true)
  expect(result).toMatchObject({ ok: false, consolidated: 1, failed: 1 })
  expect(await readFiles()).toEqual({
    '2023/a/x/_history.jsonl': '{"id":"a"}\n',
    '2023/b/x/_history/2023.jsonl': '{"id":"b"}\n',
    [`${backupFolder}/2023/b/x/_history.jsonl.bak`]: '{"id":"b"}\n',
  })
  expect(await getAppStorage(logsDoneKey('memory'))).toBeNull()
})

// Seen from May 2026, the years 2001 to 2027 are accepted. 1996 and a time of 0 fall back to 2026,
// and half an hour before New Year in UTC is still 2023 in any time zone.
test.each([
  [0, '2026'],
  [Date.parse('2023-12-31T23:30:00Z'), '2023'],
  [Date.parse('1996-01-01'), '2026'],
  [Date.parse('2027-06-01'), '2027'],
])('a log last written at %d belongs to %s', (time, year) => {
  expect(shardYearFor(time, new Date('2026-05-01'))).toBe(year)
})

test('only the logs of the system are moved', () => {
  expect(shardFolderFor('_audit/archive/2020--tombstones.jsonl')).toBeNull()
  expect(shardFolderFor('_audit/anything.jsonl')).toBeNull()
})
