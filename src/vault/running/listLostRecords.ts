/*
 * Decides which missing records are gone for good. While the folder is unsettled or not read to
 * its end, the answer is an empty list, since a record may still arrive.
 */
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import { isFolderUnsettled } from '../../host/workFolder/unsettledFolder'
import { readTombstones } from '../logs/readTombstones'
import { readScanMemory } from '../scan/scanMemory'
import { useFolderRead } from './folderRead'

/** Those among records that are not here which no folder will bring either. */
export async function listLostRecords(ids: readonly string[]): Promise<readonly string[]> {
  if (ids.length === 0 || isFolderUnsettled()) return []
  if (!(await isWorkFolderInUse())) return ids
  const folder = await getStoredDirectoryPath()
  const memory = folder ? await readScanMemory(folder) : undefined
  const { isUpToDate } = useFolderRead.getState()
  if (!isUpToDate || !memory?.isAllSeen || memory.isWalkDue) return []
  // With nothing waiting, all ids are lost. Otherwise a waiting file may hold one, and only a
  // tombstone proves the loss.
  if (Object.keys(memory.waiting).length === 0) return ids
  const deleted = new Set((await readTombstones()).map(({ id }) => id))
  return ids.filter((id) => deleted.has(id))
}
