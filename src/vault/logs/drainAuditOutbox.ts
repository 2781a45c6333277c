import { groupBy } from '../../engine/groupBy'
import { guardFolder } from '../../host/workFolder/unsettledFolder'
import type { AuditLine, AuditOutboxRow } from '../../records/types/audit'
import {
  bumpAuditOutboxAttempts,
  deleteAuditOutbox,
  listAuditOutbox,
} from '../../storage/repository/auditOutbox'
import { readWaitingFile } from '../../storage/repository/waitingFiles'
import { joinRun } from '../../utils/joinedRuns'
import { withinTime } from '../../utils/withinTime'
import { explainFailure } from '../explainFailure'
import type { FileOutcome } from '../waitingQueue'
import {
  type AppendOutcome,
  appendAuditEstimate,
  appendAuditGlobal,
  appendAuditStream,
  appendTombstone,
} from './appendAudit'
import { isJsonlMigrationInProgress } from './migrationFlag'

export const AUDIT_OUTBOX_DRAIN_BATCH = 500
export const AUDIT_OUTBOX_MAX_ATTEMPTS = 8

/** A server gets the whole file again with each append, and a phone holds it in its memory. */
const MOST_AT_ONCE = 1024 * 1024

/** A call to a network drive that was switched off may never return. */
const LONGEST_APPEND_MS = 60_000

type WaitingLine = AuditOutboxRow & { id: number }

function logOf(line: AuditLine) {
  if (line.kind === 'estimate') return `${line.kind} ${line.estimateId}`
  return line.kind === 'stream' ? `${line.kind} ${line.stream}` : line.kind
}

type EventOf<Kind> = Extract<AuditLine, { kind: Kind }>['event']

const eventsOf = <Kind extends AuditLine['kind']>(lines: readonly AuditLine[], kind: Kind) =>
  lines.flatMap((line) => (line.kind === kind ? [line.event as EventOf<Kind>] : []))

async function append(lines: readonly AuditLine[]): Promise<AppendOutcome> {
  const [first] = lines
  if (first?.kind === 'tombstone') return appendTombstone(...eventsOf(lines, first.kind))
  if (first?.kind === 'global') return appendAuditGlobal(...eventsOf(lines, first.kind))
  if (first?.kind === 'estimate') {
    return appendAuditEstimate(first.estimateId, ...eventsOf(lines, first.kind))
  }
  return first?.stream ? appendAuditStream(first.stream, ...eventsOf(lines, first.kind)) : 'skip'
}

async function write(lines: readonly WaitingLine[]) {
  const outcome = await withinTime(append(lines), LONGEST_APPEND_MS, 'retry')
  if (outcome === 'retry' || (await guardFolder()) === 'changed') return false
  // Without its marker a deleted record would come back, as soon as there is a folder again.
  const settled = lines.filter(({ kind }) => outcome === 'ok' || kind !== 'tombstone')
  await deleteAuditOutbox(...settled.map(({ id }) => id))
  return true
}

async function countRefusal({ id, kind, attempts }: WaitingLine) {
  if (kind === 'tombstone') return undefined
  if (attempts + 1 < AUDIT_OUTBOX_MAX_ATTEMPTS) return bumpAuditOutboxAttempts(id, attempts + 1)
  console.warn(`[auditOutbox] dropping poison row after ${attempts + 1} attempts (kind=${kind})`)
  return deleteAuditOutbox(id)
}

/** So many lines that are refused in a row are not at fault themselves. */
const REFUSED_IN_A_ROW = 3

/** One line that a server takes for too large must not hold up the others of its file. */
async function writeSingly(lines: readonly WaitingLine[]) {
  const refused: WaitingLine[] = []
  for (const [index, line] of lines.entries()) {
    if (!(await write([line]))) refused.push(line)
    if (refused.length === REFUSED_IN_A_ROW && refused.length > index) return false
  }
  if (refused.length < lines.length) for (const line of refused) await countRefusal(line)
  return refused.length === 0
}

async function writeLog(lines: readonly WaitingLine[]): Promise<FileOutcome> {
  if (await write(lines)) return 'done'
  const outcome = await explainFailure()
  if (outcome === 'away' || lines.length === 1) return outcome
  return (await writeSingly(lines)) ? 'done' : outcome
}

/** By file, in pieces that every server takes. */
function* piecesOf(lines: readonly WaitingLine[]) {
  for (const ofLog of groupBy(lines, logOf).values()) {
    let piece: WaitingLine[] = []
    let size = 0
    for (const line of ofLog) {
      const added = JSON.stringify(line.event).length
      if (piece.length > 0 && size + added > MOST_AT_ONCE) {
        yield piece
        piece = []
        size = 0
      }
      piece.push(line)
      size += added
    }
    yield piece
  }
}

/** Goes once through all lines that wait. What one file refuses holds up no other. */
async function drain(): Promise<FileOutcome> {
  let outcome: FileOutcome = 'done'
  let behindId = 0
  for (;;) {
    const page = await listAuditOutbox(AUDIT_OUTBOX_DRAIN_BATCH, behindId)
    const lines = page.filter((row): row is WaitingLine => row.id !== undefined)
    const last = lines.at(-1)
    if (!last) return outcome
    behindId = last.id
    for (const piece of piecesOf(lines)) {
      if (isJsonlMigrationInProgress()) return 'failed'
      const [first] = piece
      // The record comes first: it decides in which folder its history lies.
      const isEarly =
        first?.kind === 'estimate' && (await readWaitingFile('estimates', first.estimateId))
      const written = isEarly ? 'failed' : await writeLog(piece)
      if (written === 'away') return written
      if (written === 'failed') outcome = written
    }
  }
}

/** One run at a time for all windows: two would write each line twice. */
export const drainAuditOutbox = () => joinRun('audit outbox', drain)
