import { ascending } from '../../utils/ascending'
import { db } from '../database'
import { iterateNewestFirst } from '../repository/newestFirst'
import { softRead } from '../repository/softRead'
import { rowsOfDocument } from './rowsOfDocument'

/** All of it newest first. */

export const newestFirst = (a: { timestamp: string }, b: { timestamp: string }) =>
  ascending(b.timestamp, a.timestamp)

export const getLogsForEntity = (entityType: string, entityId: string, limit = 50) =>
  softRead(
    () => rowsOfDocument(db.activity_logs, entityType, entityId).reverse().limit(limit).toArray(),
    [],
  )

type Entity = { entityType: string; entityId: string }

export async function getLogsForEntities(
  entities: readonly Entity[],
  perEntityLimit = 100,
  totalLimit = 300,
) {
  const lists = await Promise.all(
    entities.map(({ entityType, entityId }) =>
      getLogsForEntity(entityType, entityId, perEntityLimit),
    ),
  )
  const byId = new Map(lists.flat().map((event) => [event.id, event]))
  return [...byId.values()].sort(newestFirst).slice(0, totalLimit)
}

export function getAllLogs({ offset, limit }: { offset?: number; limit?: number } = {}) {
  const all = db.activity_logs.orderBy('timestamp').reverse()
  const rest = offset ? all.offset(offset) : all
  return softRead(() => (limit ? rest.limit(limit) : rest).toArray(), [])
}

/**
 * Fails when a page cannot be read: whoever checks the log must not take a part for the whole.
 * Events that are logged meanwhile are left out.
 */
export const iterateLogsChunked = (chunkSize = 1000) =>
  iterateNewestFirst(db.activity_logs, 'timestamp', chunkSize)

export const countLogs = () => softRead(() => db.activity_logs.count(), 0)
