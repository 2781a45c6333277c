import { useEffect } from 'react'

/** What somebody means by a click: the whole button or row. */
const findMeant = (target: EventTarget | null) =>
  target instanceof Element ? (target.closest('label, button, a, tr, li') ?? target) : target

/**
 * Many open things by a double click. Its second half would mean whatever the first has brought
 * under the pointer: a surcharge of the job that was opened, or the next step of another one.
 */
export function useDoubleClicks() {
  useEffect(() => {
    let first: EventTarget | null = null
    let isStray = false
    function hear(event: MouseEvent) {
      if (event.type === 'mousedown') {
        const meant = findMeant(event.target)
        isStray = event.detail > 1 && meant !== first
        if (event.detail < 2) first = meant
      }
      if (!isStray) return
      event.preventDefault()
      event.stopPropagation()
    }
    window.addEventListener('mousedown', hear, true)
    window.addEventListener('click', hear, true)
    return () => {
      window.removeEventListener('mousedown', hear, true)
      window.removeEventListener('click', hear, true)
    }
  }, [])
}
