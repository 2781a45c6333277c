/*
 * Puts the values of one part into a record by walking its rules and the record together. At each
 * step `inside` cuts the paths down to what lies below, and `lay` builds new objects on the way
 * back, so the record passed in is not changed.
 */
import { isRecord } from '../../engine/values'
import { type FieldRule, type RowsRule, ruleOf } from './fieldRules'
import type { PartValue } from './mergeCopies'
import { RECORD_PARTS, type StampedTable } from './recordParts'

/** What of the value lies inside a field, by the paths from there on. */
function inside(value: PartValue, name: string): PartValue {
  const inner = Object.entries(value).flatMap(([path, one]) => {
    // The empty path means the place itself: inside "panels", "panels.roof" becomes "roof", and
    // inside "roof" it becomes "".
    if (path === name) return [['', one] as const]
    return path.startsWith(`${name}.`) ? [[path.slice(name.length + 1), one] as const] : []
  })
  return Object.fromEntries(inner)
}

type Row = { id: string }

function layRows({ rows: ruleOfRow }: RowsRule, now: unknown, value: PartValue): unknown {
  if ('' in value) return value['']
  const rows: readonly Row[] = Array.isArray(now) ? now : []
  const known = new Set(rows.map(({ id }) => id))
  const isOfKnown = (path: string) =>
    rows.some(({ id }) => path === id || path.startsWith(`${id}.`))
  // A path below a known row belongs to that row and must not become a row of its own.
  const added = Object.keys(value).filter((path) => !known.has(path) && !isOfKnown(path))
  return [...rows, ...added.map((id) => ({ id }))].flatMap((row) => {
    const laid = lay(ruleOfRow(row.id), known.has(row.id) ? row : undefined, inside(value, row.id))
    // A row laid as undefined was removed on the other side and drops out.
    return isRecord(laid) && laid.id ? [laid] : []
  })
}

function lay(rule: FieldRule, now: unknown, value: PartValue): unknown {
  if (Object.keys(value).length === 0 || rule === null) return now
  // `in` and not a check for undefined: a value that is present but undefined empties the field.
  if (typeof rule === 'string') return '' in value ? value[''] : now
  if ('copiedFrom' in rule) return now
  if ('rows' in rule) return layRows(rule, now, value)
  const fields: { readonly [name: string]: unknown } = isRecord(now) ? now : {}
  const named = Object.keys(value).map((path) => path.split('.')[0] ?? '')
  const laid = [...new Set([...Object.keys(fields), ...named])].flatMap((name) => {
    const field = lay(ruleOf(rule, name), fields[name], inside(value, name))
    return field === undefined ? [] : [[name, field] as const]
  })
  return Object.fromEntries(laid)
}

/** The record with what another copy held of one of its parts. What is copied from there is not renewed. */
export const layPart = <Record extends object>(
  table: StampedTable,
  record: Record,
  value: PartValue,
): Record => lay(RECORD_PARTS[table], record, value) as Record
