/*
 * Repairs the photo paths of a job that has just been opened and passes the outcome on to the
 * editor, the history and the user. A failure ends in the log, so the caller needs no handling of
 * its own.
 */
import { logWarn } from '../../host/hostLog'
import { isPhotoFolderModeActive } from '../../host/photos/photoDisplay'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { useSettings } from '../../storage/stores/settings'
import { followHeal } from './followHeal'
import { healRecordPhotoPaths } from './healRecordPhotoPaths'

/** Behind the opening of a job, which never waits for the folder. */
export async function relinkOpenPhotos(job: EstimateRecord, preloadedPhotos: PhotoRecord[]) {
  try {
    // Unless photos are kept in the work folder, there are no paths to repair.
    if (!isPhotoFolderModeActive(useSettings.getState(), await getStoredDirectoryPath())) return
    followHeal(job, await healRecordPhotoPaths(job, { preloadedPhotos }), 'open')
  } catch (failure) {
    logWarn('[photos:heal]', 'open-time heal failed; loading rows as stored', failure)
  }
}
