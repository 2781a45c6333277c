import { idleMoment } from '../utils/idleMoment'
import type { TrackedTable } from './database'

/** "all" when it may be any row. */
export type WrittenIds = ReadonlySet<string> | 'all'

type Written = Map<string, WrittenIds>
type Listener = (ids: WrittenIds) => unknown

/**
 * An import writes hundreds of records one by one, and a bill some: nobody needs to hear of each alone, and
 * long lists are worked out anew with each telling.
 */
const PAUSE_MS = 200
/** The pause begins once the lists stand. A window that is never idle hears of writes all the same. */
const PATIENCE_MS = 1000

/** By whom rows were stored. */
type Writer = 'anyWindow' | 'otherWindow'

const listeners = new Set<{ table: string; listener: Listener; writer: Writer }>()
const unfinished = new WeakMap<IDBTransaction, Written>()
let untold: Written = new Map()
let standing = Promise.resolve()
let stoodAt = Number.NEGATIVE_INFINITY
let channel: BroadcastChannel | undefined

export const joinIds = (some: WrittenIds, others: WrittenIds): WrittenIds =>
  some === 'all' || others === 'all' ? 'all' : new Set([...some, ...others])

/** More of them take longer one by one than all rows in pages, and hold up the window meanwhile. */
const MOST_ONE_BY_ONE = 300

/** For lists that read the written rows again: after a restore these are thousands at once. */
export function joinUnread(unread: WrittenIds, written: WrittenIds): WrittenIds {
  const ids = joinIds(unread, written)
  return ids !== 'all' && ids.size > MOST_ONE_BY_ONE ? 'all' : ids
}

const add = (written: Written, table: string, ids: WrittenIds) =>
  written.set(table, joinIds(written.get(table) ?? new Set(), ids))

/**
 * Tells which rows of a table were stored, by this window or another one, so that whoever writes
 * need not think of the lists. What a transaction undoes is never told.
 */
export function listenToWrites(
  table: TrackedTable,
  listener: Listener,
  writer: Writer = 'anyWindow',
) {
  channel ??= openChannel()
  const entry = { table, listener, writer }
  listeners.add(entry)
  return () => void listeners.delete(entry)
}

/** All windows share the database, but each keeps its own lists. */
function openChannel() {
  const opened = new BroadcastChannel('zelvano-writes')
  opened.onmessage = ({ data }: MessageEvent<Written>) => callListeners(data, 'otherWindow')
  return opened
}

function callListeners(written: Written, from?: Writer) {
  for (const { table, listener, writer } of listeners) {
    const ids = written.get(table)
    if (ids && (writer === 'anyWindow' || writer === from)) listener(ids)
  }
}

/** For the database, and for rows beside a record that its files show. */
export function noteWrite(transaction: IDBTransaction, table: string, ids: WrittenIds) {
  const written: Written = unfinished.get(transaction) ?? new Map()
  if (!unfinished.has(transaction)) {
    unfinished.set(transaction, written)
    transaction.addEventListener('complete', () => void tellSoon(written))
  }
  add(written, table, ids)
}

async function tellSoon(written: Written) {
  const isAwaited = untold.size > 0
  for (const [table, ids] of written) add(untold, table, ids)
  if (isAwaited) return
  await standing
  setTimeout(tell, Math.max(0, stoodAt + PAUSE_MS - performance.now()))
}

function tell() {
  const written = untold
  untold = new Map()
  standing = waitForLists()
  channel?.postMessage(written)
  callListeners(written)
}

async function waitForLists() {
  // Behind others, a window may be called idle once a minute, and those in front wait for what it tells.
  if (!globalThis.document?.hidden) await idleMoment({ timeout: PATIENCE_MS })
  stoodAt = performance.now()
}
