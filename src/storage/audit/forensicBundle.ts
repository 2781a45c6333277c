/*
 * Gathers what surrounds one audit event: its neighbours in time, the estimate or invoice it
 * concerns, and the versions and emails with the same entity id. `getForensicBundle` creates an
 * empty bundle that `gather` fills step by step, so whatever was read before a failure stays in
 * it. Jobs and decoded snapshots pass through `withoutTransferKey` on their way in.
 */
import { withoutTransferKey } from '../../records/jobs/withoutTransferKey'
import type { AuditEvent, DocumentVersion, EmailLogEntry } from '../../records/types/audit'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../database'
import { decodeDocumentVersionSnapshot } from './versionSnapshot'

export type ForensicBundle = {
  generatedAt: string
  entry: AuditEvent | null
  /** The entry among those before and after it, the oldest first. */
  neighbors: AuditEvent[]
  linkedDocument: EstimateRecord | InvoiceRecord | null
  linkedVersions: DocumentVersion[]
  linkedEmails: EmailLogEntry[]
}

/**
 * Gives up to `radius` events on each side, so at most 11 rows with a radius of 5. Events of the
 * same timestamp are ordered by id, so none of them is skipped or listed twice.
 */
async function listNeighbors(entry: AuditEvent, radius: number) {
  const { id, timestamp } = entry
  const byTime = db.activity_logs.where('timestamp')
  // Read backwards from the entry, so that the limit keeps the nearest events. The filter comes
  // before the limit, and the entry itself takes up no place.
  const before = await byTime
    .belowOrEqual(timestamp)
    .reverse()
    .filter((event) => event.timestamp < timestamp || event.id < id)
    .limit(radius)
    .toArray()
  const after = await byTime
    .aboveOrEqual(timestamp)
    .filter((event) => event.timestamp > timestamp || event.id > id)
    .limit(radius)
    .toArray()
  return [...before.reverse(), entry, ...after]
}

async function getLinkedDocument({ entityType, entityId }: AuditEvent) {
  if (entityType === 'estimate') {
    const job = await db.estimates.get(entityId)
    return job ? withoutTransferKey(job) : null
  }
  if (entityType === 'invoice') return (await db.invoices.get(entityId)) ?? null
  return null
}

/**
 * Takes the packed `snapshotGz` out of the row and puts the decoded snapshot in.
 */
async function withReadableSnapshot({ snapshotGz, ...version }: DocumentVersion) {
  const snapshot = await decodeDocumentVersionSnapshot({ ...version, snapshotGz })
  return { ...version, snapshot: snapshot && withoutTransferKey(snapshot) }
}

async function listLinkedVersions({ entityId }: AuditEvent) {
  const versions = await db.document_versions.where('entityId').equals(entityId).toArray()
  // If decoding rejects for one version, the whole list does, and `gather` leaves it empty.
  return Promise.all(versions.map(withReadableSnapshot))
}

const listLinkedEmails = async ({ entityId }: AuditEvent) =>
  db.email_logs.where('entityId').equals(entityId).toArray()

async function gather(bundle: ForensicBundle, entryId: string, radius: number) {
  const entry = await db.activity_logs.get(entryId)
  if (!entry) return
  bundle.entry = entry
  bundle.neighbors = await listNeighbors(entry, radius)
  if (!entry.entityId) return
  // Each of these reads catches its own failure, so the next ones still run.
  bundle.linkedDocument = await getLinkedDocument(entry).catch(() => null)
  bundle.linkedVersions = await listLinkedVersions(entry).catch(() => [])
  bundle.linkedEmails = await listLinkedEmails(entry).catch(() => [])
}

/** All that is known around one event. What cannot be read stays empty. */
export async function getForensicBundle(entryId: string, radius = 5): Promise<ForensicBundle> {
  const bundle: ForensicBundle = {
    generatedAt: new Date().toISOString(),
    entry: null,
    neighbors: [],
    linkedDocument: null,
    linkedVersions: [],
    linkedEmails: [],
  }
  await gather(bundle, entryId, radius).catch((failure) =>
    console.warn('[AuditService] the forensic bundle is incomplete:', failure),
  )
  return bundle
}
