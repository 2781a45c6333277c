import type { PartValue } from '../../data/merging/mergeCopies'
import { getCurrencyFormat } from '../../engine/currencies'
import { getStatusLabel } from '../../engine/documentTypes'
import { formatDate, formatDateTime, formatMoney } from '../../engine/format'
import { isFiniteNumber, isRecord } from '../../engine/values'
import type { TextTable } from '../../locales/types'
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
    const [mine, theirs] = [own, other].map((side) => writeField(field, side[path], currency, t))
    const label = conflictFieldLabel(field, t)
    if (mine && theirs && mine !== theirs && !told.has(label)) {
      told.set(label, { label, own: mine, other: theirs })
    }
  }
  const shown = [...told.values()].slice(0, MOST)
  const join = (name: keyof ToldDifference) => shown.map((one) => one[name]).join(', ')
  return { label: join('label'), own: join('own'), other: join('other') }
}
