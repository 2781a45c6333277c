import { isAndroid } from '../../host/detect'
import { chooseFiles } from '../../utils/chooseFiles'
import { receiveJobFiles } from './receivedFiles'

/** The phone knows no file by such an ending, and would offer none. */
export const chooseJobFiles = (onChosen: () => void) =>
  chooseFiles(isAndroid() ? '' : '.zvx,.zelvano', (files) => {
    onChosen()
    receiveJobFiles(files)
  })

export const openJobTransferImport = () => chooseJobFiles(() => undefined)
