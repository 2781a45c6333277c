import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { VAULT_DEVICES_DIR } from '../../host/workFolder/workFolderLayout'

/** An empty folder is mostly a mount point whose drive is missing. */
export async function probeVaultRoot() {
  const { entries, partialFailureCount } = await listVaultDirectoryDelta()
  const isDevicesDir = ({ isDir, relativePath }: (typeof entries)[number]) =>
    isDir && relativePath === VAULT_DEVICES_DIR
  const reachable = entries.length > 0
  // A folder that is gone is no empty one.
  const isEmpty = !reachable && partialFailureCount === 0
  return { reachable, isEmpty, hasDevicesDir: entries.some(isDevicesDir) }
}
