import { sameContent } from '../../records/merging/fieldRules'
import type { MergeConflict, StampedRow } from '../../records/merging/mergeCopies'
import {
  askAbout,
  askNext,
  carryQuestion,
  isStillOpen,
  type Merge,
  type OpenQuestion,
} from '../../records/merging/questions'
import { db } from '../database'

const PREFIX = 'question:'

/** Several values can have given way in one place: each waits by itself, but for what its writer replaced. */
const keyOf = ({ table, id, part, lostChange, key }: OpenQuestion) =>
  key ?? `${PREFIX}${table}:${id}:${part}:${lostChange?.[1] ?? ''}`

const store = (question: OpenQuestion) =>
  db.appStorage.put({ key: keyOf(question), value: question })

const isQuestion = (value: unknown): value is OpenQuestion =>
  typeof value === 'object' && value !== null && 'part' in value && 'kept' in value

const listStored = async (prefix = PREFIX) => {
  const rows = await db.appStorage.where('key').startsWith(prefix).toArray()
  return rows.flatMap(({ key, value }) => (isQuestion(value) ? { ...value, key } : []))
}

async function carryQuestions(merge: Merge) {
  for (const question of await listStored(`${PREFIX}${merge.table}:${merge.merged.id}:`)) {
    const carried = carryQuestion(question, merge)
    if (carried) await store(carried)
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
  await carryQuestions(merge)
  const askedAt = new Date().toISOString()
  const rows = conflicts.map((conflict) => askAbout(conflict, merge, askedAt))
  await Promise.all(rows.map(store))
  if (rows.length === 0) return
  // Nobody reads before the transaction is through.
  setTimeout(() => {
    for (const listener of listeners) listener()
  })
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
  const { table, id } = answered
  await closeQuestion(answered)
  const row: StampedRow | undefined = await db.table(table).get(id)
  if (!row) return
  for (const question of await listStored(`${PREFIX}${table}:${id}:`)) {
    const next = askNext(question, { answered, isConfirmed, row })
    if (next) await store(next)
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
