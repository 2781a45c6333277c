import { isDialogOpen } from './isLayerOpen'

/** To what comes by itself, such as the list after a save: a dialog that was opened since has the keys. */
export function offerFocus(element: HTMLElement | null | undefined) {
  if (!isDialogOpen()) element?.focus({ preventScroll: true })
}
