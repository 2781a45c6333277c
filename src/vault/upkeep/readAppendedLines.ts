import { readVaultPiece } from '../../host/workFolder/vaultFiles'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { AUDIT_SHARD_READ_CEILING_BYTES } from '../../host/workFolder/workFolderLayout'
import { type JsonlLine, parseJsonlLines } from '../jsonLines'

/** How far this device has read a log. */
export type ReadMark = {
  /** Bytes up to the end of a line. */
  read: number
  /** The last of these bytes: others stand there once somebody has written the file anew. */
  tail: Uint8Array
  /** How large the file was when it was read to its end. */
  size?: number
  /** When it was changed last, as it was listed then. */
  mtimeMs?: number
}

/** Small enough to be taken apart between two keystrokes. */
const PIECE_BYTES = 256 * 1024

/** Enough to hold what two lines never share. */
const TAIL_BYTES = 256
const LINE_END = 0x0a

const START: ReadMark = { read: 0, tail: new Uint8Array() }

const beginsWith = (bytes: Uint8Array, start: Uint8Array) =>
  bytes.length >= start.length && start.every((byte, index) => bytes[index] === byte)

const parse = (bytes: Uint8Array) => parseJsonlLines(new TextDecoder().decode(bytes))

/** Where the whole lines end. The last one of a file may lack its end. */
function endOfLines(bytes: Uint8Array, isLast: boolean) {
  const end = bytes.lastIndexOf(LINE_END) + 1
  const isWhole = isLast && parse(bytes.subarray(end)).some(({ row }) => row)
  return isWhole ? bytes.length : end
}

/** The client of a cloud can replace a log by that of another device, of the same length. */
export const isReadToEnd = ({ size, mtimeMs }: VaultDirEntry, mark: ReadMark | undefined) =>
  mark?.size === size && mark.mtimeMs === mtimeMs

/**
 * Whoever archives old lines takes them out, and nothing else: then the file is smaller, and still ends as
 * before. In a larger one the lines of another device stand before ours.
 */
async function endsAsBefore(
  { relativePath, size }: VaultDirEntry,
  { tail, size: before }: ReadMark,
) {
  if (before === undefined || size >= before || size < tail.length) return false
  const end = await readVaultPiece(relativePath, size - tail.length, tail.length + 1)
  return end?.length === tail.length && beginsWith(end, tail)
}

/**
 * The lines behind the mark, piece by piece, each with the mark to keep once its lines are stored.
 * Throws when the file can't be read.
 */
export async function* readAppendedLines(
  file: VaultDirEntry,
  mark = START,
): AsyncGenerator<{ lines: JsonlLine[]; bytes: number; mark: ReadMark; isAnew: boolean }> {
  const { relativePath, size, mtimeMs } = file
  let { read, tail } = mark
  /** What was read before no longer stands there. */
  let isAnew = false
  let length = PIECE_BYTES
  for (;;) {
    const asked = Math.min(tail.length + length, AUDIT_SHARD_READ_CEILING_BYTES)
    const piece = await readVaultPiece(relativePath, read - tail.length, asked)
    if (!piece) throw new Error(`read-failed: ${relativePath}`)
    if (!beginsWith(piece, tail)) {
      if (!isAnew && (await endsAsBefore(file, mark))) {
        yield { lines: [], bytes: 0, mark: { read: size, tail, size, mtimeMs }, isAnew }
        return
      }
      ;({ read, tail } = START)
      isAnew = true
      continue
    }
    const added = piece.subarray(tail.length)
    const isLast = piece.length < asked
    let end = endOfLines(added, isLast)
    if (end === 0 && !isLast) {
      if (length < AUDIT_SHARD_READ_CEILING_BYTES) {
        length = Math.min(length * 4, AUDIT_SHARD_READ_CEILING_BYTES)
        continue
      }
      // No line of ours is as long. What is left of it will be no JSON.
      end = added.length
    }
    read += end
    tail = piece.slice(0, tail.length + end).slice(-TAIL_BYTES)
    const wholeSize = Math.max(size, read + added.length - end)
    const next = { read, tail, ...(isLast && { size: wholeSize, mtimeMs }) }
    yield { lines: parse(added.subarray(0, end)), bytes: piece.length, mark: next, isAnew }
    if (isLast) return
    length = PIECE_BYTES
  }
}
