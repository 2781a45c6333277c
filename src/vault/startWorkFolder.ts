import { isWorkFolderInUse } from '../host/workFolder/isWorkFolderInUse'
import { movePhotosOnce } from './jobFiles/movePhotosOnce'
import { healPhotosOnce } from './jobFiles/runPhotoHealSweep'
import { continueFillingLogs } from './logs/fillLogs'
import { startAuditOutbox } from './logs/startAuditOutbox'
import { offerLogSplit } from './oldLayouts/offerLogSplit'
import { updateLayouts } from './oldLayouts/updateLayouts'
import { startPaperQueue } from './papers/paperQueue'
import { paperWriters } from './papers/paperWriters'
import { startPresence } from './presence/startPresence'
import { createChangesFile } from './records/changesFile'
import { whenFolderRead } from './running/folderRead'
import { followSharedFiles } from './shared/followSharedFiles'
import { startRetention } from './upkeep/startRetention'
import { startWaitingQueue } from './waitingQueue'
import { fileWriters } from './writers'

/** Lets the work folder follow what is saved, as long as there is one. */
export async function startWorkFolder() {
  const isInUse = await isWorkFolderInUse()
  // Else jobs would get new folders beside their old ones, and each pair had to be merged.
  if (isInUse) await updateLayouts()
  // Also without a folder: nothing may pile up for one.
  startAuditOutbox()
  if (!isInUse) return
  void createChangesFile()
  startWaitingQueue(fileWriters)
  startPaperQueue(paperWriters)
  void continueFillingLogs()
  startPresence()
  startRetention()
  // Photos lie where the others have put them by then.
  whenFolderRead()
    .then(movePhotosOnce)
    .then(healPhotosOnce)
    .catch((failure) => console.warn('[photos] not looked after', failure))
  followSharedFiles()
  whenFolderRead()
    .then(offerLogSplit)
    .catch((failure) => console.warn('[jsonlSharding] probe failed:', failure))
}
