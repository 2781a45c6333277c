import { type FocusEvent, useLayoutEffect, useRef } from 'react'
import { focusRow } from './focusRow'
import type { StatusGroup } from './groupByStatus'
import { showPage, useSelection } from './selection'

/**
 * A job that changes its group or leaves the list would take the focus with it: the keyboard goes on
 * at the row that came after it, or before the last one.
 */
export function useFocusTrail(groups: readonly StatusGroup[]) {
  const last = useRef<{ row: Element; id: string }>(undefined)
  useLayoutEffect(() => {
    const { page: before } = useSelection.getState()
    const page = groups.flatMap((group) => group.jobs.map(({ id }) => id))
    showPage(page)
    const left = last.current
    if (!left || left.row.isConnected || document.activeElement !== document.body) return
    last.current = undefined
    const index = before.indexOf(left.id)
    const others = [...before.slice(index + 1), ...before.slice(0, Math.max(0, index)).reverse()]
    focusRow(others.find((id) => page.includes(id)) ?? null)
  }, [groups])
  return {
    onFocus({ target }: FocusEvent) {
      const row = target.closest('tr')
      const id = row?.querySelector<HTMLElement>('[data-row]')?.dataset.row
      last.current = row && id ? { row, id } : undefined
    },
    // A button that is disabled while it works loses the focus to nothing.
    onBlur({ relatedTarget }: FocusEvent) {
      if (relatedTarget) last.current = undefined
    },
  }
}
