import { useEffect, useState } from 'react'

/** A skip link would suddenly appear. */
const FOCUSABLE = ':is(a[href], button, input, select, textarea):not([disabled], [data-skip])'

/** The element and those around it, from the inside out. */
function listPlaces(element: Element | null): HTMLElement[] {
  const isPlace = element instanceof HTMLElement && element !== document.body
  return isPlace ? [element, ...listPlaces(element.parentElement)] : []
}

/** Of a list, as its screen marks them. */
const ROW = '[data-key]'

/** With a finger, a text field beside the former button would call up the keyboard unasked. */
function findFocusable(place: HTMLElement) {
  const isInRow = Boolean(place.parentElement?.closest(ROW))
  // The menu of a row begins with its next step.
  if (place.matches(FOCUSABLE) && !(isInRow && place.matches('[aria-haspopup=menu]'))) return place
  // Beside a step that was taken stands the next one: one Enter too many would pay what was just sent.
  if (isInRow) return null
  const control = place.querySelector<HTMLElement>(
    place.matches(ROW) ? 'button:enabled' : FOCUSABLE,
  )
  const isText = control?.matches('input, textarea') && matchMedia('(pointer: coarse)').matches
  return isText ? null : control
}

/** Where the open dialogs came from, the newest last. */
const origins = new Set<HTMLElement[]>()

/**
 * After a dialog the keyboard goes on where it was, or beside it when that button is gone. One that
 * led to another and closed hands on where it came from.
 */
export function useFocusReturn() {
  const [places] = useState(() => [
    ...listPlaces(document.activeElement),
    ...([...origins].at(-1) ?? []),
  ])
  useEffect(() => {
    origins.add(places)
    return () => {
      origins.delete(places)
      if (document.activeElement !== document.body) return
      const here = places.filter((place) => place.isConnected).map(findFocusable)
      here.find((control) => control !== null)?.focus({ preventScroll: true })
    }
  }, [places])
}
