import { type FocusEvent, useEffect, useRef } from 'react'

type Place = {
  control: Element
  /** All rows as they stood then, and which of them had the focus. */
  rows: readonly (string | undefined)[]
  row: string | undefined
}

const keyOf = (row: Element | null) => row?.getAttribute('data-key') ?? undefined

const listRows = (screen: Element) => [...screen.querySelectorAll('[data-key]')]

/**
 * A button that has done its work often goes, alone or with its row, and would take the focus with
 * it: then no key means anything. The keyboard goes on at the same row wherever it stands now, else
 * at the one that came after it, or before the last one.
 */
export function useKeptFocus() {
  const screen = useRef<HTMLElement>(null)
  const last = useRef<Place>(undefined)
  useEffect(() => {
    if (!screen.current) return
    let timer = 0
    const look = () => {
      const isLost = document.activeElement === document.body && !last.current?.control.isConnected
      if (isLost && last.current && screen.current) goOn(screen.current, last.current)
    }
    const observer = new MutationObserver(() => {
      clearTimeout(timer)
      // On its way from one button to another the focus is nowhere for a moment.
      timer = window.setTimeout(look)
    })
    observer.observe(screen.current, { childList: true, subtree: true })
    return () => {
      clearTimeout(timer)
      observer.disconnect()
    }
  }, [])
  return {
    ref: screen,
    onFocus({ currentTarget, target }: FocusEvent) {
      const row = keyOf(target.closest('[data-key]'))
      last.current = { control: target, rows: listRows(currentTarget).map(keyOf), row }
    },
    /** Somebody clicked beside everything. Another window in front leaves the focus where it is. */
    onBlur({ target, relatedTarget }: FocusEvent) {
      if (!relatedTarget && document.activeElement !== target) last.current = undefined
    },
  }
}

function goOn(screen: Element, { rows, row }: Place) {
  const index = Math.max(0, rows.indexOf(row))
  const next = [...rows.slice(index), ...rows.slice(0, index).reverse()]
  const places = new Map(listRows(screen).map((place) => [keyOf(place), place]))
  const [first = screen] = places.values()
  const place = places.get(next.find((key) => places.has(key))) ?? first
  const control = place.querySelector<HTMLElement>('button:enabled')
  control?.focus({ preventScroll: true })
  // The pointer stays where its next row is.
  if (control?.matches(':focus-visible')) control.scrollIntoView({ block: 'nearest' })
}
