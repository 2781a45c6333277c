import { isFiniteNumber, isRecord } from '../../engine/values'
import { recordVersionOf } from '../recordVersions'
import type { RecordStamps } from '../types/stamp'

type Stamped = { version?: number; stamps?: unknown }

/** What a release without stamps wrote, whichever device it was. */
const UNKNOWN_WRITER = ''

/** Stands for all parts without a line of their own. */
export const ALL_PARTS = ''

const isChange = (value: unknown): value is [number, string] =>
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

/** A record that an earlier release saved reads as if somebody had just changed all of it. */
export function readStamps(record: Stamped): RecordStamps {
  const version = recordVersionOf(record)
  const stamps = isStamps(record.stamps) ? record.stamps : undefined
  if (stamps?.version === version) return stamps
  return {
    version,
    seen: { ...stamps?.seen, [UNKNOWN_WRITER]: version },
    changes: { [ALL_PARTS]: [version, UNKNOWN_WRITER] },
  }
}

export const changeOf = (changes: RecordStamps['changes'], part: string): [number, string] =>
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
function followChange(changes: RecordStamps['changes'], part: string): [number, string] {
  const [version, writer] = changeOf(changes, part)
  return [Math.floor(version) + 0.5, writer]
}

export function stampSave({ stored, changed, version, writer, isAutomatic }: Save): RecordStamps {
  const change: [number, string] = [version, writer]
  if (!stored) return { version, seen: { [writer]: version }, changes: { [ALL_PARTS]: change } }
  const { seen, changes } = readStamps(stored)
  return {
    version,
    seen: { ...seen, [writer]: version },
    changes: {
      ...changes,
      ...Object.fromEntries(
        [...changed].map((part) => [part, isAutomatic ? followChange(changes, part) : change]),
      ),
    },
  }
}

/** Whether somebody knew of a change; what the program made of it later counts as known. */
export const hasSeenChange = (seen: RecordStamps['seen'], [version, writer]: [number, string]) =>
  (seen[writer] ?? -1) >= Math.floor(version)

/** Whether all that went into the other copy is known to this one. */
export const hasSeen = (seen: RecordStamps['seen'], other: RecordStamps['seen']) =>
  Object.entries(other).every(([writer, version]) => (seen[writer] ?? -1) >= version)

export function joinSeen(a: RecordStamps['seen'], b: RecordStamps['seen']) {
  const joined = { ...a }
  for (const [writer, version] of Object.entries(b)) {
    joined[writer] = Math.max(version, joined[writer] ?? version)
  }
  return joined
}
