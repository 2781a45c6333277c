import type { FileHandle } from 'node:fs/promises'
import { PassThrough } from 'node:stream'
import { pipeline } from 'node:stream/promises'
import { promisify } from 'node:util'
import { constants, crc32, createInflateRaw, deflateRaw } from 'node:zlib'
import { type ZipEntry, zipHeader, zipList } from '../../src/utils/zipFormat'

const deflate = promisify(deflateRaw)

const PIECE = 1024 * 1024

const damaged = () => new Error('Die geschriebene Datei ist nicht lesbar')

/** They take long to pack and get no smaller. */
const PACKED_ALREADY = /\.(jpe?g|png|webp|heic|pdf|zip|docx|xlsx|zvx|zelvano)$/i

/**
 * Writes a ZIP archive as its entries come, each in any number of pieces. Only their names are kept
 * in memory.
 */
export function createZipWriter(file: FileHandle) {
  const entries = new Map<string, ZipEntry>()
  const writtenAt = new Date()
  let position = 0

  async function write(bytes: Uint8Array, place: number) {
    for (let done = 0; done < bytes.length; ) {
      const { bytesWritten } = await file.write(bytes, done, bytes.length - done, place + done)
      done += bytesWritten
    }
  }

  return {
    has: (path: string) => entries.has(path),
    paths: () => [...entries.keys()],
    /** An entry that is not ended was never there. */
    begin(path: string) {
      const offset = position
      const isStored = PACKED_ALREADY.test(path)
      const name = Buffer.from(path)
      const entry: ZipEntry = { name, isStored, offset, crc: 0, size: 0, packedSize: 0 }
      const start = offset + zipHeader(entry, writtenAt).length
      return {
        path,
        async append(bytes: Uint8Array, isLast = false) {
          // What is flushed ends on a whole byte, so that each piece can be packed for itself.
          const finishFlush = isLast ? constants.Z_FINISH : constants.Z_SYNC_FLUSH
          const packed = isStored ? bytes : await deflate(bytes, { finishFlush })
          await write(packed, start + entry.packedSize)
          // Of nothing it would be 0, whatever came before.
          if (bytes.length > 0) entry.crc = crc32(bytes, entry.crc)
          entry.size += bytes.length
          entry.packedSize += packed.length
        },
        async end() {
          await write(zipHeader(entry, writtenAt), offset)
          entries.set(path, entry)
          position = start + entry.packedSize
        },
      }
    },
    /** Answers the size of the file once it is safely on the disk. */
    async finish() {
      const list = zipList([...entries.values()], position, writtenAt)
      await write(list, position)
      const size = position + list.length
      await file.truncate(size)
      await file.sync()
      const { buffer } = await file.read(Buffer.alloc(list.length), 0, list.length, position)
      if (!buffer.equals(list)) throw damaged()
      return size
    },
    /** Unpacks an entry from the disk: it must be what was written. */
    async check(path: string) {
      const entry = entries.get(path)
      if (!entry) throw damaged()
      const start = entry.offset + zipHeader(entry, writtenAt).length
      const end = start + entry.packedSize - 1
      const packed = file.createReadStream({ start, end, autoClose: false, highWaterMark: PIECE })
      let crc = 0
      const unpack = entry.isStored ? new PassThrough() : createInflateRaw({ chunkSize: PIECE })
      await pipeline(packed, unpack, async (pieces) => {
        for await (const piece of pieces) crc = crc32(piece, crc)
      })
      if (crc !== entry.crc) throw damaged()
    },
  }
}

export type OpenEntry = ReturnType<ReturnType<typeof createZipWriter>['begin']>
