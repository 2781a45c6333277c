import { chooseFiles } from '../utils/chooseFiles'
import { createTarget } from './createTarget'

/** The backup that somebody looks into, or that is being restored. */
export const restoreTarget = createTarget<File>()

/** Jobs that came without their photos are looked for in the job folders. */
export const photoSearchTarget = createTarget<'stored jobs'>()

/** Goes on while its dialog is hidden. */
export const runningRestore = createTarget<File>()

export const BACKUP_FILES = '.json,.zip'

export const chooseBackup = () =>
  chooseFiles(BACKUP_FILES, ([file]) => {
    if (file) restoreTarget.open(file)
  })
