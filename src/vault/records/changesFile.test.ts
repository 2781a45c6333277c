import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import {
  type ChangesFile,
  changesSince,
  markOf,
  noteWrittenRecord,
  readChangesFile,
} from './changesFile'

let fs: VaultFs
const written: string[] = []
beforeEach(() => {
  const memory = createMemoryVaultFs()
  written.length = 0
  fs = {
    ...memory,
    writeVaultFile(request) {
      written.push(request.relativePath)
      return memory.writeVaultFile(request)
    },
  }
  const getItem = (key: string) => (key === 'xqb_pdr_device_id' ? 'pdr-office' : null)
  vi.stubGlobal('localStorage', { getItem })
  vi.stubGlobal('window', { zelvanoHost: { fs } })
})
afterEach(() => vi.unstubAllGlobals())

const record = (index: number) => ({
  path: `2025/A/${index}/_record.json`,
  id: `${index}`,
  version: 1,
})

const readOwn = async () => (await readChangesFile('pdr-office')) as ChangesFile

test('the other devices read only what was written since, and nothing slips through', async () => {
  noteWrittenRecord(record(1))
  noteWrittenRecord({ ...record(1), version: 2 })
  await vi.waitFor(() => expect(written).toContain('_index/heartbeat.json'))
  expect(written).toEqual(['_index/changes-pdr-office.json', '_index/heartbeat.json'])
  const first = await readOwn()
  expect(first.changes).toEqual([{ number: 1, ...record(1), version: 2 }])
  const mark = markOf(first)
  expect(changesSince(first, mark)).toEqual([])

  for (let index = 2; index <= 400; index += 1) noteWrittenRecord(record(index))
  await vi.waitFor(async () => expect((await readOwn()).changes).toHaveLength(400))
  expect(changesSince(await readOwn(), mark)).toHaveLength(399)
  for (let index = 401; index <= 600; index += 1) noteWrittenRecord(record(index))
  await vi.waitFor(async () => expect(markOf(await readOwn()).number).toBe(600))
  const last = await readOwn()
  expect(last.changes).toHaveLength(500)
  expect(changesSince(last, mark)).toBeUndefined()

  await fs.removeVaultPath({ relativePath: '_index' })
  noteWrittenRecord(record(1))
  await vi.waitFor(async () => expect(await readOwn()).toBeTruthy())
  expect(changesSince(await readOwn(), markOf(last))).toBeUndefined()
  expect(changesSince(await readOwn(), undefined)).toBeUndefined()
})
