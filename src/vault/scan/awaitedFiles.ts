import { recordVersionOf } from '../../records/recordVersions'
import { db } from '../../storage/database'
import type { RecordCopy } from '../../storage/repository/takeOverCopy'
import type { RecordTable } from '../records/recordKinds'
import type { ScanMemory, WaitingRecord } from './scanMemory'

/** Whatever is still missing then comes with the next look, which goes through the whole folder. */
const WAITS_FOR_MS = 60 * 60 * 1000

/** What another device has surely written. */
const ANNOUNCED_WAIT_FOR_MS = 30 * 24 * 60 * 60 * 1000

export type Expected = {
  /** What other devices say they have written, by path, and what was still missing the last time. */
  expected: ScanMemory['waiting']
  /** What was missing for so long that it isn't looked for this time. */
  later?: ScanMemory['waiting']
}

export const readRow = (table: RecordTable, id: string) =>
  db.table<RecordCopy, string>(table).get(id)

/** Keeps account of the record files that are missing, or that nobody can read yet. */
export function createAwaitedFiles(
  { expected, later = {} }: Expected,
  isDeleted: (id: string) => boolean,
) {
  const waiting: ScanMemory['waiting'] = { ...later }
  let isGivenUp = false

  /** It was deleted since, or has come by another way. */
  async function isSettled(table: RecordTable, path: string) {
    const { id = '', version = 0 } = expected[path] ?? {}
    if (isDeleted(id)) return true
    const row = await readRow(table, id)
    return row !== undefined && recordVersionOf(row) >= version
  }

  return {
    expected,
    /** To be read again. */
    waiting,
    /** Whether something stayed away for too long. */
    hasGivenUp: () => isGivenUp,
    /** Gives how long it has been missing. */
    waitFor(path: string) {
      const entry: WaitingRecord = expected[path] ?? { since: Date.now() }
      const waitedMs = Date.now() - entry.since
      const longestMs = entry.version ? ANNOUNCED_WAIT_FOR_MS : WAITS_FOR_MS
      if (waitedMs < longestMs) waiting[path] = { ...entry, lookedAt: Date.now() }
      else isGivenUp = true
      return waitedMs
    },
    async endWhereSettled(table: RecordTable, path: string, waitedMs: number) {
      if (waitedMs > WAITS_FOR_MS && (await isSettled(table, path))) delete waiting[path]
    },
  }
}
