/**
 * Fields that hold a text that is no number or day mark themselves with `data-unreadable`. Such a
 * text was never passed on, so whoever goes on would use the old value: the user mends it first.
 */
const UNREADABLE = '[data-unreadable]'

/** Each with the name of its field: "Rabatt «1o»". */
export const listUnreadable = (place: ParentNode) =>
  [...place.querySelectorAll<HTMLInputElement>(UNREADABLE)].map(
    ({ labels, ariaLabel, value }) => `${labels?.[0]?.textContent ?? ariaLabel ?? ''} «${value}»`,
  )

export function focusUnreadable(place: ParentNode): boolean {
  const field = place.querySelector<HTMLElement>(UNREADABLE)
  field?.focus()
  return field !== null
}

/**
 * Passes on what is being typed, as if its field were left, for keys that act from inside a field.
 * False when something must be mended first.
 */
export function settleFields(): boolean {
  // Without a screen there are no fields.
  if (!('document' in globalThis)) return true
  const inUse = document.activeElement
  if (inUse instanceof HTMLElement && inUse.matches('input, textarea')) {
    inUse.blur()
    inUse.focus({ preventScroll: true })
  }
  return !focusUnreadable(document)
}
