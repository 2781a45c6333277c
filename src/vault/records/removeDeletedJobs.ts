import { listWholeFolder } from '../../host/workFolder/vaultListing'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import { db } from '../../storage/database'
import { readMarkers } from '../upkeep/readMarkers'
import { DELETED_JOBS_DIR } from './jobFolderSearch'

const KEPT_MS = 30 * 24 * 60 * 60 * 1000

/**
 * The photos and papers of deleted jobs go for good after a while. Those of a job that is here again, or
 * whose deletion nobody knows, stay.
 */
export async function removeDeletedJobs() {
  const folders = (await listWholeFolder(DELETED_JOBS_DIR)) ?? []
  if (folders.length === 0) return
  const markers = await readMarkers([])
  for (const { relativePath } of folders) {
    const id = baseNameOf(relativePath)
    const own = markers.filter((marker) => marker.id === id)
    const deletedAt = Math.max(...own.map((marker) => Date.parse(marker.deletedAt)))
    const isOver = own.length > 0 && deletedAt < Date.now() - KEPT_MS
    if (isOver && !(await db.estimates.get(id))) await removeVaultPath(relativePath)
  }
}
