import { useEffect } from 'react'
import { currentTexts } from '../storage/stores/currentTexts'
import { isLayerOpen } from '../ui/isLayerOpen'
import { canSelect } from './canSelect'
import { useJobList } from './loadEstimatesList'
import { openRowMenu } from './RowMenu'
import { offerNow, pressAction } from './rowActions'
import { listKeyActions, type RowParts, useRowParts } from './rowParts'
import { clearSelection, selectUpTo, toggleSelected, useSelection } from './selection'

const SEARCH = 'main input[type=search]'
const TYPED = 'input:not([type=checkbox]), select, textarea'

/** The last of the buttons that the row carries while it has the focus. */
const ROW_MENU = 'td:last-child button:last-child'

const STEPS: { readonly [key: string]: number } = { ArrowDown: 1, j: 1, ArrowUp: -1, k: -1 }

/** The list by keyboard alone; `ListKeys` tells how. Letters belong to the row that has the focus. */
export function useRowKeys() {
  const parts = useRowParts()
  useEffect(() => {
    const hear = (event: KeyboardEvent) => {
      const isFree = !(event.altKey || event.ctrlKey || event.metaKey || event.defaultPrevented)
      if (!isFree || isLayerOpen()) return
      if (press(event, parts)) event.preventDefault()
    }
    window.addEventListener('keydown', hear)
    return () => window.removeEventListener('keydown', hear)
  }, [parts])
}

/** Says whether the key meant something. */
function press({ key, shiftKey, target }: KeyboardEvent, parts: RowParts) {
  if (!(target instanceof Element)) return false
  if (target.matches(SEARCH)) return key === 'ArrowDown' && focus(listRows()[0])
  if (target.matches(TYPED)) return false
  if (key === '/') return focus(document.querySelector<HTMLElement>(SEARCH))
  if (key === 'Escape') return leaveSelection()
  const row = target.closest('tr')?.querySelector<HTMLElement>('[data-row]')
  const id = row?.dataset.row
  if (!row || !id) return false
  const step = STEPS[key]
  if (step) return walk(row, step, shiftKey && canSelect(parts))
  if (key === 'x' && canSelect(parts)) toggleSelected(id)
  else if (key === '.') row.closest('tr')?.querySelector<HTMLElement>(ROW_MENU)?.click()
  else return pressLetter(row, id, key, parts)
  return true
}

const listRows = () => [...document.querySelectorAll<HTMLElement>('[data-row]')]

function focus(place: HTMLElement | null | undefined) {
  place?.focus()
  return place != null
}

function leaveSelection() {
  const { isSelecting } = useSelection.getState()
  clearSelection()
  return isSelecting
}

/** Above the first row stands the search. */
function walk(row: HTMLElement, step: number, isRange: boolean) {
  const rows = listRows()
  const next = rows[rows.indexOf(row) + step]
  if (!next) return step < 0 && focus(document.querySelector<HTMLElement>(SEARCH))
  if (isRange && next.dataset.row) selectUpTo(next.dataset.row, row.dataset.row)
  return focus(next)
}

/** The choice that a letter may mean hangs on the row. */
function pressLetter(row: HTMLElement, jobId: string, letter: string, parts: RowParts) {
  const actions = listKeyActions(parts).filter(({ key }) => key === letter)
  const job = useJobList.getState().jobs?.find(({ id }) => id === jobId)
  const action = job && actions.find(({ describe }) => describe(job, currentTexts()))
  const { label = '', items } = (action && offerNow(job, action)) ?? {}
  const listItems = () => (action && offerNow(job, action)?.items) ?? []
  if (items) openRowMenu({ jobId, anchor: row, label, listItems })
  else if (action) pressAction(job, action)
  return actions.length > 0
}
