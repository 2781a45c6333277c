import { isFiniteNumber } from '../../engine/values'
import { layChanges } from '../../utils/layChanges'

type Row = { updatedAt?: number; archivedAt?: number }

/**
 * Between devices the newer row wins. A change is newer than what it changed, also on a device whose
 * clock is slow.
 */
export const stampRow = <T extends Row>(row: T, stored: Row = row): T => {
  const { updatedAt } = stored
  return { ...row, updatedAt: Math.max(Date.now(), isFiniteNumber(updatedAt) ? updatedAt + 1 : 0) }
}

/**
 * What was changed in a form, laid on what is stored by now: another window or an import may have
 * changed the rest. A row that was deleted meanwhile comes back.
 */
export function layForm<T extends Row>(stored: T, before: T, after: T): T {
  const isBack = stored.archivedAt !== undefined && before.archivedAt === undefined
  return layChanges(isBack ? { ...stored, archivedAt: undefined } : stored, before, after)
}
