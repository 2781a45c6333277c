/*
 * Runs the waiting queue against a work folder held in memory and checks what ends up in the file
 * of one side table. Each test saves or deletes rows through the repository, lets the queue empty
 * itself with follow, and compares the file with the database. Another device is played by writing
 * the same file directly, either between two rounds of the queue or in the middle of one write.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { findChangedParts } from '../../records/merging/fieldRules'
import { RECORD_PARTS } from '../../records/merging/recordParts'
import { stampSave } from '../../records/merging/stamps'
import type { AbtretungRecord } from '../../records/types/assignment'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { countWaitingFiles } from '../../storage/repository/waitingFiles'
import { startWaitingQueue } from '../waitingQueue'
import { queueWriters } from '../writers'

freshDatabaseForEachTest()

const PATH = '_tables/assignments.json'

/**
 * Counts each attempt on the table file, also refused ones and those of the pretended other
 * device.
 */
let writes: number
/** What another device does between our look and our write. */
let meanwhile: () => unknown
let stop = () => {}

beforeEach(async () => {
  const memory = createMemoryVaultFs()
  await memory.pickDirectory()
  writes = 0
  meanwhile = () => undefined
  const fs: VaultFs = {
    ...memory,
    // Stands in front of the real write, at the moment when our content is ready but not yet
    // stored.
    async writeVaultFile(request) {
      if (request.relativePath === PATH) {
        writes += 1
        const happen = meanwhile
        // Cleared before it is called: what happens meanwhile writes the same file and would
        // otherwise call itself without end.
        meanwhile = () => undefined
        await happen()
      }
      return memory.writeVaultFile(request)
    },
  }
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
})
afterEach(() => stop())

async function follow() {
  // Ends the queue of the round before, so that two never run side by side.
  stop()
  stop = startWaitingQueue(queueWriters)
  // The queue works in the background; a count of zero is the sign that the file can be looked at.
  await vi.waitFor(async () => expect(await countWaitingFiles()).toBe(0))
}

const readRows = async () => (await readVaultJson(PATH)) as AbtretungRecord[]
const readIds = async () => (await readRows()).map(({ id }) => id)
const writeRows = (rows: readonly object[]) => writeVaultRelative(PATH, JSON.stringify(rows))

test('all rows that wait cost one write, and those of other devices stay', async () => {
  await writeRows([{ id: 'theirs' }])
  const ids = Array.from({ length: 30 }, (_, index) => `${index}`)
  for (const id of ids) await estimateRepo.saveAssignment({ id })
  // The row of the other device was written through the same counter, which must start anew here.
  writes = 0
  // Our first attempt is 1, this write is 2, and our repeat on the new content is 3. The 30 rows
  // add nothing to that.
  meanwhile = async () => writeRows([...(await readRows()), { id: 'just now' }])
  await follow()
  // The other device was faster once.
  expect(writes).toBe(3)
  expect((await readIds()).sort()).toEqual(['theirs', 'just now', ...ids].sort())
})

/** As another device saved it on top of ours. */
function changedElsewhere(row: AbtretungRecord, fields: Partial<AbtretungRecord>) {
  // One above the row it builds on, so a row without a version gets 1.
  const version = (row.version ?? 0) + 1
  const next = { ...row, ...fields, version }
  // The stamps cover just the parts that differ, which lets a later merge tell their change from
  // ours.
  const changed = findChangedParts(RECORD_PARTS.assignments, row, next)
  const stamps = stampSave({ stored: row, changed, version, writer: 'other', isAutomatic: false })
  return { ...next, stamps }
}

async function changeElsewhere(id: string, fields: Partial<AbtretungRecord>) {
  const rows = await readRows()
  await writeRows(rows.map((row) => (row.id === id ? changedElsewhere(row, fields) : row)))
}

test('a row that is deleted here goes from the file, unless somebody has gone on with it', async () => {
  for (const id of ['a', 'b', 'c']) await estimateRepo.saveAssignment({ id, signerName: 'Meier' })
  await follow()
  await changeElsewhere('b', { status: 'Versendet' })
  // Both go without this device having seen the change to b, so the file decides: a is as we left
  // it and goes, b was changed and comes back into the database too.
  for (const id of ['a', 'b']) await estimateRepo.deleteAssignment(id)
  await follow()
  expect(await readIds()).toEqual(['b', 'c'])
  expect(await db.assignments.get('b')).toMatchObject({ signerName: 'Meier', status: 'Versendet' })
})

test('of two devices that change different things in one row, both are kept', async () => {
  await estimateRepo.saveAssignment({ id: 'a', signerName: 'Meier' })
  await follow()
  await changeElsewhere('a', { status: 'Versendet' })
  // Built on the local row, which does not have the status yet: that change was written to the
  // file alone.
  await estimateRepo.saveAssignment({ ...(await db.assignments.get('a')), id: 'a', region: 'AT' })
  await follow()
  const both = { signerName: 'Meier', status: 'Versendet', region: 'AT' }
  expect(await readRows()).toMatchObject([both])
  expect(await db.assignments.get('a')).toMatchObject(both)
})
