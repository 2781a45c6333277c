/*
 * Names what differs between the stored and the edited state of a job, split into changes that
 * affect the price and changes that only describe it. Which fields count, and how each is
 * compared, is decided by the tables in `jobFields`; the functions here walk them and return
 * names.
 */
import { JOB_FIELDS, listJobFields, VEHICLE_CHANGES } from '../records/jobs/jobFields'
import type { EstimateRecord, JobPayload, Vehicle } from '../records/types/estimate'

export const TECHNICIAN_ASSIGNMENT = 'technikerZuweisung'

/**
 * A field takes part only if it has a comparison for this `kind`.
 */
const findChanges = (kind: 'price' | 'description' | 'assignment', a: JobPayload, b: JobPayload) =>
  listJobFields((field) => field[kind]).filter((name) => JOB_FIELDS[name][kind]?.(a, b, name))

/** What matters to documents that were already sent, billed or approved. */
export function diffPriceFields(
  storedRecord: EstimateRecord,
  editedRecord: EstimateRecord,
  stored: JobPayload,
  edited: JobPayload,
): string[] {
  // A missing total counts as 0, and differences up to 0.001 are taken for floating-point noise.
  const difference = (editedRecord.totalCHF ?? 0) - (storedRecord.totalCHF ?? 0)
  const total = Math.abs(difference) > 0.001 ? ['totalCHF'] : []
  return [...total, ...findChanges('price', stored, edited)]
}

function diffVehicles(a: Vehicle | undefined, b: Vehicle | undefined) {
  // A vehicle missing on either side is reported as no change.
  if (!a || !b) return []
  const names = Object.keys(VEHICLE_CHANGES) as (keyof Vehicle)[]
  const changed = names.filter((name) => a[name] !== b[name])
  // Several vehicle fields may share one reported name, which should appear once.
  return [...new Set(changed.map((name) => VEHICLE_CHANGES[name]))]
}

/** What describes a job without changing its price; asked only where the price is the same. */
export const diffOperationalFields = (stored: JobPayload, edited: JobPayload): string[] => [
  ...diffVehicles(stored.vehicle, edited.vehicle),
  ...findChanges('description', stored, edited),
  ...(findChanges('assignment', stored, edited).length > 0 ? [TECHNICIAN_ASSIGNMENT] : []),
]
