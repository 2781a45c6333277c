import { hasHostFileSystem } from '../../host/detect'
import { listSharedIndex } from './findNews'
import { isLookDue, readScanMemory } from './scanMemory'
import { lookAt } from './seenFiles'

type LastScan = { storedDirectoryPath: string; lastVaultScanAt: string | undefined }

/**
 * Whether a look into the work folder may bring something. One question to the server: whoever writes
 * anything there renews the heartbeat, which lies among the shared files.
 */
export async function hasVaultChangedSinceLastScan({
  storedDirectoryPath: folder,
  lastVaultScanAt,
}: LastScan) {
  if (!hasHostFileSystem() || !folder) return false
  const memory = await readScanMemory(folder)
  if (!memory || !(Date.parse(lastVaultScanAt ?? '') > 0)) return true
  if (memory.isWalkDue || Object.values(memory.waiting).some(isLookDue)) return true
  const files = await listSharedIndex(folder)
  // By the listing of the last look: the clocks of the devices and of the server differ.
  return (files ?? []).some((file) => lookAt(file, memory.files[file.relativePath]) !== undefined)
}
