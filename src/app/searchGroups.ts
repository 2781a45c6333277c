import { customerSearch } from '../addressbook/customers/customerSearch'
import { invoiceSearch } from '../invoicing/tab/invoiceSearch'
import { jobSearch } from '../lists/jobSearch'
import { rentalSearch } from '../receipts/rentals/tab/rentalSearch'
import { receiptSearch } from '../receipts/tab/receiptSearch'
import type { SearchGroup } from '../records/search/searchGroup'

/** What the search over everything finds, in the order of its list. One line a feature. */
export const SEARCH_GROUPS: readonly SearchGroup[] = [
  jobSearch,
  invoiceSearch,
  receiptSearch,
  rentalSearch,
  customerSearch,
]
