import type { Table } from 'dexie'
import { groupBy } from '../../engine/groupBy'
import { listDocumentPlaces } from '../../host/jobFolders/documentPlaces'
import { dataUrlToBlobLocal } from '../../host/photos/imageBytes'
import type { DocumentRecord } from '../../records/types/document'
import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../../storage/database'
import { iterateAllRows } from '../../storage/repository/iterateAllRows'
import { RESTORE_PREFIX } from '../../storage/repository/restorePrefix'
import { wait } from '../../utils/wait'
import {
  DOCUMENT_INDEX_PATH,
  documentPrefix,
  entryName,
  PHOTO_INDEX_PATH,
  photoPrefix,
} from '../archivePaths'
import type { BackupArchiveSink } from '../archiveSink'
import { writeRows } from './writeRows'

type Attached = { id: string; estimateId?: string; sortOrder?: number }

/** All at once would fill the memory. */
const ROWS_AT_ONCE = 10

/** Rows without a job belong to entries that nobody has saved, or to a restore that is under way. */
const isOfJob = <Row extends Attached>(row: Row): row is Row & { estimateId: string } =>
  Boolean(row.estimateId) && !row.estimateId?.startsWith(RESTORE_PREFIX)

const warn = (failure: unknown) => console.warn('[backup] an attached file is damaged', failure)

/** Null for a damaged row, which costs no more than itself. */
const readRow = <Row>(table: Table<Row, string>, id: string) =>
  table.get(id).catch((failure) => {
    warn(failure)
    return null
  })

type Watcher = {
  /** Hears of each photo that is looked at before any is written. */
  onRead: () => void
  /** Of rows that are not even listed. */
  onUnreadable: (count: number, failure: unknown) => void
}

type Written = {
  /** Of which the archive holds no bytes. */
  missing: number
}

/** Browsers can lose what a blob in the database names. */
const bytesOf = (blob: Blob) =>
  blob.arrayBuffer().then(
    (buffer) => new Uint8Array(buffer),
    (failure) => {
      warn(failure)
      return null
    },
  )

/** Files of the work folder that are asked for together; the host copies them by itself. */
const COPIED_AT_ONCE = 100

/** Gives the rows without bytes. Before and after a file that the page hands over itself, it settles. */
function listMissing<Row>() {
  let underWay: Promise<Row[]>[] = []
  const missing: Row[] = []
  async function settle() {
    const lists = await Promise.all(underWay)
    underWay = []
    missing.push(...lists.flat())
    return missing
  }
  return {
    async add(row: Row, write: () => Promise<boolean>) {
      underWay.push(write().then((isWritten) => (isWritten ? [] : [row])))
      if (underWay.length >= COPIED_AT_ONCE) await settle()
    },
    settle,
  }
}

/** False when its bytes are nowhere. */
async function writeFile(
  sink: BackupArchiveSink,
  path: string,
  own: Blob | null | undefined,
  inFolder: string | undefined,
) {
  const bytes = own && (await bytesOf(own))
  if (bytes) {
    await sink.addBinary(path, bytes)
    return true
  }
  return Boolean(inFolder) && !(await sink.addPhotoFromVault(path, inFolder ?? '')).missing
}

type PhotoRow = Omit<PhotoRecord, 'compressedDataUrl' | 'relativePath'> & {
  estimateId: string
  sortOrder: number
}

/** Of photos whose picture doesn't stand in the database, by their ids. */
type FolderPaths = Map<string, string>

/** Without the picture, and numbered anew: by its number it is found again, and older lists give one twice. */
async function listPhotos({ onRead, onUnreadable }: Watcher) {
  const rows: Omit<PhotoRow, 'sortOrder'>[] = []
  const folderPaths: FolderPaths = new Map()
  const stored = iterateAllRows(db.photos, { pageSize: ROWS_AT_ONCE, onUnreadable })
  for await (const photo of stored) {
    const { compressedDataUrl, relativePath, ...row } = photo
    if (isOfJob(row)) rows.push(row)
    if (relativePath && !compressedDataUrl) folderPaths.set(row.id, relativePath)
    onRead()
  }
  const photos = [...groupBy(rows, ({ estimateId }) => estimateId).values()].flatMap((photos) =>
    photos
      .sort((a: Attached, b: Attached) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0))
      .map((photo, sortOrder): PhotoRow => ({ ...photo, sortOrder })),
  )
  return { photos, folderPaths }
}

