import { AWAY_FILES_DIR, awayFolderOf, awaySince, putAway } from '../../host/jobFolders/awayFiles'
import { listWholeFolder } from '../../host/workFolder/vaultListing'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { FILES_AWAY_FOR_MS, type LeftFile } from '../../storage/repository/leftFiles'
import { forgetListing, listFolders } from '../records/jobFolderSearch'

/** True when surely none of them lies in the folder of the job any more. */
export async function putAwayFiles(jobId: string, jobFolder: string, files: readonly LeftFile[]) {
  for (const { id, path } of files) {
    if (!(await putAway(jobId, `${jobFolder}/${path}`, id))) return false
  }
  forgetListing(AWAY_FILES_DIR)
  return true
}

/** The newest first; nothing when nobody can tell now. */
export async function listAwayFiles(jobId: string) {
  const folders = await listFolders(AWAY_FILES_DIR)
  if (!folders?.includes(awayFolderOf(jobId))) return folders && []
  const paths = (await listWholeFolder(awayFolderOf(jobId)))?.map(
    ({ relativePath }) => relativePath,
  )
  return paths?.sort((a, b) => awaySince(b) - awaySince(a))
}

/** For good, after a while. */
export async function removeAwayFiles() {
  const isOld = (path: string) => awaySince(path) < Date.now() - FILES_AWAY_FOR_MS
  for (const folder of (await listWholeFolder(AWAY_FILES_DIR)) ?? []) {
    const files = (await listWholeFolder(folder.relativePath)) ?? []
    const paths = files.map(({ relativePath }) => relativePath)
    const old = paths.filter(isOld)
    // What a crash has left of a folder that was to go has a time of its own.
    const isEmptied =
      isOld(folder.relativePath) || (paths.length > 0 && old.length === paths.length)
    for (const path of isEmptied ? [folder.relativePath] : old) await removeVaultPath(path)
  }
}
