import { getStoredDirectoryPath } from '../host/workFolder/baseDirectory'
import { deleteAppStorage, getAppStorage, setAppStorage } from '../storage/repository/appStorage'
import type { WriteGuard } from './webDav/writeTest'

/** The folder that lets one device write over what another has just written. */
const KEY = 'vaultWithoutEtags'

/** Found out when the folder was chosen. */
export const noteWriteGuard = (folder: string, guard: WriteGuard) =>
  guard === 'guarded' ? deleteAppStorage(KEY) : setAppStorage(KEY, folder)

/** Else whoever adds to a file that others write too had better have one of his own. */
export async function isFolderGuarded() {
  const unguarded = await getAppStorage(KEY)
  return !unguarded || unguarded !== (await getStoredDirectoryPath())
}
