import { create } from 'zustand'
import { shallow } from 'zustand/shallow'
import { useNavigation } from '../state/navigation'
import { getListedKind } from './documentTabs'
import { useListChoices } from './listChoices'
import { useJobList } from './loadEstimatesList'

type Ids = ReadonlySet<string>

interface Selection {
  /** The rows on screen, from the top. */
  page: readonly string[]
  /** Tab enters the list at this row and leaves it behind. */
  tabStop: string | undefined
  selected: Ids
  /** Also while nothing is selected yet. */
  isSelecting: boolean
  /** The rows that were selected last, and what was selected without them. */
  range: { from: string; to: string; others: Ids } | undefined
}

const NONE = { selected: new Set<string>(), isSelecting: false, range: undefined }

/** A row asks only for itself: else each click would draw the whole page anew. */
export const useSelection = create<Selection>(() => ({ page: [], tabStop: undefined, ...NONE }))

export const useIsSelected = (id: string) => useSelection(({ selected }) => selected.has(id))

export const useIsSelecting = () => useSelection((selection) => selection.isSelecting)

export const showPage = (page: readonly string[]) =>
  useSelection.setState(({ tabStop }) => ({
    page,
    tabStop: tabStop && page.includes(tabStop) ? tabStop : page[0],
  }))

export const enterRow = (tabStop: string) => useSelection.setState({ tabStop })

export const startSelecting = () => useSelection.setState({ isSelecting: true })

export const clearSelection = () => useSelection.setState(NONE)

export function toggleSelected(id: string) {
  const selected = new Set(useSelection.getState().selected)
  if (!selected.delete(id)) selected.add(id)
  useSelection.setState({
    selected,
    isSelecting: selected.size > 0,
    range: { from: id, to: id, others: selected },
  })
}

/** From the row that was selected last, unless another one is named. */
export function selectUpTo(to: string, start?: string) {
  const { page, selected, range } = useSelection.getState()
  const isSameRange = range && (start ?? range.to) === range.to
  const { from, others } = isSameRange ? range : { from: start ?? to, others: selected }
  const [first = 0, last = 0] = [page.indexOf(from), page.indexOf(to)].toSorted((a, b) => a - b)
  // Another search may have taken the beginning out of sight.
  const rows = first < 0 ? [to] : page.slice(first, last + 1)
  useSelection.setState({
    selected: new Set([...others, ...rows]),
    isSelecting: true,
    range: { from, to, others },
  })
}

/** All rows on screen and no others, or none. */
export const selectPage = (isSelected: boolean) =>
  useSelection.setState(({ page }) =>
    isSelected && page.length > 0 ? { ...NONE, selected: new Set(page), isSelecting: true } : NONE,
  )

/** Nobody acts on a job that is gone, whoever removed it. */
useJobList.subscribe(({ jobs }) => {
  const { selected } = useSelection.getState()
  const isOfJobs = getListedKind(useNavigation.getState().activeDocumentTab) === 'jobs'
  if (!jobs || selected.size === 0 || !isOfJobs) return
  const stored = new Set(jobs.map(({ id }) => id))
  const left = [...selected].filter((id) => stored.has(id))
  if (left.length === 0) clearSelection()
  else if (left.length < selected.size) {
    useSelection.setState({ selected: new Set(left), range: undefined })
  }
})

/** Other choices may change: whoever searches for the next job to select keeps the others. */
useListChoices.subscribe((choices, before) => {
  const { currentPage } = choices
  const isOtherPage = currentPage !== before.currentPage
  if (isOtherPage && shallow(choices, { ...before, currentPage })) clearSelection()
})

/** It lasts while a job is opened, but leaves with its list. */
useNavigation.subscribe(({ activeView, activeDocumentTab }, before) => {
  if (activeView === 'dashboard' || activeDocumentTab !== before.activeDocumentTab) clearSelection()
})
