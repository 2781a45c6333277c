import {
  readLocalStorage,
  removeFromLocalStorage,
  setLocalStorageSafe,
} from '../../storage/safeLocalStorage'

const KEY = 'xqb_pdr_skip_overwrite_confirm'

/** Whether the folder of a job may be updated without a question, on this device. */
export const getSkipOverwriteConfirm = () => readLocalStorage(KEY) === '1'

export function setSkipOverwriteConfirm(skip: boolean) {
  if (skip) setLocalStorageSafe(KEY, '1')
  else removeFromLocalStorage(KEY)
}
