import { hasHostFileSystem } from '../../host/detect'
import { db } from '../database'
import type { StampedTable } from '../merging/recordParts'

/**
 * What the work folder doesn't have yet: a row for each record that was changed or deleted. It is
 * stored with the change itself, so that neither a crash nor a folder that is away forgets it.
 */

const PREFIX = 'folder:'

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

const keyOf = (kind: string, id: string) => `${PREFIX}${kind}:${id}`

/** Belongs into the transaction of the change, behind its own write. */
export async function noteWaitingFile(kind: StampedTable, id: string) {
  if (!hasHostFileSystem()) return
  await db.appStorage.put({ key: keyOf(kind, id), value: crypto.randomUUID() })
  // Nobody reads before the transaction is through.
  setTimeout(() => {
    for (const listener of listeners) listener()
  })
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

/** Only when the record hasn't changed since its files were written. */
export const settleWaitingFile = ({ kind, id, change }: WaitingFile) =>
  db.transaction('rw', db.appStorage, async () => {
    const key = keyOf(kind, id)
    const isSame = (await db.appStorage.get(key))?.value === change
    if (isSame) await db.appStorage.delete(key)
    return isSame
  })
