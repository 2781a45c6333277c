import type { Table } from 'dexie'
import type { AuditEvent } from '../../records/types/audit'
import { db } from '../database'
import { newestFirst } from './readActivityLog'
import { rowsOfDocument } from './rowsOfDocument'

/**
 * What is shown as the history of a document, all of it newest first. Fails when something cannot
 * be read: an empty history would be believed.
 */

type Entity = { entityType: string; entityId: string }

const newestRows = <Row>(table: Table<Row, string>, { entityType, entityId }: Entity) =>
  rowsOfDocument(table, entityType, entityId).reverse()

export async function readHistory(entity: Entity, logLimit: number) {
  const [logs, mails, versions, snapshots] = await Promise.all([
    newestRows(db.activity_logs, entity)
      .limit(logLimit + 1)
      .toArray(),
    newestRows(db.email_logs, entity).toArray(),
    newestRows(db.document_versions, entity).toArray(),
    newestRows(db.pdf_snapshots, entity).toArray(),
  ])
  const byNumber = versions.sort((a, b) => b.versionNumber - a.versionNumber)
  const hasMoreLogs = logs.length > logLimit
  return { logs: logs.slice(0, logLimit), hasMoreLogs, mails, versions: byNumber, snapshots }
}

/** Of each entity the newest events that matter, however many others lie between. */
export async function readStory(
  entities: readonly Entity[],
  matters: (event: AuditEvent) => boolean,
  perEntityLimit = 100,
  totalLimit = 300,
) {
  const lists = await Promise.all(
    entities.map((entity) =>
      newestRows(db.activity_logs, entity).filter(matters).limit(perEntityLimit).toArray(),
    ),
  )
  return lists.flat().sort(newestFirst).slice(0, totalLimit)
}
