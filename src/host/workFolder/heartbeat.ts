import { wait } from '../../utils/wait'
import { getVaultAdapter } from './vaultAdapter'
import { heartbeatPath, isChangesFilePath, isDevicesPath } from './workFolderLayout'

export const HEARTBEAT_COALESCE_MS = 250

let isWriting = false
let isWanted = false

const preparations = new Set<() => Promise<void>>()

/** For what the other devices look at as soon as they see a new heartbeat. It must not throw. */
export const prepareHeartbeat = (prepare: () => Promise<void>) => preparations.add(prepare)

async function writeHeartbeat() {
  isWriting = true
  try {
    do {
      isWanted = false
      for (const prepare of preparations) await prepare()
      await getVaultAdapter()?.writeVaultFile({
        relativePath: heartbeatPath,
        content: new Date().toISOString(),
        encoding: 'text',
      })
      if (isWanted) await wait(HEARTBEAT_COALESCE_MS)
    } while (isWanted)
  } catch (error) {
    console.warn('[heartbeat] bump failed:', error)
  } finally {
    isWriting = false
  }
}

/** Tells the other devices that there is something new. Any number of writes cost one file at a time. */
export function noteVaultWrite(path: string) {
  if (path === heartbeatPath || isDevicesPath(path) || isChangesFilePath(path)) return
  isWanted = true
  if (!isWriting) void writeHeartbeat()
}
