import { useEffect, useRef } from 'react'
import { offerFocus } from '../../ui/offerFocus'

/** A job can be typed at once. On a phone the keyboard waits until it is asked for. */
export function useStartInGrid() {
  const grid = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const isBusy = document.activeElement?.matches(
      'input, select, textarea, [data-choose-customer]',
    )
    if (isBusy || !matchMedia('(pointer: fine)').matches) return
    const firstCell = grid.current?.querySelector<HTMLElement>('[data-column]')
    offerFocus(firstCell)
  }, [])
  return grid
}
