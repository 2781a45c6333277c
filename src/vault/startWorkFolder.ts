import { hasHostFileSystem } from '../host/detect'
import { isWorkFolderInUse } from '../host/workFolder/isWorkFolderInUse'
import { bringFilesOfBefore } from './choosing/filesOfBefore'
import { settleLeftChoice } from './choosing/restoreFolder'
import { startGapChecks } from './gapCheck/startGapChecks'
import { movePhotosOnce } from './jobFolders/migratePhotosToWorkFolder'
import { healPhotosOnce } from './jobFolders/runPhotoHealSweep'
import { continueFillingLogs } from './logs/fillLogs'
import { startAuditOutbox } from './logs/startAuditOutbox'
import { offerLogSplit } from './oldLayouts/offerLogSplit'
import { updateLayouts } from './oldLayouts/updateLayouts'
import { startPaperQueue } from './papers/paperQueue'
import { paperWriters } from './papers/paperWriters'
import { startBrowserFiles } from './papers/startBrowserFiles'
import { startPresence } from './presence/startPresence'
import { createChangesFile } from './records/changesFile'
import { whenFolderRead } from './running/folderRead'
import { promptVaultRebuild } from './seeding/promptVaultRebuild'
import { followSharedFiles } from './shared/followSharedFiles'
import { startRetention } from './upkeep/startRetention'
import { readWorkFolderState } from './useWorkFolder'
import { startWaitingQueue } from './waitingQueue'
import { queueWriters } from './writers'

/** How to end what runs with the folder that is in use. */
let stops: readonly (() => void)[] = []

/**
 * Lets the work folder follow what is saved, as long as there is one. Called again for another one; one
 * that was just chosen (`isNew`) is still to be filled.
 */
export async function startWorkFolder({ isNew = false } = {}) {
  for (const stop of stops) stop()
  stops = []
  await settleLeftChoice()
  await readWorkFolderState()
  const isInUse = await isWorkFolderInUse()
  // Else jobs would get new folders beside their old ones, and each pair had to be merged.
  if (isInUse) await updateLayouts()
  // Also without a folder: nothing may pile up for one.
  stops = [startAuditOutbox(), ...(hasHostFileSystem() ? [] : [startBrowserFiles()])]
  if (!isInUse) return
  void createChangesFile()
  stops = [
    ...stops,
    startWaitingQueue(queueWriters),
    startPaperQueue(paperWriters),
    startPresence(),
    startRetention(),
    followSharedFiles(),
    startGapChecks(),
  ]
  void continueFillingLogs()
  if (!isNew) {
    whenFolderRead()
      .then(bringFilesOfBefore)
      .catch((failure) => console.warn('[vault] files stay in the folder of before', failure))
  }
  // Photos lie where the others have put them by then.
  whenFolderRead()
    .then(movePhotosOnce)
    .then(healPhotosOnce)
    .catch((failure) => console.warn('[photos] not looked after', failure))
  whenFolderRead()
    .then(promptVaultRebuild)
    .catch((failure) => console.warn('[vaultRebuildPrompt] driver failed:', failure))
  whenFolderRead()
    .then(offerLogSplit)
    .catch((failure) => console.warn('[jsonlSharding] probe failed:', failure))
}
