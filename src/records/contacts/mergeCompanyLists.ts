import { isFiniteNumber } from '../../engine/values'
import { foldCase, normalizeName } from '../../utils/textMatching'
import type { AuftraggeberCustomerRecord } from '../types/auftraggeber'
import type { InsurerRecord } from '../types/insurer'
import { changedAt } from './changedRow'
import { listsEquivalent } from './listsEquivalent'
import { mergeNumericIdLists, type Rows } from './mergeByIdNewestWins'
import { personFullName } from './personFullName'

/** A built-in insurer goes as soon as the business has one of its own by that name. */
export function mergeInsuranceCompanies(first: Rows<InsurerRecord>, second: Rows<InsurerRecord>) {
  const { merged, changed } = mergeNumericIdLists(first, second)
  const own = merged.filter(({ _seed, archivedAt }) => !_seed && !archivedAt)
  const names = new Set(own.map(({ companyName }) => normalizeName(companyName)))
  names.delete('')
  const kept = merged.filter(
    ({ _seed, companyName }) => !_seed || !names.has(normalizeName(companyName)),
  )
  return { merged: kept, changed: changed || kept.length < merged.length }
}

type Customer = AuftraggeberCustomerRecord

/** Who has the same one stands there twice. Hidden ones have none: they would oust who is in use. */
function doubleKey(row: Customer) {
  const name = foldCase(row.company || personFullName(row))
  const isComparable = name && !row.archivedAt && isFiniteNumber(row.auftraggeberId)
  return isComparable ? `${row.auftraggeberId}\0${name}` : undefined
}

const isPreferred = (row: Customer, other: Customer) =>
  changedAt(row) - changedAt(other) || Number(other.id) - Number(row.id)

/** Two devices may have taken over the same customer from a job file, each under an id of its own. */
export function mergeAuftraggeberCustomerLists(first: Rows<Customer>, second: Rows<Customer>) {
  const overrides = new Map<Customer['id'], Customer['subAttachOverride']>()
  for (const row of [...first, ...second]) {
    if (row?.subAttachOverride && !overrides.has(row.id)) {
      overrides.set(row.id, row.subAttachOverride)
    }
  }
  const rows = mergeNumericIdLists(first, second).merged.map((row) => {
    const subAttachOverride = row.subAttachOverride ?? overrides.get(row.id)
    return subAttachOverride ? { ...row, subAttachOverride } : row
  })
  const winners = new Map<string, Customer>()
  for (const row of rows) {
    const key = doubleKey(row)
    const winner = key && winners.get(key)
    if (key && (!winner || isPreferred(row, winner) > 0)) winners.set(key, row)
  }
  const merged = rows.filter((row) => {
    const key = doubleKey(row)
    return !key || winners.get(key) === row
  })
  return { merged, changed: !listsEquivalent(merged, first) }
}
