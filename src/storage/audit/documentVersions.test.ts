/*
 * Tests how versions of a document are stored, numbered, compared and read back, against an
 * in-memory IndexedDB. Most cases write through the service under one and the same entity, so
 * numbering and the comparison with the previous version come into play. The last cases cover what
 * happens when packing or storing fails, and the comparison of paths on its own.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import type { DocumentVersion } from '../../records/types/audit'
import { db } from '../database'
import { freshDatabaseForEachTest } from '../repository/testDatabase'
import { auditService } from './auditService'
import { diffPaths } from './versionChanges'
import { decodeDocumentVersionSnapshot } from './versionSnapshot'

freshDatabaseForEachTest()

beforeEach(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => undefined)
})

const keep = (document: object) =>
  auditService.createVersion('estimate', 'job', 'pre_edit', document, { source: 'test' })

/**
 * The given fields come last and replace the defaults; the id follows the number, so 5 becomes
 * `v5`.
 */
const stored = (version: Partial<DocumentVersion>): DocumentVersion => ({
  id: `v${version.versionNumber}`,
  entityType: 'estimate',
  entityId: 'job',
  versionNumber: 1,
  trigger: 'pre_edit',
  timestamp: '2025-01-01T00:00:00.000Z',
  ...version,
})

test('a document is kept whole, and can be read again', async () => {
  const document = { id: 'job', customerName: 'Müller 🚗', estimatePayload: { panels: [1, 2] } }
  const version = await keep(document)
  expect(version).toMatchObject({ versionNumber: 1, metadata: { source: 'test' } })
  // The document is stored packed only; the plain field is for when that is not possible.
  expect(version).not.toHaveProperty('snapshot')
  expect(await auditService.getVersion(version.id)).toEqual(version)
  expect(await decodeDocumentVersionSnapshot(version)).toEqual(document)
})

test('only a change of the document itself makes another version', async () => {
  const payload = { repairDate: '2025-01-01', notiz: 'a' }
  const first = await keep({ status: 'Neu', version: 1, estimatePayload: payload })
  const moved = { ...payload, repairDate: '2025-02-02' }
  // Status, version counter and repair date differ, yet the call answers with the row that is
  // already there.
  const same = await keep({ status: 'Erledigt', version: 9, estimatePayload: moved })
  expect(same).toEqual(first)
  const other = await keep({ status: 'Neu', estimatePayload: { ...payload, notiz: 'b' } })
  expect(other.versionNumber).toBe(2)
})

test('versions of one document at once, from two windows, are numbered without gap', async () => {
  // Fresh modules give the second service its own state and its own database object, as another
  // window has. Nothing in memory can then keep the two in step, only the database they share.
  vi.resetModules()
  const { auditService: otherWindow } = await import('./auditService')
  // The hole at 3 and 4 shows that numbering goes on from the highest number: counting the rows
  // would give 4, not 6.
  await db.document_versions.bulkAdd([1, 2, 5].map((versionNumber) => stored({ versionNumber })))
  const keeping = Array.from({ length: 20 }, (_, index) => [
    keep({ ours: index }),
    otherWindow.createVersion('estimate', 'job', 'pre_edit', { theirs: index }),
  ])
  await Promise.all(keeping.flat())
  const versions = await auditService.getVersionsForEntity('estimate', 'job')
  // Twenty rounds with two calls each give 40 new versions, 6 to 45.
  const following = Array.from({ length: 40 }, (_, index) => index + 6)
  expect(versions.map((version) => version.versionNumber)).toEqual([1, 2, 5, ...following])
  ;(await import('../database')).db.close()
})

test('a snapshot that cannot be unpacked falls back to the plain one', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const damaged = stored({ snapshotGz: 'H4sIAAAA', snapshot: { id: 'plain' } })
  expect(await decodeDocumentVersionSnapshot(damaged)).toEqual({ id: 'plain' })
  // No version at all gives undefined and does not throw.
  expect(await decodeDocumentVersionSnapshot(undefined)).toBeUndefined()
})

test('without compression the document itself is stored', async () => {
  vi.stubGlobal('CompressionStream', undefined)
  expect(await keep({ id: 'job' })).toMatchObject({ snapshot: { id: 'job' } })
})

test('a full database does not keep the user from going on', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => undefined)
  // Only the first write fails. The caller still gets its version, and the failure shows up just
  // once, in the console.
  vi.spyOn(db.document_versions, 'add').mockRejectedValueOnce(new Error('disk full'))
  expect(await keep({ id: 'job' })).toMatchObject({ versionNumber: 1 })
  expect(error).toHaveBeenCalledOnce()
})

// Values that are not both objects differ at the root. Lists of unequal length are reported as a
// whole, so the last case gives `a` and not `a[1]`, while lists of equal length are followed down
// to the entry.
test.each([
  [{ a: 1 }, { a: 1 }, []],
  [1, { a: 1 }, ['<root>']],
  [{ a: { b: [1, { c: 2 }] }, d: 1 }, { a: { b: [1, { c: 3 }] }, e: 1 }, ['a.b[1].c', 'd', 'e']],
  [{ a: [1] }, { a: [1, 2] }, ['a']],
])('%j and %j differ in %j', (a, b, paths) => {
  expect(diffPaths(a, b)).toEqual(paths)
})
