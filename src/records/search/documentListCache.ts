import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'
import type { RentalAgreementRecord } from '../types/rental'

/** What the document lists have read; each member is filled on first need. */
export type DocumentListCache = {
  /** The data revision under which it was read; -1 before the first read. */
  revision: number
  estimates?: EstimateRecord[]
  invoices?: InvoiceRecord[]
  invoicesSwept?: boolean
  receipts?: ReceiptRecord[]
  rentals?: RentalAgreementRecord[]
}

/** The same cell until a record is written, then an empty one. */
export function cacheForRevision(cell: DocumentListCache, revision: number): DocumentListCache {
  return cell.revision === revision ? cell : { revision }
}

export const needsInvoiceSweep = (cell: DocumentListCache) =>
  Boolean(cell.invoices && !cell.invoicesSwept)
