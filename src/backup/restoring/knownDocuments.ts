/*
 * Finds the stored document that a backup row stands for, first by id and then by filename and
 * size within the same job, and tells whether its file is lost.
 */
import { listDocumentPlaces } from '../../host/jobFolders/documentPlaces'
import type { DocumentRecord } from '../../records/types/document'
import { db } from '../../storage/database'
import type { FileLookup, OwnFile } from './fileLookup'

async function isLost(files: FileLookup, document: DocumentRecord) {
  if (document.blob) return false
  for (const place of await listDocumentPlaces(document)) {
    // One place that isn't gone is enough to keep it; a document with neither blob nor places
    // counts as lost.
    if (!(await files.isGone(place))) return false
  }
  return true
}

/** The same for documents: one that a restore brought has the name and the size of then. */
export const createDocumentLookup =
  (files: FileLookup) =>
  async (row: DocumentRecord & { estimateId: string }): Promise<OwnFile | undefined> => {
    const documents = await db.documents.where('estimateId').equals(row.estimateId).toArray()
    const isSame = ({ filename, sizeBytes }: DocumentRecord) =>
      filename === row.filename && sizeBytes === row.sizeBytes
    const own = documents.find(({ id }) => id === row.id) ?? documents.find(isSame)
    if (!own) return undefined
    return { id: own.id, estimateId: own.estimateId, isLost: await isLost(files, own) }
  }
