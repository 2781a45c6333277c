/*
 * Turns stored receipts into the bill rows that the accounting code works with, one row for each
 * receipt and in the same order. A cancelled receipt is kept and carries the day of its
 * cancellation, so that later steps can take it back in the period of that day. Missing texts
 * become empty and missing amounts 0.
 */
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { classifyExportTaxTreatment } from '../../records/invoices/exportTaxTreatment'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { AppSettings } from '../../records/types/settings'
import { toIsoDay } from '../../utils/days'
import type { BillRow } from './exportRow'

/** It keeps no VAT id, but a customer abroad who was charged no VAT must have had one. */
const ASSUMED_VAT_ID = 'VAT'

export function buildReceiptRows(
  receipts: readonly ReceiptRecord[],
  { region = 'CH' }: AppSettings,
): BillRow[] {
  return receipts.map((receipt) => {
    // Only an explicit false in isMwstPflichtig is handed on as false; a receipt without the field
    // counts like one that has true.
    const { id, receiptNumber = '', createdAt, isMwstPflichtig, customerCountry } = receipt
    const { netTotal = 0, vatAmount = 0, grossTotal: gross = 0, vatRate = 0 } = receipt
    return {
      id,
      kind: 'receipt',
      number: receiptNumber,
      day: toIsoDay(createdAt) ?? '',
      cancelledDay: isReceiptCancelled(receipt)
        ? (toIsoDay(receipt.cancelledAt || receipt.updatedAt) ?? undefined)
        : undefined,
      customerName: receipt.customerName || receipt.customerCompany || '',
      currency: receipt.currency || getDefaultCurrencyCode(region),
      netTotal,
      vatAmount,
      gross,
      vatRate,
      taxTreatment: classifyExportTaxTreatment(
        {
          customerCountry,
          customerVatId: ASSUMED_VAT_ID,
          vatAmount,
          storedExemption: undefined,
          sellerRegion: region,
        },
        isMwstPflichtig !== false,
      ),
    }
  })
}
