/*
 * Tests how logs roll over, how old rows reach the archive and how a log is shortened afterwards,
 * all against a work folder in memory. The adapter mock hands out whatever fs holds at that
 * moment, so a test can replace single host calls halfway through. The main rule under test is
 * that a line may leave its log only when it stands in the archive.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultFile, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { AUDIT_SHARD_ROLLOVER_BYTES, joinJsonlLines, parseJsonlLines } from '../jsonLines'
import { appendToRollingShard } from './appendLines'
import { appendAuditArchive, listAuditArchive, readAuditArchiveFile } from './auditArchive'
import { rewriteAuditStreamShardsBelowCutoff } from './rewriteAuditStreams'

let fs: VaultFs
vi.mock('../../host/workFolder/vaultAdapter', () => ({
  // A function and not a fixed value, since fs is set anew before each test and wrapped inside
  // some of them.
  getVaultAdapter: () => fs,
  getActiveAdapterLabel: () => 'desktop',
}))
vi.mock('../../storage/deviceIdentity', () => ({ getDeviceId: () => 'pdr-office' }))

beforeEach(async () => {
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})

const readText = async (path: string) =>
  new TextDecoder().decode((await readVaultFile(path)) ?? undefined)
const idsIn = async (path: string) =>
  parseJsonlLines(await readText(path)).map(({ row }) => row?.id)

const year = new Date().toISOString().slice(0, 4)

// The limit is 4194304 bytes. Part 2 holds 4194000, so 200 letters and a line break still fit
// (4194201), while 400 don't (4194401) and open part 3. The last case has only another year and a
// foreign name, so the log starts at its first part.
test.each([
  [{ [`${year}.jsonl`]: 1000, [`${year}.2.jsonl`]: 4_194_000 }, 200, `${year}.2.jsonl`],
  [{ [`${year}.jsonl`]: 1000, [`${year}.2.jsonl`]: 4_194_000 }, 400, `${year}.3.jsonl`],
  [{ '2024.jsonl': 9, '2024.7.jsonl': 9, 'x.jsonl': 9 }, 9, `${year}.jsonl`],
])('a log with the parts %j goes on with %i bytes in %s', async (parts, length, expected) => {
  const folder = `_audit/${expected}`
  for (const [name, size] of Object.entries(parts)) {
    await writeVaultRelative(`${folder}/${name}`, `${'x'.repeat(size - 1)}\n`)
  }
  await appendToRollingShard(folder, 'y'.repeat(length))
  expect((await readText(`${folder}/${expected}`)).endsWith('y\n')).toBe(true)
})

test('an archive goes on in a next file before one is too large to be read', async () => {
  // Each ü takes two bytes, so a row has about 10020 bytes and some 418 rows fill a file. The 900
  // rows need three files, and the second call has to go on in the part where the first one
  // stopped.
  const rows = Array.from({ length: 900 }, (_, index) => ({
    id: `${index}`,
    text: 'ü'.repeat(5000),
  }))
  expect(await appendAuditArchive(2024, 'email_logs', rows.slice(0, 600))).toBe(true)
  expect(await appendAuditArchive(2024, 'email_logs', rows.slice(600))).toBe(true)
  const files = await listAuditArchive()
  expect(files.length).toBeGreaterThan(2)
  for (const { sizeBytes } of files) expect(sizeBytes).toBeLessThan(AUDIT_SHARD_ROLLOVER_BYTES + 1)
  const read = await Promise.all(files.map(({ relPath }) => readAuditArchiveFile(relPath)))
  expect(read.flat()).toHaveLength(900)
  // The length alone would miss a row written twice in place of a lost one; the set of distinct
  // rows shows both.
  expect(new Set(read.flat().map((row) => JSON.stringify(row))).size).toBe(900)
})

const LOG = '_audit/document_versions/2024.jsonl'
const CUTOFF = '2025-01-01T00:00:00.000Z'
const line = (id: string, timestamp?: string) => JSON.stringify({ id, timestamp })

async function writeLog() {
  const lines = [
    line('own', '2024-03-01T00:00:00.000Z'),
    line('theirs', '2024-03-02T00:00:00.000Z'),
    line('live', '2024-03-03T00:00:00.000Z'),
    line('timeless'),
    line('new', '2025-03-01T00:00:00.000Z'),
  ]
  await writeVaultRelative(LOG, joinJsonlLines(lines))
  // The row "own" is archived beforehand, so the tests can see that shortening the log doesn't
  // archive it a second time.
  await appendAuditArchive(2024, 'document_versions', [{ id: 'own' }])
}

const shrink = (cutoff = CUTOFF) =>
  rewriteAuditStreamShardsBelowCutoff(cutoff, {
    protectLiveDocVersion: ({ id }) => id === 'live',
  })

test('no line leaves a log before it is archived, also one of another device', async () => {
  await writeLog()
  // Kept from the fs before the wrapping, so that the replacement below can pass the request on
  // without calling itself.
  const { writeVaultFile } = fs
  let isFirst = true
  fs = {
    ...fs,
    async writeVaultFile(request) {
      // Just before the first rewrite reaches the log, another line arrives. It must survive
      // although the rewrite had read the log without it. Later writes pass undisturbed, so a
      // second try can succeed.
      if (request.relativePath === LOG && isFirst) {
        isFirst = false
        await fs.appendVaultFile({ relativePath: LOG, line: line('late') })
      }
      return writeVaultFile(request)
    },
  }
  // Dropped are "own" and "theirs". "live" is protected, "timeless" and "late" have no timestamp
  // to compare, and "new" lies after the cutoff.
  expect(await shrink()).toMatchObject({ rewritten: 1, droppedLines: 2, errors: [] })
  expect(await idsIn(LOG)).toEqual(['live', 'timeless', 'new', 'late'])
  const archive = '_audit/archive/2024--document_versions--pdr-office.jsonl'
  expect(await idsIn(archive)).toEqual(['own', 'theirs'])
  expect(await shrink()).toMatchObject({ rewritten: 0, errors: [] })
})

test('a log stays as it is where nothing can be archived, or the day is none', async () => {
  await writeLog()
  const before = await readText(LOG)
  expect(await shrink('soon')).toMatchObject({ rewritten: 0, errors: [] })
  // From here on each append is refused, so the archive can't take "theirs" and the log must keep
  // even the line that was archived before.
  fs = { ...fs, appendVaultFile: async () => ({ status: 507, body: {} }) }
  expect(await shrink()).toMatchObject({
    rewritten: 0,
    errors: [`${LOG}: its lines were not archived`],
  })
  expect(await readText(LOG)).toBe(before)
})
