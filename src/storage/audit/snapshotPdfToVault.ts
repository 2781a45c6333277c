import { sanitizeSegmentWithFallback } from '../../host/workFolder/pathSegments'
import type { PdfSnapshot } from '../../records/types/audit'
import { withKeyedLock } from '../../utils/keyedLock'
import { sha256Hex } from '../../utils/sha256'
import { db } from '../database'
import { createPdfSnapshot, getPdfSnapshotsForEntity } from './pdfSnapshots'
import { keepPdf } from './waitingPdfs'

type SnapshotRequest = {
  entityType: string
  entityId: string
  variant?: string
  pdfBlob: Blob
  filename: string
  versionId?: string
  /** What the page says. Of two prints that say the same, the first is kept: their bytes always differ. */
  state?: string
}

/** One sending can offer the same file several times. */
const REPEAT_MS = 60_000

async function findRepeated(request: SnapshotRequest, hash: string) {
  const { entityType, entityId, versionId, state } = request
  const since = Date.now() - REPEAT_MS
  const snapshots = await getPdfSnapshotsForEntity(entityType, entityId)
  const found = snapshots.find((row) =>
    state
      ? row.state === state && !row.fileDeletedAt
      : row.hash === hash && Date.parse(row.timestamp) >= since,
  )
  if (!found || found.versionId || !versionId) return found
  await db.pdf_snapshots.update(found.id, { versionId }).catch(() => 0)
  return { ...found, versionId }
}

/** The retention of the files reads the time back from the name. */
function snapshotPath({ entityType, entityId, variant }: SnapshotRequest) {
  const time = new Date().toISOString().replace(/[:.]/g, '-')
  const name = (variant || 'pdf').replace(/[^\w-]/g, '_')
  const folder = [entityType, entityId].map(sanitizeSegmentWithFallback).join('/')
  return `_snapshots/${folder}/${time}_${name}.pdf`
}

async function takeSnapshot(request: SnapshotRequest) {
  const bytes = new Uint8Array(await request.pdfBlob.arrayBuffer())
  if (bytes.length === 0) return undefined
  const hash = sha256Hex(bytes)
  const repeated = await findRepeated(request, hash)
  if (repeated) return repeated
  const filePath = snapshotPath(request)
  const { pdfBlob, variant = 'pdf', ...described } = request
  const file = { mimeType: 'application/pdf', sizeBytes: bytes.length, filePath, hash }
  const row = createPdfSnapshot({ ...described, variant, ...file })
  return (await keepPdf({ row, bytes })) ? row : undefined
}

/**
 * Keeps a PDF as it was sent or issued. Nothing comes back without a work folder, or while the PDF
 * waits for it. One at a time for each document, so that no file takes the name of another.
 */
export async function snapshotPdfToVault(
  request: SnapshotRequest,
): Promise<PdfSnapshot | undefined> {
  try {
    const key = `pdf snapshots:${request.entityId}`
    return await withKeyedLock(key, () => takeSnapshot(request))
  } catch (failure) {
    console.error('[AuditService] snapshotPdfToVault failed:', failure)
    return undefined
  }
}
