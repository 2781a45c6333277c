import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../testing/memoryVaultFs'
import { HEARTBEAT_COALESCE_MS } from './heartbeat'
import { clearVaultUnconfiguredLatch, isVaultUnconfiguredLatched } from './unconfiguredLatch'
import {
  appendVaultRelative,
  readVaultFile,
  readVaultFileAsBlob,
  readVaultFileAsDataUrl,
  readVaultFileWithEtagResult,
  writeVaultRelative,
  writeVaultRelativeWithEtag,
} from './vaultFiles'
import type { VaultFs } from './vaultFs'
import { heartbeatPath } from './workFolderLayout'

let fs: VaultFs

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
})

afterEach(async () => {
  await vi.runAllTimersAsync()
  clearVaultUnconfiguredLatch()
  vi.useRealTimers()
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

const bytes = new Uint8Array([0, 255, 10])

test('texts and bytes come back as they were written', async () => {
  expect(await writeVaultRelative('x/a', bytes)).toBe(true)
  expect(await readVaultFile('x/a')).toEqual(bytes)
  expect(await writeVaultRelative('x/b', new Blob([bytes]))).toBe(true)
  expect(await readVaultFileAsDataUrl('x/b')).toBe('data:image/jpeg;base64,AP8K')
  expect(await appendVaultRelative('x/log', 'Grüezi')).toBe(true)
  const blob = await readVaultFileAsBlob('x/log', 'text/plain')
  expect([blob?.type, await blob?.text()]).toEqual(['text/plain', 'Grüezi\n'])
})

test('a conflict is told from a failure, and creating wins over replacing', async () => {
  const created = await writeVaultRelativeWithEtag('a', '1', { createOnly: true, ifMatch: 'x' })
  if (!created.ok) throw new Error('Not created')
  const { etag } = created
  expect(await writeVaultRelativeWithEtag('a', '2', { createOnly: true })).toEqual({
    ok: false,
    conflict: true,
    currentEtag: etag,
  })
  expect(await writeVaultRelativeWithEtag('a', '2', { ifMatch: etag })).toMatchObject({ ok: true })
  expect(await writeVaultRelativeWithEtag('a', '3', { ifMatch: etag })).toMatchObject({
    conflict: true,
  })
  vi.spyOn(fs, 'writeVaultFile').mockResolvedValueOnce({ status: 412, body: {} })
  expect(await writeVaultRelativeWithEtag('a', '3')).toEqual({
    ok: false,
    conflict: true,
    currentEtag: null,
  })
  expect(await writeVaultRelativeWithEtag('../a', '3')).toEqual({
    ok: false,
    conflict: false,
    error: 'Ungültiger Pfad',
  })
})

test('only a file that surely is not there counts as absent', async () => {
  const kind = async () => (await readVaultFileWithEtagResult('a')).kind
  expect(await kind()).toBe('absent')
  await writeVaultRelative('a', '')
  expect(await kind()).toBe('absent')
  await writeVaultRelative('a', 'x')
  expect(await kind()).toBe('ok')
  const read = vi.spyOn(fs, 'readVaultFile')
  read.mockResolvedValueOnce({ status: 500, body: { error: 'I/O error' } })
  expect(await kind()).toBe('error')
  read.mockRejectedValueOnce(new Error('The host is gone'))
  expect(await kind()).toBe('error')
  expect((await readVaultFileWithEtagResult('')).kind).toBe('error')
  vi.stubGlobal('window', {})
  expect(await kind()).toBe('error')
  expect(await readVaultFile('a')).toBeNull()
  expect(await writeVaultRelative('a', 'x')).toBe(false)
})

test('a host without folder is remembered until a write succeeds', async () => {
  const { writeVaultFile } = fs
  let refusal = ''
  // The heartbeat follows behind by itself.
  vi.spyOn(fs, 'writeVaultFile').mockImplementation(async (request) => {
    if (request.relativePath !== 'a' || !refusal) return writeVaultFile(request)
    const error = refusal
    refusal = ''
    return { status: 400, body: { error } }
  })
  const refuse = (error: string) => {
    refusal = error
  }
  refuse('Ungültiger Pfad')
  expect(await writeVaultRelative('a', 'x')).toBe(false)
  expect(isVaultUnconfiguredLatched()).toBe(false)
  for (const text of ['Kein Vault-Ordner konfiguriert', 'vaultordner fehlt', 'No baseDir']) {
    refuse(text)
    expect(await writeVaultRelativeWithEtag('a', 'x')).toMatchObject({ ok: false, error: text })
    expect(isVaultUnconfiguredLatched()).toBe(true)
    await writeVaultRelative('a', 'x')
    expect(isVaultUnconfiguredLatched()).toBe(false)
  }
})

test('any number of writes cost one heartbeat at a time', async () => {
  vi.setSystemTime('2026-03-02T08:15:00.000Z')
  const written = vi.spyOn(fs, 'writeVaultFile')
  const heartbeats = () =>
    written.mock.calls.map(([request]) => request).filter((r) => r.relativePath === heartbeatPath)
  await writeVaultRelative(heartbeatPath, 'x')
  await writeVaultRelative('_devices/a.json', 'x')
  expect(heartbeats()).toHaveLength(1)
  await Promise.all(Array.from({ length: 10 }, (_, index) => writeVaultRelative(`${index}`, 'x')))
  await vi.advanceTimersByTimeAsync(HEARTBEAT_COALESCE_MS - 1)
  expect(heartbeats()).toHaveLength(2)
  expect(heartbeats()[1]?.content).toBe('2026-03-02T08:15:00.000Z')
  await vi.advanceTimersByTimeAsync(1)
  expect(heartbeats()).toHaveLength(3)
  await vi.runAllTimersAsync()
  expect(heartbeats()).toHaveLength(3)
  expect(heartbeats()[2]?.content).toBe('2026-03-02T08:15:00.250Z')
})
