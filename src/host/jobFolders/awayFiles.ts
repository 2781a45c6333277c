import { shortRandomId } from '../../utils/shortRandomId'
import { sanitizePathSegment } from '../workFolder/pathSegments'
import { renameVaultPathWithRetry } from '../workFolder/vaultMoving'
import { baseNameOf } from '../workFolder/vaultPaths'
import { VAULT_SNAPSHOTS_DIR } from '../workFolder/workFolderLayout'

/**
 * Files of photos and documents that left a job lie here for a while, since somebody may take that back
 * on any device. What was deleted with its whole job lies elsewhere.
 */
export const AWAY_FILES_DIR = `${VAULT_SNAPSHOTS_DIR}/removed`

export const awayFolderOf = (jobId: string) => `${AWAY_FILES_DIR}/${jobId}`

/** The photo or document whose file it was; nobody knows that of each. */
type Owner = { id?: string; path: string }

/** Behind the time: "2026-06-01T08-15-00 4f1c… Gutachten.pdf". */
function nameOf({ id = '', path }: Owner) {
  const name = baseNameOf(path)
  // Photos are named by it anyhow.
  return name.startsWith(id) ? name : sanitizePathSegment(`${id} ${name}`)
}

const TIME = /^(\d{4}-\d\d-\d\dT\d\d)-(\d\d)-(\d\d) /

export function awaySince(path: string) {
  const [, hour, minute, second] = TIME.exec(baseNameOf(path)) ?? []
  return Date.parse(`${hour}:${minute}:${second}Z`)
}

export const isFileOf = (owner: Owner, path: string) =>
  [nameOf(owner), nameOf({ path: owner.path })].includes(baseNameOf(path).replace(TIME, ''))

const writeTime = () => new Date().toISOString().slice(0, 19).replaceAll(':', '-')

/** Where nobody else puts anything: for a folder that is to go. */
export const restPathOf = (folder: string) =>
  `${AWAY_FILES_DIR}/${writeTime()} ${shortRandomId()} ${baseNameOf(folder)}`

/** True when it surely lies no more where it was. */
export async function putAway(jobId: string, path: string, id?: string) {
  const name = nameOf({ ...(id && { id }), path })
  const { success, code } = await renameVaultPathWithRetry(
    path,
    `${awayFolderOf(jobId)}/${writeTime()} ${name}`,
  )
  return success || code === 'OLD_MISSING'
}
