import type { PhotoRecord } from '../../records/types/photo'
import { sanitizePathSegment, withoutForbiddenSigns } from '../workFolder/pathSegments'
import type { VaultDirEntry } from '../workFolder/vaultFs'
import { baseNameOf, photoFileNameFromId } from '../workFolder/vaultPaths'

/** The files of a job's photos and documents: their folders, names and numbers. */

export const PHOTOS_DIR = 'Fotos'
export const DOCUMENTS_DIR = 'Dokumente'
export const ATTACHMENT_DIRS = [PHOTOS_DIR, DOCUMENTS_DIR] as const
export type AttachmentDir = (typeof ATTACHMENT_DIRS)[number]

export const isJpegFileName = (name: string) => /^[\w.-]*\.jpe?g$/i.test(name)

/** The name under which a document can be written and read back ("Offerte..pdf" could not). */
export function sanitizeDocumentFileName(filename: string | undefined) {
  const name = sanitizePathSegment(filename)
  return name === '' || name === '.' ? 'dokument.pdf' : name
}

/** The names that the file of a document can have: earlier releases left dots in a row. */
export function documentFileNames(filename: string | undefined) {
  const earlier = withoutForbiddenSigns(filename ?? '')
    .replace(/\s{2,}/g, ' ')
    .trim()
  return [sanitizeDocumentFileName(filename), ...(earlier.includes('..') ? [earlier] : [])]
}

/** The names that the file of a photo can have. */
export const photoFileNames = ({ id, relativePath }: Partial<PhotoRecord>) => [
  ...(id ? [photoFileNameFromId({ id })] : []),
  ...(relativePath ? [baseNameOf(relativePath)] : []),
]

/** Files directly in the folder of that name beside the record file. */
export function countFilesInSiblingFolder(
  listing: readonly VaultDirEntry[],
  recordPath: string,
  folderName: string,
  isCounted: (name: string) => boolean = () => true,
) {
  const folder = `${recordPath.slice(0, recordPath.lastIndexOf('/') + 1)}${folderName}/`
  return listing.filter(({ isFile, relativePath }) => {
    const name = baseNameOf(relativePath)
    return isFile && relativePath === folder + name && isCounted(name)
  }).length
}

export const countPhotoFilesOnDisk = (listing: readonly VaultDirEntry[], recordPath: string) =>
  countFilesInSiblingFolder(listing, recordPath, PHOTOS_DIR, isJpegFileName)

/** A record file that names fewer photos than the job has must not replace the list of them. */
export const isInlinePhotoListShort = (
  listed: number,
  declared: number | undefined,
  onDisk: number,
) => listed < (declared ?? onDisk)

export const isInlineDocumentListShort = (listed: number, onDisk: number) => listed < onDisk

export type PhotoByteSource =
  | { kind: 'inline-bytes'; dataUrl: string }
  | { kind: 'skip-in-place' }
  | { kind: 'read-from-disk'; sourcePath: string }
  | { kind: 'no-bytes' }

/** Where the bytes of a photo come from that is to lie at the target. */
export function planPhotoByteSource(
  { compressedDataUrl, relativePath }: Pick<PhotoRecord, 'compressedDataUrl' | 'relativePath'>,
  target: string,
): PhotoByteSource {
  if (compressedDataUrl) return { kind: 'inline-bytes', dataUrl: compressedDataUrl }
  if (!relativePath) return { kind: 'no-bytes' }
  if (relativePath === target) return { kind: 'skip-in-place' }
  return { kind: 'read-from-disk', sourcePath: relativePath }
}

/** Takes over the paths that changed; the other records, and a list without any, stay as they are. */
export function applyRelativePathUpdates<Row extends { id?: string; relativePath?: string }>(
  rows: Row[],
  updates: readonly { id?: string; relativePath?: string }[],
): Row[] {
  const paths = new Map(updates.map(({ id, relativePath }) => [id, relativePath]))
  const updated = rows.map((row) => {
    const relativePath = row.id && paths.get(row.id)
    return relativePath && relativePath !== row.relativePath ? { ...row, relativePath } : row
  })
  return updated.some((row, index) => row !== rows[index]) ? updated : rows
}
