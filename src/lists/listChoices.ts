import { create } from 'zustand'
import { MAX_LIST_PAGE_SIZE } from '../engine/documentTypes'
import { type DocumentTab, endHighlight } from '../state/navigation'
import { readLocalStorage, setLocalStorageSafe } from '../storage/safeLocalStorage'

export const PAGE_SIZES = [50, 100, 250, 500, MAX_LIST_PAGE_SIZE] as const
const PAGE_SIZE_KEY = 'xqb_pdr_page_size'
const SORT_KEY = 'xqb_pdr_list_sort'

/** From the last key until the search runs, so that the list does not flicker under it. */
const SEARCH_DELAY_MS = 100

/** For each column the order that it begins with, and the other way round. */
export const SORT_ORDERS = {
  date: ['date-desc', 'date-asc'],
  customer: ['customer', 'customer-desc'],
  insurance: ['insurance', 'insurance-desc'],
  amount: ['amount', 'amount-asc'],
} as const

export type SortColumn = keyof typeof SORT_ORDERS
export type SortBy = (typeof SORT_ORDERS)[SortColumn][number]

/** The total that the customer pays, or the one before his discount that his insurer sees. */
export type AmountMode = 'kunde' | 'versicherung'

/** Choices that leave rows out. "all" leaves out none. */
const NO_FILTERS = {
  filterStatus: 'all',
  filterDocSubType: 'all',
  filterCustomer: 'all',
  filterInsurance: 'all',
  filterSubCompany: 'all',
  filterSubState: 'all',
  filterInvoiceType: 'all',
  documentSearchQuery: '',
}
export type ListFilters = typeof NO_FILTERS

interface ListChoices {
  filters: ListFilters
  /** As it is typed; `documentSearchQuery` follows. */
  searchText: string
  sortBy: SortBy
  amountMode: AmountMode
  showArchivedByTab: { [tab in DocumentTab]?: boolean }
  pageSize: number
  currentPage: number
}

function readPageSize() {
  const size = Number(readLocalStorage(PAGE_SIZE_KEY))
  return Number.isInteger(size) && size > 0 ? Math.min(size, MAX_LIST_PAGE_SIZE) : 100
}

const readSort = (): SortBy =>
  Object.values(SORT_ORDERS)
    .flat()
    .find((order) => order === readLocalStorage(SORT_KEY)) ?? 'date-desc'

export const useListChoices = create<ListChoices>(() => ({
  filters: NO_FILTERS,
  searchText: '',
  sortBy: readSort(),
  amountMode: 'kunde',
  showArchivedByTab: { rechnung: true },
  pageSize: readPageSize(),
  currentPage: 1,
}))

/** Whoever looks for something else has seen what stood out. */
export function chooseFilter(filter: Partial<ListFilters>) {
  endHighlight()
  useListChoices.setState(({ filters }) => ({ filters: { ...filters, ...filter }, currentPage: 1 }))
}

export function chooseSort(sortBy: SortBy) {
  setLocalStorageSafe(SORT_KEY, sortBy)
  useListChoices.setState({ sortBy, currentPage: 1 })
}

/** A second time turns the order round. */
export function sortByColumn(column: SortColumn) {
  const [first, reversed] = SORT_ORDERS[column]
  chooseSort(useListChoices.getState().sortBy === first ? reversed : first)
}

let waitingSearch: ReturnType<typeof setTimeout> | undefined

export function typeSearch(searchText: string) {
  clearTimeout(waitingSearch)
  useListChoices.setState({ searchText })
  if (searchText) waitingSearch = setTimeout(searchNow, SEARCH_DELAY_MS)
  else searchNow()
}

export function searchNow() {
  clearTimeout(waitingSearch)
  const { searchText, filters } = useListChoices.getState()
  if (searchText === filters.documentSearchQuery) return
  chooseFilter({ documentSearchQuery: searchText })
}

/** Only what is given stays chosen. */
export function resetDocumentFilters(filters: Partial<ListFilters> = {}) {
  clearTimeout(waitingSearch)
  useListChoices.setState({
    filters: { ...NO_FILTERS, ...filters },
    searchText: filters.documentSearchQuery ?? '',
    currentPage: 1,
  })
}

export const chooseAmountMode = (amountMode: AmountMode) => useListChoices.setState({ amountMode })

/** What was typed a moment ago would lead back to the first page. */
export function choosePage(currentPage: number) {
  searchNow()
  useListChoices.setState({ currentPage })
}

export function choosePageSize(pageSize: number) {
  setLocalStorageSafe(PAGE_SIZE_KEY, String(pageSize))
  useListChoices.setState({ pageSize, currentPage: 1 })
}

export function chooseShowArchived(tab: DocumentTab, isShown: boolean) {
  useListChoices.setState(({ showArchivedByTab }) => ({
    showArchivedByTab: { ...showArchivedByTab, [tab]: isShown },
  }))
}
