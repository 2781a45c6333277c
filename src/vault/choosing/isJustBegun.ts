import { isRecord } from '../../engine/values'
import {
  deviceFilePath,
  isOfApplication,
  VAULT_AUDIT_DIR,
  VAULT_DEVICES_DIR,
  VAULT_INDEX_DIR,
  vaultIndexPath,
  vaultLogoPath,
} from '../../host/workFolder/workFolderLayout'
import { getDeviceId } from '../../storage/deviceIdentity'
import { hasCompanyData } from '../scan/scanSettings'
import { listChosenFolder, readChosenJson } from './readChosenFolder'

/** What a device writes into its folder by itself, before anybody has entered anything. */
const BEGUN_DIRS = [VAULT_INDEX_DIR, VAULT_DEVICES_DIR, VAULT_AUDIT_DIR]

/** The insurers that every business begins with are nobody's entries. */
function isWithoutEntries(content: unknown) {
  const rows = isRecord(content) ? content.records : content
  return Array.isArray(rows) && rows.every((row) => isRecord(row) && row._seed)
}

const NOTHING_ENTERED: { readonly [path: string]: (content: unknown) => boolean } = {
  ...Object.fromEntries(
    ['customers', 'subcontractors', 'auftraggeber', 'auftraggeber-customers', 'insurance-companies']
      .map(vaultIndexPath)
      .map((path) => [path, isWithoutEntries]),
  ),
  [vaultIndexPath('settings')]: (content) => isRecord(content) && !hasCompanyData(content),
  [vaultLogoPath]: () => false,
}

/**
 * Whether only this device has used the folder, and nothing of a business is in it yet. What can't be
 * read may be one. Throws when a part of it can't be listed.
 */
export async function isJustBegun(top: readonly { relativePath: string }[]) {
  const names = top.map(({ relativePath }) => relativePath)
  if (names.some((name) => isOfApplication(name) && !BEGUN_DIRS.includes(name))) return false
  const list = (name: string) => (names.includes(name) ? listChosenFolder(name) : [])
  const own = deviceFilePath(getDeviceId())
  const devices = await list(VAULT_DEVICES_DIR)
  if (devices.some(({ relativePath }) => relativePath !== own)) return false
  for (const { relativePath } of await list(VAULT_INDEX_DIR)) {
    const isEmpty = NOTHING_ENTERED[relativePath]
    if (isEmpty && !isEmpty(await readChosenJson(relativePath))) return false
  }
  return true
}
