/*
 * Gets the bytes of a stored document, from its row if they are there and otherwise from the job's
 * documents folder.
 */
import { DOCUMENTS_DIR, documentFileNames } from '../../host/jobFolders/attachmentFiles'
import { readFileFromJobFolder } from '../../host/jobFolders/jobFolderFiles'
import { jobFolderOf } from '../../host/jobFolders/jobFolderOf'
import type { DocumentRecord } from '../../records/types/document'
import type { EstimateRecord } from '../../records/types/estimate'

/** Older documents lie in the job's folder alone. Nothing for one that lies nowhere. */
export async function readStoredDocument(job: EstimateRecord, { blob, filename }: DocumentRecord) {
  if (blob) return blob
  const folder = jobFolderOf(job)
  // A document can lie there under more than one name; they are tried in order, and the first file
  // found wins.
  for (const name of documentFileNames(filename)) {
    const file = await readFileFromJobFolder(folder, DOCUMENTS_DIR, name)
    if (file) return file
  }
  return undefined
}
