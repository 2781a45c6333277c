import { isRecord } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import type { AuditEvent } from '../../records/types/audit'
import { TECHNICIAN_ASSIGNMENT } from '../diffJobs'
import { findJobField } from './describeClash'

/** Old and new value by their path in the job, as the history keeps them. */
export type ChangedValues = { readonly [path: string]: readonly [unknown, unknown] }

/** There the names of the customers stand. */
export const CUSTOMER_PATH = 'estimatePayload.customerId'

/** The total stands in the summary. */
const UNNAMED = ['totalCHF', 'estimatePayload_missing']

const isOfVehicle = ([path]: [string, unknown]) => path.startsWith('estimatePayload.vehicle.')

function nameField(name: string, t: TextTable) {
  if (name === TECHNICIAN_ASSIGNMENT) return t.techniker
  return findJobField(`estimatePayload.${name}`, t)?.label ?? t.damageInput
}

/**
 * What a save has changed, in words: "Kennzeichen: ZH 1 → ZH 2", or the name of the field alone. Events of partners
 * may hold anything.
 */
export function describeChangedValues({ metadata = {}, region }: AuditEvent, t: TextTable) {
  const { changedFields, changedValues } = metadata
  const values = Object.entries(isRecord(changedValues) ? changedValues : {})
  const told = new Map<string, string>()
  for (const [path, pair] of values) {
    const field = findJobField(path, t)
    if (!field || !Array.isArray(pair)) continue
    const [before, after] = pair.map((value: unknown) =>
      field.write(value, { id: '', region, customerName: String(value ?? '') }),
    )
    if (before && after) told.set(field.label, `${field.label}: ${before} → ${after}`)
  }
  // Make and model are noted under one name.
  const isTold = (name: string) =>
    UNNAMED.includes(name) || (name.startsWith('vehicle.') && values.some(isOfVehicle))
  const names = Array.isArray(changedFields) ? changedFields.map(String) : []
  for (const name of names.filter((one) => !isTold(one))) {
    const label = nameField(name, t)
    if (!told.has(label)) told.set(label, label)
  }
  return [...told.values()]
}
