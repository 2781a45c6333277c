import type { DocumentRecord } from '../../data/records/document'
import type { PhotoRecord } from '../../data/records/photo'
import type { RecordCopy } from '../../data/repository/takeOverCopy'

/** The bytes lie in the job's folder once there is a path. */
const photoInFile = ({ compressedDataUrl, ...photo }: PhotoRecord): PhotoRecord =>
  photo.relativePath || !compressedDataUrl ? photo : { ...photo, compressedDataUrl }

const documentInFile = ({ blob, ...document }: DocumentRecord): DocumentRecord => document

/** The text of a record's file. A job brings along its photos and documents. */
export function writeRecordContent({ photos, documents, photoCount, ...row }: RecordCopy) {
  const content = {
    ...row,
    ...(photos?.length && { photos: photos.map(photoInFile), photoCount: photos.length }),
    ...(documents?.length && { documents: documents.map(documentInFile) }),
  }
  return JSON.stringify(content, null, 2)
}
