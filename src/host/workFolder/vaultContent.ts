import { base64ToByteArray, bytesToBase64 } from '../../utils/base64'
import { sha256Hex } from '../../utils/sha256'
import type { VaultEncoding } from './vaultFs'

const LINE_END = 0x0a

/** For hosts that can only give a whole file. */
export function pieceOf(base64: string, fromByte: number, longest = Infinity) {
  const bytes = base64ToByteArray(base64)
  return bytesToBase64(bytes.subarray(fromByte, fromByte + longest))
}

export const contentBytes = (content: string, encoding: VaultEncoding) =>
  encoding === 'binary' ? base64ToByteArray(content) : new TextEncoder().encode(content)

/** Differs whenever the bytes differ. */
export const sha256EntityTag = (bytes: Uint8Array) => `sha256:${sha256Hex(bytes)}`

export const endsInsideLine = (bytes: Uint8Array) =>
  bytes.length > 0 && bytes[bytes.length - 1] !== LINE_END

export const withLineEnd = (line = '') => (line.endsWith('\n') ? line : `${line}\n`)

/**
 * After a crash the last line may be half written, even within a letter: the new line starts on its
 * own, and the old bytes stay as they are.
 */
export function appendLine(bytes: Uint8Array, line: string | undefined) {
  const addition = new TextEncoder().encode((endsInsideLine(bytes) ? '\n' : '') + withLineEnd(line))
  const joined = new Uint8Array(bytes.length + addition.length)
  joined.set(bytes)
  joined.set(addition, bytes.length)
  return joined
}
