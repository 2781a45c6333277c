import { hasHostFileSystem } from '../../host/detect'
import { useFolderRead } from './folderRead'

type Trigger = 'chosen' | 'tick-30s' | 'visibility' | 'open-record' | 'tab-switch'

/** Nobody waits for it: what other devices wrote appears by itself. */
export function requestVaultRescan(trigger: Trigger) {
  if (!hasHostFileSystem() || !useFolderRead.getState().path) return
  import('./rescanWorkFolder').then(
    ({ rescanWorkFolder }) => rescanWorkFolder(trigger),
    (failure) => console.warn('[vaultRescan] not loaded', failure),
  )
}
