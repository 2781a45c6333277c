/*
 * Empties this device in favour of the chosen folder, provided that a choice is still open and no
 * file waits to be written. The history entry comes first, then the clearing, and last the folder
 * is accepted and the choice closed.
 */
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import {
  folderBeforeChoice,
  isFolderUnsettled,
  markFolderSettled,
} from '../../host/workFolder/unsettledFolder'
import { VAULT_MARKER_DIRS } from '../../host/workFolder/workFolderLayout'
import { auditLog } from '../../locales/de/auditLog'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { clearAll } from '../../storage/repository/clearing'
import { countWaitingFiles } from '../../storage/repository/waitingFiles'
import { readStoredSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { isFolderGuarded, noteWriteGuard } from '../writeGuard'
import { listChosenOrNothing } from './readChosenFolder'
import { acceptFolder } from './recognizeFolder'

/** Tells the history before anything goes. */
async function logDiscard() {
  const { company, region = 'CH' } = readStoredSettings()
  // Counted while the rows still exist: after clearAll the entry would report zero jobs and
  // invoices.
  const [estimates, invoices] = await Promise.all([db.estimates.count(), db.invoices.count()])
  await auditService.logActivity({
    entityType: 'settings',
    entityId: 'work-folder-switch',
    eventCategory: 'lifecycle',
    eventName: 'vault.work_folder_clear_and_adopt',
    actorId: company || 'user',
    actorName: auditLog.actorFolderSwitch,
    actorType: 'user',
    region,
    severity: 'warning',
    summary: fillPlaceholders(auditLog.logFolderSwitched, { jobs: estimates, invoices }),
    metadata: {
      oldPath: folderBeforeChoice(),
      newPath: await getStoredDirectoryPath(),
      localCounts: { estimates, invoices },
      vaultMarkersFound: (await listChosenOrNothing(''))
        .map(({ relativePath }) => relativePath)
        .filter((name) => VAULT_MARKER_DIRS.includes(name)),
    },
  })
}

/**
 * Gives up the jobs and documents of this device for those in the folder that was chosen. False when
 * something was saved since the user agreed: it would exist nowhere else.
 */
export async function discardStored() {
  // A single waiting file is enough to stop here, before anything is logged or cleared.
  if (!isFolderUnsettled() || (await countWaitingFiles()) > 0) return false
  await logDiscard()
  // Asked before clearAll, so that the answer describes the folder as it stood before the
  // clearing; it is used only afterwards.
  const isGuarded = await isFolderGuarded()
  await clearAll()
  const path = (await getStoredDirectoryPath()) ?? ''
  if (!isGuarded) await noteWriteGuard(path, 'unguarded')
  acceptFolder(path)
  // Closed last: if a step before it throws, the choice is still open and a later call isn't
  // turned away for lack of one.
  markFolderSettled()
  return true
}
