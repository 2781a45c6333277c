import { useEffect, useState } from 'react'

/** A skip link would suddenly appear. */
const FOCUSABLE = ':is(a[href], button, input, select, textarea):not([disabled], [data-skip])'

/** The element and those around it, from the inside out. */
function listPlaces(element: Element | null): HTMLElement[] {
  const isPlace = element instanceof HTMLElement && element !== document.body
  return isPlace ? [element, ...listPlaces(element.parentElement)] : []
}

/** With a finger, a text field beside the former button would call up the keyboard unasked. */
function findFocusable(place: HTMLElement) {
  if (place.matches(FOCUSABLE)) return place
  const control = place.querySelector<HTMLElement>(FOCUSABLE)
  const isText = control?.matches('input, textarea') && matchMedia('(pointer: coarse)').matches
  return isText ? null : control
}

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
