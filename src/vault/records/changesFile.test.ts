/*
 * Checks the file in which a device numbers the records it wrote, and the marks with which others
 * read on from there. Records are noted, the changes file is written, and `changesSince` must give
 * either what is new or undefined, which calls for a look through the whole folder. The module
 * keeps its pending changes from one test to the next, so each test ends with its own written.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { createStorage } from '../../utils/testing/createStorage'
import {
  type ChangesFile,
  changesSince,
  createChangesFile,
  markOf,
  noteFoundRecord,
  noteLeftRecords,
  noteWrittenRecord,
  readChangesFile,
  writeChanges,
} from './changesFile'

let fs: VaultFs
const written: string[] = []
beforeEach(() => {
  const memory = createMemoryVaultFs()
  written.length = 0
  // Writes still reach the memory, but their paths are noted in order.
  fs = {
    ...memory,
    writeVaultFile(request) {
      written.push(request.relativePath)
      return memory.writeVaultFile(request)
    },
  }
  // The device id gives the changes file its name. A new storage also forgets how far the device
  // had come in the test before.
  vi.stubGlobal('localStorage', createStorage({ xqb_pdr_device_id: 'pdr-office' }))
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
  // The changes come before the heartbeat: whoever sees the heartbeat finds them named already.
  expect(written).toEqual(['_index/changes-pdr-office.json', '_index/heartbeat.json'])
  const first = await readOwn()
  // Both were noted before the write began, so one entry with the newer version is left.
  expect(first.changes).toEqual([{ number: 1, ...record(1), version: 2 }])
  const mark = markOf(first)
  expect(changesSince(first, mark)).toEqual([])

  for (let index = 2; index <= 100; index += 1) noteWrittenRecord(record(index))
  await vi.waitFor(async () => expect((await readOwn()).next).toBe(101))
  expect(changesSince(await readOwn(), mark)).toHaveLength(99)
  for (let index = 101; index <= 2000; index += 1) noteWrittenRecord(record(index))
  await vi.waitFor(async () => expect((await readOwn()).next).toBe(2001))
  const last = await readOwn()
  expect(last.changes).toHaveLength(500)
  expect(last.changes.at(-1)).toEqual({ number: 2000, ...record(2000) })
  // The 500 kept entries begin at number 1501, but the mark goes on at 2: what lies between is no
  // longer named.
  expect(changesSince(last, mark)).toBeUndefined()

  const long = 'x'.repeat(1000)
  for (let index = 1; index <= 100; index += 1) noteWrittenRecord({ ...record(index), id: long })
  await vi.waitFor(async () => expect((await readOwn()).next).toBe(2101))
  // Each entry takes more than 1000 bytes, so fewer than 32 fit into 32,000. Those left out still
  // count in `next`.
  expect((await readOwn()).changes.length).toBeLessThan(32)

  await fs.removeVaultPath({ relativePath: '_index' })
  noteWrittenRecord(record(1))
  await vi.waitFor(async () => expect(await readOwn()).toBeTruthy())
  expect(changesSince(await readOwn(), markOf(last))).toBeUndefined()
  expect(changesSince(await readOwn(), undefined)).toBeUndefined()
})

test('a folder that was put back from a backup is looked through, also when its device has gone on', async () => {
  const path = '_index/changes-pdr-office.json'
  noteWrittenRecord(record(1))
  await writeChanges()
  const backup = await fs.readVaultFile({ relativePath: path })
  noteWrittenRecord(record(2))
  await writeChanges()
  const mark = markOf(await readOwn())
  const content = backup.body.base64 ?? ''
  // Written past the module, so the device still remembers that it had come to 3 while the file
  // says 2.
  await fs.writeVaultFile({ relativePath: path, content, encoding: 'binary' })
  expect(changesSince(await readOwn(), mark)).toBeUndefined()
  for (const index of [3, 4, 5]) noteWrittenRecord(record(index))
  await writeChanges()
  // The device has begun a new series. In the old one, record 3 would have got number 2, and a
  // reader whose mark is at 3 would have missed it.
  expect(changesSince(await readOwn(), mark)).toBeUndefined()
})

test('a device that wrote nothing yet is known by its empty file', async () => {
  await createChangesFile()
  const file = await readOwn()
  // An empty list means nothing new, unlike undefined.
  expect(changesSince(file, markOf(file))).toEqual([])
  noteWrittenRecord(record(1))
  await vi.waitFor(async () => expect(changesSince(await readOwn(), markOf(file))).toHaveLength(1))
})

test('a record that a window wrote right before its end is told of by the next one, once', async () => {
  const left = { ...record(1), id: 'left', path: '2025/A/left/_record.json' }
  noteLeftRecords(['left'])
  // The first round takes the record off the list of those left, so later rounds add nothing.
  // Record 2 was never on it and isn't named.
  for (let times = 0; times < 3; times += 1) {
    noteFoundRecord(left)
    noteFoundRecord(record(2))
    await writeChanges()
  }
  expect((await readOwn()).changes).toEqual([{ number: 1, ...left }])
})
