import { isRecord } from '../../engine/values'
import { ascending } from '../../utils/ascending'

/**
 * Which part a field belongs to. Two people can change different parts of a record without losing
 * anything; what depends on each other is one part.
 */
export type FieldRule =
  | string
  /** In no part: it follows from others, or differs between devices. */
  | null
  /** An object whose fields belong to several parts. */
  | FieldsRule
  /** In no part: it is copied from what stands in this one. What is never emptied comes from either side. */
  | { copiedFrom: string; isNeverEmptied?: true }
  | RowsRule

/** A list whose rows stand for themselves. */
export type RowsRule = {
  rows: (id: string) => FieldRule
  /** The part of the list as such: of its order, and of all of it where rows have no ids. */
  whole: string
  /** The field that counts the rows, where somebody chooses their order. */
  place?: string
}

export type FieldsRule = {
  fields: { readonly [name: string]: FieldRule | undefined }
  /** Of fields that are not named, also those of later releases. */
  rest: (name: string) => FieldRule
}

type Fields = { readonly [name: string]: unknown }
type Row = Fields & { id: string }

const isBlank = (value: unknown) => value === undefined || value === null || value === ''

/** A field that was emptied is as good as one that was never there. */
export function sameContent(a: unknown, b: unknown): boolean {
  if (a === b || (isBlank(a) && isBlank(b))) return true
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false
  if (Array.isArray(a) || Array.isArray(b)) {
    if (!Array.isArray(a) || !Array.isArray(b) || a.length !== b.length) return false
    return a.every((entry, index) => sameContent(entry, b[index]))
  }
  const [first, second] = [a as Fields, b as Fields]
  return (
    Object.keys(first).every((name) => sameContent(first[name], second[name])) &&
    Object.keys(second).every((name) => name in first || isBlank(second[name]))
  )
}

export const ruleOf = (rule: FieldsRule, name: string) => {
  const named = Object.hasOwn(rule.fields, name) ? rule.fields[name] : undefined
  return named === undefined ? rule.rest(name) : named
}

const namesOf = (...records: Fields[]) => new Set(records.flatMap((fields) => Object.keys(fields)))

const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {})

/** Nothing where rows can't be told apart. */
function rowsOf(value: unknown): readonly Row[] | undefined {
  if (value === undefined || value === null) return []
  if (!Array.isArray(value)) return undefined
  const hasId = (row: unknown): row is Row => isRecord(row) && typeof row.id === 'string'
  if (!value.every(hasId)) return undefined
  return new Set(value.map(({ id }) => id)).size === value.length ? value : undefined
}

/** The order of the rows that the other list has too: one that comes or goes moves none. */
function orderAmong(rows: readonly Row[], others: readonly Row[]) {
  const shared = new Set(others.map(({ id }) => id))
  return rows.flatMap(({ id }) => (shared.has(id) ? id : []))
}

type Leaf = (part: string, path: string, a: unknown, b: unknown) => void

/** Calls `visit` for each value in a part, with what both sides hold there. */
export function walkParts(rule: FieldRule, a: unknown, b: unknown, visit: Leaf, path = ''): void {
  if (a === b || rule === null) return
  if (typeof rule === 'string') {
    visit(rule, path, a, b)
    return
  }
  const inner = (name: string) => (path ? `${path}.${name}` : name)
  if ('fields' in rule) {
    const [first, second] = [fieldsOf(a), fieldsOf(b)]
    for (const name of namesOf(first, second)) {
      walkParts(ruleOf(rule, name), first[name], second[name], visit, inner(name))
    }
    return
  }
  if ('copiedFrom' in rule) return
  const [first, second] = [rowsOf(a), rowsOf(b)]
  if (!first || !second) {
    visit(rule.whole, path, a, b)
    return
  }
  if (rule.place) visit(rule.whole, path, orderAmong(first, second), orderAmong(second, first))
  const others = new Map(second.map((row) => [row.id, row]))
  for (const row of first) {
    walkParts(rule.rows(row.id), row, others.get(row.id), visit, inner(row.id))
    others.delete(row.id)
  }
  for (const row of others.values()) {
    walkParts(rule.rows(row.id), undefined, row, visit, inner(row.id))
  }
}

