import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import type { AuditArchiveFile, ShardRewrite } from '../../host/workFolder/workFolderMirror'
import type { AuditEvent, DocumentVersion } from '../../records/types/audit'
import { db } from '../database'
import { estimateRepo } from '../repository/estimateRepo'
import { attachMirror, freshDatabaseForEachTest } from '../repository/testDatabase'
import { APP_STORAGE_KEY_ARCHIVE_CUTOFF, readArchivedHistory } from './archiveFiles'
import { chainHashOf } from './auditChain'
import { auditService } from './auditService'

freshDatabaseForEachTest()

const CUTOFF = '2025-01-01T00:00:00.000Z'

let files: Map<string, object[]>
let refused: string[]
const rewriteShards = vi.fn(
  async (): Promise<ShardRewrite> => ({
    rewritten: 0,
    droppedLines: 0,
    oversizeSkipped: [],
    budgetSkipped: [],
    errors: [],
  }),
)

/** An archive that is kept in memory, as the files of one device. */
beforeEach(() => {
  files = new Map()
  refused = []
  rewriteShards.mockClear()
  attachMirror({
    rewriteAuditStreamShardsBelowCutoff: rewriteShards,
    async appendAuditArchive(year, table, rows) {
      const path = `${year}--${table}--pdr-office.jsonl`
      if (refused.includes(path)) return false
      files.set(path, [...(files.get(path) ?? []), ...rows])
      return true
    },
    listAuditArchive: async () =>
      [...files.keys()].map((relPath) => {
        const [year, table] = relPath.split('--')
        return { year: Number(year), table, relPath, sizeBytes: 1 } as AuditArchiveFile
      }),
    readAuditArchiveFile: async (relPath) => structuredClone(files.get(relPath) ?? []),
  })
})

const event = (id: string, timestamp: string, more: Partial<AuditEvent> = {}): AuditEvent => ({
  id,
  timestamp,
  entityType: 'estimate',
  entityId: 'job',
  eventCategory: 'document',
  eventName: 'document.edited',
  actorId: 'user',
  actorName: 'Benutzer',
  actorType: 'user',
  region: 'CH',
  severity: 'info',
  summary: id,
  ...more,
})

/** One event after the other, each with the hash of the last. */
function chained(prefix: string, ...times: string[]) {
  const events: AuditEvent[] = []
  for (const time of times) {
    const last = events.at(-1)
    const prevHash = last && { prevHash: chainHashOf(last) }
    events.push(event(`${prefix} ${time}`, `${time}T00:00:00.000Z`, prevHash))
  }
  return events
}

const version = (entityId: string, versionNumber: number, timestamp: string): DocumentVersion => ({
  id: `${entityId} ${versionNumber}`,
  entityType: 'estimate',
  entityId,
  versionNumber,
  trigger: 'pre_edit',
  timestamp,
})

const idsOf = async (table: string) => db.table(table).toCollection().primaryKeys()
const archivedIds = (path: string) => files.get(path)?.map((row) => (row as { id: string }).id)

test('rows before the cutoff move to the file of their year, and the run is logged', async () => {
  const late = event('late', CUTOFF)
  await db.activity_logs.bulkAdd([...chained('own', '2023-05-01', '2024-12-31'), late])
  const run = await auditService.archiveOlderThan(CUTOFF)
  expect(run).toMatchObject({ archived: { activity_logs: 2 }, skipped: { activity_logs: 0 } })
  expect(run).not.toHaveProperty('error')
  expect(archivedIds('2023--activity_logs--pdr-office.jsonl')).toEqual(['own 2023-05-01'])
  expect(archivedIds('2024--activity_logs--pdr-office.jsonl')).toEqual(['own 2024-12-31'])
  expect(await auditService.getAllLogs()).toMatchObject([
    {
      eventName: 'audit.archive_run',
      summary: `Audit-Einträge älter als ${CUTOFF} ins Archiv verschoben (2 Einträge)`,
      actorName: 'Audit-Archivierung',
    },
    { id: 'late' },
  ])
  expect(await estimateRepo.getAppStorage(APP_STORAGE_KEY_ARCHIVE_CUTOFF)).toBe(CUTOFF)
  const history = await auditService.getArchivedLogsForEntity('estimate', 'job')
  expect(history.map((row) => row.id)).toEqual(['own 2024-12-31', 'own 2023-05-01'])
})

