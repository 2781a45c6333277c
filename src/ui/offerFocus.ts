import { isDialogAwaited, isDialogOpen } from './isLayerOpen'

const PAUSE_MS = 50

/** To what comes by itself, such as the list after a save: a dialog that was opened since has the keys. */
export function offerFocus(element: HTMLElement | null | undefined) {
  if (isDialogAwaited()) {
    // Whoever has gone on elsewhere meanwhile stays there.
    const held = document.activeElement
    setTimeout(() => document.activeElement === held && offerFocus(element), PAUSE_MS)
  } else if (!isDialogOpen()) {
    element?.focus({ preventScroll: true })
  }
}
