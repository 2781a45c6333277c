import { ascending } from '../../utils/ascending'
import { canonicalJson } from '../../utils/json'
import { compareRecordVersions, recordVersionOf } from '../recordVersions'
import type { PartChange, RecordStamp, RecordStamps } from '../types/stamp'
import { mixFields, sameContent, walkParts } from './fieldRules'
import { RECORD_PARTS, type RecordParts, type StampedTable } from './recordParts'
import {
  changeOf,
  enteredAt,
  hasSeen,
  hasSeenChange,
  hasStamps,
  readStamps,
  stampJoined,
} from './stamps'

/** What one copy holds of a part, by the paths of its fields. */
export type PartValue = { [path: string]: unknown }

/** Somebody entered the lost value without having seen the kept one. */
export type MergeConflict = { part: string; kept: PartValue; lost: PartValue }

export type MergedCopy<Row> = { record: Row; conflicts: MergeConflict[] }

export type StampedRow = RecordStamp & {
  id: string
  currentVersion?: number
}

type Copy<Row> = { row: Row; stamps: RecordStamps }

type PartValues = Map<string, [PartValue, PartValue]>

/** The parts in which two copies differ, each with both values. */
function listDifferences(rules: RecordParts, a: unknown, b: unknown): PartValues {
  const values: PartValues = new Map()
  walkParts(rules, a, b, (part, path, first, second) => {
    if (sameContent(first, second)) return
    const [ofA, ofB] = values.get(part) ?? [{}, {}]
    ofA[path] = first
    ofB[path] = second
    values.set(part, [ofA, ofB])
  })
  return values
}

const compareChanges = ([version, writer]: PartChange, other: PartChange) =>
  ascending(version, other[0]) || ascending(writer, other[1])

/** What was sent or signed stands, whoever changed his own copy later. */
function comparePaper<Row>({ paper }: RecordParts, part: string, a: Row, b: Row) {
  if (part !== paper?.part) return 0
  return Number(paper.isOut(a as never)) - Number(paper.isOut(b as never))
}

/** What is known of a customer was completed in the address book, which is no change of his jobs. */
function compareRenewed<Row>({ renewed }: RecordParts, part: string, a: Row, b: Row) {
  if (part !== renewed?.part) return 0
  return ascending(renewed.renewedAt(a as never), renewed.renewedAt(b as never))
}

/** The parts whose value comes from b: the later change stands, and what the customer has. */
function chooseFromB<Row>(
  rules: RecordParts,
  a: Copy<Row>,
  b: Copy<Row>,
  differences: PartValues,
): ReadonlySet<string> {
  const fromB = new Set<string>()
  for (const [part, [valueA, valueB]] of differences) {
    const order =
      comparePaper(rules, part, a.row, b.row) ||
      compareChanges(changeOf(a.stamps.changes, part), changeOf(b.stamps.changes, part)) ||
      compareRenewed(rules, part, a.row, b.row) ||
      ascending(canonicalJson(valueA), canonicalJson(valueB))
    if (order < 0) fromB.add(part)
  }
  const together = (rules.together ?? []).filter((part) => differences.has(part))
  // Who mixed copies before has decided them together, which the other side can't have seen.
  const isDecided = (part: string) => {
    const [, , entered] = changeOf((fromB.has(part) ? a : b).stamps.changes, part)
    return entered !== undefined
  }
  const leading = together.find((part) => isLostUnseen(a, b, part, fromB) || isDecided(part))
  if (!leading) return fromB
  const others = [...fromB].filter((part) => !together.includes(part))
  return new Set(fromB.has(leading) ? [...others, ...together] : others)
}

/** Whether the value that stands was entered without having seen the other one. */
function isLostUnseen<Row>(a: Copy<Row>, b: Copy<Row>, part: string, fromB: ReadonlySet<string>) {
  const [kept, lost] = fromB.has(part) ? [b, a] : [a, b]
  return !hasSeenChange(kept.stamps.seen, changeOf(lost.stamps.changes, part))
}

