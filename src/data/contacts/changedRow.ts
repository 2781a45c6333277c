import { isFiniteNumber } from '../../engine/values'
import { canonicalJson } from '../../utils/json'
import { patchFields } from '../../utils/patchFields'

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
export function layChanges<T extends Row>(stored: T, before: T, after: T): T {
  const names = Object.keys({ ...before, ...after }) as (keyof T)[]
  const changed = names.filter((name) => canonicalJson(before[name]) !== canonicalJson(after[name]))
  const changes = Object.fromEntries(changed.map((name) => [name, after[name]])) as Partial<T>
  const isBack = stored.archivedAt !== undefined && before.archivedAt === undefined
  return patchFields(stored, { ...changes, ...(isBack && { archivedAt: undefined }) })
}
