/*
 * Goes through the jobs with photos and links them to their files again, at most once to the end
 * for each work folder. The sweep adds up what it did, and its driver decides from these counts
 * whether to show a toast and whether to note the folder as done.
 */
import { logInfo, logWarn } from '../../host/hostLog'
import { isPhotoFolderModeActive } from '../../host/photos/photoDisplay'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { writeRelinked } from '../../jobs/attachments/followHeal'
import { healRecordPhotoPaths } from '../../jobs/attachments/healRecordPhotoPaths'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'

const TAG = '[photos:heal]'

const HEALED = 'vaultPhotoPathHealDone'

/** Links the photos of all jobs to their files again. */
export async function runPhotoHealSweep() {
  const counts = {
    recordsChecked: 0,
    recordsHealed: 0,
    photosRelinked: 0,
    photosUnresolved: 0,
    listingsFailed: 0,
  }
  for (const id of await estimateRepo.listEstimateIdsWithPhotos()) {
    try {
      const { photos } = await estimateRepo.readAttachments(id)
      if (photos.length === 0) continue
      counts.recordsChecked += 1
      // One photo without bytes in the database is enough to go on, and then all photos of the job
      // are handed over. A job skipped here still counts as checked.
      if (photos.every(({ compressedDataUrl }) => compressedDataUrl)) continue
      const job = await estimateRepo.get(id)
      if (!job) continue
      const healed = await healRecordPhotoPaths(job, { preloadedPhotos: photos })
      if (healed.changed > 0) counts.recordsHealed += 1
      counts.photosRelinked += healed.changed
      counts.photosUnresolved += healed.unresolved
      if (healed.listingFailed) counts.listingsFailed += 1
    } catch (failure) {
      // Counted like a failed listing: the other jobs go on, but the folder is not noted as done.
      counts.listingsFailed += 1
      logWarn(TAG, `sweep: record ${id} threw`, failure)
    }
  }
  logInfo(TAG, 'launch sweep done', counts)
  return counts
}

/** Once for each folder, as soon as the photos in it have the names of today. */
export async function healPhotosOnce() {
  const folder = await getStoredDirectoryPath()
  // The path is part of the key, so another work folder starts with no step done.
  const isDone = (step: string) => getAppStorage(`${step}:${folder}`)
  try {
    if (!isPhotoFolderModeActive(useSettings.getState(), folder)) return
    // Until the renaming is noted as done this returns without a note of its own, so a later call
    // tries again.
    if ((await isDone(HEALED)) || !(await isDone('vaultPhotoRenameMigrationDone'))) return
    const { listingsFailed, photosRelinked } = await runPhotoHealSweep()
    if (photosRelinked > 0) showToast({ text: writeRelinked(photosRelinked), tone: 'success' })
    // Photos that stay unresolved don't hold this back: with 4 unresolved and 0 failed listings
    // the folder is done.
    if (listingsFailed === 0) await setAppStorage(`${HEALED}:${folder}`, true)
  } catch (failure) {
    logWarn(TAG, 'launch sweep driver failed', failure)
  }
}
