import { groupBy } from '../../engine/groupBy'
import { fitDocumentRow, fitPhotoRow } from '../../records/sanitizing/attachmentShapes'
import type { DocumentRecord } from '../../records/types/document'
import type { PhotoRecord } from '../../records/types/photo'
import { DOCUMENT_INDEX_PATH, documentPrefix, PHOTO_INDEX_PATH, photoPrefix } from '../archivePaths'
import type { BackupFile } from './openBackupFile'

type Bytes = Uint8Array<ArrayBuffer>

/** A row of the file with its bytes, which are read when they are wanted. */
export type FiledRow<Row> = {
  row: Row & { estimateId: string }
  /** Missing where the file holds none. */
  read?: () => Promise<Bytes>
}

/** Everything up to the first underscore of the name. */
const prefixOf = (path: string) => {
  const end = path.indexOf('_', path.lastIndexOf('/'))
  return end < 0 ? '' : path.slice(0, end + 1)
}

async function readIndex<Row>(
  file: BackupFile,
  path: string,
  toRow: (value: unknown) => Row | undefined,
) {
  const rows: Row[] = []
  for await (const { isRow, value } of file.readRows(path)) {
    const row = isRow ? toRow(value) : undefined
    if (row) rows.push(row)
  }
  return rows
}

export const isPhotoPath = (path: string) => path.startsWith('photos/') && path.endsWith('.jpg')

/** Earlier releases gave two photos one number: then each gets the next picture under it. */
export async function readPhotoIndex(file: BackupFile): Promise<FiledRow<PhotoRecord>[]> {
  const paths = groupBy(file.paths.filter(isPhotoPath), prefixOf)
  return (await readIndex(file, PHOTO_INDEX_PATH, fitPhotoRow)).map((row) => {
    const path = paths.get(photoPrefix(row.estimateId, row.sortOrder ?? 0))?.shift()
    return path === undefined ? { row } : { row, read: () => file.readBytes(path) }
  })
}

/** Earlier releases lost what is attached; of the work folder's documents the rows alone help. */
export async function readDocumentIndex(file: BackupFile): Promise<FiledRow<DocumentRecord>[]> {
  const folderOf = (path: string) => path.slice(0, path.lastIndexOf('/'))
  const paths = groupBy(
    file.paths.filter((path) => path.startsWith('documents/')),
    folderOf,
  )
  return (await readIndex(file, DOCUMENT_INDEX_PATH, fitDocumentRow)).map((row) => {
    const prefix = documentPrefix(row.estimateId, row.id)
    const path = paths.get(folderOf(prefix))?.find((listed) => listed.startsWith(prefix))
    return path === undefined ? { row } : { row, read: () => file.readBytes(path) }
  })
}
