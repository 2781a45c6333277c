import type { PhotoRecord } from '../../records/types/photo'
import type { AppSettings } from '../../records/types/settings'
import { hasHostFileSystem } from '../detect'
import { androidVaultFileUrl } from '../workFolder/androidVault/androidVaultFiles'
import { getActiveAdapterLabel } from '../workFolder/vaultAdapter'
import { encodePath } from '../workFolder/vaultPaths'

/** Photos are files in the job folders, unless the user keeps them in the local database. */
export const isPhotoFolderModeActive = (
  settings: Pick<AppSettings, 'photoStorage'>,
  workFolderPath: string | null | undefined,
) => hasHostFileSystem() && Boolean(workFolderPath) && settings.photoStorage !== 'dexie'

const desktopPhotoUrl = (path: string) => `zelvano-photo://vault/${encodePath(path)}`

/** Shows the file without its bytes passing through the page; empty where no host can do that. */
export function buildVaultPhotoUrl(path: string | undefined) {
  if (!path) return ''
  const adapter = getActiveAdapterLabel()
  if (adapter === 'desktop') return desktopPhotoUrl(path)
  return adapter === 'android-local' ? androidVaultFileUrl(path) : ''
}

/**
 * Empty for a photo that only `resolveVaultPhotoUrlAsync` can show. A web view that has shown an
 * address keeps its picture: without the hash a photo would turn back on screen after it was saved, and
 * without the time one that another device has turned would never turn, where its file came late.
 */
export function getPhotoDisplaySource(photo: PhotoRecord, lookedAt: number) {
  const { compressedDataUrl, relativePath, contentHash = '' } = photo
  const address = buildVaultPhotoUrl(relativePath)
  return compressedDataUrl || (address && `${address}?v=${contentHash}&at=${lookedAt}`)
}
