import type { Table } from 'dexie'
import type { AuditLine, AuditStream } from '../../records/types/audit'
import { enqueueAuditOutbox } from './auditOutbox'

type StreamRow = Extract<AuditLine, { kind: 'stream' }>['event']

/** A row that cannot be stored still reaches the work folder, and never fails its caller. */
export async function storeAuditRow<Row extends StreamRow>(
  table: Table<Row, string>,
  row: Row,
  failureText: string,
) {
  try {
    await table.add(row)
  } catch (failure) {
    console.error(`[AuditService] ${failureText}:`, failure)
  }
  enqueueAuditOutbox({ kind: 'stream', stream: table.name as AuditStream, event: row })
  return row
}
