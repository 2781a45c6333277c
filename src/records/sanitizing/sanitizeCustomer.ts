import { isFiniteNumber, isRecord } from '../../engine/values'
import { stringOrEmpty } from '../../utils/texts'
import type { CustomerRecord } from '../types/customer'
import { type Cleaner, clamped, cleanFields } from './fieldCleaning'

/** A removal rate of 0 would bill that work for nothing; without one the hourly rate counts. */
const removalRate: Cleaner = (rate) =>
  isFiniteNumber(rate) && rate > 0 ? Math.min(rate, 1500) : undefined

const CLEANERS = {
  discountPercent: clamped(0, 100, 0),
  hourlyRate: clamped(0, 1500, 0),
  standardrabatt: clamped(0, 100, 0),
  demontageAnsatz: removalRate,
}

/** Changes the given record; null when it names nobody. */
export function sanitizeImportedCustomer(value: unknown): CustomerRecord | null {
  if (!isRecord(value)) return null
  const names = [value.firstName, value.surname, value.company]
  if (names.every((name) => stringOrEmpty(name).trim() === '')) return null
  cleanFields(value, CLEANERS)
  return value
}
