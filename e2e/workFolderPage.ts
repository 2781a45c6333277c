import { bridgeFetch } from '../src/host/bridgeFetch'
import {
  checkExistingFiles,
  cleanupJobSubfolder,
  readFileFromJobFolder,
  saveJobFiles,
} from '../src/host/jobFolders/jobFolderFiles'
import { androidVaultFileUrl } from '../src/host/workFolder/androidVault/androidVaultFiles'
import { pickBaseDirectory } from '../src/host/workFolder/baseDirectory'
import { setUseCloudSync } from '../src/host/workFolder/vaultAdapter'
import { appendVaultRelative, readVaultFile } from '../src/host/workFolder/vaultFiles'
import { listVaultDirectoryDelta } from '../src/host/workFolder/vaultListing'
import { renameVaultPath } from '../src/host/workFolder/vaultMoving'

/** What the tests call inside a page, without the screens that stand before it. */
export const workFolder = {
  androidVaultFileUrl,
  appendVaultRelative,
  bridgeFetch,
  checkExistingFiles,
  cleanupJobSubfolder,
  listVaultDirectoryDelta,
  pickBaseDirectory,
  readFileFromJobFolder,
  readVaultFile,
  renameVaultPath,
  saveJobFiles,
  setUseCloudSync,
}

declare global {
  interface Window {
    workFolder: typeof workFolder
  }
}

window.workFolder = workFolder
