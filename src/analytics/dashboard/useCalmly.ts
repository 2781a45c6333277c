import { useEffect, useState } from 'react'
import type { StoreApi } from 'zustand'

const PAUSE_MS = 1_000

/**
 * Follows a list at once after a pause, and else once a second: while a work folder is read, it
 * changes all the time. The first change after a press shows at once too, or a quick next one would hit
 * the same job again; were it all of them, the rows would move away below the finger meanwhile.
 */
export function useCalmly<List extends object>({
  getState,
  subscribe,
}: Pick<StoreApi<List>, 'getState' | 'subscribe'>) {
  const [list, setList] = useState(getState)
  useEffect(() => {
    let shownAt = Number.NEGATIVE_INFINITY
    let timer: ReturnType<typeof setTimeout> | undefined
    let isPressed = false
    const notePress = () => {
      isPressed = true
    }
    const show = () => {
      timer = undefined
      const list = getState()
      // Nothing can be told from half a list: the whole one is awaited.
      const isAwaited = 'isIncomplete' in list && list.isIncomplete
      if (!isAwaited) shownAt = performance.now()
      setList(list)
    }
    const stop = subscribe(() => {
      if (isPressed) {
        isPressed = false
        clearTimeout(timer)
        show()
        return
      }
      timer ??= setTimeout(show, shownAt + PAUSE_MS - performance.now())
    })
    document.addEventListener('click', notePress, { capture: true })
    // It may have changed before anybody listened.
    setList(getState)
    return () => {
      stop()
      document.removeEventListener('click', notePress, { capture: true })
      clearTimeout(timer)
    }
  }, [getState, subscribe])
  return list
}
