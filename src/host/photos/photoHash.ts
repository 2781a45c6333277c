import type { PhotoRecord } from '../../records/types/photo'
import { base64ToByteArray } from '../../utils/base64'
import { shortSha256Hex } from '../../utils/sha256'

/** Pictures are the same when their bytes are. Older photos don't name their hash. */
export function photoHashOf({ contentHash, compressedDataUrl = '' }: PhotoRecord) {
  if (contentHash) return contentHash
  const base64 = compressedDataUrl.slice(compressedDataUrl.indexOf(',') + 1)
  return base64 ? shortSha256Hex(base64ToByteArray(base64)) : ''
}
