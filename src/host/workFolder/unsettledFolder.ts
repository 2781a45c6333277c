import {
  readLocalStorage,
  removeFromLocalStorage,
  setLocalStorageSafe,
} from '../../data/safeLocalStorage'
import type { HostReply } from '../hostReply'
import type { VaultFs } from './vaultFs'

/**
 * Holds the folder that was used before, from the moment when another one is chosen until the user
 * has said what is to happen with it. Kept where a restart and all windows see it.
 */
const KEY = 'xqb_pdr_folder_unsettled'

export const isFolderUnsettled = () => readLocalStorage(KEY) !== null

/** Null also when there was none. */
export const folderBeforeChoice = () => readLocalStorage(KEY) || null

/** False when it can't be kept: then no folder may be changed. */
export const markFolderUnsettled = (before: string | null) =>
  isFolderUnsettled() || setLocalStorageSafe(KEY, before ?? '')

export const markFolderSettled = () => removeFromLocalStorage(KEY)

const wait = async (): Promise<HostReply> => ({
  status: 503,
  body: { error: 'Der Arbeitsordner ist noch nicht bestätigt', code: 'UNSETTLED' },
})

/** The same folder, of which nothing can be read or written yet: whatever is for it waits. */
export const restingFolder = (fs: VaultFs): VaultFs => ({
  ...fs,
  saveFiles: wait,
  readFile: wait,
  checkExisting: wait,
  cleanupSubfolder: wait,
  readVaultFile: wait,
  writeVaultFile: wait,
  appendVaultFile: wait,
  listVaultDir: wait,
  renameVaultPath: wait,
  removeVaultPath: wait,
})
