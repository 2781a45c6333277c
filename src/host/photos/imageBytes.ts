import { base64ToByteArray, blobBytesToBase64 } from '../../utils/base64'
import { shortSha256Hex } from '../../utils/sha256'

const startsWith = (bytes: Uint8Array, signature: readonly number[]) =>
  signature.every((byte, index) => bytes[index] === byte)

/** By content: the name and the declared type of a file can say anything. */
export function sniffImageType(bytes: Uint8Array): 'png' | 'jpeg' | null {
  if (startsWith(bytes, [137, 80, 78, 71, 13, 10, 26, 10])) return 'png'
  return startsWith(bytes, [255, 216, 255]) ? 'jpeg' : null
}

export const shortSha256HexOfBytes = async (bytes: Uint8Array) => shortSha256Hex(bytes)

export const blobToDataUrl = async (blob: Blob) =>
  `data:${blob.type || 'application/octet-stream'};base64,${await blobBytesToBase64(blob)}`

/** Nothing for a text that is no data URL in base64. */
export function dataUrlToBlobLocal(dataUrl: string) {
  const comma = dataUrl.indexOf(',')
  const type = /^data:([^;,]+)/.exec(dataUrl)?.[1] ?? 'image/jpeg'
  try {
    const bytes = base64ToByteArray(comma < 0 ? '' : dataUrl.slice(comma + 1))
    return bytes.length > 0 ? new Blob([bytes], { type }) : null
  } catch {
    return null
  }
}

/** Of its bytes, without reading them: three for each four letters. */
export const sizeOfDataUrl = (dataUrl = '') =>
  Math.floor(((dataUrl.length - dataUrl.indexOf(',') - 1) * 3) / 4)
