import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'
import type { RentalAgreementRecord } from '../types/rental'

/** A replacement car is billed once: by an invoice, by one half of a split or by a receipt. */

/** An invoice that bills a rental. */
export type RentalInvoiceScanRow = Pick<
  InvoiceRecord,
  'rentalAgreementId' | 'invoiceNumber' | 'splitPairInvoiceId'
> & {
  invoiceId: string
  cancelled?: boolean
  /** Credit notes cover the whole gross. */
  fullyCredited?: boolean
  /** On this half of a split. */
  rentalBilledAmount?: number | undefined
}

export type RentalReceiptScanRow = {
  receiptId: string
  rentalAgreementId?: string | undefined
  receiptNumber?: ReceiptRecord['receiptNumber']
  cancelled?: boolean
}

/** Why a rental can't be billed with a split, and how the dialog of the insurance case shows it. */
export const RENTAL_REASON_DISPLAY = {
  cancelled: 'hidden',
  kostenlos: 'hidden',
  zero_amount: 'hidden',
  open_ended: 'greyed',
  currency_mismatch: 'greyed',
  vat_rate_mismatch: 'greyed',
  vat_exempt_job: 'greyed',
  already_invoiced: 'greyed',
  billed_by_pending_split: 'greyed',
  draft_pending: 'greyed',
  billed_by_receipt: 'greyed',
  billed_by_this_split: 'billed',
} as const satisfies { [reason: string]: 'hidden' | 'greyed' | 'billed' }

export type RentalReason = keyof typeof RENTAL_REASON_DISPLAY

export const RENTAL_INVOICE_BLOCK_PRIORITY = {
  already_invoiced: 3,
  billed_by_pending_split: 2,
  draft_pending: 1,
} as const satisfies { [reason in RentalReason]?: number }

export type RentalInvoiceBlock = keyof typeof RENTAL_INVOICE_BLOCK_PRIORITY

export function classifyRentalInvoiceRow(
  row: RentalInvoiceScanRow,
): RentalInvoiceBlock | undefined {
  const isSplit = Boolean(row.splitPairInvoiceId)
  const isOnOtherHalf = isSplit && !((row.rentalBilledAmount ?? 0) > 0)
  if (row.cancelled || row.fullyCredited || isOnOtherHalf) return undefined
  if (row.invoiceNumber) return 'already_invoiced'
  return isSplit ? 'billed_by_pending_split' : 'draft_pending'
}

/** The strongest reason for each rental that other invoices than those of this split bill. */
export function collectRentalInvoiceBlocks(
  rows: readonly RentalInvoiceScanRow[],
  ownInvoiceIds: readonly string[],
) {
  const blocks = new Map<string, RentalInvoiceBlock>()
  for (const row of rows) {
    const { rentalAgreementId: id } = row
    const block = classifyRentalInvoiceRow(row)
    if (!id || !block || ownInvoiceIds.includes(row.invoiceId)) continue
    const known = blocks.get(id)
    const strength = RENTAL_INVOICE_BLOCK_PRIORITY
    if (!known || strength[block] > strength[known]) blocks.set(id, block)
  }
  return blocks
}

/** Without a scan, or where it lacks the rental's own receipt, the rental counts as billed. */
export function isRentalBilledByReceipt(
  rental: Partial<Pick<RentalAgreementRecord, 'id' | 'receiptId'>>,
  receipts?: readonly RentalReceiptScanRow[] | null,
): boolean {
  const { id, receiptId } = rental
  const own = receipts?.find((receipt) => receipt.receiptId === receiptId)
  if (receiptId && !own?.cancelled) return true
  const names = (receipt: RentalReceiptScanRow) =>
    !receipt.cancelled && receipt.rentalAgreementId === id
  return Boolean(id && receipts?.some(names))
}

/** An unreadable time counts as the oldest. */
export const createdAtMillis = ({ createdAt }: { createdAt?: string | undefined }) =>
  Date.parse(createdAt ?? '') || 0
