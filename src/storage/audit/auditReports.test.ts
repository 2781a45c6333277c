/*
 * Tests the two reports made from the audit log, the bundle around one event and the full export,
 * against an in-memory IndexedDB. Both tests fill the log through the service itself, so they also
 * cover how the rows are written. The fake database is imported first because it has to be in
 * place before the database module loads.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { db } from '../database'
import { freshDatabaseForEachTest } from '../repository/testDatabase'
import { buildSystemActor } from './auditActors'
import { auditService } from './auditService'

freshDatabaseForEachTest()

async function fillLog() {
  // The key goes into the live document and into its version, so a bundle could leak it by either
  // way.
  const transferredTo = { transferId: 't', encryptionKey: 'PDR-secret' }
  await db.estimates.put({ id: 'job', reportNumber: 'ARB-001', transferredTo })
  await auditService.createVersion('estimate', 'job', 'pre_send', { id: 'job', transferredTo })
  await auditService.logEmail({
    timestamp: new Date().toISOString(),
    ...buildSystemActor(),
    entityType: 'estimate',
    entityId: 'job',
    channel: 'smtp',
    recipients: { to: ['a@b.ch'] },
    subject: 'Rapport',
    bodyPreview: '',
    attachments: [],
    deliveryResult: 'success',
  })
  await auditService.createLink({ sourceId: 'a', targetId: 'b', linkType: 'split_pair' })
  const ids: string[] = []
  for (const noteText of ['1', '2', '3', '4']) {
    const entity = { entityType: 'estimate', entityId: 'job' }
    const note = { ...entity, actor: buildSystemActor(), region: 'CH', noteText }
    // Awaited one by one, so the ids stand in the order of writing and the neighbours are
    // predictable.
    ids.push((await auditService.logNote(note)).id)
  }
  return ids
}

test('a forensic bundle gathers what is known around one event', async () => {
  const [first = '', second = ''] = await fillLog()
  // A reach of 1 takes one event on each side and the entry itself: 1, 2, 3.
  expect(await auditService.getForensicBundle(second, 1)).toMatchObject({
    entry: { summary: '2', eventName: 'note.added', metadata: { noteCategory: 'general' } },
    neighbors: [{ summary: '1' }, { summary: '2' }, { summary: '3' }],
    linkedDocument: { reportNumber: 'ARB-001' },
    linkedVersions: [{ versionNumber: 1, snapshot: { id: 'job' } }],
    linkedEmails: [{ subject: 'Rapport' }],
  })
  // Nothing comes before the first event, so the list is shorter instead of reaching further the
  // other way.
  const { neighbors, ...known } = await auditService.getForensicBundle(first, 1)
  expect(JSON.stringify(known)).not.toContain('secret')
  expect(neighbors.map((event) => event.summary)).toEqual(['1', '2'])
  const unknown = { entry: null, neighbors: [], linkedDocument: null, linkedVersions: [] }
  // An unknown id resolves to an empty bundle and does not reject.
  expect(await auditService.getForensicBundle('unknown')).toMatchObject(unknown)
})

test('the export holds the whole log, without the documents themselves', async () => {
  await fillLog()
  const exported = await auditService.exportAuditData('Garage', '1.0')
  // Four activity logs are the four notes: the version, the mail and the link add none of their
  // own.
  expect(exported).toMatchObject({
    exportedBy: 'Garage',
    chainValid: true,
    chainBreakAt: null,
    totalEntries: {
      activityLogs: 4,
      emailLogs: 1,
      documentVersions: 1,
      pdfSnapshots: 0,
      documentLinks: 1,
    },
    documentVersions: [{ snapshot: '(omitted — see document_versions table)' }],
  })
  // Needs its own check, as `toMatchObject` lets additional properties pass.
  expect(exported.documentVersions[0]).not.toHaveProperty('snapshotGz')
})
