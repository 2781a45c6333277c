const REACHABLE = 'a[href], button, input, select, textarea, summary, [tabindex]'

/**
 * Where a layer that has just opened begins. At once: the library would wait for the next frame, and on
 * a slow computer the keys until then would still go to the button that opened it.
 */
export function focusFirst(layer: HTMLElement | null) {
  for (const control of layer?.querySelectorAll<HTMLElement>(REACHABLE) ?? []) {
    if (control.tabIndex < 0) continue
    // What is disabled or hidden refuses it.
    control.focus()
    if (document.activeElement === control) return
  }
  layer?.focus({ preventScroll: true })
}
