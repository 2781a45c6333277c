import Dexie, { type Table } from 'dexie'

/** In the order of time. */
export const rowsOfDocument = <Row>(
  table: Table<Row, string>,
  entityType: string,
  entityId: string,
) =>
  table
    .where('[entityType+entityId+timestamp]')
    .between([entityType, entityId, Dexie.minKey], [entityType, entityId, Dexie.maxKey])
