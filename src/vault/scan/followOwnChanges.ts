import { recordVersionOf } from '../../records/recordVersions'
import { db } from '../../storage/database'
import { getDeviceId } from '../../storage/deviceIdentity'
import type { RecordCopy } from '../../storage/repository/takeOverCopy'
import {
  type ChangesMark,
  changesSince,
  markOf,
  readChangesFile,
  type WrittenRecord,
} from '../records/changesFile'
import { readRecordPath } from './recordPaths'

async function isKnown({ path, id, version }: WrittenRecord) {
  const table = readRecordPath(path)?.table
  const row = table && (await db.table<RecordCopy, string>(table).get(id))
  return row !== undefined && recordVersionOf(row) >= version
}

/**
 * What was written under the name of this device, and isn't here: somebody has put the whole computer back to
 * an earlier state, or copied it to another one.
 */
export async function followOwnChanges(known: ChangesMark | undefined) {
  const file = await readChangesFile(getDeviceId())
  if (!file) return undefined
  const since = changesSince(file, known)
  const changes: WrittenRecord[] = []
  for (const change of since ?? file.changes) {
    // As version 0: it may be gone from there with good reason, so nobody waits for it.
    if (!(await isKnown(change))) changes.push({ ...change, version: 0 })
  }
  // The first of thousands that were written at once are named no more.
  return { mark: markOf(file), changes, isGap: !since && changes.length > 0 }
}
