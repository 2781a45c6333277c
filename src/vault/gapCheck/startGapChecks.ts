import { isDesktopHost } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { withFreeLock } from '../../utils/keyedLock'
import { whenFolderRead } from '../running/folderRead'
import { gapCheckMirror } from './gapCheckMirror'

const MINUTE_MS = 60_000

const LOOK_EVERY_MS = 2 * MINUTE_MS

/** A disk is read in seconds. A server is asked for each job, which a phone may have to pay for. */
const pauseMs = () => (isDesktopHost() ? 30 * MINUTE_MS : 24 * 60 * MINUTE_MS)

const readKey = async () => `gapCheckedAt:${await getStoredDirectoryPath()}`

/** The folder is known to lack nothing at this moment. */
export const noteNoGaps = async () => setAppStorage(await readKey(), Date.now())

/** Without a pause the windows of one device would do it one after the other. */
async function checkIfDue(reason: string) {
  const checkedAt = Number(await getAppStorage(await readKey())) || 0
  if (Math.abs(Date.now() - checkedAt) < pauseMs()) return
  if (await gapCheckMirror(reason)) await noteNoGaps()
}

const look = (reason: string) =>
  withFreeLock('due gap check', () => checkIfDue(reason)).catch((failure) =>
    console.warn('[vault:gapCheck] driver threw:', failure),
  )

/** Looks now and then for what the work folder has lost, after its first reading. Gives how to stop. */
export function startGapChecks() {
  const stop = new AbortController()
  const lookIfSeen = (reason: string) => {
    if (document.visibilityState === 'visible') void look(reason)
  }
  void whenFolderRead().then(() => {
    if (stop.signal.aborted) return
    void look('launch')
    const timer = setInterval(lookIfSeen, LOOK_EVERY_MS, 'tick-2min')
    stop.signal.addEventListener('abort', () => clearInterval(timer))
    const { signal } = stop
    document.addEventListener('visibilitychange', () => lookIfSeen('visibility'), { signal })
  })
  return () => stop.abort()
}
