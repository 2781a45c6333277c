import { db } from '../database'
import type { AuditOutboxRow } from '../records/audit'
import { softRead } from './softRead'

export async function addAuditOutbox(row: AuditOutboxRow) {
  await db.auditOutbox.add(row)
}

/** The oldest rows behind the given one. */
export const listAuditOutbox = (limit: number, behindId = 0): Promise<AuditOutboxRow[]> =>
  db.auditOutbox.where('id').above(behindId).limit(limit).toArray()

export const countAuditOutbox = () => softRead(() => db.auditOutbox.count(), 0)

export async function deleteAuditOutbox(id: number) {
  await db.auditOutbox.delete(id)
}

export async function bumpAuditOutboxAttempts(id: number, attempts: number) {
  await db.auditOutbox.update(id, { attempts })
}
