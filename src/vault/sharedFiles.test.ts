import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../host/testing/memoryVaultFs'
import { readVaultFile, writeVaultRelative } from '../host/workFolder/vaultFiles'
import type { VaultFs } from '../host/workFolder/vaultFs'
import { concatJsonlChunks, parseJsonlLines, parseShardFileName, shardFilePath } from './jsonLines'
import { readModifyWriteWithEtag } from './readModifyWriteWithEtag'
import { walkWorkFolder } from './walkWorkFolder'

let fs: VaultFs
vi.mock('../host/workFolder/vaultAdapter', () => ({ getVaultAdapter: () => fs }))

beforeEach(async () => {
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})

const readText = async (path: string) =>
  new TextDecoder().decode((await readVaultFile(path)) ?? undefined)

const add = (entry: string) => (text: string | null) => (text ? `${text} ${entry}` : entry)

test('of devices that write one file at once each keeps its entry', async () => {
  const names = ['a', 'b', 'c', 'd']
  await Promise.all(names.map((name) => readModifyWriteWithEtag('_index/x.json', add(name), 9)))
  expect((await readText('_index/x.json')).split(' ').sort()).toEqual(names)
})

test('a file that cannot be read is never written', async () => {
  await writeVaultRelative('_index/x.json', 'theirs')
  const { readVaultFile: read } = fs
  fs = { ...fs, readVaultFile: async () => ({ status: 500, body: {} }) }
  const result = await readModifyWriteWithEtag('_index/x.json', add('ours'))
  expect(result.kind).toBe('error')
  fs = { ...fs, readVaultFile: read }
  expect(await readText('_index/x.json')).toBe('theirs')
})

test('a walk finds records and lists, but neither photos nor what a server keeps for itself', async () => {
  const record = '2026/Garage/ARB-1 VW/_record.json'
  const files = [record, '_index/customers.json', '2026/Rechnungen/backup/RE-1 - Backup.json']
  const others = [
    '2026/Garage/ARB-1 VW/Fotos/a.jpg',
    '_snapshots/invoice/x/1.pdf',
    '2026/@eaDir/x.json',
    '_devices/a.json',
  ]
  for (const path of [...files, ...others]) await writeVaultRelative(path, 'x')
  const walk = await walkWorkFolder()
  expect(walk.unlisted).toEqual([])
  const found = walk.files.map(({ relativePath }) => relativePath)
  expect(found.filter((path) => !path.endsWith('heartbeat.json')).sort()).toEqual(files.sort())
})

test.each([
  ['2025.jsonl', { year: '2025', part: 1 }],
  ['2025.12.jsonl', { year: '2025', part: 12 }],
  ['2025.0.jsonl', undefined],
  ['2025.01.jsonl', undefined],
  ['2025.jsonl.bak', undefined],
])('«%s» is a part of a log: %j', (name, shard) => {
  expect(parseShardFileName(name)).toEqual(shard)
  if (shard && shard.part > 1) expect(shardFilePath('x', shard.year, shard.part)).toBe(`x/${name}`)
})

test('half a line at the end of a part spoils no other', () => {
  const chunks = ['{"id":"a"}\n{"id":"b', '{"id":"c"}\r\n\n'].map((text) =>
    new TextEncoder().encode(text),
  )
  const lines = parseJsonlLines(concatJsonlChunks(chunks))
  expect(lines.map(({ row }) => row?.id)).toEqual(['a', undefined, 'c'])
})