/** Both were changed since they last met: each part by itself, the later change before the earlier. */
function mix<Row extends StampedRow>(rules: RecordParts, a: Copy<Row>, b: Copy<Row>) {
  const differences = listDifferences(rules, a.row, b.row)
  const fromB = chooseFromB(rules, a, b, differences)
  const conflicts = [...differences].flatMap(([part, [valueA, valueB]]): MergeConflict[] => {
    if (!isLostUnseen(a, b, part, fromB)) return []
    if (Object.keys(valueA).every((path) => rules.noted?.includes(path))) return []
    const [kept, lost] = fromB.has(part) ? [valueB, valueA] : [valueA, valueB]
    return [{ part, kept, lost }]
  })
  // Later than all that is in both, but no version under which the writer himself may save meanwhile.
  const decidedAt = Math.max(recordVersionOf(a.row), recordVersionOf(b.row)) + 0.25
  const keptChange = (part: string) => changeOf((fromB.has(part) ? b : a).stamps.changes, part)
  const laterChange = (part: string) => {
    const [changeA, changeB] = [changeOf(a.stamps.changes, part), changeOf(b.stamps.changes, part)]
    return compareChanges(changeA, changeB) < 0 ? changeB : changeA
  }
  const isEarlier = (part: string) =>
    differences.has(part) && compareChanges(keptChange(part), laterChange(part)) < 0
  const { together = [] } = rules
  // An earlier change that stands all the same must not lose when the other one is met again, nor
  // must what was decided together with it.
  const isDecided = (part: string) =>
    isEarlier(part) || (together.includes(part) && together.some(isEarlier))
  function stampOf(part: string): PartChange {
    if (!isDecided(part)) return laterChange(part)
    const kept = keptChange(part)
    return [decidedAt, kept[1], enteredAt(kept)]
  }
  const stamped = [a.stamps.changes, b.stamps.changes].flatMap(Object.keys)
  const parts = new Set([...stamped, ...differences.keys()])
  const mixed = mixFields(rules, a.row, b.row, (part) => fromB.has(part)) as Row
  const currentVersion = Math.max(a.row.currentVersion ?? 0, b.row.currentVersion ?? 0)
  const changes = Object.fromEntries([...parts].map((part) => [part, stampOf(part)]))
  const record = stampJoined(
    { ...mixed, ...(currentVersion > 0 && { currentVersion }) },
    [a.row, b.row],
    changes,
  )
  return { record, conflicts }
}

/** Photos are no part of the order of versions, but they are of a copy. */
const compareCopies = (a: StampedRow, b: StampedRow) =>
  compareRecordVersions(a, b) || ascending(canonicalJson(a.stamps), canonicalJson(b.stamps))

/**
 * Makes one record of two copies, both as their readers get them. The same whichever comes first, so
 * that two devices that mix the same copies write the same bytes.
 */
export function mergeCopies<Row extends StampedRow>(
  table: StampedTable,
  first: Row,
  second: Row,
): MergedCopy<Row> {
  const { lasting }: RecordParts = RECORD_PARTS[table]
  const merged = mergeByStamps(table, first, second)
  if (!lasting) return merged
  const copies = [first, second]
  const record = lasting.keep(merged.record as never, copies as never[]) as Row
  return {
    // A copy that stood whole would not be told from the one that lacks something.
    record:
      copies.includes(merged.record) && record !== merged.record
        ? stampJoined(record, copies)
        : record,
    conflicts: merged.conflicts.filter(({ part }) => !lasting.isSettled(part, copies as never[])),
  }
}

function mergeByStamps<Row extends StampedRow>(
  table: StampedTable,
  first: Row,
  second: Row,
): MergedCopy<Row> {
  const [newer, older] = compareCopies(first, second) < 0 ? [second, first] : [first, second]
  if (!hasStamps(first) && !hasStamps(second)) return { record: newer, conflicts: [] }
  const [a, b] = [newer, older].map((row) => ({ row, stamps: readStamps(row) })) as [
    Copy<Row>,
    Copy<Row>,
  ]
  if (hasSeen(a.stamps.seen, b.stamps.seen)) return { record: a.row, conflicts: [] }
  if (hasSeen(b.stamps.seen, a.stamps.seen)) return { record: b.row, conflicts: [] }
  return mix(RECORD_PARTS[table], a, b)
}