/** In the order that older readers know, with whatever else is known of the photo behind it. */
const describePhoto = ({
  id,
  estimateId,
  sortOrder,
  caption,
  originalFilename,
  addedAt,
  contentHash,
  ...rest
}: PhotoRow) => ({
  ...{ id, estimateId, sortOrder, caption, originalFilename, addedAt, contentHash },
  ...rest,
})

const pathOf = ({ estimateId, sortOrder, caption, originalFilename }: PhotoRow) =>
  `${photoPrefix(estimateId, sortOrder)}${entryName(caption || originalFilename || 'photo')}.jpg`

/**
 * As the database has it by now. One that was deleted meanwhile is not missing, and one that still lies
 * where it was looked for before is.
 */
async function writeNewest(sink: BackupArchiveSink, row: PhotoRow, triedPath?: string) {
  const photo = await readRow(db.photos, row.id)
  if (!photo) return photo === undefined
  const own = photo.compressedDataUrl ? dataUrlToBlobLocal(photo.compressedDataUrl) : null
  const folderPath = photo.relativePath === triedPath ? undefined : photo.relativePath
  return writeFile(sink, pathOf(row), own, folderPath)
}

/** The folder of a job moves before its photos say so. */
const MOVED_WITHIN_MS = 1_000

/** Only whole backups hold the pictures; the others tell which photos a job has. */
export async function writePhotos(
  sink: BackupArchiveSink,
  { isWhole, ...watcher }: Watcher & { isWhole: boolean },
): Promise<Written> {
  const { photos, folderPaths } = await listPhotos(watcher)
  await writeRows(sink, PHOTO_INDEX_PATH, photos.map(describePhoto))
  if (!isWhole) return { missing: 0 }
  const { add, settle } = listMissing<PhotoRow>()
  for (const row of photos) {
    const folderPath = folderPaths.get(row.id)
    if (folderPath) {
      await add(row, () => writeFile(sink, pathOf(row), null, folderPath))
    } else {
      await settle()
      await add(row, () => writeNewest(sink, row))
      await settle()
    }
  }
  const left = [...(await settle())]
  if (left.length > 0) await wait(MOVED_WITHIN_MS)
  let missing = 0
  for (const row of left) {
    if (!(await writeNewest(sink, row, folderPaths.get(row.id)))) missing += 1
  }
  return { missing }
}

type DocumentRow = Omit<DocumentRecord, 'blob'> & { estimateId: string }

const documentPathOf = ({ id, estimateId, filename, originalFilename }: DocumentRow) =>
  documentPrefix(estimateId, id) + entryName(filename || originalFilename || 'document')

async function writeDocument(
  sink: BackupArchiveSink,
  row: DocumentRow,
  document: DocumentRecord | null,
) {
  const path = documentPathOf(row)
  if (document?.blob) return writeFile(sink, path, document.blob, undefined)
  for (const place of await listDocumentPlaces(document ?? row)) {
    if (await writeFile(sink, path, null, place)) return true
  }
  return false
}

/**
 * Attached documents whose bytes stand only here go into every backup that names them; those in the
 * work folder only into one that has to outlive it.
 */
export async function writeDocuments(
  sink: BackupArchiveSink,
  { isWhole, onUnreadable }: { isWhole: boolean } & Pick<Watcher, 'onUnreadable'>,
): Promise<Written> {
  const documents: DocumentRow[] = []
  for await (const { blob: _, ...row } of iterateAllRows(db.documents, { onUnreadable })) {
    if (isOfJob(row)) documents.push(row)
  }
  await writeRows(sink, DOCUMENT_INDEX_PATH, documents)
  const { add, settle } = listMissing<DocumentRow>()
  for (const row of documents) {
    const document = await readRow(db.documents, row.id)
    if (document === undefined) continue
    const isHere = Boolean(document?.blob)
    if (document && !isWhole && !isHere) continue
    if (isHere) await settle()
    await add(row, () => writeDocument(sink, row, document))
    if (isHere) await settle()
  }
  const left = [...(await settle())]
  if (left.length > 0) await wait(MOVED_WITHIN_MS)
  let missing = 0
  for (const row of left) {
    const document = await readRow(db.documents, row.id)
    if (document !== undefined && !(await writeDocument(sink, row, document))) missing += 1
  }
  return { missing }
}
