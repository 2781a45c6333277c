import { isLayerOpen } from '../../ui/isLayerOpen'
import { wait } from '../../utils/wait'

const ASK_EVERY_MS = 500

/** Between two words, or two dents that are counted. */
const REST_MS = 4_000

const INPUTS = ['keydown', 'pointerdown', 'input'] as const

/**
 * Waits until a dialog interrupts nobody: the next key of whoever types would answer it, and another
 * dialog would be covered.
 */
export async function whenAtRest() {
  let lastInputAt = Number.NEGATIVE_INFINITY
  const note = () => {
    lastInputAt = performance.now()
  }
  for (const name of INPUTS) addEventListener(name, note, true)
  const isTyping = () => {
    const { activeElement } = document
    return activeElement instanceof HTMLElement && activeElement.matches('input, textarea, select')
  }
  // Nobody knows when the field that has the focus was typed in last.
  if (isTyping()) note()
  try {
    const isBusy = () => performance.now() - lastInputAt < REST_MS
    while (isBusy() || isLayerOpen() || document.visibilityState !== 'visible') {
      await wait(ASK_EVERY_MS)
    }
  } finally {
    for (const name of INPUTS) removeEventListener(name, note, true)
  }
}
