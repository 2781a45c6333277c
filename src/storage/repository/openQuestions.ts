import { sameContent, walkParts } from '../../records/merging/fieldRules'
import type { MergeConflict, PartValue, StampedRow } from '../../records/merging/mergeCopies'
import { RECORD_PARTS, type StampedTable } from '../../records/merging/recordParts'
import { changeOf, hasSeenChange, readStamps } from '../../records/merging/stamps'
import type { PartChange } from '../../records/types/stamp'
import { db } from '../database'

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

const PREFIX = 'question:'

/** Several values can have given way in one place: each waits by itself, but for what its writer replaced. */
const keyOf = ({ table, id, part, lostChange, key }: OpenQuestion) =>
  key ?? `${PREFIX}${table}:${id}:${part}:${lostChange?.[1] ?? ''}`

const store = (question: OpenQuestion) =>
  db.appStorage.put({ key: keyOf(question), value: question })

const lastChange = (row: StampedRow, part: string) => changeOf(readStamps(row).changes, part)

const isSameChange = (a: PartChange, b: PartChange) => a[0] === b[0] && a[1] === b[1]

type Merge = { table: StampedTable; own: StampedRow; other: StampedRow; merged: StampedRow }

const isQuestion = (value: unknown): value is OpenQuestion =>
  typeof value === 'object' && value !== null && 'part' in value && 'kept' in value

const listStored = async (prefix = PREFIX) => {
  const rows = await db.appStorage.where('key').startsWith(prefix).toArray()
  return rows.flatMap(({ key, value }) => (isQuestion(value) ? { ...value, key } : []))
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

/** Questions that nobody has answered follow the record, and ask about the value that stands by now. */
async function carryQuestions(merge: Merge) {
  const { table, own, other, merged } = merge
  for (const question of await listStored(`${PREFIX}${table}:${merged.id}:`)) {
    const { part, isKeptOwn } = question
    const change = lastChange(merged, part)
    const isClosed = !isSameChange(question.change, lastChange(own, part))
    if (isClosed || isSameChange(question.change, change)) continue
    // Merging gives the values that stand a new version, which is nobody's change.
    const isChanged = isSameChange(change, lastChange(other, part))
    if (isChanged && isAnswer(question, merge)) continue
    const [before, now] = [own, merged].map((row) => readPart(table, row, part)) as [
      PartValue,
      PartValue,
    ]
    await store({
      ...askAboutNow(question, before, now),
      change,
      ...(isChanged && { keptAt: other.updatedAt }),
      ...(isChanged && !isKeptOwn && { otherDeviceId: other.lastEditedByDeviceId }),
    })
  }
}

const listeners = new Set<() => void>()

/** Told when this window has brought two copies together that leave a question open. */
export function listenToQuestions(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Belongs into the transaction that stores the merged record. */
export async function noteQuestions(merge: Merge, conflicts: readonly MergeConflict[]) {
  const { table, own, other, merged } = merge
  await carryQuestions(merge)
  const asked = { table, id: merged.id, askedAt: new Date().toISOString() }
  const rows = conflicts.map((conflict): OpenQuestion => {
    const change = lastChange(merged, conflict.part)
    const isKeptOwn = change[1] === lastChange(own, conflict.part)[1]
    const [kept, lost] = isKeptOwn ? [own, other] : [other, own]
    return {
      ...asked,
      ...conflict,
      isKeptOwn,
      otherDeviceId: other.lastEditedByDeviceId,
      keptAt: kept.updatedAt,
      lostAt: lost.updatedAt,
      change,
      lostChange: lastChange(lost, conflict.part),
    }
  })
  await Promise.all(rows.map(store))
  if (rows.length === 0) return
  // Nobody reads before the transaction is through.
  setTimeout(() => {
    for (const listener of listeners) listener()
  })
}

/** The fields of a part, by their paths. */
export function readPart(table: StampedTable, row: object, name: string): PartValue {
  const fields: PartValue = {}
  walkParts(RECORD_PARTS[table], row, undefined, (part, path, value) => {
    if (part === name) fields[path] = value
  })
  return fields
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

/**
 * The question as it waits by now: a further change of the record has carried it on. Nothing once it was
 * answered, or is about another value.
 */
export async function readOpenQuestion(question: OpenQuestion) {
  const key = keyOf(question)
  const stored = (await db.appStorage.get(key))?.value
  const isSame =
    isQuestion(stored) &&
    sameContent(stored.kept, question.kept) &&
    sameContent(stored.lost, question.lost)
  return isSame ? { ...stored, key } : undefined
}

export const closeQuestion = (question: OpenQuestion) => db.appStorage.delete(keyOf(question))

/** Other values that had given way in the same place are asked about next, beside the one that was chosen. */
export async function settleQuestion(answered: OpenQuestion, isConfirmed: boolean) {
  const { table, id, part, kept, lost } = answered
  await closeQuestion(answered)
  const row: StampedRow | undefined = await db.table(table).get(id)
  if (!row) return
  const stands = readPart(table, row, part)
  for (const question of await listStored(`${PREFIX}${table}:${id}:`)) {
    if (question.part !== part || !isSameChange(question.change, answered.change)) continue
    const next = askAboutNow(question, kept, isConfirmed ? kept : lost)
    // What follows from the choice has changed with it.
    const now = Object.entries(next.kept).map(([path, value]) => [
      path,
      path in stands ? stands[path] : value,
    ])
    await store({
      ...next,
      kept: Object.fromEntries(now),
      change: lastChange(row, part),
      // Else the one just chosen here would be told as that of another device, and the other as his own.
      ...(!isConfirmed && {
        isKeptOwn: true,
        keptAt: row.updatedAt,
        otherDeviceId: question.isKeptOwn ? question.otherDeviceId : undefined,
      }),
    })
  }
}

/** In the order in which they came up. Those that were answered elsewhere are gone for good. */
export async function listOpenQuestions(): Promise<OpenQuestion[]> {
  const open: OpenQuestion[] = []
  for (const question of await listStored()) {
    const row: StampedRow | undefined = await db.table(question.table).get(question.id)
    if (isStillOpen(question, row)) open.push(question)
    else await closeQuestion(question)
  }
  return open.sort((a, b) => a.askedAt.localeCompare(b.askedAt))
}
