import { useDeferredValue, useMemo } from 'react'
import { useInvoiceList } from '../../lists/invoiceList'
import { useListChoices } from '../../lists/listChoices'
import { useJobList } from '../../lists/loadEstimatesList'
import { useShowArchived } from '../../lists/useDocumentList'
import { usePageOfRows } from '../../lists/usePageOfRows'
import { useSettings } from '../../storage/stores/settings'
import { countStatuses, filterInvoices, matchesStatus } from './filterInvoices'
import { isPutAway, listInvoiceRows } from './invoiceRows'
import { sortInvoices, useInvoiceSort } from './invoiceSort'

/** What the tab lists under the user's choices. */
export function useInvoicePage() {
  // Thousands of rows are worked out anew while whatever has changed them goes on.
  const invoices = useDeferredValue(useInvoiceList((list) => list.invoices))
  const jobs = useDeferredValue(useJobList((list) => list.jobs))
  const settings = useSettings()
  const showArchived = useShowArchived()
  const sort = useInvoiceSort()
  // Not the text that is being typed: each key would draw all rows anew.
  const filters = useListChoices((choices) => choices.filters)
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
  return {
    all,
    listed,
    counts: useMemo(() => countStatuses(found, filterStatus), [found, filterStatus]),
    shown,
    ...usePageOfRows(shown),
  }
}
