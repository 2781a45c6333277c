/*
 * Runs the repair of the audit logs once over a folder in memory that holds garbled, doubled,
 * copied and archived logs, then compares the whole folder afterwards. Another device is played by
 * a wrapped write that adds a line just before one log is replaced. `fs` is shared with the mocked
 * adapter, so exchanging the variable changes what the code under test writes through.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import {
  appendVaultRelative,
  readVaultFile,
  writeVaultRelative,
} from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { healAuditShards } from './healAuditShards'

let fs: VaultFs
// The getter reads `fs` at each call, so a later assignment takes effect at once.
vi.mock('../../host/workFolder/vaultAdapter', () => ({ getVaultAdapter: () => fs }))

freshDatabaseForEachTest()

const readText = async (path: string) =>
  new TextDecoder().decode((await readVaultFile(path)) ?? undefined)

test('logs are repaired, each with a copy as it was, and nothing that others add is lost', async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  const files = {
    '_audit/email_logs/2024.jsonl': '{"a":"grÃ¼n"}\n{"a":"grÃ¼n"}\n',
    '_audit/email_logs/2025.jsonl': '{"a":"grün"}',
    '_audit/email_logs/2025 (1).jsonl': '{"a":"grün"}\n{"a":"rot"}',
    '_audit/email_logs/2026.jsonl': '{"n":1}\n{"n":1}\n',
    '_audit/archive/2020--email_logs--pdr.jsonl': '{"n":1}\n{"n":1}\n',
    '_audit/email_logs.jsonl': '{"n":1}\n{"n":1}\n',
  }
  for (const [path, text] of Object.entries(files)) await writeVaultRelative(path, text)
  const { writeVaultFile } = fs
  // Replaces only the write; the unwrapped one stays in `writeVaultFile`.
  fs = {
    ...fs,
    async writeVaultFile(request) {
      if (request.ifMatch && request.relativePath.endsWith('2026.jsonl')) {
        // Takes the wrapper away first, so that the second attempt on 2026.jsonl gets through
        // instead of meeting yet another added line.
        fs = { ...fs, writeVaultFile }
        await appendVaultRelative(request.relativePath, '{"n":2}')
      }
      return writeVaultFile(request)
    },
  }

  // In 2024.jsonl both lines change and then equal each other: 2 changed, 1 doubled.
  expect(await healAuditShards()).toMatchObject([
    { relativePath: '_audit/email_logs/2024.jsonl', changedLines: 2, dedupedLines: 1 },
    { relativePath: '_audit/email_logs/2026.jsonl', changedLines: 0, dedupedLines: 1 },
  ])
  const left = (await listVaultDirectory('_audit', { recursive: true })).filter((e) => e.isFile)
  const texts: { [path: string]: string } = {}
  for (const { relativePath } of left) texts[relativePath] = await readText(relativePath)
  // This copy was joined into 2025.jsonl and is gone; the archive and the flat file must stand as
  // written.
  const { '_audit/email_logs/2025 (1).jsonl': _, ...others } = files
  expect(texts).toEqual({
    ...others,
    '_audit/email_logs/2024.jsonl': '{"a":"grün"}\n',
    '_audit/email_logs/2024.jsonl.pre-heal.bak': files['_audit/email_logs/2024.jsonl'],
    '_audit/email_logs/2025.jsonl': '{"a":"grün"}\n{"a":"rot"}\n',
    '_audit/email_logs/2026.jsonl': '{"n":1}\n{"n":2}\n',
    '_audit/email_logs/2026.jsonl.pre-heal.bak': '{"n":1}\n{"n":1}\n{"n":2}\n',
  })
  // One history entry for each healed log.
  expect(await db.activity_logs.count()).toBe(2)
  expect(await healAuditShards()).toEqual([])
})
