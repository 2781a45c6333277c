import { base64ToByteArray, blobBytesToBase64, bytesToBase64 } from '../../utils/base64'
import { parseJsonOrNull } from '../../utils/json'
import { type HostReply, isSuccess } from '../hostReply'
import { noteVaultWrite } from './heartbeat'
import { clearVaultUnconfiguredLatch, latchIfUnconfigured } from './unconfiguredLatch'
import { getVaultAdapter } from './vaultAdapter'
import type { VaultEncoding } from './vaultFs'

/** Single files of the work folder, by their path below it. None of it throws. */

export type VaultContent = string | Uint8Array | Blob

export async function encodeVaultContent(
  content: VaultContent,
): Promise<{ content: string; encoding: VaultEncoding }> {
  if (typeof content === 'string') return { content, encoding: 'text' }
  const base64 = content instanceof Blob ? await blobBytesToBase64(content) : bytesToBase64(content)
  return { content: base64, encoding: 'binary' }
}

/** More than a status: only what says so itself was done. */
export const isDone = ({ status, body }: HostReply<{ success: boolean }>) =>
  status === 200 && body.success === true

type WriteOptions = {
  /** Unless false, readers never see half a file. */
  atomic?: boolean
}

type Conditions = { ifMatch?: string; ifNoneMatch?: '*' }

async function write(
  relativePath: string,
  content: VaultContent,
  { atomic }: WriteOptions,
  conditions: Conditions = {},
) {
  const vault = getVaultAdapter()
  if (!vault || !relativePath) return null
  const encoded = await encodeVaultContent(content)
  const reply = await vault.writeVaultFile({ relativePath, ...encoded, atomic, ...conditions })
  if (isDone(reply)) {
    clearVaultUnconfiguredLatch()
    noteVaultWrite(relativePath)
  } else latchIfUnconfigured(reply)
  return reply
}

export async function writeVaultRelative(
  path: string,
  content: VaultContent,
  options: WriteOptions = {},
) {
  try {
    const reply = await write(path, content, options)
    return reply !== null && isDone(reply)
  } catch (error) {
    console.warn('[writeVaultRelative] failed:', error)
    return false
  }
}

export type ConditionalWrite =
  | { ok: true; etag: string | null }
  | { ok: false; conflict: true; currentEtag: string | null }
  | { ok: false; conflict: false; error?: string }

/** `createOnly` wins over `ifMatch`. A conflict means that another device was faster. */
export async function writeVaultRelativeWithEtag(
  path: string,
  content: VaultContent,
  options: WriteOptions & { createOnly?: boolean; ifMatch?: string | null } = {},
): Promise<ConditionalWrite> {
  const { createOnly, ifMatch } = options
  const conditions: Conditions = createOnly ? { ifNoneMatch: '*' } : ifMatch ? { ifMatch } : {}
  try {
    const reply = await write(path, content, options, conditions)
    if (!reply) return { ok: false, conflict: false }
    const { status, body } = reply
    if (isDone(reply)) return { ok: true, etag: body.etag ?? null }
    if (status !== 412) return { ok: false, conflict: false, error: body.error }
    return { ok: false, conflict: true, currentEtag: body.conflict?.currentEtag ?? null }
  } catch (error) {
    console.warn('[writeVaultRelativeWithEtag] failed:', error)
    return { ok: false, conflict: false }
  }
}

/** Adds the end of the line. With `multiline` the text holds several. */
export async function appendVaultRelative(
  path: string,
  line: string,
  { multiline }: { multiline?: boolean } = {},
) {
  const vault = getVaultAdapter()
  if (!vault || !path) return false
  try {
    const request = { relativePath: path, line, ...(multiline && { multiline }) }
    const isAppended = isDone(await vault.appendVaultFile(request))
    if (isAppended) noteVaultWrite(path)
    return isAppended
  } catch (error) {
    console.warn('[appendVaultRelative] failed:', error)
    return false
  }
}

type ReadOptions = { maxResponseBytes?: number }

export type VaultRead =
  | { kind: 'ok'; bytes: Uint8Array<ArrayBuffer>; etag: string | null }
  /** Surely not there, or empty. */
  | { kind: 'absent' }
  | { kind: 'error' }

async function read(path: string, { maxResponseBytes }: ReadOptions = {}) {
  const limit = maxResponseBytes ? { maxResponseBytes } : {}
  return (await getVaultAdapter()?.readVaultFile({ relativePath: path, ...limit })) ?? null
}

/** For decisions that would lose data if a failure looked like absence. */
export async function readVaultFileWithEtagResult(
  path: string,
  options?: ReadOptions,
): Promise<VaultRead> {
  if (!path) return { kind: 'error' }
  try {
    const reply = await read(path, options)
    if (reply?.status === 404) return { kind: 'absent' }
    if (!reply || !isSuccess(reply)) return { kind: 'error' }
    const { base64, etag = null } = reply.body
    return base64 ? { kind: 'ok', bytes: base64ToByteArray(base64), etag } : { kind: 'absent' }
  } catch {
    return { kind: 'error' }
  }
}

/** Nothing also when the file is empty or cannot be read, as with the next four. */
export async function readVaultFileWithEtag(path: string, options?: ReadOptions) {
  const result = await readVaultFileWithEtagResult(path, options)
  return result.kind === 'ok' ? { bytes: result.bytes, etag: result.etag } : null
}

export const readVaultFile = async (path: string, options?: ReadOptions) =>
  (await readVaultFileWithEtag(path, options))?.bytes ?? null

/** What stands from this byte on: fewer bytes than asked for end the file. Null when it can't be read. */
export async function readVaultPiece(relativePath: string, fromByte: number, length: number) {
  try {
    const request = { relativePath, fromByte, maxResponseBytes: length }
    const reply = await getVaultAdapter()?.readVaultFile(request)
    return reply && isSuccess(reply) ? base64ToByteArray(reply.body.base64 ?? '') : null
  } catch {
    return null
  }
}

/** Nothing also for a file that is no JSON. */
export async function readVaultJson(path: string): Promise<unknown> {
  const bytes = await readVaultFile(path)
  return bytes && parseJsonOrNull(new TextDecoder().decode(bytes))
}

export async function readVaultFileAsBlob(path: string, type = 'application/pdf') {
  const bytes = await readVaultFile(path)
  return bytes && new Blob([bytes], { type })
}

export async function readVaultFileAsDataUrl(path: string, type = 'image/jpeg') {
  const bytes = await readVaultFile(path)
  return bytes && `data:${type};base64,${bytesToBase64(bytes)}`
}