/** The parts in which two states of a record differ. */
export function findChangedParts(rule: FieldRule, before: unknown, after: unknown) {
  const changed = new Set<string>()
  walkParts(rule, before, after, (part, _, a, b) => {
    if (!changed.has(part) && !sameContent(a, b)) changed.add(part)
  })
  return changed
}

type Choice = (part: string) => boolean

/** The rows that only this side has, by the one of both sides that they follow. */
function runsBehind(rows: readonly Row[], others: readonly Row[]) {
  const shared = new Set(others.map(({ id }) => id))
  let run: Row[] = []
  const runs = new Map<string | undefined, Row[]>([[undefined, run]])
  for (const row of rows) {
    if (shared.has(row.id)) {
      run = []
      runs.set(row.id, run)
    } else run.push(row)
  }
  return runs
}

const compareAge = (a: Row, b: Row) =>
  ascending(String(a.addedAt ?? ''), String(b.addedAt ?? '')) || ascending(a.id, b.id)

function joinRuns(a: readonly Row[], b: readonly Row[]): readonly Row[] {
  const [[first], [other]] = [a, b]
  if (!first) return b
  if (!other) return a
  return compareAge(first, other) < 0
    ? [first, ...joinRuns(a.slice(1), b)]
    : [other, ...joinRuns(a, b.slice(1))]
}

/**
 * A row that only one side has stands behind the one that it followed there. Where both sides have added
 * some, the older stand first: of three copies the order is the same whichever two meet first.
 */
function joinOrders(first: readonly Row[], second: readonly Row[]) {
  const added = runsBehind(second, first)
  return [...runsBehind(first, second)].flatMap(([id, run]) =>
    [id ?? [], joinRuns(run, added.get(id) ?? []).map((row) => row.id)].flat(),
  )
}

function mixRows(
  { rows: ruleOfRow, whole, place }: RowsRule,
  a: readonly Row[],
  b: readonly Row[],
  takesB: Choice,
) {
  const [ofA, ofB] = [a, b].map((rows) => new Map(rows.map((row) => [row.id, row])))
  const order = place && takesB(whole) ? joinOrders(b, a) : joinOrders(a, b)
  const mixed = order.flatMap((id) => {
    const row = mixFields(ruleOfRow(id), ofA?.get(id), ofB?.get(id), takesB)
    // A row is there as long as its id is.
    return isRecord(row) && row.id ? [row] : []
  })
  return place ? mixed.map((row, index) => ({ ...row, [place]: index })) : mixed
}

/**
 * One value made of two, each part as `takesB` decides. What is in no part comes from a, or from b
 * where a has none.
 */
export function mixFields(rule: FieldRule, a: unknown, b: unknown, takesB: Choice): unknown {
  if (rule === null) return a === undefined ? b : a
  if (typeof rule === 'string') return takesB(rule) ? b : a
  if ('fields' in rule) {
    if (!isRecord(a) && !isRecord(b)) return a ?? b
    const [first, second] = [fieldsOf(a), fieldsOf(b)]
    const mixed: { [name: string]: unknown } = {}
    for (const name of namesOf(first, second)) {
      const value = mixFields(ruleOf(rule, name), first[name], second[name], takesB)
      if (value !== undefined) mixed[name] = value
    }
    return mixed
  }
  if ('copiedFrom' in rule) {
    const [chosen, other] = takesB(rule.copiedFrom) ? [b, a] : [a, b]
    return rule.isNeverEmptied ? (chosen ?? other) : chosen
  }
  const [first, second] = [rowsOf(a), rowsOf(b)]
  if (!first || !second) return takesB(rule.whole) ? b : a
  if (a === undefined && b === undefined) return undefined
  return mixRows(rule, first, second, takesB)
}
