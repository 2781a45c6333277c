import { useMemo } from 'react'
import { useNavigation } from '../../app/state/navigation'
import { useSettings } from '../../data/state/settings'
import { useInvoiceList } from '../../lists/invoiceList'
import { useListChoices } from '../../lists/listChoices'
import { useJobList } from '../../lists/loadEstimatesList'
import { useHighlight, useShowArchived } from '../../lists/useDocumentList'
import { countStatuses, filterInvoices, matchesStatus } from './filterInvoices'
import { isPutAway, listInvoiceRows } from './invoiceRows'
import { sortInvoices, useInvoiceSort } from './invoiceSort'

/** What the tab lists under the user's choices. */
export function useInvoicePage() {
  const invoices = useInvoiceList((list) => list.invoices)
  const jobs = useJobList((list) => list.jobs)
  const settings = useSettings()
  const showArchived = useShowArchived()
  const sort = useInvoiceSort()
  // Not the text that is being typed: each key would draw all rows anew.
  const filters = useListChoices((choices) => choices.filters)
  const pageSize = useListChoices((choices) => choices.pageSize)
  const currentPage = useListChoices((choices) => choices.currentPage)
  const all = useMemo(
    () => listInvoiceRows(invoices ?? [], jobs ?? [], settings),
    [invoices, jobs, settings],
  )
  const listed = useMemo(
    () => (showArchived ? all : all.filter((row) => !isPutAway(row))),
    [all, showArchived],
  )
  const found = useMemo(() => filterInvoices(listed, filters), [listed, filters])
  const { filterStatus } = filters
  const shown = useMemo(
    () =>
      sortInvoices(
        found.filter((row) => matchesStatus(row, filterStatus)),
        sort,
      ),
    [found, filterStatus, sort],
  )
  const highlighted = useNavigation((place) => place.highlightDocumentId)
  useHighlight(highlighted ? shown.findIndex(({ id }) => id === highlighted) : -1, pageSize)
  const pageCount = Math.max(1, Math.ceil(shown.length / pageSize))
  const page = Math.min(currentPage, pageCount)
  return {
    all,
    listed,
    counts: useMemo(() => countStatuses(found, filterStatus), [found, filterStatus]),
    shown,
    rows: useMemo(
      () => shown.slice((page - 1) * pageSize, page * pageSize),
      [shown, page, pageSize],
    ),
    place: { total: shown.length, page, pageCount },
  }
}