const storeVersions = async () => {
  await db.estimates.add({ id: 'living' })
  await db.document_versions.bulkAdd([
    version('living', 1, '2020-01-01'),
    version('living', 2, '2021-01-01'),
    version('deleted', 1, '2021-01-01'),
  ])
}

test('the newest version of a living document stays, however old', async () => {
  await storeVersions()
  const run = await auditService.archiveOlderThan(CUTOFF)
  expect(run.archived.document_versions).toBe(2)
  expect(run.skipped.document_versions).toBe(1)
  expect(await idsOf('document_versions')).toEqual(['living 2'])
})

test('no version moves while it is unknown which documents live', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  await storeVersions()
  await db.activity_logs.add(event('old', '2020-01-01'))
  vi.spyOn(db.estimates, 'toCollection').mockImplementationOnce(() => {
    throw new Error('unreadable')
  })
  expect((await auditService.archiveOlderThan(CUTOFF)).archived).toMatchObject({
    activity_logs: 1,
    document_versions: 0,
  })
  expect(await db.document_versions.count()).toBe(3)
  expect(rewriteShards).toHaveBeenCalledWith(CUTOFF, { skipTables: ['document_versions'] })
})

test('an archive that is not written keeps every row in the database', async () => {
  refused = ['2024--activity_logs--pdr-office.jsonl']
  await db.activity_logs.bulkAdd(chained('own', '2023-05-01', '2024-05-01'))
  const { error, archived } = await auditService.archiveOlderThan(CUTOFF)
  expect(error).toBe(
    'Vault-Archiv-Schreibvorgang fehlgeschlagen für activity_logs (2024). Datenbank wurde nicht verändert.',
  )
  expect(archived.activity_logs).toBe(0)
  expect(await db.activity_logs.count()).toBe(2)
  expect(await estimateRepo.getAppStorage(APP_STORAGE_KEY_ARCHIVE_CUTOFF)).toBeNull()
  expect(rewriteShards).not.toHaveBeenCalled()
})

test('restored events rejoin the chain, once', async () => {
  const own = chained('own', '2024-01-01', '2024-02-01', '2025-01-02')
  await db.activity_logs.bulkAdd(own)
  await auditService.archiveOlderThan(CUTOFF)
  const path = '2024--activity_logs--pdr-office.jsonl'
  files.get(path)?.push({ broken: true })
  expect(await auditService.restoreFromArchive(path)).toEqual({ restored: 2, skipped: 1 })
  expect(await db.activity_logs.get('own 2024-01-01')).toEqual(own[0])
  const chain = { valid: true, importedEntries: 0, totalEntries: 5 }
  expect(await auditService.verifyChain()).toMatchObject(chain)
  expect(await auditService.restoreFromArchive(path)).toEqual({ restored: 0, skipped: 3 })
})

test('export and history tell what was archived too, each once, and which files can not be read', async () => {
  const mail = { id: 'mail', timestamp: '2024-03-01', entityType: 'estimate', entityId: 'job' }
  await db.table('email_logs').add(mail)
  await db.activity_logs.bulkAdd([
    ...chained('own', '2023-05-01', '2024-12-31'),
    event('late', CUTOFF),
  ])
  await db.document_versions.add({ ...version('job', 1, '2024-01-01'), snapshotGz: 'much' })
  await auditService.archiveOlderThan(CUTOFF)
  await auditService.restoreFromArchive('2024--activity_logs--pdr-office.jsonl')
  files.set('2022--email_logs--damaged.jsonl', [])

  const data = await auditService.exportAuditData('Garage', '1')
  const own = data.activityLogs.filter(({ entityId }) => entityId === 'job')
  expect(own.map(({ id }) => id)).toEqual(['late', 'own 2024-12-31', 'own 2023-05-01'])
  expect(data).toMatchObject({
    emailLogs: [{ id: 'mail' }],
    documentVersions: [{ id: 'job 1' }],
    unreadArchiveFiles: ['2022--email_logs--damaged.jsonl'],
  })
  expect(JSON.stringify(data)).not.toContain('much')
  files.set('2021--pdf_snapshots--a.jsonl', [
    { id: 'pdf', timestamp: '2021-01-01', mimeType: 'application/pdf', filePath: 'a.pdf' },
    { id: 'xml', timestamp: '2021-01-01', mimeType: 'application/xml', filePath: 'a.xml' },
  ])
  expect(await auditService.getPdfSnapshotStats()).toHaveProperty('totalCount', 1)
  expect(await auditService.getPdfSnapshotStats('2022')).toHaveProperty('totalCount', 0)
  expect(await readArchivedHistory('estimate', 'job')).toMatchObject({
    mails: [{ id: 'mail' }],
    versions: [{ id: 'job 1' }],
    unread: ['2022--email_logs--damaged.jsonl'],
  })
})

