import { wait } from '../../utils/wait'
import { useWorkFolder } from '../useWorkFolder'
import { fillingTarget } from './fillingTarget'

const LOOK_EVERY_MS = 500

/**
 * Shows how the folder is filled, until everything is there, or what is left has been tried. Gives how
 * much that is. `isOver` tells when nobody goes on with the rest.
 */
export async function watchFilling(countLeft: () => Promise<number>, isOver = () => false) {
  const beganAt = Date.now()
  const total = await countLeft()
  try {
    for (let look = 0; ; look += 1) {
      const left = await countLeft()
      if (left <= useWorkFolder.getState().failed || isOver()) return left
      // What is done in a moment needs no dialog, and whoever has closed it works on.
      if (look === 2 || fillingTarget.get()) {
        fillingTarget.open({ done: Math.max(0, total - left), total, beganAt })
      }
      await wait(LOOK_EVERY_MS)
    }
  } finally {
    fillingTarget.close()
  }
}
