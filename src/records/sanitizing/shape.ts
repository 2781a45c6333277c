import { isFiniteNumber, isRecord, readNumber } from '../../engine/values'
import { type Cleaner, onlyText } from './fieldCleaning'

/** The cleaner of a field; the compiler compares its type with that of the record. */
export type Kind<Value> = Cleaner & { readonly of?: (value: Value) => Value }

type Widened<Value> = Value extends string
  ? string
  : Value extends number
    ? number
    : Value extends boolean
      ? boolean
      : Value

type Shape<Fields> = {
  [Name in keyof Fields]-?: unknown extends Fields[Name]
    ? Cleaner
    : Kind<Widened<Exclude<Fields[Name], undefined>>>
}

type Words<Text> = Text extends `${infer First} ${infer Rest}` ? First | Words<Rest> : Text

/** The same entry for all fields that the texts name. */
export const each = <Entry, Names extends string>(entry: Entry, ...names: Names[]) =>
  Object.fromEntries(names.flatMap((line) => line.split(' ')).map((name) => [name, entry])) as {
    [Name in Words<Names> & string]: Entry
  }

/** Plates and VINs that are all digits come as numbers. */
export const text: Kind<string> = (value) =>
  isFiniteNumber(value) ? String(value) : onlyText(value)

export const number: Kind<number> = readNumber

const asItIs: Cleaner = (value) => value

/** A number as it was typed, perhaps only half of it. */
export const typedNumber: Kind<string | number> = (value) =>
  isFiniteNumber(value) ? value : onlyText(value)

/** An address book made elsewhere counts its contacts. */
export const partyId = typedNumber

/** Other programs write 1 for yes. */
export const flag: Kind<boolean> = (value) =>
  typeof value === 'boolean' || isFiniteNumber(value) ? Boolean(value) : undefined

export const orNull =
  <Value>(kind: Kind<Value>): Kind<Value | null> =>
  (value) =>
    value === null ? null : kind(value)

/** All jobs of a workshop go through here at every start, so only the fields that are there count. */
export function record<Fields extends object>(shape: Shape<Fields>): Kind<Fields> {
  const kinds = new Map<string, Cleaner>(Object.entries(shape))
  return (value) => {
    if (!isRecord(value)) return undefined
    for (const name of Object.keys(value)) {
      const field = value[name]
      const fitting = (kinds.get(name) ?? asItIs)(field)
      if (fitting === undefined) delete value[name]
      else if (fitting !== field) value[name] = fitting
    }
    return value
  }
}

/** Its readers take any field in it as it comes. */
export const anyRecord = <Fields extends object>(): Kind<Fields> =>
  record<object>({}) as Kind<Fields>

/** What is no entry goes, and so does what is no list. */
export const listOf =
  <Entry>(kind: Kind<Entry>): Kind<Entry[]> =>
  (value) =>
    Array.isArray(value) ? value.map(kind).filter((entry) => entry !== undefined) : undefined

/** Names that somebody typed, each with a value of one kind. */
export const mapOf =
  <Fields extends { [name: string]: unknown }>(
    kind: Kind<Exclude<Fields[string], undefined>>,
  ): Kind<Fields> =>
  (value) => {
    if (!isRecord(value)) return undefined
    const entries = Object.entries(value).map(([name, entry]) => [name, kind(entry)] as const)
    return Object.fromEntries(entries.filter(([, entry]) => entry !== undefined))
  }
