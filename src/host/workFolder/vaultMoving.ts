import { errorText } from '../../utils/errorText'
import { wait } from '../../utils/wait'
import { getVaultAdapter } from './vaultAdapter'
import { isDone } from './vaultFiles'
import { listVaultDirectoryDelta } from './vaultListing'

const DESKTOP_ONLY = 'Diese Funktion ist nur in der Desktop-Anwendung verfügbar.'

/** A folder goes with everything in it. True also when there was nothing. */
export async function removeVaultPath(path: string) {
  const vault = getVaultAdapter()
  if (!vault || !path) return false
  try {
    return isDone(await vault.removeVaultPath({ relativePath: path }))
  } catch {
    return false
  }
}

/** True only when surely nothing is left. */
export async function clearVaultRoot() {
  const { entries, partialFailureCount } = await listVaultDirectoryDelta('', { maxEntries: 1000 })
  let isCleared = partialFailureCount === 0 && getVaultAdapter() !== null
  for (const { relativePath } of entries) {
    if (!(await removeVaultPath(relativePath))) isCleared = false
  }
  return isCleared
}

export type VaultRename = {
  success: boolean
  /** "OLD_MISSING", "NEW_EXISTS" or "SAME_PATH" */
  code?: string
  error?: string
}

export async function renameVaultPath(oldPath: string, newPath: string): Promise<VaultRename> {
  const vault = getVaultAdapter()
  if (!vault) return { success: false, error: DESKTOP_ONLY }
  try {
    const reply = await vault.renameVaultPath({ oldPath, newPath })
    if (isDone(reply)) return { success: true }
    return { success: false, code: reply.body.code, error: reply.body.error }
  } catch (error) {
    return { success: false, error: errorText(error) || 'Umbenennen fehlgeschlagen' }
  }
}

/** Virus scanners and sync programs hold files open for a moment. */
const RENAME_PAUSES_MS = [0, 250, 1000, 3000]
const FINAL_CODES = ['OLD_MISSING', 'NEW_EXISTS']

export async function renameVaultPathWithRetry(oldPath: string, newPath: string) {
  let result: VaultRename = { success: false }
  for (const [index, pause] of RENAME_PAUSES_MS.entries()) {
    if (pause > 0) await wait(pause)
    const isMissed = index > 0 && result.code === undefined
    result = await renameVaultPath(oldPath, newPath)
    // An answer that got lost: it was moved the first time.
    if (isMissed && result.code === 'OLD_MISSING') result = { success: true }
    if (result.success && index > 0) {
      const attempts = index + 1
      console.log(
        `[vault] renameVaultPathWithRetry recovered after ${attempts} attempts:`,
        oldPath,
        newPath,
      )
    }
    if (result.success || FINAL_CODES.includes(result.code ?? '')) return result
  }
  const code = result.code ?? 'unknown'
  console.warn('[vault] renameVaultPathWithRetry exhausted:', code, oldPath, newPath)
  return result
}

export type VaultMove = {
  success: boolean
  moved: number
  failed: number
  /** "SAME_PATH" or "TARGET_NOT_EMPTY" */
  code?: string
  errors?: string[]
  error?: string
}

/** Both are whole work folders, as the host names them. */
export async function moveVaultContents(
  oldPath: string,
  newPath: string,
  options: { isResumed?: boolean; note?: string } = {},
): Promise<VaultMove> {
  const nothingMoved = { success: false, moved: 0, failed: 0 }
  const vault = getVaultAdapter()
  if (!vault) return { ...nothingMoved, error: DESKTOP_ONLY }
  try {
    const { status, body } = await vault.moveVaultContents({ oldPath, newPath, ...options })
    const { moved = 0, failed = 0, code, errors = [] } = body
    if (status === 200) {
      const success = failed === 0 && code !== 'TARGET_NOT_EMPTY'
      return { success, moved, failed, code, errors }
    }
    const error = body.error || `Verschieben fehlgeschlagen (HTTP ${status})`
    return { ...nothingMoved, code, error }
  } catch (error) {
    return { ...nothingMoved, error: errorText(error) || 'Verschieben fehlgeschlagen' }
  }
}
