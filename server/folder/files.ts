/*
 * Reads, writes and appends to files below a root, after `resolveInside` has turned the relative
 * path of a request into the real one. Whole reads and writes answer with a tag made from the
 * bytes; a later write can hand it back as `ifMatch`, and is refused when the file on the disk has
 * another by then. Pieces and appends carry no tag. Writing and appending lock the same resolved
 * path, so they take turns; reading takes no lock.
 */
import { createHash } from 'node:crypto'
import type { Stats } from 'node:fs'
import { mkdir, open, readFile, stat } from 'node:fs/promises'
import { dirname } from 'node:path'
import { Refusal } from '../../src/host/refusal'
import { endsInsideLine, withLineEnd } from '../../src/host/workFolder/vaultContent'
import type { VaultEncoding } from '../../src/host/workFolder/vaultFs'
import { withKeyedLock } from '../../src/utils/keyedLock'
import { hasCode } from '../hasCode'
import { resolveInside } from './resolveInside'
import type { VaultRequest } from './vaultRequest'
import { writeAtomically } from './writeAtomically'

/** The same tag as on the other hosts; the machine's own digest is several times as fast. */
const entityTag = (bytes: Uint8Array) =>
  `sha256:${createHash('sha256').update(bytes).digest('hex')}`

const decodeContent = (content: string, encoding: VaultEncoding) =>
  Buffer.from(content, encoding === 'text' ? 'utf8' : 'base64')

/**
 * In bytes. A request can lower it for its piece, not raise it.
 */
const LONGEST_PIECE = 16 * 1024 * 1024

/** A pipe would be read for ever. */
function refuseSpecialFile(entry: Stats) {
  // Folders pass here; reading one then fails with an error of its own, not as a missing file.
  if (!entry.isFile() && !entry.isDirectory()) throw new Refusal(400, 'Keine gewöhnliche Datei')
}

/** Null only when there is surely no file; every other failure is passed on. */
export async function readIfPresent(path: string) {
  try {
    refuseSpecialFile(await stat(path))
    return await readFile(path)
  } catch (error) {
    if (hasCode(error, 'ENOENT', 'ENOTDIR')) return null
    throw error
  }
}

async function checkSize(path: string, limit: number) {
  // A failed look counts as 0 bytes, so that the read that follows tells the real reason, such as
  // 404.
  const size = await stat(path).then(
    (entry) => entry.size,
    () => 0,
  )
  if (size > limit) throw new Refusal(413, 'Datei zu gross', { code: 'ECONTENTTOOLARGE' })
}

async function readPiece(path: string, fromByte: number, longest = LONGEST_PIECE) {
  refuseSpecialFile(await stat(path))
  const file = await open(path)
  try {
    const rest = Math.max(0, (await file.stat()).size - fromByte)
    // Of 40 MiB, a piece from 30 MiB on gets 10 MiB, one from 0 gets 16 MiB, and one from the end
    // or beyond is empty.
    const piece = Buffer.alloc(Math.min(rest, longest, LONGEST_PIECE))
    const { bytesRead } = await file.read(piece, 0, piece.length, fromByte)
    return { base64: piece.toString('base64', 0, bytesRead) }
  } finally {
    await file.close()
  }
}

export async function readVaultFile(
  root: string,
  { relativePath, maxResponseBytes, fromByte }: VaultRequest<'readVaultFile'>,
) {
  const path = await resolveInside(root, relativePath)
  // 0 is a valid start, hence no test for truth. Here `maxResponseBytes` shortens the piece; for a
  // whole file it refuses.
  if (fromByte !== undefined) {
    return readPiece(path, fromByte, maxResponseBytes).catch((error) => {
      throw hasCode(error, 'ENOENT', 'ENOTDIR') ? new Refusal(404, 'Datei nicht gefunden') : error
    })
  }
  if (maxResponseBytes !== undefined) await checkSize(path, maxResponseBytes)
  const bytes = await readIfPresent(path)
  if (!bytes) throw new Refusal(404, 'Datei nicht gefunden')
  return { base64: bytes.toString('base64'), etag: entityTag(bytes) }
}

async function checkConditions(
  path: string,
  { ifMatch, ifNoneMatch }: VaultRequest<'writeVaultFile'>,
) {
  if (!ifMatch && !ifNoneMatch) return
  const present = await readIfPresent(path)
  const conflict = { currentEtag: present && entityTag(present) }
  // An empty file is what a crash leaves of a new one: it must not block its creation for good.
  if (ifNoneMatch && present?.length) {
    throw new Refusal(412, 'If-None-Match: * — Datei existiert bereits', { conflict })
  }
  // A missing file has the tag null, so `ifMatch` fails for it too. With `ifNoneMatch` set,
  // `ifMatch` isn't looked at.
  if (!ifNoneMatch && conflict.currentEtag !== ifMatch) {
    throw new Refusal(412, 'If-Match mismatch', { conflict })
  }
}

export async function writeVaultFile(root: string, request: VaultRequest<'writeVaultFile'>) {
  const path = await resolveInside(root, request.relativePath)
  const bytes = decodeContent(request.content, request.encoding)
  return withKeyedLock(path, async () => {
    await writeAtomically(path, bytes, undefined, () => checkConditions(path, request))
    return { success: true, etag: entityTag(bytes) }
  })
}

export async function appendVaultFile(
  root: string,
  { relativePath, line }: VaultRequest<'appendVaultFile'>,
) {
  const path = await resolveInside(root, relativePath)
  await mkdir(dirname(path), { recursive: true })
  return withKeyedLock(path, async () => {
    const file = await open(path, 'a+')
    try {
      const entry = await file.stat()
      refuseSpecialFile(entry)
      const { size } = entry
      // Of 5 bytes it reads the one at 4; an empty file has none, and `size && 1` makes the length
      // 0.
      const lastByte = await file.read(Buffer.alloc(1), 0, size && 1, Math.max(0, size - 1))
      const separator = endsInsideLine(lastByte.buffer.subarray(0, size && 1)) ? '\n' : ''
      await file.appendFile(separator + withLineEnd(line))
    } finally {
      await file.close()
    }
    return { success: true }
  })
}
