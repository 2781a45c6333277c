import { clampNumber, isFiniteNumber, isRecord } from '../../engine/values'
import { stringOrEmpty } from '../../utils/texts'

/** A record from outside, of which nothing is known yet. */
export type Fields = { [name: string]: unknown }

/** Gives the value to keep; `undefined` takes the field out of the record. */
export type Cleaner = (value: unknown) => unknown

export type Cleaners = { [name: string]: Cleaner }

/** Changes the record itself. Fields that it lacks stay away. */
export function cleanFields(record: Fields, cleaners: Cleaners) {
  for (const [name, clean] of Object.entries(cleaners)) {
    if (record[name] === undefined) continue
    const value = clean(record[name])
    if (value === undefined) delete record[name]
    else record[name] = value
  }
}

/** The same rule for several fields. */
export const forEachField = (names: readonly string[], clean: Cleaner): Cleaners =>
  Object.fromEntries(names.map((name) => [name, clean]))

export const isTextList = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((entry) => typeof entry === 'string')

export const clamped =
  (min: number, max: number, fallback: number): Cleaner =>
  (value) =>
    clampNumber(value, min, max, fallback)

/** Anything else than a number goes. */
export const clampedOrNone =
  (min: number, max: number): Cleaner =>
  (value) =>
    isFiniteNumber(value) ? clampNumber(value, min, max, min) : undefined

export const onlyText: Cleaner = (value) => (typeof value === 'string' ? value : undefined)

export const onlyBoolean: Cleaner = (value) => (typeof value === 'boolean' ? value : undefined)

export const onlyTrue: Cleaner = (value) => (value === true ? true : undefined)

/** The entries of a map that have a name and a number; nothing when the value is no map. */
export function numberEntries(value: unknown): [string, number][] | undefined {
  if (!isRecord(value)) return undefined
  return Object.entries(value).filter(
    (entry): entry is [string, number] => entry[0] !== '' && isFiniteNumber(entry[1]),
  )
}

/** The text of a row's label, at most 200 characters; empty when it is blank. */
export function rowLabel(row: Fields) {
  const label = stringOrEmpty(row.label)
  return label.trim() === '' ? '' : label.slice(0, 200)
}
