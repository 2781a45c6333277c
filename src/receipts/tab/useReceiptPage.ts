/*
 * Turns all receipts into the rows of one page. They pass through a chain of memos: first the
 * archive switch, then the search, then the chosen status and the order, and the result goes to
 * the paging. The counts are taken after the search but before the status, so they stay the same
 * whichever status is chosen.
 */
import { useMemo, useState } from 'react'
import { compareInvoiceNumbers } from '../../data/invoices/invoiceFacts'
import { isReceiptCancelled } from '../../data/receipts/receiptFacts'
import type { ReceiptRecord } from '../../data/records/receipt'
import { matchesWords } from '../../data/search/matchesWords'
import { receiptRule } from '../../data/search/searchRules'
import { useListChoices } from '../../lists/listChoices'
import { useShowArchived } from '../../lists/useDocumentList'
import { usePageOfRows } from '../../lists/usePageOfRows'
import type { TableSort } from '../../ui/Table'

type Receipts = readonly ReceiptRecord[]

const NEWEST_FIRST: TableSort = { by: 'date', descending: true }

/** Days begin with the newest, numbers with the first; a second time turns the order round. */
const sortBy = (by: string) => (sort: TableSort) => ({
  by,
  descending: by === sort.by ? !sort.descending : by === 'date',
})

/** They come with the newest first. */
function sortReceipts(receipts: Receipts, { by, descending }: TableSort) {
  // Only numbers are sorted here, the last one first; any other column relies on the order in
  // which the receipts came. `toSorted` and `toReversed` copy, so the memoised list stays as it
  // is.
  const sorted =
    by === 'nr'
      ? receipts.toSorted((a, b) => compareInvoiceNumbers(b.receiptNumber, a.receiptNumber))
      : receipts
  return descending ? sorted : sorted.toReversed()
}

/** There is nothing to choose while all of them stand. */
function countStatuses(found: Receipts): ReadonlyMap<string, number> {
  // With 5 found and 2 cancelled the map holds all 5, active 3, cancelled 2; with none cancelled
  // it holds just all 5.
  const cancelled = found.filter(isReceiptCancelled).length
  const statuses = [
    ['active', found.length - cancelled],
    ['cancelled', cancelled],
  ] as const
  return new Map([['all', found.length], ...(cancelled > 0 ? statuses : [])])
}

/** What the tab lists under the user's choices. */
export function useReceiptPage(all: Receipts) {
  const showArchived = useShowArchived()
  const { filterStatus, documentSearchQuery } = useListChoices((choices) => choices.filters)
  const [sort, setSort] = useState(NEWEST_FIRST)
  const listed = useMemo(
    () => (showArchived ? all : all.filter((receipt) => !isReceiptCancelled(receipt))),
    [all, showArchived],
  )
  const found = useMemo(
    () => listed.filter((one) => matchesWords(receiptRule.texts(one), documentSearchQuery)),
    [listed, documentSearchQuery],
  )
  const shown = useMemo(() => {
    // A receipt without a status counts as active.
    const isChosen = ({ status }: ReceiptRecord) => filterStatus === (status ?? 'active')
    return sortReceipts(filterStatus === 'all' ? found : found.filter(isChosen), sort)
  }, [found, filterStatus, sort])
  return {
    counts: useMemo(() => countStatuses(found), [found]),
    shown,
    sort,
    onSort: ({ by }: TableSort) => setSort(sortBy(by)),
    ...usePageOfRows(shown),
  }
}
