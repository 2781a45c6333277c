/*
 * Runs the pruning of deletion logs against an in-memory work folder and checks what ends up in
 * the log and in the archive. The mocked adapter looks up `fs` at every call, so a test can swap
 * single file operations, even while the pruning is under way. With the cutoff at the start of
 * 2025, only the marker of December 2024 is old.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import {
  appendVaultRelative,
  readVaultFile,
  writeVaultRelative,
} from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { pruneTombstones } from './pruneTombstones'

let fs: VaultFs
vi.mock('../../host/workFolder/vaultAdapter', () => ({
  getVaultAdapter: () => fs,
  getActiveAdapterLabel: () => 'desktop',
}))

beforeEach(async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
})

const LOG = '_audit/tombstones/2025.jsonl'
const ARCHIVE = '_audit/archive/2024--tombstones.jsonl'

const marker = (id: string, deletedAt: string) =>
  JSON.stringify({ type: 'estimate', id, deletedAt })
const old = marker('old', '2024-12-01T00:00:00.000Z')
const young = marker('young', '2025-05-01T00:00:00.000Z')
const added = marker('added', '2025-06-01T00:00:00.000Z')

const linesOf = async (path: string) =>
  new TextDecoder().decode((await readVaultFile(path)) ?? undefined).split('\n')

const prune = () => pruneTombstones('2025-01-01T00:00:00.000Z')

test('old deletions move to the archive, and nothing that others add meanwhile is lost', async () => {
  await writeVaultRelative(LOG, [old, 'half a li', young].join('\n'))
  const { writeVaultFile } = fs
  fs = {
    ...fs,
    // Works once: it puts the real write back, then adds a line between the read and the write, so
    // the rewrite has to start again from the changed log.
    async writeVaultFile(request) {
      fs = { ...fs, writeVaultFile }
      await appendVaultRelative(LOG, added)
      return writeVaultFile(request)
    },
  }
  // Examined counts the first reading (old, half, young), kept the rewrite that succeeded (half,
  // young, added).
  expect(await prune()).toEqual({ examined: 3, kept: 3, archived: 1 })
  expect(await linesOf(LOG)).toEqual(['half a li', young, added, ''])
  expect(await linesOf(ARCHIVE)).toEqual([old, ''])
})

test('what cannot be archived stays', async () => {
  await writeVaultRelative(LOG, old)
  fs = { ...fs, appendVaultFile: async () => ({ status: 500, body: {} }) }
  expect(await prune()).toMatchObject({ archiveError: `archive write failed for ${LOG}` })
  expect(await linesOf(LOG)).toEqual([old])
})
