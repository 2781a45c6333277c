import type { AuditActor, AuditEvent } from '../../records/types/audit'
import { isValidDate } from '../../utils/days'
import { generateUUID } from '../../utils/uuid'
import { writeTogether } from '../../utils/writeTogether'
import { db } from '../database'
import { chainHashOf, isInChain } from './auditChain'
import { enqueueAuditOutbox } from './auditOutbox'
import { beginChain, type ChainHead, followLine, putChainHead, readChainHead } from './chainHead'

/** What the caller tells; the rest is set here. */
export type NewAuditEvent = Omit<AuditEvent, 'id' | 'timestamp' | 'prevHash' | 'prevLineHash'>

type LogOptions = {
  /** Keeps the event out of the history in the job's own folder. */
  skipPerEntityMirror?: boolean
}

const newestActivityLog = async () =>
  db.activity_logs.orderBy('timestamp').reverse().filter(isInChain).first()

/** Always later than the newest event, also when the clock was put back. */
function timestampAfter(newest = '') {
  const now = new Date()
  if (now.toISOString() > newest) return now.toISOString()
  const next = new Date(Date.parse(newest) + 1)
  return (isValidDate(next) ? next : now).toISOString()
}

const datedEvent = (event: NewAuditEvent, newest?: string): AuditEvent => ({
  ...event,
  id: generateUUID(),
  timestamp: timestampAfter(newest),
})

/** The head tells of the line before as it was written, whatever became of it since. */
function nameBefore({ prevHash, prevLineHash }: ChainHead, newest: AuditEvent | undefined) {
  // An earlier release has written on without the head.
  const named = newest?.prevLineHash === undefined ? newest && chainHashOf(newest) : prevHash
  return { ...(named && { prevHash: named }), prevLineHash }
}

type Entry = { event: NewAuditEvent; row: AuditEvent }

/** Reads and adds in one transaction: events of two windows never follow the same one. */
const addToChain = writeTogether((entries: readonly Entry[]) =>
  db.transaction('rw', db.activity_logs, db.appStorage, async () => {
    let newest = await newestActivityLog()
      .catch(newestActivityLog)
      .catch(() => undefined)
    let head =
      (await readChainHead()) ?? (await beginChain(newest, timestampAfter(newest?.timestamp)))
    for (const entry of entries) {
      newest = {
        ...datedEvent(entry.event, newest?.timestamp ?? head.newest),
        ...nameBefore(head, newest),
      }
      entry.row = newest
      await db.activity_logs.add(newest)
      head = await followLine(head, newest)
    }
    await putChainHead(head)
  }),
)

async function add(event: NewAuditEvent): Promise<{ row: AuditEvent; failure?: unknown }> {
  const entry = { event, row: datedEvent(event) }
  try {
    await addToChain(entry)
  } catch (failure) {
    console.error('[AuditService] Failed to log activity:', failure, entry.row)
    return { row: entry.row, failure }
  }
  return { row: entry.row }
}

function mirrorToWorkFolder(row: AuditEvent, options: LogOptions = {}) {
  const { entityType, entityId } = row
  enqueueAuditOutbox({ kind: 'global', event: row })
  if (entityType === 'estimate' && entityId && !options.skipPerEntityMirror) {
    enqueueAuditOutbox({ kind: 'estimate', estimateId: entityId, event: row })
  }
  return row
}

/** Never fails: no action of the user is lost because its record is. */
export const logActivity = async (event: NewAuditEvent, options?: LogOptions) =>
  mirrorToWorkFolder((await add(event)).row, options)

type Note = {
  entityType: string
  entityId: string
  actor: AuditActor
  region: string
  noteText: string
  noteCategory?: string
}

/** The record is all that there is of a note, so this one fails when it is not stored. */
export async function logNote({ actor, noteText, noteCategory, ...note }: Note) {
  const { row, failure } = await add({
    ...note,
    ...actor,
    eventCategory: 'note',
    eventName: 'note.added',
    severity: 'info',
    summary: noteText,
    metadata: { noteCategory: noteCategory || 'general' },
  })
  if (failure) throw failure
  return mirrorToWorkFolder(row)
}
