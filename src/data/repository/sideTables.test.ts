import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { db } from '../database'
import type { SubAssignment } from '../records/subAssignment'
import type { Tombstone } from '../records/tombstone'
import { putRow } from '../storedTexts'
import { estimateRepo } from './estimateRepo'
import { remirrorTable } from './remirrorTable'
import { attachMirror, freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

/** What reached the work folder, in order. */
function recordWorkFolder() {
  const written: unknown[] = []
  attachMirror({
    async mirrorTable(table, rows) {
      await new Promise((resolve) => setTimeout(resolve, 20))
      written.push([table, rows.map((row) => (row as { id: string }).id)])
      return true
    },
    async appendTombstone(tombstone: Tombstone) {
      written.push(JSON.parse(JSON.stringify({ ...tombstone, deletedAt: 'now' })))
      return true
    },
  })
  return written
}

test('saves in a row end with a table file that holds them all', async () => {
  const written = recordWorkFolder()
  const ids = ['a', 'b', 'c', 'd']
  for (const id of ids) await estimateRepo.saveAssignment({ id })
  await remirrorTable('assignments')
  expect(written.at(-1)).toEqual(['assignments', ids])
  expect(written.length).toBeLessThan(5)
})

test('a table that cannot be read leaves its file alone, and the next run writes it', async () => {
  const written = recordWorkFolder()
  await db.sub_assignments.put({ id: 'a' })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(db.sub_assignments, 'toArray').mockRejectedValueOnce(new Error('unreadable'))
  await remirrorTable('sub_assignments')
  expect(written).toEqual([])
  await remirrorTable('sub_assignments')
  expect(written).toEqual([['sub_assignments', ['a']]])
})

test('the caller sees the stamp on the side records that it saved', async () => {
  const workflow = { id: 'a', version: 3 }
  expect(await estimateRepo.saveInsuranceWorkflow(workflow)).toBe(workflow)
  expect(workflow).toMatchObject({ version: 4, lastEditedByDeviceId: 'pdr-office' })
  expect(await db.insurance_workflows.get('a')).toEqual(workflow)
})

test('deletions reach the shared table first and then leave a marker', async () => {
  const written = recordWorkFolder()
  await db.estimates.put({ id: 'job', reportNumber: 'ARB-014' })
  await db.sub_assignments.bulkPut([
    { id: 's1', estimateId: 'job' },
    { id: 's2', estimateId: 'job' },
  ])
  await db.assignments.put({ id: 'a1', estimateId: 'job', assignmentNumber: 'ABT-1' })
  await db.insurance_workflows.put({ id: 'w1', estimateId: 'job' })

  const copy = { version: 0, seen: { '': 0 } }
  await estimateRepo.deleteSubAssignment('s1')
  await estimateRepo.deleteSubAssignment('s2', { skipVaultPlumbing: true })
  await estimateRepo.deleteAssignmentForEstimate('job')
  await estimateRepo.deleteAssignmentForEstimate('job')
  await estimateRepo.deleteAssignment('unknown')
  await estimateRepo.deleteInsuranceWorkflow('w1')
  expect(written).toEqual([
    ['sub_assignments', ['s2']],
    { type: 'sub_assignment', id: 's1', ...copy, deletedAt: 'now', label: 'ARB-014' },
    ['assignments', []],
    { type: 'assignment', id: 'a1', ...copy, deletedAt: 'now', label: 'ABT-1' },
    ['assignments', []],
    { type: 'assignment', id: 'unknown', deletedAt: 'now' },
    ['insurance_workflows', []],
    {
      type: 'insurance_workflow',
      id: 'w1',
      ...copy,
      estimateId: 'job',
      deletedAt: 'now',
      label: 'job',
    },
  ])
  expect(await db.sub_assignments.count()).toBe(0)
})

test('soft reads give nothing when the database fails, and the winning row otherwise', async () => {
  const rows: SubAssignment[] = [
    { id: 'a', estimateId: 'job', workStatus: 'In Arbeit', version: 9 },
    { id: 'b', estimateId: 'job', workStatus: 'Erledigt', version: 2 },
  ]
  await estimateRepo.bulkSaveSubAssignments(rows)
  expect(await estimateRepo.getSubAssignmentForEstimate('job')).toEqual(rows[1])
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(db.sub_assignments, 'where').mockImplementation(() => {
    throw new Error('unreadable')
  })
  expect(await estimateRepo.getSubAssignmentForEstimate('job')).toBeUndefined()
})

test('the key-value table and the outbox', async () => {
  expect(await estimateRepo.getAppStorage('none')).toBeNull()
  await estimateRepo.setAppStorage('key', { deep: [1] })
  expect(await estimateRepo.getAppStorage('key')).toEqual({ deep: [1] })
  await estimateRepo.deleteAppStorage('key')
  expect(await estimateRepo.getAppStorage('key')).toBeNull()

  const row = { kind: 'stream', stream: 'document_links' } as const
  const event = { id: 'e', createdAt: '', sourceId: '', targetId: '', linkType: '' }
  for (let index = 0; index < 3; index += 1) await estimateRepo.addAuditOutbox({ ...row, event })
  const [first, second] = await estimateRepo.listAuditOutbox(2)
  expect(second?.id).toBe((first?.id ?? 0) + 1)
  await estimateRepo.bumpAuditOutboxAttempts(first?.id ?? 0, 4)
  await estimateRepo.deleteAuditOutbox(second?.id ?? 0)
  expect((await estimateRepo.listAuditOutbox(9)).map(({ attempts }) => attempts)).toEqual([4, 0])
  expect(await estimateRepo.countAuditOutbox()).toBe(2)
})

test('clearing spares the address book and the audit log unless it is asked for', async () => {
  await estimateRepo.save({ id: 'a' })
  await db.document_links.put({ id: 'l', createdAt: '', sourceId: '', targetId: '', linkType: '' })
  await db.appStorage.put({ key: 'autoSave_dirPath', value: 'Werkstatt' })
  await putRow('xqb_pdr_customers', { text: '[]', number: 1 })
  await estimateRepo.clearAll()
  expect([await db.estimates.count(), await db.document_links.count()]).toEqual([0, 1])
  expect(await db.appStorage.toCollection().primaryKeys()).toEqual([
    'xqb_pdr_customers',
    'xqb_pdr_customers_written',
  ])
  await estimateRepo.clearAllIncludingAudit()
  expect([await db.document_links.count(), await db.appStorage.count()]).toEqual([0, 0])
})
