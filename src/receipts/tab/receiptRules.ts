import { compareInvoiceNumbers } from '../../records/invoices/invoiceFacts'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import { receiptRule } from '../../records/search/searchRules'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { PaperRules } from './usePaperPage'

/** How the list of receipts is searched, sorted and chosen from. */
export const RECEIPT_RULES: PaperRules<ReceiptRecord> = {
  search: receiptRule,
  start: { by: 'date', descending: true },
  sort(receipts, { by, descending }) {
    const sorted =
      by === 'nr'
        ? receipts.toSorted((a, b) => compareInvoiceNumbers(b.receiptNumber, a.receiptNumber))
        : receipts
    return descending ? sorted : sorted.toReversed()
  },
  hasStatus: ({ status = 'active' }, chosen) => chosen === status,
  /** There is nothing to choose while all of them stand. */
  countStatuses(found) {
    const cancelled = found.filter(isReceiptCancelled).length
    if (cancelled === 0) return []
    return [
      ['active', found.length - cancelled],
      ['cancelled', cancelled],
    ]
  },
}
