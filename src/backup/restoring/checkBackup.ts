import { readStoredSettings } from '../../storage/stores/settings'
import type { PickedFile } from './openBackupFile'
import { readBackup } from './readBackup'

/** Reads all of a backup, also each photo: it is about to be the only copy. */
export async function isWholeBackup(file: PickedFile, madeSince: string) {
  try {
    const { exportedAt, photos, documents } = await readBackup(file, readStoredSettings().region)
    if (exportedAt < madeSince) return false
    for (const { read } of [...photos, ...documents]) await read?.()
    return true
  } catch (failure) {
    console.warn('[backup] not whole:', failure)
    return false
  }
}
