import { hasHostFileSystem } from '../../host/detect'
import type { StampedTable } from '../../records/merging/recordParts'
import { db } from '../database'

/**
 * What the work folder doesn't have yet: a row for each record that was changed or deleted. It is
 * stored with the change itself, so that neither a crash nor a folder that is away forgets it.
 */

const PREFIX = 'folder:'

/** In their order, so that whoever reads a job in the folder finds the documents that it names. */
export const WAITING_KINDS = Object.keys({
  invoices: true,
  receipts: true,
  rentalAgreements: true,
  assignments: true,
  insurance_workflows: true,
  sub_assignments: true,
  sub_billing_statements: true,
  estimates: true,
} satisfies Record<StampedTable, true>) as StampedTable[]

export type WaitingFile = {
  kind: StampedTable
  id: string
  /** Another one after each change. */
  change: string
}

const listeners = new Set<() => void>()

/** Told after each change that the folder is to follow. */
export function listenToWaitingFiles(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

// Nobody reads before the transaction is through.
const tell = () =>
  setTimeout(() => {
    for (const listener of listeners) listener()
  })

const keyOf = (kind: string, id: string) => `${PREFIX}${kind}:${id}`

const rowOf = (kind: StampedTable, id: string) => ({
  key: keyOf(kind, id),
  value: crypto.randomUUID(),
})

/** Belongs into the transaction of the change, behind its own write. */
export async function noteWaitingFile(kind: StampedTable, id: string) {
  if (!hasHostFileSystem()) return
  await db.appStorage.put(rowOf(kind, id))
  tell()
}

/** Saves get their turn between two lots. */
const NOTED_AT_ONCE = 1_000

async function putRows(kind: StampedTable, ids: readonly string[]) {
  for (let start = 0; start < ids.length; start += NOTED_AT_ONCE) {
    const rows = ids.slice(start, start + NOTED_AT_ONCE).map((id) => rowOf(kind, id))
    await db.appStorage.bulkPut(rows)
  }
}

/** For many at once, also outside of a transaction where the folder has lost their files. */
export async function noteWaitingFiles(kind: StampedTable, ids: readonly string[]) {
  if (ids.length === 0 || !hasHostFileSystem()) return
  await putRows(kind, ids)
  tell()
}

/** For a folder that lacks them: every record waits. Gives how many there are of each kind. */
export async function noteAllWaitingFiles() {
  const counts: { [Kind in StampedTable]?: number } = {}
  for (const kind of WAITING_KINDS) {
    const ids = await db.table<unknown, string>(kind).toCollection().primaryKeys()
    counts[kind] = ids.length
    await putRows(kind, ids)
  }
  // Not before: invoices go before the jobs that name them.
  tell()
  return counts
}

/** All of one kind, as they stand. */
export async function listWaitingFiles(kind: StampedTable): Promise<WaitingFile[]> {
  const prefix = keyOf(kind, '')
  const rows = await db.appStorage.where('key').startsWith(prefix).toArray()
  return rows.map(({ key, value }) => ({
    kind,
    id: key.slice(prefix.length),
    change: String(value),
  }))
}

export async function readWaitingFile(
  kind: StampedTable,
  id: string,
): Promise<WaitingFile | undefined> {
  const row = await db.appStorage.get(keyOf(kind, id))
  return row && { kind, id, change: String(row.value) }
}

export const countWaitingFiles = () => db.appStorage.where('key').startsWith(PREFIX).count()

/** Only those whose record hasn't changed since its files were written. */
export const settleWaitingFiles = (files: readonly WaitingFile[]) =>
  db.transaction('rw', db.appStorage, async () => {
    const keys = files.map(({ kind, id }) => keyOf(kind, id))
    const rows = await db.appStorage.bulkGet(keys)
    const settled = keys.filter((_, index) => rows[index]?.value === files[index]?.change)
    await db.appStorage.bulkDelete(settled)
    return settled.length === files.length
  })

export const settleWaitingFile = (file: WaitingFile) => settleWaitingFiles([file])
