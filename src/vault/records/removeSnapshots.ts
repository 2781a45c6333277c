/*
 * Removes the snapshot folder of one document, then drops the content hash for its path.
 */
import { sanitizePathSegment } from '../../host/workFolder/pathSegments'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { VAULT_SNAPSHOTS_DIR } from '../../host/workFolder/workFolderLayout'
import { invalidateContentHashes } from './contentHashes'

/** The PDFs of a deleted document as they were sent. */
export async function removeSnapshotsFromVault(entityType: string, entityId: string) {
  // Without an id the path would not name one document, so this counts as failed.
  if (!entityId) return false
  const segments = [VAULT_SNAPSHOTS_DIR, entityType, entityId]
  const folder = segments.map(sanitizePathSegment).join('/')
  const isRemoved = await removeVaultPath(folder)
  if (isRemoved) invalidateContentHashes(folder)
  return isRemoved
}
