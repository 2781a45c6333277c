/*
 * Makes, stores and reads the rows that describe kept PDF files, while the files themselves lie
 * elsewhere. A new row gets its id and time here, then goes through storeAuditRow, so a refused
 * insert still gives the row back. Single lookups fall back to an empty result through softRead.
 */
import type { PdfSnapshot } from '../../records/types/audit'
import { generateUUID } from '../../utils/uuid'
import { db } from '../database'
import { softRead } from '../repository/softRead'
import { rowsOfDocument } from './rowsOfDocument'
import { storeAuditRow } from './storeAuditRow'

type Entry = Omit<PdfSnapshot, 'id' | 'timestamp'>

export const createPdfSnapshot = (entry: Entry): PdfSnapshot => ({
  ...entry,
  id: generateUUID(),
  timestamp: new Date().toISOString(),
})

export const storePdfSnapshot = (row: PdfSnapshot) =>
  storeAuditRow(db.pdf_snapshots, row, 'Failed to add PDF snapshot')

export const addPdfSnapshot = (entry: Entry) => storePdfSnapshot(createPdfSnapshot(entry))

/** The newest first. */
export const getPdfSnapshotsForEntity = (entityType: string, entityId: string) =>
  softRead(() => rowsOfDocument(db.pdf_snapshots, entityType, entityId).reverse().toArray(), [])

export const getPdfSnapshot = (id: string) => softRead(() => db.pdf_snapshots.get(id), undefined)

type FileRef = Pick<PdfSnapshot, 'id' | 'filePath' | 'fileDeletedAt'>

/** When the reading breaks off, those found until then. */
export async function listPdfSnapshotFileRefs() {
  const refs: FileRef[] = []
  try {
    await db.pdf_snapshots.each(({ id, filePath, fileDeletedAt }) => {
      // Rows without an id or a text path are left out, as no file could be found or marked by
      // them.
      if (id && typeof filePath === 'string') refs.push({ id, filePath, fileDeletedAt })
    })
  } catch (failure) {
    console.warn('[AuditService] listPdfSnapshotFileRefs failed:', failure)
  }
  return refs
}

/** How many rows were changed. */
export async function markPdfSnapshotFilesDeleted(
  ids: readonly string[],
  at = new Date().toISOString(),
) {
  let marked = 0
  for (const id of ids) {
    // Dexie gives 0 for an unknown id, and a failure counts as 0 too, so the remaining ids still
    // get their turn: three ids with one unknown give 2.
    marked += await db.pdf_snapshots.update(id, { fileDeletedAt: at }).catch(() => 0)
  }
  return marked
}
