import type { FiledTable } from '../../records/recordFacts'
import { db } from '../../storage/database'

/** What is still to be printed into the work folder, once the record itself lies there. */

const PREFIX = 'paper:'

export type PaperTable = FiledTable

const PRINTED = {
  invoices: true,
  receipts: true,
  rentalAgreements: true,
  estimates: true,
} as const satisfies Record<PaperTable, true>

export const PAPER_TABLES = Object.keys(PRINTED) as PaperTable[]

export type WaitingPaper = {
  table: PaperTable
  id: string
  /** Another one after each change of the record. */
  change: string
}

type Listener = (paper: WaitingPaper) => void

const listeners = new Set<Listener>()

export function listenToWaitingPapers(listener: Listener) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

const keyOf = ({ table, id }: Pick<WaitingPaper, 'table' | 'id'>) => `${PREFIX}${table}:${id}`

/** In one write: each waits for the disk. */
export async function noteWaitingPapers(records: readonly Pick<WaitingPaper, 'table' | 'id'>[]) {
  const papers = records.map(({ table, id }) => ({ table, id, change: crypto.randomUUID() }))
  await db.appStorage.bulkPut(papers.map((paper) => ({ key: keyOf(paper), value: paper.change })))
  for (const paper of papers) for (const listener of listeners) listener(paper)
}

export const noteWaitingPaper = (table: PaperTable, id: string) =>
  noteWaitingPapers([{ table, id }])

/** For a folder that has nothing yet. */
export async function noteAllPapers() {
  const change = crypto.randomUUID()
  const lists = PAPER_TABLES.map(async (table) =>
    (await db.table(table).toCollection().primaryKeys()).map((id) => ({
      table,
      id: String(id),
      change,
    })),
  )
  const papers = (await Promise.all(lists)).flat()
  await db.appStorage.bulkPut(papers.map((paper) => ({ key: keyOf(paper), value: change })))
  // One is enough to begin.
  for (const listener of listeners) for (const paper of papers.slice(0, 1)) listener(paper)
}

export async function listWaitingPapers(): Promise<WaitingPaper[]> {
  const lists = PAPER_TABLES.map(async (table) => {
    const prefix = keyOf({ table, id: '' })
    const rows = await db.appStorage.where('key').startsWith(prefix).toArray()
    return rows.map(({ key, value }) => ({
      table,
      id: key.slice(prefix.length),
      change: String(value),
    }))
  })
  return (await Promise.all(lists)).flat()
}

/** Another window may have printed it, or the record has changed since. */
export const isStillWaiting = async (paper: WaitingPaper) =>
  (await db.appStorage.get(keyOf(paper)))?.value === paper.change

export const settleWaitingPaper = (paper: WaitingPaper) =>
  db.transaction('rw', db.appStorage, async () => {
    if (await isStillWaiting(paper)) await db.appStorage.delete(keyOf(paper))
  })
