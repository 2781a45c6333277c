import { isFiniteNumber, isRecord } from '../../engine/values'
import { recordVersionOf } from '../recordVersions'
import type { PartChange, RecordStamp, RecordStamps } from '../types/stamp'

type Stamped = { version?: number; stamps?: unknown }

/** Since invoices list their payments. */
const FORM = 1

/** What a release without stamps wrote, whichever device it was. */
const UNKNOWN_WRITER = ''

/** Stands for all parts without a line of their own. */
export const ALL_PARTS = ''

const isChange = (value: unknown): value is PartChange =>
  Array.isArray(value) && isFiniteNumber(value[0]) && typeof value[1] === 'string'

const isStamps = (value: unknown): value is RecordStamps =>
  isRecord(value) &&
  isFiniteNumber(value.version) &&
  isRecord(value.seen) &&
  Object.values(value.seen).every(isFiniteNumber) &&
  isRecord(value.changes) &&
  isChange(value.changes[ALL_PARTS]) &&
  Object.values(value.changes).every(isChange)

/** Whether an application that knows stamps wrote the record last. */
export const hasStamps = (record: Stamped) =>
  isStamps(record.stamps) && record.stamps.version === recordVersionOf(record)

/** Whether this release or a later one wrote the record last. */
export const isOfThisForm = (record: Stamped) => readStamps(record).form !== undefined

/** To earlier releases the amount of an invoice in the home currency is a part of its state. */
function withSplitParts(stamps: RecordStamps): RecordStamps {
  const { state } = stamps.changes
  return stamps.form !== undefined || !state
    ? stamps
    : { ...stamps, changes: { ...stamps.changes, homeAmount: state } }
}

/** A record that an earlier release saved reads as if somebody had just changed all of it. */
export function readStamps(record: Stamped): RecordStamps {
  const version = recordVersionOf(record)
  const stamps = isStamps(record.stamps) ? record.stamps : undefined
  if (stamps?.version === version) return withSplitParts(stamps)
  return {
    version,
    seen: { ...stamps?.seen, [UNKNOWN_WRITER]: version },
    changes: { [ALL_PARTS]: [version, UNKNOWN_WRITER] },
  }
}

export const changeOf = (changes: RecordStamps['changes'], part: string): PartChange =>
  changes[part] ?? changes[ALL_PARTS] ?? [0, UNKNOWN_WRITER]

type Save = {
  stored: Stamped | undefined
  changed: Iterable<string>
  version: number
  writer: string
  /** Nobody did this: it must not win over what a person entered. */
  isAutomatic?: boolean
}

/**
 * A change of the program stands before the value that it replaced, and behind all that anybody enters:
 * half a version after the last change, by the same writer.
 */
function followChange(changes: RecordStamps['changes'], part: string): PartChange {
  const [version, writer, ...entered] = changeOf(changes, part)
  return [Math.floor(version) + 0.5, writer, ...entered]
}

export function stampSave({ stored, changed, version, writer, isAutomatic }: Save): RecordStamps {
  const change: [number, string] = [version, writer]
  const form = FORM
  if (!stored) {
    return { version, form, seen: { [writer]: version }, changes: { [ALL_PARTS]: change } }
  }
  const { seen, changes } = readStamps(stored)
  return {
    version,
    form,
    seen: { ...seen, [writer]: version },
    changes: {
      ...changes,
      ...Object.fromEntries(
        [...changed].map((part) => [part, isAutomatic ? followChange(changes, part) : change]),
      ),
    },
  }
}

/** Under which version the writer entered the value; what the program made of it later counts as that. */
export const enteredAt = ([version, , entered = Math.floor(version)]: PartChange) => entered

/** Whether somebody knew of a change. */
export const hasSeenChange = (seen: RecordStamps['seen'], change: PartChange) =>
  (seen[change[1]] ?? -1) >= enteredAt(change)

/**
 * Under which name a window goes on saving a record. An older copy may have come back after a deletion:
 * under the same name it would claim to hold what the window had written before.
 */
export function nameWriter(
  stored: Stamped | undefined,
  last: readonly [number, string] | undefined,
  newName: () => string,
) {
  if (!last) return newName()
  const isKnown = !stored || hasSeenChange(readStamps(stored).seen, [...last])
  return isKnown ? last[1] : newName()
}

/** Whether all that went into the other copy is known to this one. */
export const hasSeen = (seen: RecordStamps['seen'], other: RecordStamps['seen']) =>
  Object.entries(other).every(([writer, version]) => (seen[writer] ?? -1) >= version)

/** What two copies hold together is more than either of them: it gets a version of its own. */
export function stampJoined<Row extends RecordStamp>(
  record: Row,
  copies: readonly Row[],
  changes = readStamps(record).changes,
): Row {
  const version = Math.max(...copies.map(recordVersionOf)) + 1
  const seen = copies.map((copy) => readStamps(copy).seen).reduce(joinSeen)
  return { ...record, version, stamps: { version, form: FORM, seen, changes } }
}

export function joinSeen(a: RecordStamps['seen'], b: RecordStamps['seen']) {
  const joined = { ...a }
  for (const [writer, version] of Object.entries(b)) {
    joined[writer] = Math.max(version, joined[writer] ?? version)
  }
  return joined
}
