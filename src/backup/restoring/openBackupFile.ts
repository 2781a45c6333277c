/*
 * Gives a zip archive and a plain JSON file one shape, so that whoever reads a backup need not
 * tell them apart. `openBackupFile` picks the reader. The one for archives keeps the entries by
 * path and serves rows through the stream of `unpack`, or a whole file as bytes, cut straight out
 * of the blob where the entry is stored uncompressed. The one for JSON knows the manifest alone.
 * Contents are read at each call, so damage in them shows only then.
 */
import type { FileEntry } from '@zip.js/zip.js'
import { crc32 } from '../../utils/crc32'
import { type JsonPart, readJsonRows } from '../../utils/readJsonRows'
import { MANIFEST_PATH } from '../archivePaths'
import { isZipBlob } from '../tiers'

export type PickedFile = Blob & { readonly name?: string }

type Bytes = Uint8Array<ArrayBuffer>

/** The files in an archive; a plain JSON file is one with the manifest alone. */
export type BackupFile = {
  isZip: boolean
  paths: readonly string[]
  /** Of some of them, unpacked. */
  sizeOf: (isMeant: (path: string) => boolean) => number
  /** None for a file that isn't there. Throws for one that is damaged. */
  readRows: (path: string) => AsyncGenerator<JsonPart>
  readBytes: (path: string) => Promise<Bytes>
}

/** No photo or document is larger. */
const LARGEST_FILE = 200 * 1024 * 1024

const UNPACKING = { checkSignature: true, useWebWorkers: false }

/** A failure reaches whoever reads, who would wait for ever. */
function unpack(entry: FileEntry) {
  let announced = entry.uncompressedSize
  let end: TransformStreamDefaultController<Bytes>
  const { readable, writable } = new TransformStream<Bytes, Bytes>({
    start(controller) {
      // The constructor calls `start` at once, so `end` is set before `getData` below can fail.
      end = controller
    },
    transform(chunk, controller) {
      // With 100 bytes announced, chunks of 60 and 50 leave 40 and then -10: the second is not
      // passed on, so an entry cannot fill the memory beyond its stated size.
      announced -= chunk.length
      if (announced < 0) throw new Error(`${entry.filename} is longer than it says`)
      controller.enqueue(chunk)
    },
  })
  entry.getData(writable, UNPACKING).catch((failure) => end.error(failure))
  return readable
}

const HEADER_LENGTH = 30
const HEADER_SIGNATURE = 0x04034b50
/** What may stand between a name and the bytes. */
const USUAL_EXTRA = 64

/** Photos lie in the archive as they are: to stream them takes five times as long. */
async function readStored(file: Blob, entry: FileEntry): Promise<Bytes> {
  const { offset, rawFilename, uncompressedSize, signature } = entry
  const read = async (extra: number) => {
    // The first call guesses `extra`, whose true length stands in the header that is only being
    // read. `slice` stops at the end of the file, so asking for too much does no harm.
    const end = offset + HEADER_LENGTH + rawFilename.length + extra + uncompressedSize
    return new Uint8Array(await file.slice(offset, end).arrayBuffer())
  }
  let bytes = await read(USUAL_EXTRA)
  const header = new DataView(bytes.buffer)
  const extra = header.getUint16(28, true)
  // An extra field of 20 fits into the 64 already read; one of 100 would leave the content 36
  // bytes short.
  if (extra > USUAL_EXTRA) bytes = await read(extra)
  const start = HEADER_LENGTH + header.getUint16(26, true) + extra
  const content = bytes.subarray(start, start + uncompressedSize)
  // `subarray` shortens silently where the file was cut off; the checksum then tells.
  const isWhole = header.getUint32(0, true) === HEADER_SIGNATURE && crc32(content) === signature
  if (!isWhole) throw new Error(`${entry.filename} is damaged`)
  return content
}

const isStored = ({ compressionMethod, encrypted }: FileEntry) =>
  compressionMethod === 0 && !encrypted

async function openArchive(file: Blob): Promise<BackupFile> {
  const { BlobReader, ZipReader } = await import('@zip.js/zip.js')
  const entries = await new ZipReader(new BlobReader(file)).getEntries()
  const files = new Map(
    entries
      .filter((entry): entry is FileEntry => !entry.directory)
      .map((entry) => [entry.filename, entry]),
  )
  return {
    isZip: true,
    paths: [...files.keys()],
    sizeOf: (isMeant) =>
      [...files].reduce(
        (sum, [path, { uncompressedSize }]) => sum + (isMeant(path) ? uncompressedSize : 0),
        0,
      ),
    async *readRows(path) {
      const entry = files.get(path)
      if (entry) yield* readJsonRows(unpack(entry))
    },
    async readBytes(path) {
      const entry = files.get(path)
      if (!entry) throw new Error(`${path} is missing`)
      // Checked before either way of reading takes memory for the content.
      if (entry.uncompressedSize > LARGEST_FILE) throw new Error(`${path} is too large`)
      if (isStored(entry)) return readStored(file, entry)
      return new Uint8Array(await new Response(unpack(entry)).arrayBuffer())
    },
  }
}

const openJson = (file: Blob): BackupFile => ({
  isZip: false,
  paths: [MANIFEST_PATH],
  sizeOf: () => file.size,
  async *readRows(path) {
    if (path === MANIFEST_PATH) yield* readJsonRows(file.stream())
  },
  async readBytes(path) {
    throw new Error(`${path} is missing`)
  },
})

export const openBackupFile = async (file: PickedFile) =>
  file.name?.endsWith('.zip') || (await isZipBlob(file)) ? openArchive(file) : openJson(file)
