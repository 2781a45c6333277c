import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import {
  choosePage,
  resetDocumentFilters,
  type SortColumn,
  sortByColumn,
  typeSearch,
  useListChoices,
} from './listChoices'

const query = () => useListChoices.getState().filters.documentSearchQuery

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  useListChoices.setState(useListChoices.getInitialState(), true)
})

test('a search runs once typing has paused, and begins on the first page', () => {
  choosePage(3)
  for (const text of ['z', 'zh', 'zh 1']) {
    typeSearch(text)
    vi.advanceTimersByTime(80)
  }
  expect(query()).toBe('')
  vi.advanceTimersByTime(20)
  expect(query()).toBe('zh 1')
  expect(useListChoices.getState().currentPage).toBe(1)
})

test('an emptied field shows everything at once, and nothing typed before comes back', () => {
  typeSearch('meier')
  vi.runAllTimers()
  typeSearch('meier a')
  typeSearch('')
  expect(query()).toBe('')
  typeSearch('hofer')
  resetDocumentFilters()
  vi.runAllTimers()
  expect(useListChoices.getState()).toMatchObject({ searchText: '', currentPage: 1 })
  expect(query()).toBe('')
})

test('a second click on a heading turns the order round, which stays on the device', () => {
  const setItem = vi.fn()
  vi.stubGlobal('localStorage', { setItem })
  const clicks: SortColumn[] = ['customer', 'customer', 'customer', 'date']
  const orders = clicks.map((column) => {
    sortByColumn(column)
    return useListChoices.getState().sortBy
  })
  vi.unstubAllGlobals()
  expect(orders).toEqual(['customer', 'customer-desc', 'customer', 'date-desc'])
  expect(setItem.mock.calls.map(([, stored]) => stored)).toEqual(orders)
})

test.each([
  [null, 100],
  ['250', 250],
  ['5000', 1000],
  ['0', 100],
  ['viele', 100],
])('a stored page size of %s gives %i rows', async (stored, size) => {
  vi.stubGlobal('localStorage', { getItem: () => stored })
  vi.resetModules()
  const fresh = await import('./listChoices')
  vi.unstubAllGlobals()
  expect(fresh.useListChoices.getState().pageSize).toBe(size)
})