test('the chain holds while years are archived and come back in any order', async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const { id, timestamp, ...told } = event('', '')
  for (const year of ['2023', '2024', '2025']) {
    for (const month of ['02', '05']) {
      vi.setSystemTime(`${year}-${month}-01`)
      await auditService.logActivity({ ...told, summary: year })
    }
  }
  const check = () => auditService.verifyChain()
  // As two windows do it.
  await Promise.all([1, 2].map(() => auditService.archiveOlderThan(CUTOFF)))
  expect(await check()).toMatchObject({ valid: true, wholeEntries: 3 })
  for (const year of [2023, 2024]) {
    const restored = await auditService.restoreFromArchive(
      `${year}--activity_logs--pdr-office.jsonl`,
    )
    expect(restored).toMatchObject({ restored: 2 })
    expect(await check()).toMatchObject({ valid: true })
  }
  const [line] = (await db.activity_logs.toArray()).filter(({ summary }) => summary === '2024')
  await db.activity_logs.delete(line?.id ?? '')
  expect((await check()).unexplainedBreaks).toHaveLength(1)
})

test.each([
  { from: 'another device, between our own events', times: ['2025-02-02', '2025-04-01'] },
  { from: 'another device, before all of ours', times: ['2023-02-02', '2023-04-01'] },
  { from: 'another device, after all of ours', times: ['2025-02-02', '2025-07-01'] },
])('restored events of $from break no chain', async ({ times }) => {
  // The oldest one on either side follows an event that was archived earlier.
  const own = chained('own', '2024-12-01', '2025-01-01', '2025-03-01', '2025-06-01').slice(1)
  await db.activity_logs.bulkAdd(own)
  files.set('x--activity_logs--other.jsonl', chained('other', '2022-01-01', ...times).slice(1))
  const { restored } = await auditService.restoreFromArchive('x--activity_logs--other.jsonl')
  expect(restored).toBe(2)
  expect(await auditService.verifyChain()).toMatchObject({ valid: true })
})

test('a new device that restores the years of another one has a whole chain', async () => {
  const { id, timestamp, ...told } = event('', '')
  await auditService.logActivity(told)
  files.set('2024--activity_logs--other.jsonl', chained('other', '2024-01-01', '2024-04-01'))
  await auditService.restoreFromArchive('2024--activity_logs--other.jsonl')
  expect(await auditService.verifyChain()).toMatchObject({ valid: true, importedEntries: 2 })
})

test.each(['2024.jsonl', '2024--estimates--a.jsonl', '2024--activity_logs--a.json'])(
  'nothing is restored from %s',
  async (path) => {
    files.set(path, chained('own', '2024-01-01'))
    expect(await auditService.restoreFromArchive(path)).toEqual({ restored: 0, skipped: 0 })
  },
)

test('a file that is too large for a phone is left alone', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const relPath = '2024--activity_logs--a.jsonl'
  const sizeBytes = 16 * 1024 * 1024 + 52_429
  attachMirror({
    listAuditArchive: async () => [{ year: 2024, table: 'activity_logs', relPath, sizeBytes }],
    readAuditArchiveFile: async () => chained('own', '2024-01-01'),
  })
  await expect(auditService.restoreFromArchive(relPath)).rejects.toThrow('zu gross')
  expect(await auditService.getArchivedLogsForEntity('estimate', 'job')).toEqual([])
  expect(warn.mock.calls).toEqual(
    ['restore skipped', 'skipping the History read'].map((what) => [
      `[auditService] archive shard ${relPath} is 16.1 MB (> 16 MB ceiling) — ${what} to avoid an OOM.`,
    ]),
  )
})
