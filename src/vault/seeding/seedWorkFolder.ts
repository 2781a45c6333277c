import { noteAllWaitingFiles } from '../../storage/repository/waitingFiles'
import { noteLogsToFill } from '../logs/fillLogs'
import { mirrorSharedFiles } from '../shared/mirrorSharedFiles'
import { tellCancelledElsewhere } from '../upkeep/readMarkers'

/**
 * Lets the folder get whatever it lacks of this device. Nothing is written over here: each record
 * waits for its turn and is then mixed with what lies there, so a copy that can't be read now is none
 * that may be replaced. A crash or a folder that goes away breaks nothing off.
 */
export async function seedWorkFolder() {
  // Also when this window ends before the records are there.
  await noteLogsToFill()
  await tellCancelledElsewhere()
  const { estimates = 0, invoices = 0 } = await noteAllWaitingFiles()
  const isShared = await mirrorSharedFiles()
  return { estimates, invoices, isShared }
}
