/*
 * Turns what two copies hold of the same part into a label and two short texts to be set side by
 * side. describeFields writes the values field by field and drops what writeField can't say
 * briefly, while describeDetail walks into nested values until it meets a differing text or
 * number. Both go by the paths of the own side and take the label from the first segment of a
 * path.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { getStatusLabel } from '../../engine/documentTypes'
import { formatDate, formatDateTime, formatMoney } from '../../engine/format'
import { isFiniteNumber, isRecord } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { sameContent } from '../../records/merging/fieldRules'
import type { PartValue } from '../../records/merging/mergeCopies'
import { conflictFieldLabel, fieldChangeCategory } from './changeCategories'

const NOTHING = '–'

/** More than that nobody compares at a glance. */
const MOST = 3

const DAY = /^\d{4}-\d\d-\d\d$/
const TIME = /^\d{4}-\d\d-\d\dT/

/** Nothing where a value can't be said in a few words. */
function writeField(field: string, value: unknown, currency: string | undefined, t: TextTable) {
  if (value === undefined || value === null || value === '') return NOTHING
  if (typeof value === 'boolean') return value ? t.ja : t.nein
  // A record is told by its gross, so { gross: 120 } is written like a plain 120. One without a
  // finite gross ends as undefined further down.
  const amount = isRecord(value) ? value.gross : value
  if (isFiniteNumber(amount)) {
    const isMoney = fieldChangeCategory(field) === 'amount' || /amount$/i.test(field)
    return isMoney ? formatMoney(amount, getCurrencyFormat(currency)) : String(amount)
  }
  if (typeof value !== 'string') return undefined
  if (/status$/i.test(field)) return getStatusLabel(value, t)
  if (DAY.test(value)) return formatDate(value)
  return TIME.test(value) ? formatDateTime(value) : value
}

export type ToldDifference = { label: string; own: string; other: string }

/** What two copies hold of a part, in words; a value that stands in several fields once. */
export function describeFields(
  own: PartValue,
  other: PartValue,
  currency: string | undefined,
  t: TextTable,
): ToldDifference {
  const told = new Map<string, ToldDifference>()
  for (const path of Object.keys(own)) {
    const field = path.split('.')[0] ?? ''
    // The entries of a job have names of their own.
    if (['other', 'jobContent'].includes(fieldChangeCategory(field))) continue
    // Of a path like 'vehicle.make' the whole reads the value, while only 'vehicle' decides how it
    // is written.
    const [mine, theirs] = [own, other].map((side) => writeField(field, side[path], currency, t))
    const label = conflictFieldLabel(field, t)
    // An emptied value still counts, because '–' is a text too; only undefined drops out. The
    // written forms are compared, so amounts that read alike are no difference.
    if (mine && theirs && mine !== theirs && !told.has(label)) {
      told.set(label, { label, own: mine, other: theirs })
    }
  }
  const shown = [...told.values()].slice(0, MOST)
  const join = (name: keyof ToldDifference) => shown.map((one) => one[name]).join(', ')
  return { label: join('label'), own: join('own'), other: join('other') }
}

/** What no person has entered. */
const isSetByProgram = (name: string) => /^(id|times|version|currentVersion)$|(Id|At)$/.test(name)

function findDifference(own: unknown, other: unknown): [unknown, unknown] | undefined {
  if (sameContent(own, other)) return undefined
  // Where just one side is an object, the other is treated as empty: { a: 1 } against 5 gives [1,
  // undefined].
  const [mine, theirs] = [own, other].map((value) => (typeof value === 'object' ? value : null))
  if (!mine && !theirs) return [own, other]
  const [a, b] = [mine ?? {}, theirs ?? {}] as { [name: string]: unknown }[]
  for (const name of new Set([...Object.keys(a ?? {}), ...Object.keys(b ?? {})])) {
    const found = isSetByProgram(name) ? undefined : findDifference(a?.[name], b?.[name])
    if (found) return found
  }
  return undefined
}

/** Of values that take too many words, the first text or number in which they differ. */
export function describeDetail(
  own: PartValue,
  other: PartValue,
  t: TextTable,
): ToldDifference | undefined {
  for (const path of Object.keys(own)) {
    // Wrapped under its path, the name itself passes isSetByProgram, so a path ending in 'At' is
    // skipped as a whole.
    const found = findDifference({ [path]: own[path] }, { [path]: other[path] })
    if (!found) continue
    const [mine, theirs] = found.map((value) => String(value ?? '') || NOTHING)
    const label = conflictFieldLabel(path.split('.')[0] ?? '', t)
    if (mine && theirs) return { label, own: mine, other: theirs }
  }
  return undefined
}
