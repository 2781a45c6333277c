import { db } from '../../data/database'

/** What is still to be printed into the work folder, once the record itself lies there. */

const PREFIX = 'paper:'

export const PAPER_TABLES = ['invoices', 'receipts', 'rentalAgreements', 'estimates'] as const
export type PaperTable = (typeof PAPER_TABLES)[number]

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

type Row = { key: string; value: string }

let next: { rows: Row[]; written: Promise<unknown> } | undefined
let last: Promise<unknown> = Promise.resolve()

/** Each write waits for the disk, so those that are asked for meanwhile go there together. */
function putTogether(row: Row) {
  if (!next) {
    const rows: Row[] = []
    const written = last.then(() => {
      next = undefined
      return db.appStorage.bulkPut(rows)
    })
    next = { rows, written }
    last = written.catch(() => undefined)
  }
  next.rows.push(row)
  return next.written
}

export async function noteWaitingPaper(table: PaperTable, id: string) {
  const paper = { table, id, change: crypto.randomUUID() }
  await putTogether({ key: keyOf(paper), value: paper.change })
  for (const listener of listeners) listener(paper)
}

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
