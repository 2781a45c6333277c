/*
 * Packs the JSON of a document version for storage and unpacks it again. Packed text goes into
 * snapshotGz; where compression is lacking or fails, the parsed document goes into snapshot
 * instead. Reading prefers the packed form and falls back to the inline one.
 */
import { isRecord } from '../../engine/values'
import type { DocumentVersion } from '../../records/types/audit'
import { base64ToByteArray, bytesToBase64 } from '../../utils/base64'
import { safeJsonParse } from '../../utils/json'

/** Web views of older phones lack it. */
const isSnapshotCompressionAvailable = () =>
  typeof CompressionStream === 'function' && typeof DecompressionStream === 'function'

/**
 * A Blob turns text into UTF-8 bytes, which the TextDecoder in gunzipJson relies on. Response
 * gathers the stream into one buffer.
 */
async function transform(data: BlobPart, stream: CompressionStream | DecompressionStream) {
  const transformed = new Blob([data]).stream().pipeThrough(stream)
  return new Uint8Array(await new Response(transformed).arrayBuffer())
}

const gzipJsonToBase64 = async (json: string) =>
  bytesToBase64(await transform(json, new CompressionStream('gzip')))

async function gunzipJson(base64: string) {
  const bytes = await transform(base64ToByteArray(base64), new DecompressionStream('gzip'))
  return safeJsonParse(new TextDecoder().decode(bytes))
}

export async function encodeSnapshot(
  json: string,
): Promise<Pick<DocumentVersion, 'snapshotGz' | 'snapshot'>> {
  try {
    // The await inside the try matters: a failed compression is caught here and leads to the
    // inline form.
    if (isSnapshotCompressionAvailable()) return { snapshotGz: await gzipJsonToBase64(json) }
  } catch (failure) {
    console.warn('[AuditService] snapshot gzip failed — storing inline:', failure)
  }
  return { snapshot: JSON.parse(json) }
}

async function decompress(snapshotGz: string) {
  try {
    const document = await gunzipJson(snapshotGz)
    // Any content other than a record counts as unreadable.
    return isRecord(document) ? document : undefined
  } catch (failure) {
    console.warn('[auditService] document_version snapshot decompress failed:', failure)
    return undefined
  }
}

/** The document as it was then. */
export async function decodeDocumentVersionSnapshot(version: DocumentVersion | undefined) {
  const document = version?.snapshotGz ? await decompress(version.snapshotGz) : undefined
  // Undefined comes back when neither form gives a document.
  return document ?? version?.snapshot
}
