import { type MouseEvent, type PointerEvent, useRef } from 'react'
import { toggleSelected } from './selection'

/** A little less than the browsers take until they mark text or offer a menu. */
const LONG_PRESS_MS = 450

/** On a list of rows: a finger that rests on one selects it. */
export function useLongPress() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const wasLong = useRef(false)
  const stop = () => clearTimeout(timer.current)
  const swallow = (event: MouseEvent) => {
    if (!wasLong.current) return
    event.preventDefault()
    event.stopPropagation()
  }
  return {
    onPointerDown({ pointerType, target }: PointerEvent) {
      stop()
      wasLong.current = false
      const id = pointerType === 'touch' && target instanceof Element && findJobId(target)
      if (!id) return
      timer.current = setTimeout(() => {
        wasLong.current = true
        toggleSelected(id)
      }, LONG_PRESS_MS)
    },
    onPointerUp: stop,
    // The finger scrolls.
    onPointerCancel: stop,
    onContextMenu: swallow,
    onClickCapture: swallow,
  }
}

const findJobId = (element: Element) =>
  element.closest('tr')?.querySelector<HTMLElement>('[data-row]')?.dataset.row
