import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { tombstoneShardDir, VAULT_AUDIT_DIR } from '../../host/workFolder/workFolderLayout'
import type { Tombstone } from '../../records/types/tombstone'
import { readMarkers } from '../upkeep/readMarkers'

/** Of a folder that is away, those that this device has read before. Never throws. */
export async function readTombstones(): Promise<Tombstone[]> {
  const folders = [VAULT_AUDIT_DIR, tombstoneShardDir]
  const listed = await Promise.all(folders.map((folder) => listVaultDirectory(folder)))
  return readMarkers(listed.flat())
    .catch(() => readMarkers([]))
    .catch(() => [])
}
