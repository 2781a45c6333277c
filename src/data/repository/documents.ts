import { db } from '../database'
import type { DocumentRecord } from '../records/document'
import { changeAttachedRows, listAttachedRows, replaceAttachedRows } from './attachedRows'
import { softRead } from './softRead'

/** Empty also when the read fails: never replace a job's documents by what this gave. */
export const getDocumentsForEstimate = (jobId: string) => listAttachedRows(db.documents, jobId)

export const getAllDocuments = () => softRead(() => db.documents.toArray(), [])

export async function saveDocument(document: DocumentRecord) {
  await db.documents.put(document)
}

export async function bulkSaveDocuments(documents: readonly DocumentRecord[]) {
  await db.documents.bulkPut(documents)
}

export const deleteDocument = (id: string) => db.documents.delete(id)

export async function deleteAllDocumentsForEstimate(jobId: string) {
  await db.documents.where('estimateId').equals(jobId).delete()
}

export const replaceDocumentsForEstimate = (jobId: string, documents: readonly DocumentRecord[]) =>
  replaceAttachedRows(db.documents, jobId, documents)

export const changeDocumentsOfEstimate = (
  jobId: string,
  before: readonly DocumentRecord[],
  now: readonly DocumentRecord[],
) => changeAttachedRows(db.documents, jobId, before, now)
