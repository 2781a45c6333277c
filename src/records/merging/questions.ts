import type { PartChange } from '../types/stamp'
import { sameContent, walkParts } from './fieldRules'
import type { MergeConflict, PartValue, StampedRow } from './mergeCopies'
import { RECORD_PARTS, type StampedTable } from './recordParts'
import { changeOf, hasSeenChange, readStamps } from './stamps'

/**
 * Two people entered something else in one place, neither knowing of the other. One value stands until
 * somebody says which is right; the other is kept here, so that it waits over restarts.
 */
export type OpenQuestion = MergeConflict & {
  table: StampedTable
  id: string
  /** Whether the value that stands was entered on this device. */
  isKeptOwn: boolean
  /** The device that wrote the other copy. */
  otherDeviceId: string | undefined
  /** When the copies were saved in which the values stood. */
  keptAt: string | undefined
  lostAt: string | undefined
  askedAt: string
  /** Version and writer of the change that stands. */
  change: PartChange
  /** Of the one that gave way; earlier releases didn't keep it. */
  lostChange?: PartChange
  /** Under which it is stored: earlier releases kept one question for each place. */
  key?: string
}

const lastChange = (row: StampedRow, part: string) => changeOf(readStamps(row).changes, part)

const isSameChange = (a: PartChange, b: PartChange) => a[0] === b[0] && a[1] === b[1]

export type Merge = { table: StampedTable; own: StampedRow; other: StampedRow; merged: StampedRow }

/** The fields of a part, by their paths. */
export function readPart(table: StampedTable, row: object, name: string): PartValue {
  const fields: PartValue = {}
  walkParts(RECORD_PARTS[table], row, undefined, (part, path, value) => {
    if (part === name) fields[path] = value
  })
  return fields
}

/**
 * Whether a change of another device decides between both values. Who had entered the one that gave way
 * knows them, and who confirms the one that stands changes nothing else. Anybody else may have met the
 * record when only that one was left in it. Between two versions the program has decided, not a person.
 */
function isAnswer({ part, lost, lostChange }: OpenQuestion, { table, own, other, merged }: Merge) {
  if (lostChange && !hasSeenChange(readStamps(other).seen, lostChange)) return false
  const [before, now] = [own, merged].map((row) => readPart(table, row, part))
  const [version, writer] = lastChange(other, part)
  return (
    lostChange?.[1] === writer ||
    (Number.isInteger(version) && sameContent(before, now)) ||
    Object.entries(lost).every(([path, value]) => sameContent(now?.[path], value))
  )
}

/**
 * The question about a value that stands by now in place of the one before. Where only these two differ,
 * the value that gave way had the same as the one before.
 */
function askAboutNow(question: OpenQuestion, before: PartValue, now: PartValue): OpenQuestion {
  const paths = Object.keys({ ...before, ...now })
  const changed = paths.filter((path) => !sameContent(before[path], now[path]))
  const pick = (value: PartValue) => Object.fromEntries(changed.map((path) => [path, value[path]]))
  return {
    ...question,
    kept: { ...question.kept, ...pick(now) },
    lost: { ...pick(before), ...question.lost },
  }
}

/**
 * A question that nobody has answered follows the record, and asks about the value that stands by now.
 * Nothing where it stays as it is.
 */
export function carryQuestion(question: OpenQuestion, merge: Merge): OpenQuestion | undefined {
  const { table, own, other, merged } = merge
  const { part, isKeptOwn } = question
  const change = lastChange(merged, part)
  const isClosed = !isSameChange(question.change, lastChange(own, part))
  if (isClosed || isSameChange(question.change, change)) return undefined
  // Merging gives the values that stand a new version, which is nobody's change.
  const isChanged = isSameChange(change, lastChange(other, part))
  if (isChanged && isAnswer(question, merge)) return undefined
  return {
    ...askAboutNow(question, readPart(table, own, part), readPart(table, merged, part)),
    change,
    ...(isChanged && { keptAt: other.updatedAt }),
    ...(isChanged && !isKeptOwn && { otherDeviceId: other.lastEditedByDeviceId }),
  }
}

/** What two copies that were brought together leave open. */
export function askAbout(
  conflict: MergeConflict,
  { table, own, other, merged }: Merge,
  askedAt: string,
): OpenQuestion {
  const change = lastChange(merged, conflict.part)
  const isKeptOwn = change[1] === lastChange(own, conflict.part)[1]
  const [kept, lost] = isKeptOwn ? [own, other] : [other, own]
  return {
    table,
    id: merged.id,
    askedAt,
    ...conflict,
    isKeptOwn,
    otherDeviceId: other.lastEditedByDeviceId,
    keptAt: kept.updatedAt,
    lostAt: lost.updatedAt,
    change,
    lostChange: lastChange(lost, conflict.part),
  }
}

/** Whoever has saved this part since has seen what stands, and so has answered. */
export function isStillOpen(
  { table, part, kept, change }: OpenQuestion,
  row: StampedRow | undefined,
) {
  if (!row || !isSameChange(lastChange(row, part), change)) return false
  // These rows stand beside the job.
  if (/^(photos|documents)\b/.test(part)) return true
  const now = readPart(table, row, part)
  return Object.entries(kept).every(([path, value]) => sameContent(now[path], value))
}

type Answer = { answered: OpenQuestion; isConfirmed: boolean; row: StampedRow }

/** Another value that had given way in the same place, to be asked about beside the one that was chosen. */
export function askNext(
  question: OpenQuestion,
  { answered: { table, part, kept, lost, change }, isConfirmed, row }: Answer,
): OpenQuestion | undefined {
  if (question.part !== part || !isSameChange(question.change, change)) return undefined
  const stands = readPart(table, row, part)
  const next = askAboutNow(question, kept, isConfirmed ? kept : lost)
  // What follows from the choice has changed with it.
  const now = Object.entries(next.kept).map(([path, value]) => [
    path,
    path in stands ? stands[path] : value,
  ])
  return {
    ...next,
    kept: Object.fromEntries(now),
    change: lastChange(row, part),
    // Else the one just chosen here would be told as that of another device, and the other as his own.
    ...(!isConfirmed && {
      isKeptOwn: true,
      keptAt: row.updatedAt,
      otherDeviceId: question.isKeptOwn ? question.otherDeviceId : undefined,
    }),
  }
}
