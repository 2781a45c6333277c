import { isRecord } from '../../engine/values'
import { formatLocalDay } from '../../utils/days'
import { canonicalJson, parseJsonOrNull } from '../../utils/json'
import type { CustomerRecord } from '../types/customer'
import { stampRow } from './changedRow'
import { isInAddressBook } from './isInAddressBook'
import { upgradeCustomer } from './upgradeCustomer'

/** What a backup says of itself. */
type Origin = { exportedAt?: string; version?: string; region?: string }

export type ContactsBackup = { customers: CustomerRecord[]; origin: Origin }

export function contactsBackupName(now: Date) {
  const time = now.toTimeString().slice(0, 8).replaceAll(':', '')
  return `contacts-${formatLocalDay(now)}-${time}.json`
}

export const writeContactsBackup = (
  customers: readonly CustomerRecord[],
  { exportedAt, version, region }: Required<Origin>,
) =>
  JSON.stringify(
    { exportedAt, version, region, customerCount: customers.length, customers },
    null,
    2,
  )

/** Also the bare list of a work folder. Nothing when it is neither. */
export function readContactsBackup(text: string, ownRegion: string): ContactsBackup | undefined {
  const content = parseJsonOrNull(text)
  const file = Array.isArray(content) ? { customers: content } : content
  if (!isRecord(file) || !Array.isArray(file.customers)) return undefined
  const origin: Origin = {}
  for (const name of ['exportedAt', 'version', 'region'] as const) {
    const value = file[name]
    if (typeof value === 'string') origin[name] = value
  }
  const rows = file.customers.filter(isCustomer)
  const region = origin.region || ownRegion
  return { origin, customers: rows.map((row) => upgradeCustomer(row, region)) }
}

const isCustomer = (row: unknown): row is CustomerRecord =>
  isRecord(row) && (typeof row.id === 'string' || typeof row.id === 'number')

/**
 * The address book becomes as it is in the file. Rows are archived, not removed, and what changes is
 * newer than what other devices have: else the next exchange with them would undo it.
 */
export function replaceCustomers(
  list: readonly CustomerRecord[],
  wanted: readonly CustomerRecord[],
): CustomerRecord[] {
  const missing = new Map(wanted.map((row) => [row.id, row]))
  const kept = list.map((row) => {
    const inFile = missing.get(row.id)
    missing.delete(row.id)
    if (inFile) return canonicalJson(inFile) === canonicalJson(row) ? row : stampRow(inFile, row)
    return isInAddressBook(row) ? stampRow({ ...row, archivedAt: Date.now() }, row) : row
  })
  return [...kept, ...[...missing.values()].map((row) => stampRow(row, undefined))]
}
