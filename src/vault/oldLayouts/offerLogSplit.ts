import { hasHostFileSystem } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { createTarget } from '../../state/createTarget'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'

/** The work folder with logs of an earlier release. */
export const logSplitTarget = createTarget<string>()

/** Asks before anything is moved. Looks through each folder until there is nothing left of them. */
export async function offerLogSplit() {
  const folder = hasHostFileSystem() && (await getStoredDirectoryPath())
  if (!folder) return
  const [{ listFlatJsonlFiles }, { logsDoneKey }] = await Promise.all([
    import('./flatLogs'),
    import('./runJsonlShardingMigration'),
  ])
  if ((await getAppStorage(logsDoneKey(folder))) === true) return
  const { flat, isComplete } = await listFlatJsonlFiles()
  if (flat.length > 0) logSplitTarget.open(folder)
  else if (isComplete) await setAppStorage(logsDoneKey(folder), true)
}
