import { hasHostFileSystem } from '../../host/detect'
import {
  type AppendOutcome,
  isWorkFolderMirrorAttached,
  workFolderMirror,
} from '../../host/workFolder/workFolderMirror'
import type { AuditLine, AuditOutboxRow } from '../records/audit'
import {
  addAuditOutbox,
  bumpAuditOutboxAttempts,
  deleteAuditOutbox,
  listAuditOutbox,
} from '../repository/auditOutbox'
import { inJobFolderQueue } from '../repository/updateJobFolder'

export const AUDIT_OUTBOX_DRAIN_BATCH = 100
export const AUDIT_OUTBOX_MAX_ATTEMPTS = 8

let isDraining = false
/** An earlier run of the application may have left rows. */
let isPending = true

/** Set only when the row is there: a drain that finds the table empty meanwhile clears it. */
async function addToOutbox(line: AuditLine) {
  await addAuditOutbox(line)
  isPending = true
}

/** Keeps a line that the work folder does not take now. Returns at once. */
export function enqueueAuditOutbox(line: AuditLine) {
  addToOutbox(line).catch((failure) =>
    console.warn('[auditOutbox] the work folder will miss a line', failure),
  )
}

async function appendAuditLine(line: AuditLine): Promise<AppendOutcome> {
  const mirror = await workFolderMirror()
  if (line.kind === 'global') return mirror.appendAuditGlobal(line.event)
  if (line.kind === 'estimate') {
    const { estimateId, event } = line
    return inJobFolderQueue(estimateId, () => mirror.appendAuditEstimate(estimateId, event))
  }
  if (line.kind === 'tombstone') return (await mirror.appendTombstone(line.event)) ? 'ok' : 'retry'
  return line.stream ? mirror.appendAuditStream(line.stream, line.event) : 'skip'
}

/** Copies an audit row to the work folder in the background. */
export function mirrorAuditWrite(line: AuditLine) {
  appendAuditLine(line)
    .then((outcome) => {
      if (outcome === 'retry') enqueueAuditOutbox(line)
    })
    .catch((failure) => console.warn('[AuditService] the work folder was not written', failure))
}

const replayAuditOutboxRow = (row: AuditOutboxRow) =>
  appendAuditLine(row).catch((): AppendOutcome => 'retry')

/** The next round begins behind this row. */
let refusedId = 0
/** Since a row was refused. While none gets through, the work folder is at fault and not the row. */
let hasWritten = false

async function countRefusal(id: number, row: AuditOutboxRow) {
  refusedId = id
  // Without its marker, a deleted record would come back.
  if (!hasWritten || row.kind === 'tombstone') return undefined
  hasWritten = false
  const attempts = (row.attempts || 0) + 1
  if (attempts < AUDIT_OUTBOX_MAX_ATTEMPTS) return bumpAuditOutboxAttempts(id, attempts)
  const place = row.kind === 'stream' ? `${row.kind}/${row.stream}` : row.kind
  console.warn(`[auditOutbox] dropping poison row after ${attempts} attempts (kind=${place})`)
  return deleteAuditOutbox(id)
}

async function listNextRows() {
  const behind = await listAuditOutbox(AUDIT_OUTBOX_DRAIN_BATCH, refusedId)
  const oldest = refusedId ? await listAuditOutbox(AUDIT_OUTBOX_DRAIN_BATCH) : []
  const before = oldest.filter(({ id = 0 }) => id <= refusedId)
  return [...behind, ...before].slice(0, AUDIT_OUTBOX_DRAIN_BATCH)
}

/** Ends with the first row that is refused: with the work folder gone, so would be all others. */
async function drainBatch() {
  const { isJsonlMigrationInProgress } = await workFolderMirror()
  if (isJsonlMigrationInProgress()) return
  const rows = await listNextRows()
  if (rows.length === 0) isPending = false
  for (const row of rows) {
    if (isJsonlMigrationInProgress()) return
    if (row.id === undefined) continue
    const outcome = await replayAuditOutboxRow(row)
    if (outcome === 'retry') return countRefusal(row.id, row)
    hasWritten ||= outcome === 'ok'
    // A row that cannot be deleted now comes again with the next drain.
    await deleteAuditOutbox(row.id).catch(() => undefined)
  }
}

/** Writes waiting lines to the work folder, one batch a call. */
export async function drainAuditOutbox() {
  if (isDraining || !isPending || !hasHostFileSystem() || !isWorkFolderMirrorAttached()) return
  isDraining = true
  try {
    await drainBatch()
  } catch (failure) {
    console.warn('[auditOutbox] the waiting lines were not read', failure)
  } finally {
    isDraining = false
  }
}
