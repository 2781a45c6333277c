import { db } from './database'

/** Chromium begins a new log after 4 MB, and keeps values of 64 KB and more outside it. */
const ROWS = 80
const ROW = { key: 'logFiller', value: new Uint8Array(60_000) }

const fillLog = () =>
  db.transaction('rw', db.appStorage, async () => {
    await db.appStorage.bulkPut(Array.from({ length: ROWS }, () => ROW))
    await db.appStorage.delete(ROW.key)
  })

/**
 * A browser that is killed can leave half a record at the end of the database's log. Its next run
 * writes on behind it, and the one after that finds the log damaged and deletes the whole database.
 * So the first window of each run has a new log begun.
 */
export function renewDatabaseLog() {
  void navigator.locks?.request('zelvano:database log', { ifAvailable: true }, async (lock) => {
    if (!lock) return
    await fillLog().catch((failure) => console.warn('[database] the log was not renewed', failure))
    // Other windows find the lock taken until this one closes.
    await new Promise(() => {})
  })
}
