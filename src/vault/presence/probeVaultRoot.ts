import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { VAULT_DEVICES_DIR } from '../../host/workFolder/workFolderLayout'

/** An empty folder is mostly a mount point whose drive is missing. */
export async function probeVaultRoot() {
  const { entries, failed } = await listVaultDirectoryDelta()
  const isDevicesDir = ({ isDir, relativePath }: (typeof entries)[number]) =>
    isDir && relativePath === VAULT_DEVICES_DIR
  return { reachable: !failed && entries.length > 0, hasDevicesDir: entries.some(isDevicesDir) }
}
