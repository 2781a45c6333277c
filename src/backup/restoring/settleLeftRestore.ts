import { enqueueCreation } from '../../invoicing/billingQueue'
import { findLeftRestore, removeLaid } from '../../storage/repository/restoring'
import { releaseDemoFolder } from './admitDemo'
import { finishRestore, raiseCounters } from './finishRestore'

/**
 * After a restore that was broken off: removes what had not become records yet, or brings the rest to
 * its end. Whoever calls it has the lock of the restore.
 */
export async function settleLeftRestore(): Promise<'nothing' | 'removed' | 'finished'> {
  const left = await findLeftRestore()
  if (!left) return 'nothing'
  if (left === 'laid') {
    await removeLaid()
    await releaseDemoFolder()
    return 'removed'
  }
  await enqueueCreation(raiseCounters)
  const { left: photosLeft } = await finishRestore(left)
  return photosLeft > 0 ? 'nothing' : 'finished'
}
