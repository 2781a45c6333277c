import { recordVersionOf } from '../../records/recordVersions'
import { db } from '../../storage/database'
import { getDeviceId } from '../../storage/deviceIdentity'
import type { RecordCopy } from '../../storage/repository/takeOverCopy'
import { readChangesFile } from '../records/changesFile'
import { lastOfEach } from './findNews'
import { readRecordPath } from './recordPaths'

/**
 * Records that this device has written and doesn't know any more: somebody has put the whole computer back
 * to an earlier state. Nobody else tells of them.
 */
export async function listForgotten() {
  const { changes = [] } = (await readChangesFile(getDeviceId())) ?? {}
  const known = await Promise.all(
    lastOfEach(changes).map(async (written) => {
      const table = readRecordPath(written.path)?.table
      const row = table && (await db.table<RecordCopy, string>(table).get(written.id))
      return { ...written, isKnown: row !== undefined && recordVersionOf(row) >= written.version }
    }),
  )
  // As version 0: it may be gone from there with good reason, so nobody waits for it.
  return known.flatMap(({ isKnown, path, id }) => (isKnown ? [] : { path, id, version: 0 }))
}
