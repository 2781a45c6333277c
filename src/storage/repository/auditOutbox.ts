import type { AuditLine, AuditOutboxRow } from '../../records/types/audit'
import { db } from '../database'
import { softRead } from './softRead'

const listeners = new Set<() => void>()

/** Told after each line that is to reach the work folder. */
export function listenToAuditOutbox(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** Joins the transaction of its caller, so that a line is stored with what it tells of. */
export async function addAuditOutbox(...lines: AuditLine[]) {
  const enqueuedAt = new Date().toISOString()
  await db.auditOutbox.bulkAdd(lines.map((line) => ({ ...line, enqueuedAt, attempts: 0 })))
  // Nobody reads before the transaction is through.
  setTimeout(() => {
    for (const listener of listeners) listener()
  })
}

/** The oldest rows behind the given one. */
export const listAuditOutbox = (limit: number, behindId = 0): Promise<AuditOutboxRow[]> =>
  db.auditOutbox.where('id').above(behindId).limit(limit).toArray()

export const countAuditOutbox = () => softRead(() => db.auditOutbox.count(), 0)

/** Deletions that the other devices have not heard of. */
export async function listWaitingMarkers() {
  const waiting = await db.auditOutbox.where('kind').equals('tombstone').toArray()
  return waiting.flatMap((row) => (row.kind === 'tombstone' ? [row.event] : []))
}

export async function deleteAuditOutbox(...ids: number[]) {
  await db.auditOutbox.bulkDelete(ids)
}

export async function bumpAuditOutboxAttempts(id: number, attempts: number) {
  await db.auditOutbox.update(id, { attempts })
}
