import { chooseFiles } from '../../utils/chooseFiles'
import { createTarget } from './createTarget'

/** The backup that somebody looks into, or that is being restored. */
export const restoreTarget = createTarget<File>()

/** Goes on while its dialog is hidden. */
export const runningRestore = createTarget<File>()

export const chooseBackup = () =>
  chooseFiles('.json,.zip', ([file]) => {
    if (file) restoreTarget.open(file)
  })
