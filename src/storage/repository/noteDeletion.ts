import { hasHostFileSystem } from '../../host/detect'
import type { Tombstone } from '../../records/types/tombstone'
import { addAuditOutbox } from './auditOutbox'

export type DeletedRow = Omit<Tombstone, 'deletedAt'>

/**
 * Leaves a marker for the other devices, which would bring the rows back without it. Belongs into the
 * transaction that deletes them, which has to name `db.auditOutbox` too.
 */
export async function noteDeletion(...rows: DeletedRow[]) {
  if (!hasHostFileSystem() || rows.length === 0) return
  const deletedAt = new Date().toISOString()
  await addAuditOutbox(
    ...rows.map((row) => ({ kind: 'tombstone', event: { ...row, deletedAt } }) as const),
  )
}
