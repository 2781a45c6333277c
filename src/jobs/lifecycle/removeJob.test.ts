/*
 * Runs `deleteForGood` against an in-memory IndexedDB that holds one job with a row in each
 * attached table, and compares the row counts after a full deletion and after one that breaks off.
 * The rule for what may be deleted is tested on plain records, without the database.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import { changeEstimate, putInEditor, useOpenJob } from '../../state/openJob'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { listDeletedFiles } from '../../storage/repository/deletedFiles'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { deleteForGood, isDeletable } from './removeJob'

freshDatabaseForEachTest()
// The `true` replaces the whole state instead of merging, so no open job leaks into the next test.
afterEach(() => useOpenJob.setState(useOpenJob.getInitialState(), true))

const ATTACHED = [
  'photos',
  'documents',
  'assignments',
  'sub_assignments',
  'insurance_workflows',
] as const
const TABLES = ['estimates', ...ATTACHED] as const

/**
 * Counts come in the order of `TABLES`, so two results can be compared as arrays.
 */
const countRows = () => Promise.all(TABLES.map((table) => db[table].count()))

async function storeJob() {
  const job: EstimateRecord = { id: 'a', reportNumber: 'KOST-007', status: 'Entwurf' }
  await estimateRepo.save({ ...job, estimatePayload: { documentType: 'kostenvoranschlag' } })
  // The rows belong to the job only by `estimateId`; their own id differs from the job's.
  for (const table of ATTACHED) await db.table(table).put({ id: 'x', estimateId: 'a' })
  await auditService.createVersion('estimate', 'a', 'pre_edit', job, {})
}

test('a job goes with all that hangs on it but its history, and folder and devices will follow', async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  await storeJob()
  putInEditor({ currentEstimate: { reportNumber: 'KOST-007' }, currentEstimateId: 'a' })
  // An unsaved entry, to show that the editor is emptied even when something was typed.
  changeEstimate((job) => ({ ...job, notiz: 'typed' }))
  await deleteForGood('a')
  expect(await countRows()).toEqual(TABLES.map(() => 0))
  expect(await auditService.getVersionsForEntity('estimate', 'a')).toHaveLength(1)
  expect(await listDeletedFiles('estimates', 'a')).toMatchObject([{ row: { id: 'a' } }])
  const [marker] = await db.auditOutbox.filter(({ event }) => event.id === 'a').toArray()
  expect(marker).toMatchObject({ event: { type: 'estimate', label: 'KOST-007', reusable: false } })
  expect(useOpenJob.getState()).toMatchObject({ currentEstimateId: null, currentEstimate: {} })
})

test('a deletion that fails in the middle leaves all as it was', async () => {
  await storeJob()
  const before = await countRows()
  vi.spyOn(db.insurance_workflows, 'bulkDelete').mockRejectedValue(new Error('the disk is full'))
  await expect(deleteForGood('a')).rejects.toThrow('the disk is full')
  // Whichever rows went before the failure must be back, so the deletion has to be a single
  // transaction.
  expect(await countRows()).toEqual(before)
})

// Being archived decides first: a status of 'Erledigt' alone would forbid deletion, yet the
// archived job may go. For a draft, the date of a sent mail is enough to forbid it.
test.each<[string, Partial<EstimateRecord>, boolean]>([
  ['a draft', { status: 'Entwurf' }, true],
  ['a draft that the customer has', { status: 'Entwurf', emailSentAt: '2026-01-05' }, false],
  ['a billed job', { status: 'Neu', invoiceId: 'r' }, false],
  ['work under way', { status: 'In Arbeit' }, false],
  ['an archived job', { status: 'Erledigt', isArchived: true }, true],
])('%s can be deleted: %#', (_, job, expected) => {
  expect(isDeletable({ id: 'a', ...job })).toBe(expected)
})
