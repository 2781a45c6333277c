import { type FiledJob, jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { expectedPhotoPath } from '../../host/photos/photoPathHeal'
import type { DocumentRecord } from '../../records/types/document'
import type { PhotoRecord } from '../../records/types/photo'
import type { RecordCopy } from '../../storage/repository/takeOverCopy'

/**
 * The bytes follow the record into its folder, also from the one that the job had before. With them,
 * the file would be as large as all photos.
 */
const photoInFile =
  (folder: string) =>
  ({ compressedDataUrl, ...photo }: PhotoRecord): PhotoRecord =>
    compressedDataUrl || photo.relativePath
      ? { ...photo, relativePath: expectedPhotoPath(photo, folder) }
      : photo

const documentInFile = ({ blob, ...document }: DocumentRecord): DocumentRecord => document

/** The text of a record's file. A job brings along its photos and documents. */
export function writeRecordContent({ photos, documents, photoCount, ...row }: RecordCopy) {
  const content = {
    ...row,
    ...(photos?.length && {
      photos: photos.map(photoInFile(jobFolderPathOf(row as FiledJob))),
      photoCount: photos.length,
    }),
    ...(documents?.length && { documents: documents.map(documentInFile) }),
  }
  return JSON.stringify(content, null, 2)
}
