import type { DocumentRecord } from '../../records/types/document'
import { db } from '../../storage/database'
import { DOCUMENTS_DIR, documentFileNames } from './attachmentFiles'
import { jobFolderPathOf } from './jobFolderOf'

/** Where the file of a document can lie in the work folder. Earlier releases have noted its path. */
export async function listDocumentPlaces({ relativePath, filename, estimateId }: DocumentRecord) {
  const job = estimateId ? await db.estimates.get(estimateId) : undefined
  const folder = job && `${jobFolderPathOf(job)}/${DOCUMENTS_DIR}`
  const places = folder ? documentFileNames(filename).map((name) => `${folder}/${name}`) : []
  return relativePath ? [...new Set([relativePath, ...places])] : places
}
