import { create } from 'zustand'

/**
 * One pointer is on one row. What each row remembers for itself would stay where the pointer never
 * leaves a row by a move: a list that changes below it, or a button that goes with its click.
 */
const usePointedRow = create<{ id: string | undefined }>(() => ({ id: undefined }))

export const useIsPointedAt = (id: string) => usePointedRow((pointed) => pointed.id === id)

export function pointAt(id: string) {
  if (usePointedRow.getState().id === undefined) document.addEventListener('mouseover', watch)
  usePointedRow.setState({ id })
}

/** The row hears the same event first. */
function watch({ target }: MouseEvent) {
  const row = target instanceof Element && target.closest<HTMLElement>('tr[data-key]')
  if (!row || row.dataset.key !== usePointedRow.getState().id) leaveRow()
}

export function leaveRow() {
  document.removeEventListener('mouseover', watch)
  usePointedRow.setState({ id: undefined })
}
