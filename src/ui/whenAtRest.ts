import { msSinceInput } from '../utils/lastInput'
import { wait } from '../utils/wait'
import { isDialogDue, isLayerOpen } from './isLayerOpen'

const ASK_EVERY_MS = 500

/** Between two words, or two dents that are counted. Whoever has just saved presses Enter once more. */
const REST_MS = 4_000

/**
 * Waits until a dialog interrupts nobody: the next key of whoever types would answer it, and another
 * dialog would be covered.
 */
export async function whenAtRest(isAtWork = () => false) {
  const isBusy = () => msSinceInput() < REST_MS || isAtWork()
  while (isBusy() || isLayerOpen() || isDialogDue() || document.visibilityState !== 'visible') {
    await wait(ASK_EVERY_MS)
  }
}
