/*
 * Reads a file from a moving offset and yields chunks cut just after their last line end, so a
 * line begun in one chunk is read again from its start in the next.
 */
import { readVaultPiece } from '../../host/workFolder/vaultFiles'
import { AUDIT_SHARD_READ_CEILING_BYTES } from '../../host/workFolder/workFolderLayout'
import { AUDIT_SHARD_ROLLOVER_BYTES } from '../jsonLines'

const LINE_END = 0x0a

/** A log of any size, in pieces of whole lines. Throws when it can't be read on. */
export async function* readLogPieces(path: string) {
  let from = 0
  async function read(length: number) {
    const bytes = await readVaultPiece(path, from, length)
    if (!bytes) throw new Error('flat read failed')
    return { bytes, isLast: bytes.length < length }
  }
  for (;;) {
    let { bytes, isLast } = await read(AUDIT_SHARD_ROLLOVER_BYTES)
    const isInsideLine = !isLast && !bytes.includes(LINE_END)
    // The offset hasn't moved, so this reads the same stretch again, only further.
    if (isInsideLine) ({ bytes, isLast } = await read(AUDIT_SHARD_READ_CEILING_BYTES))
    if (bytes.length === 0) return
    const piece = isLast ? bytes : bytes.subarray(0, bytes.lastIndexOf(LINE_END) + 1 || undefined)
    yield piece
    from += piece.length
  }
}
