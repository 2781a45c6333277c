import { listenToAuditOutbox } from '../../storage/repository/auditOutbox'
import { drainAuditOutbox } from './drainAuditOutbox'

/** One action writes several lines, and a server gets the whole file with each append. */
const COLLECT_MS = 1500
const TRY_AGAIN_MS = 10_000

/** Lets the logs of the work folder follow. Gives how to stop. */
export function startAuditOutbox() {
  let timer: ReturnType<typeof setTimeout> | undefined
  let isStopped = false

  function runIn(milliseconds: number) {
    if (isStopped) return
    timer ??= setTimeout(() => {
      timer = undefined
      void run()
    }, milliseconds)
  }

  async function run() {
    const outcome = await drainAuditOutbox().catch((failure) => {
      console.warn('[auditOutbox] the waiting lines were not read', failure)
    })
    if (outcome !== 'done') runIn(TRY_AGAIN_MS)
  }

  const stopListening = listenToAuditOutbox(() => runIn(COLLECT_MS))
  void run()
  return () => {
    isStopped = true
    clearTimeout(timer)
    stopListening()
  }
}
