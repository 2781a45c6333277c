import { isRecord } from '../../engine/values'
import { isSuccess } from '../../host/hostReply'
import { type FolderGuard, isFolderUnsettled } from '../../host/workFolder/unsettledFolder'
import { getChosenFolder } from '../../host/workFolder/vaultAdapter'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import {
  changesFilePath,
  folderIdentityPath,
  MOVED_FILE,
  VAULT_INDEX_DIR,
} from '../../host/workFolder/workFolderLayout'
import { getDeviceId } from '../../storage/deviceIdentity'
import { readLocalStorage } from '../../storage/safeLocalStorage'
import { storeText } from '../../storage/storedTexts'
import { readStoredSettings } from '../../storage/stores/settings'
import { parseJsonOrNull } from '../../utils/json'
import { shortRandomId } from '../../utils/shortRandomId'
import { type FolderChange, useWorkFolder } from '../useWorkFolder'
import { holdsRecords, holdsWrittenJobs } from './lookIntoFolder'
import { listChosenFolder, readChosenJson } from './readChosenFolder'

/**
 * At the place of the work folder there can lie something else one day: nothing, since its drive isn't
 * mounted or another device has moved it, or the folder of another business. Then nobody reads or writes
 * there, and what is saved waits, until the folder is back or the user has decided.
 */
const KNOWN_KEY = 'xqb_pdr_folder_known'

type Known = {
  path: string
  /** Missing once the user has agreed to whatever lies there. */
  id?: string
}

const readKnown = () => parseJsonOrNull(readLocalStorage(KNOWN_KEY) ?? '') as Known | null
const storeKnown = (known: Known) => storeText(KNOWN_KEY, JSON.stringify(known))

/** Earlier releases kept no note of the folder, but of its last reading. */
function wasUsedBefore(path: string) {
  const { lastVaultScanAt, lastScannedVaultPath } = readStoredSettings()
  return Boolean(lastVaultScanAt) && lastScannedVaultPath === path
}

/** Nothing when nobody can tell. */
async function readIdentity(folder: VaultFs) {
  const { status, body } = await folder.readVaultFile({ relativePath: folderIdentityPath })
  if (status === 404) return null
  if (!isSuccess({ status })) return undefined
  const file = parseJsonOrNull(atob(body.base64 ?? ''))
  return isRecord(file) && typeof file.id === 'string' ? file.id : null
}

/** What lies at its top. Throws when that can't be listed. */
async function readTop() {
  const entries = await listChosenFolder()
  const hasIndex = entries.some(({ relativePath }) => relativePath === VAULT_INDEX_DIR)
  return { hasIndex, hasRecords: holdsRecords(entries) }
}

/** Without any job of its own a device knows the folder by what it tells the others there. */
async function isWrittenByThisDevice(folder: VaultFs) {
  const { status } = await folder.readVaultFile({ relativePath: changesFilePath(getDeviceId()) })
  return status !== 404
}

/** Two devices can do so at once: then the first one has named it. */
async function nameFolder(folder: VaultFs) {
  const content = JSON.stringify({ id: shortRandomId() })
  const request = { relativePath: folderIdentityPath, content, encoding: 'text' } as const
  await folder.writeVaultFile({ ...request, ifNoneMatch: '*' })
  return readIdentity(folder)
}

/** "doubtful": it isn't what it was, but nobody can tell yet what it is. */
type Finding = FolderChange | 'ours' | 'unknown' | 'doubtful'

async function findOut(folder: VaultFs, path: string): Promise<Finding> {
  const stored = readKnown()
  const known = stored?.path === path ? stored : undefined
  const isAccepted = known ? known.id === undefined : Boolean(stored) || !wasUsedBefore(path)
  const id = await readIdentity(folder)
  if (id === undefined) return 'unknown'
  if (id && id === known?.id) return 'ours'
  if (!isAccepted) {
    const top = await readTop().catch(() => undefined)
    if (!top) return 'doubtful'
    // An earlier release may not have told anybody of this device.
    const isOwn = (await holdsWrittenJobs()) ?? (!known || (await isWrittenByThisDevice(folder)))
    // Something may have been written into the place of the drive before it was missed.
    const isEmptied = !top.hasIndex || (id === null && !top.hasRecords && !isOwn)
    // Earlier releases go on in a folder that was moved, and fill it again.
    if (await readMovedNote()) return 'moved'
    if (isEmptied) return 'emptied'
    if (!isOwn) return 'exchanged'
  }
  // Who has chosen the old place again wants it there.
  if (known && isAccepted) await folder.removeVaultPath({ relativePath: MOVED_FILE })
  const named = id ?? (await nameFolder(folder))
  if (!named) return isAccepted ? 'unknown' : 'doubtful'
  storeKnown({ path, id: named })
  return 'ours'
}

async function look(): Promise<Finding> {
  const folder = getChosenFolder()
  const path = folder && (await folder.getStoredPath()).body.path
  if (!path) return 'ours'
  // Nobody has agreed to it yet, and whoever gave it a name would find it no longer empty.
  if (isFolderUnsettled()) return 'doubtful'
  return findOut(folder, path).catch(() => 'unknown')
}

let last: { beganAt: number; finding: Promise<Finding> } | undefined

export const recognizeFolder: FolderGuard = async (sinceMs) => {
  // A clock that was put back is no reason to believe an old answer.
  if (!last || last.beganAt < sinceMs || last.beganAt > Date.now()) {
    last = { beganAt: Date.now(), finding: look() }
  }
  const finding = await last.finding
  if (finding === 'doubtful') return 'changed'
  const change = finding === 'ours' || finding === 'unknown' ? undefined : finding
  if (useWorkFolder.getState().change !== change) useWorkFolder.setState({ change })
  return change ? 'changed' : finding === 'ours' ? 'ours' : 'unknown'
}

/** Of one that others are still moving, the name comes first and the jobs much later. */
export async function isNamedAsBefore() {
  const file = await readChosenJson(folderIdentityPath)
  return isRecord(file) && typeof file.id === 'string' && file.id === readKnown()?.id
}

/** The user has agreed to what lies there. */
export function acceptFolder(path: string) {
  storeKnown({ path })
  last = undefined
  useWorkFolder.setState({ change: undefined })
}

export type MovedNote = { to: string; by?: string; at?: string }

/** Left by the device that has moved the folder; nothing where there is none. */
export async function readMovedNote(): Promise<MovedNote | undefined> {
  const note = await readChosenJson(MOVED_FILE)
  return isRecord(note) && typeof note.to === 'string' ? (note as MovedNote) : undefined
}
