/*
 * Builds a ZIP archive piece by piece as a list of blobs. An entry is begun, given its bytes and
 * ended; only its end adds it to the archive, and finish appends the list of all entries.
 */
import { crc32 } from '../../utils/crc32'
import { type ZipEntry, zipHeader, zipList } from '../../utils/zipFormat'

type Bytes = Uint8Array<ArrayBuffer>

/** They take long to pack and get no smaller. */
const PACKED_ALREADY = /\.(jpe?g|png|webp|heic|pdf|zip|docx|xlsx)$/i

const pack = (content: Blob) =>
  new Response(content.stream().pipeThrough(new CompressionStream('deflate-raw'))).blob()

/** A ZIP archive made of blobs, which the browser keeps outside of the memory of the page. */
export function createBlobZip() {
  const writtenAt = new Date()
  const entries: ZipEntry[] = []
  const parts: (Blob | Bytes)[] = []
  let size = 0

  return {
    size: () => size,
    begin(path: string) {
      const pieces: Blob[] = []
      let crc = 0
      return {
        append(bytes: Bytes) {
          // Carried on from piece to piece, over the bytes before packing.
          crc = crc32(bytes, crc)
          pieces.push(new Blob([bytes]))
        },
        async end() {
          const content = new Blob(pieces)
          const isStored = PACKED_ALREADY.test(path)
          const packed = isStored ? content : await pack(content)
          const name = new TextEncoder().encode(path)
          const sizes = { size: content.size, packedSize: packed.size }
          // From here to the new size nothing is awaited, so entries that are packed at the same
          // time still get correct offsets. A header of 40 bytes and 100 packed bytes move the
          // next offset from 0 to 140.
          const entry: ZipEntry = { name, isStored, offset: size, crc, ...sizes }
          const header = zipHeader(entry, writtenAt)
          entries.push(entry)
          parts.push(header, packed)
          size += header.length + packed.size
        },
      }
    },
    finish: () =>
      new Blob([...parts, zipList(entries, size, writtenAt)], { type: 'application/zip' }),
  }
}
