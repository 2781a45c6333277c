import { writeCount } from '../../locales/writeCount'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import type { PeerUpdateEntry } from './peerUpdateInfo'
import { peerUpdateInfo } from './peerUpdateTarget'
import { undoSyncedChange } from './undoSyncedChange'

/** What was put back goes out of the list, and the dialog with the last one. */
function leaveOut(undone: ReadonlySet<PeerUpdateEntry>) {
  const info = peerUpdateInfo.get()
  if (!info) return
  const entries = info.entries.filter((entry) => !undone.has(entry))
  if (entries.some(({ snapshot }) => snapshot.previous)) peerUpdateInfo.open({ ...info, entries })
  else peerUpdateInfo.close()
}

/** One after the other. What can't be put back says why, and stays in the list. */
export async function undoPeerUpdates(entries: readonly PeerUpdateEntry[]) {
  const undone = new Set<PeerUpdateEntry>()
  const reasons = new Set<string>()
  for (const entry of entries) {
    const { snapshot, label } = entry
    if (!snapshot.previous) continue
    try {
      await undoSyncedChange(snapshot, label)
      undone.add(entry)
    } catch (failure) {
      console.warn('[vaultScan] undo failed for', snapshot.kind, snapshot.id, failure)
      reasons.add(errorText(failure))
    }
  }
  leaveOut(undone)
  const { size } = undone
  const count = writeCount(currentTexts(), 'vaultScanUndone', size, { count: size })
  showToast({
    text: [...(size > 0 || reasons.size === 0 ? [count] : []), ...reasons].join(' '),
    tone: reasons.size > 0 ? 'warning' : 'success',
  })
}
