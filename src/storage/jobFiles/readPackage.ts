import type { FileEntry } from '@zip.js/zip.js'
import { isRecord } from '../../engine/values'
import { MAX_JOB_FILE_SIZE } from '../../host/jobFileMagic'
import { hasTooManyPixels } from '../../host/photos/imageSize'
import type { Fields } from '../../records/sanitizing/fieldCleaning'
import { base64ToByteArray } from '../../utils/base64'
import { safeJsonParse } from '../../utils/json'
import {
  matchPhotoFiles,
  type PackedPhoto,
  PHOTO_INDEX_PATH,
  readPackedPhoto,
} from './packagePhotos'
import { MANIFEST_PATH } from './writePackage'

const MAX_JSON_SIZE = 20 * 1024 * 1024

export const TOO_LARGE = 'TOO_LARGE'

type Bytes = Uint8Array<ArrayBuffer>

/** `oversized` ones were left out: no device could show them. */
type PackedPhotos = { photos: PackedPhoto[]; oversized: number }

export type JobFilePackage = {
  manifest: Fields
  has: (path: string) => boolean
  /** Throws where it is missing. */
  readRecord: (path: string) => Promise<unknown>
  /** Those that are pictures, whatever the file announces. */
  readPhotos: () => Promise<PackedPhotos>
  /** As many as the file announces. */
  countPhotos: () => Promise<number>
}

async function listFiles(zip: Bytes) {
  const { Uint8ArrayReader, ZipReader } = await import('@zip.js/zip.js')
  const entries = await new ZipReader(new Uint8ArrayReader(zip)).getEntries()
  const files = entries.filter((entry): entry is FileEntry => !entry.directory)
  const size = files.reduce((sum, { uncompressedSize }) => sum + uncompressedSize, 0)
  // By the sizes that the archive names: a small file can unpack to more than the device has.
  if (size > MAX_JOB_FILE_SIZE) throw new Error(TOO_LARGE)
  return files
}

async function unpack(file: FileEntry): Promise<Bytes> {
  const { Uint8ArrayWriter } = await import('@zip.js/zip.js')
  return file.getData(new Uint8ArrayWriter(), { checkSignature: true, useWebWorkers: false })
}

/** As browsers read it, who decode what is escaped and stop at a "#". */
function readInlineImage(text: string) {
  const [, content = ''] = /^\s*data:image\/[^,]*,([^#]*)/i.exec(text) ?? []
  try {
    return base64ToByteArray(decodeURIComponent(content))
  } catch {
    return new Uint8Array()
  }
}

/** Logos and signatures stand in the records themselves. */
function hasOversizedImage(value: unknown): boolean {
  if (typeof value === 'string') return hasTooManyPixels(readInlineImage(value))
  return value instanceof Object && Object.values(value).some(hasOversizedImage)
}

async function readJson(files: readonly FileEntry[], path: string) {
  const file = files.find(({ filename }) => filename === path)
  if (!file) throw new Error(`Invalid .zvx file: missing ${path}`)
  if (file.uncompressedSize > MAX_JSON_SIZE) throw new Error(TOO_LARGE)
  const content = safeJsonParse(new TextDecoder().decode(await unpack(file)))
  if (hasOversizedImage(content)) throw new Error(TOO_LARGE)
  return content
}

async function readPhotoIndex(files: readonly FileEntry[]): Promise<unknown[]> {
  const isThere = files.some(({ filename }) => filename === PHOTO_INDEX_PATH)
  const index = isThere ? await readJson(files, PHOTO_INDEX_PATH) : []
  return Array.isArray(index) ? index : []
}

async function readPhotos(files: readonly FileEntry[]): Promise<PackedPhotos> {
  const paths = files.map(({ filename }) => filename)
  const photos: PackedPhoto[] = []
  let oversized = 0
  for (const { entry, path } of matchPhotoFiles(await readPhotoIndex(files), paths)) {
    const file = files.find(({ filename }) => filename === path)
    const content = file && (await unpack(file))
    if (!content) continue
    if (hasTooManyPixels(content)) {
      oversized += 1
      continue
    }
    const photo = readPackedPhoto(entry, content)
    if (photo) photos.push(photo)
  }
  return { photos, oversized }
}

/** The package of a job file. Throws for anything else, and where its content is not as it was written. */
export async function readPackage(zip: Bytes): Promise<JobFilePackage> {
  const files = await listFiles(zip)
  const manifest = await readJson(files, MANIFEST_PATH)
  if (!isRecord(manifest)) throw new Error('Invalid manifest format')
  return {
    manifest,
    has: (path) => files.some(({ filename }) => filename === path),
    readRecord: (path) => readJson(files, path),
    readPhotos: () => readPhotos(files),
    countPhotos: async () => (await readPhotoIndex(files)).length,
  }
}
