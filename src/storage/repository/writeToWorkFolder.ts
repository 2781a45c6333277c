import { type WorkFolderMirror, workFolderMirror } from '../../host/workFolder/workFolderMirror'

/** The record is already safe on this device: a work folder that fails never fails the save. */
export async function writeToWorkFolder(write: (mirror: WorkFolderMirror) => Promise<boolean>) {
  try {
    return await write(await workFolderMirror())
  } catch (failure) {
    console.warn('[repository] the work folder was not written', failure)
    return false
  }
}
