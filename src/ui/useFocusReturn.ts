import { useEffect, useState } from 'react'

/** A skip link would suddenly appear. */
const FOCUSABLE = ':is(a[href], button, input, select, textarea):not([disabled], [data-skip])'

/** The element and those around it, from the inside out. */
function listPlaces(element: Element | null): HTMLElement[] {
  const isPlace = element instanceof HTMLElement && element !== document.body
  return isPlace ? [element, ...listPlaces(element.parentElement)] : []
}

const findFocusable = (place: HTMLElement) =>
  place.matches(FOCUSABLE) ? place : place.querySelector<HTMLElement>(FOCUSABLE)

/** After a dialog the keyboard goes on where it was, or beside it when that button is gone. */
export function useFocusReturn() {
  const [places] = useState(() => listPlaces(document.activeElement))
  useEffect(
    () => () => {
      if (document.activeElement !== document.body) return
      const here = places.filter((place) => place.isConnected).map(findFocusable)
      here.find((control) => control !== null)?.focus({ preventScroll: true })
    },
    [places],
  )
}
