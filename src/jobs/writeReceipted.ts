import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'
import type { TextTable } from '../locales/types'
import type { ReceiptRecord } from '../records/types/receipt'
import { fillPlaceholders } from '../utils/fillPlaceholders'

/** What follows from the receipt of a job for its price. */
export const writeReceipted = (receipt: ReceiptRecord, t: TextTable) =>
  fillPlaceholders(t.receiptKeepsAmount, {
    nummer: receipt.receiptNumber ?? '',
    betrag: formatMoney(receipt.grossTotal ?? 0, getCurrencyFormat(receipt.currency)),
  })
