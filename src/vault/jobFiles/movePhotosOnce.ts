import { estimateRepo } from '../../data/repository/estimateRepo'
import { noteWaitingFile } from '../../data/repository/waitingFiles'
import { storeSettings, useSettings } from '../../data/state/settings'
import { isAndroid } from '../../host/detect'
import { isPhotoFolderModeActive } from '../../host/photos/photoDisplay'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'

/** Earlier releases kept photos in the database of the phone. They move one job after the other. */
export async function movePhotosOnce() {
  const settings = useSettings.getState()
  if (!isAndroid() || settings.androidPhotoFolderMigrationDone) return
  if (!isPhotoFolderModeActive(settings, await getStoredDirectoryPath())) return
  for (const jobId of await estimateRepo.listEstimateIdsWithPhotos()) {
    await noteWaitingFile('estimates', jobId)
  }
  storeSettings((now) => ({ ...now, androidPhotoFolderMigrationDone: true }))
}
