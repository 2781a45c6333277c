/*
 * Binds the general functions for rows attached to a job to the documents table, so that reading,
 * storing, replacing and deleting work on it by document id or by job id. Only the count by job
 * goes to the index itself.
 */
import type { DocumentRecord } from '../../records/types/document'
import { db } from '../database'
import {
  changeAttachedRows,
  deleteAttachedRow,
  putAttachedRow,
  readAttachedRows,
  replaceAttachedRows,
} from './attachedRows'
import { softRead } from './softRead'

/** Throws when they can't be read: a job must not look as if it had none. */
export const getDocumentsForEstimate = (jobId: string) => readAttachedRows(db.documents, jobId)

export const getAllDocuments = () => softRead(() => db.documents.toArray(), [])

/** By job. Reads no document: their files are large. */
export async function countDocuments() {
  // A job without documents has no entry, so callers have to take a missing one as 0.
  const counts = new Map<string, number>()
  // The index gives one key per document, repeats included: keys a, a, b become a: 2, b: 1.
  for (const jobId of (await db.documents.orderBy('estimateId').keys()) as string[]) {
    counts.set(jobId, (counts.get(jobId) ?? 0) + 1)
  }
  return counts
}

export const saveDocument = (document: DocumentRecord) => putAttachedRow(db.documents, document)

export async function bulkSaveDocuments(documents: readonly DocumentRecord[]) {
  for (const document of documents) await saveDocument(document)
}

export const deleteDocument = (id: string) => deleteAttachedRow(db.documents, id)

export const deleteAllDocumentsForEstimate = (jobId: string) =>
  replaceAttachedRows(db.documents, jobId, [])

export const replaceDocumentsForEstimate = (jobId: string, documents: readonly DocumentRecord[]) =>
  replaceAttachedRows(db.documents, jobId, documents)

export const changeDocumentsOfEstimate = (
  jobId: string,
  before: readonly DocumentRecord[],
  now: readonly DocumentRecord[],
) => changeAttachedRows(db.documents, jobId, before, now)
