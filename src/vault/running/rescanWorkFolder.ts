import { readStoredSettings } from '../../storage/stores/settings'
import { withKeyedLock } from '../../utils/keyedLock'
import { updateLayouts } from '../oldLayouts/updateLayouts'
import { useFolderRead } from './folderRead'
import { loadScanner } from './loadScanner'
import { lastReadingOf, READING, readWorkFolder } from './readWorkFolder'

export const PAUSE_MS = 3_000

/** A walk through the whole folder that found nothing isn't repeated sooner. */
export const WALK_PAUSE_MS = 30_000

let isRunning = false
let endedAt = Number.NEGATIVE_INFINITY
let vainWalkAt = Number.NEGATIVE_INFINITY

async function look(path: string, trigger: string) {
  const { hasVaultChangedSinceLastScan } = await loadScanner()
  const since = { storedDirectoryPath: path, lastVaultScanAt: lastReadingOf(path) }
  if (!(await hasVaultChangedSinceLastScan(since))) return
  // It was out of reach at the start, else that was done then.
  if (!(await updateLayouts())) return
  console.debug('[vaultRescan] triggered by', trigger)
  const isWalkWanted = performance.now() - vainWalkAt >= WALK_PAUSE_MS
  const { result, hasNews } = await readWorkFolder(path, { isWalkWanted })
  if (result.isWhole && !hasNews) vainWalkAt = performance.now()
}

/** Looks whether other devices wrote something. Who asks too often is turned away. */
export async function rescanWorkFolder(trigger: string) {
  const { path, isReading } = useFolderRead.getState()
  const isWanted = readStoredSettings().autoRefreshSharedFolder !== false
  if (!path || isReading || isRunning || !isWanted) return
  if (performance.now() - endedAt < PAUSE_MS) return
  isRunning = true
  try {
    await withKeyedLock(READING, () => look(path, trigger))
  } catch (failure) {
    console.debug('[vaultRescan] swallowed error:', failure)
  } finally {
    isRunning = false
    endedAt = performance.now()
  }
}
