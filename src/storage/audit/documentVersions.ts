/*
 * Keeps numbered versions of documents in `document_versions` and reads them back. `createVersion`
 * compares the new state with the last version and returns that one if they are equal; otherwise
 * it encodes the snapshot, lets `addVersion` store it and hands the row to the audit outbox. The
 * exported reads fall back to an empty result, and a failed write to the table is logged, not
 * thrown.
 */
import type { DocumentVersion } from '../../records/types/audit'
import { generateUUID } from '../../utils/uuid'
import { db } from '../database'
import { softRead } from '../repository/softRead'
import { enqueueAuditOutbox } from './auditOutbox'
import { rowsOfDocument } from './rowsOfDocument'
import { diffPaths, stripVolatileVersionFields } from './versionChanges'
import { decodeDocumentVersionSnapshot, encodeSnapshot } from './versionSnapshot'

const listVersions = (entityType: string, entityId: string) =>
  rowsOfDocument(db.document_versions, entityType, entityId).sortBy('versionNumber')

/** The oldest first. */
export const getVersionsForEntity = (entityType: string, entityId: string) =>
  softRead(() => listVersions(entityType, entityId), [])

export const getVersion = (id: string) => softRead(() => db.document_versions.get(id), undefined)

export async function linkToVersion(id: string, changes: Partial<Omit<DocumentVersion, 'id'>>) {
  try {
    await db.document_versions.update(id, changes)
  } catch (failure) {
    console.error('[AuditService] Failed to link version refs:', failure)
  }
}

/** A comparison that fails costs no more than one version too many. */
async function holdsDocument(version: DocumentVersion, json: string, trigger: string) {
  try {
    // A version whose snapshot decodes to nothing is compared as an empty object.
    const before = stripVolatileVersionFields((await decodeDocumentVersionSnapshot(version)) ?? {})
    const now = stripVolatileVersionFields(JSON.parse(json))
    // Texts are compared, so the order of the keys counts as well.
    if (JSON.stringify(before) === JSON.stringify(now)) return true
    const document = `${version.entityType}/${version.entityId}`
    const paths = diffPaths(before, now)
    console.debug(`[createVersion] no dedup for ${document} (${trigger}); diffs:`, paths)
  } catch (failure) {
    console.debug('[createVersion] not compared:', failure)
  }
  return false
}

/**
 * The first version gets 1, and one that follows number 7 gets 8.
 */
const following = (version: DocumentVersion, last: DocumentVersion | undefined) => ({
  ...version,
  versionNumber: (last?.versionNumber ?? 0) + 1,
})

/** Numbers and adds in one transaction: two versions at once never get one number. */
async function addVersion(version: DocumentVersion) {
  let numbered = version
  try {
    await db.transaction('rw', db.document_versions, async () => {
      // Read again, because the caller's `last` may be outdated: if it was number 3 and another
      // window has added 4 since, this one becomes 5. A failed read throws here and ends the
      // transaction, instead of passing for a document without versions.
      const versions = await listVersions(version.entityType, version.entityId)
      numbered = following(version, versions.at(-1))
      await db.document_versions.add(numbered)
    })
  } catch (failure) {
    console.error('[AuditService] Failed to create version:', failure)
  }
  return numbered
}

/**
 * Keeps a document as it is before a change that matters. A document that has not changed since its
 * last version gets no other one, but that.
 */
export async function createVersion(
  entityType: string,
  entityId: string,
  trigger: string,
  snapshot: object,
  metadata: DocumentVersion['metadata'] = {},
): Promise<DocumentVersion> {
  // Made before the first `await`, so that later changes to the object get neither into the
  // comparison nor into the stored snapshot.
  const json = JSON.stringify(snapshot)
  const last = (await getVersionsForEntity(entityType, entityId)).at(-1)
  if (last && (await holdsDocument(last, json, trigger))) return last
  const id = generateUUID()
  const timestamp = new Date().toISOString()
  const encoded = await encodeSnapshot(json)
  const version = { id, entityType, entityId, versionNumber: 1, trigger, timestamp, metadata }
  // The number set here is provisional; `addVersion` replaces it once it has read the table.
  const stored = await addVersion(following({ ...version, ...encoded }, last))
  enqueueAuditOutbox({ kind: 'stream', stream: 'document_versions', event: stored })
  return stored
}
