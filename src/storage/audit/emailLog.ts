import type { EmailLogEntry } from '../../records/types/audit'
import { generateUUID } from '../../utils/uuid'
import { db } from '../database'
import { softRead } from '../repository/softRead'
import { rowsOfDocument } from './rowsOfDocument'
import { storeAuditRow } from './storeAuditRow'

/** `timestamp`: when it went out, which may be noted later. */
export function logEmail(mail: Omit<EmailLogEntry, 'id'>): Promise<EmailLogEntry> {
  const entry = { ...mail, id: generateUUID() }
  return storeAuditRow(db.email_logs, entry, 'Failed to log email')
}

/** The newest first, as with all of them. */
export const getEmailLogsForEntity = (entityType: string, entityId: string) =>
  softRead(() => rowsOfDocument(db.email_logs, entityType, entityId).reverse().toArray(), [])

export const getAllEmailLogs = () =>
  softRead(() => db.email_logs.orderBy('timestamp').reverse().toArray(), [])
