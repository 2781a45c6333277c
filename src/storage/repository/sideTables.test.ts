/*
 * Runs `estimateRepo` against an IndexedDB in memory and checks the rows that lie beside the jobs:
 * delegations, claims, insurance workflows, links, the key-value table and the outbox. Rows are
 * often put straight into the tables, past the repository, so that a test decides itself whether
 * they carry stamps. The repository then acts, and the result is read from the tables, the outbox,
 * the list of waiting files or a listener.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import type { SubAssignment } from '../../records/types/subAssignment'
import { db } from '../database'
import { putRow } from '../storedTexts'
import { listenToWrites } from '../writtenRows'
import { estimateRepo } from './estimateRepo'
import { freshDatabaseForEachTest } from './testDatabase'
import { listWaitingFiles } from './waitingFiles'

freshDatabaseForEachTest()

test('the caller sees the stamp on the side records that it saved', async () => {
  const workflow = { id: 'a', version: 3 }
  // `toBe` asks for the very same object: the save writes the stamp into the caller's record, so
  // that its next save starts from version 4 and not from 3.
  expect(await estimateRepo.saveInsuranceWorkflow(workflow)).toBe(workflow)
  expect(workflow).toMatchObject({ version: 4, lastEditedByDeviceId: 'pdr-office' })
  expect(await db.insurance_workflows.get('a')).toEqual(workflow)
})

test('each deletion leaves a marker, and the table file of the work folder follows', async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  await db.estimates.put({ id: 'job', reportNumber: 'ARB-014' })
  // Put past the repository, these rows have no version and no stamps, which is why their markers
  // below say version 0.
  for (const id of ['s1', 's2']) await db.sub_assignments.put({ id, estimateId: 'job' })
  await db.assignments.put({ id: 'a1', estimateId: 'job', assignmentNumber: 'ABT-1' })
  await db.insurance_workflows.put({ id: 'w1', estimateId: 'job' })

  await estimateRepo.deleteSubAssignment('s1')
  await estimateRepo.deleteAssignmentForEstimate('job')
  // The claim is gone by now, so this second call must add no marker: `a1` stands in the list
  // once.
  await estimateRepo.deleteAssignmentForEstimate('job')
  // An id without a row still leaves a marker, but one without version, `seen` or label, as there
  // was no row to take them from.
  await estimateRepo.deleteAssignment('unknown')
  await estimateRepo.deleteInsuranceWorkflow('w1')
  // Takes the remaining delegation `s2` along. Its marker names the job in `withJob`, which that
  // of `s1`, deleted by itself, does not.
  await estimateRepo.remove('job')
  const copy = { version: 0, seen: { '': 0 } }
  // The time of deletion differs from run to run, so it is set to 0 before comparing.
  const markers = (await db.auditOutbox.toArray()).map(({ event }) => ({ ...event, deletedAt: 0 }))
  expect(markers).toEqual([
    { type: 'sub_assignment', id: 's1', ...copy, deletedAt: 0, label: 'ARB-014' },
    { type: 'assignment', id: 'a1', ...copy, deletedAt: 0, label: 'ABT-1' },
    { type: 'assignment', id: 'unknown', deletedAt: 0 },
    {
      type: 'insurance_workflow',
      id: 'w1',
      ...copy,
      estimateId: 'job',
      deletedAt: 0,
      label: 'job',
    },
    { type: 'estimate', id: 'job', ...copy, deletedAt: 0, label: 'ARB-014' },
    { type: 'sub_assignment', id: 's2', ...copy, deletedAt: 0, label: 'ARB-014', withJob: 'job' },
  ])
  // Deleted rows are listed too: the file has to be written anew without them.
  expect((await listWaitingFiles('sub_assignments')).map(({ id }) => id)).toEqual(['s1', 's2'])
  expect(await db.sub_assignments.count()).toBe(0)
})

test('soft reads give nothing when the database fails, and the winning row otherwise', async () => {
  const rows: SubAssignment[] = [
    { id: 'a', estimateId: 'job', workStatus: 'In Arbeit', version: 9 },
    { id: 'b', estimateId: 'job', workStatus: 'Erledigt', version: 2 },
  ]
  // Stores the rows without stamping them, so they keep versions 9 and 2. The finished row `b`
  // wins below although its version is the lower one.
  await estimateRepo.bulkSaveSubAssignments(rows)
  expect(await estimateRepo.getSubAssignmentForEstimate('job')).toEqual(rows[1])
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  // Throws at once instead of returning a rejected promise. `softRead` catches that as well,
  // because it calls the read inside its `try`; the winner among no rows is then `undefined`.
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
  // Of three rows the second was deleted. The first has the 4 attempts it was given, the third
  // still has 0.
  expect((await estimateRepo.listAuditOutbox(9)).map(({ attempts }) => attempts)).toEqual([4, 0])
  expect(await estimateRepo.countAuditOutbox()).toBe(2)
})

test('clearing spares the address book and the audit log unless it is asked for', async () => {
  await estimateRepo.save({ id: 'a' })
  await db.document_links.put({ id: 'l', createdAt: '', sourceId: '', targetId: '', linkType: '' })
  await db.appStorage.put({ key: 'autoSave_dirPath', value: 'Werkstatt' })
  // Stores two keys, the text and its `_written` companion; both must outlast `clearAll`, while
  // the folder path goes.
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

test('whoever follows a job hears that its claim was signed or deleted', async () => {
  const heard = vi.fn()
  const stop = listenToWrites('estimates', heard)
  // Forgets earlier calls, writes, and waits until the listener was called, as the news may come
  // after the write has ended. `flat` lists the arguments of all calls, so one expected set also
  // means one call.
  const hear = async (write: () => Promise<unknown>) => {
    heard.mockClear()
    await write()
    await vi.waitFor(() => expect(heard).toHaveBeenCalled())
    return heard.mock.calls.flat()
  }
  // What earlier tests have written is told first.
  await hear(() => db.estimates.put({ id: 'job' }))
  const claim = { id: 'a1', estimateId: 'job' }
  // The write goes to the claim `a1`, but the listener for `estimates` is told the id of the job
  // it belongs to.
  expect(await hear(() => estimateRepo.addAssignment(claim))).toEqual([new Set(['job'])])
  expect(await hear(() => estimateRepo.deleteAssignment('a1'))).toEqual([new Set(['job'])])
  stop()
})
