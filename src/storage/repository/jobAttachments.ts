import { db } from '../database'
import { readAttachedRows } from './attachedRows'

/** For the editor, which writes them back: a read that fails must not look like a job without any. */
export async function readAttachments(jobId: string) {
  const [photos, documents] = await Promise.all([
    readAttachedRows(db.photos, jobId),
    readAttachedRows(db.documents, jobId),
  ])
  return { photos, documents }
}
