import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { VAULT_DEVICES_DIR } from '../../host/workFolder/workFolderLayout'

/** An empty folder is mostly a mount point whose drive is missing. */
export async function probeVaultRoot() {
  const { entries, failed } = await listVaultDirectoryDelta()
  const isDevicesDir = ({ isDir, relativePath }: (typeof entries)[number]) =>
    isDir && relativePath === VAULT_DEVICES_DIR
  const isEmpty = !failed && entries.length === 0
  return { reachable: !failed && !isEmpty, isEmpty, hasDevicesDir: entries.some(isDevicesDir) }
}
