/*
 * Writes an issued receipt to the history of its job. One entry tells the number, the amount and
 * the way of payment, and a second one follows when a rental was paid with it. The wording is
 * built in callbacks that are handed a text table, so no language is fixed here.
 */
import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'
import { STORED_RECEIPTS } from '../jobs/changeStoredReceipt'
import { tellRental } from '../jobs/tellRental'
import { logHistory } from '../jobs/writeChange'
import type { TextTable } from '../locales/types'
import { getPaymentMethodLabel } from '../records/receipts/getPaymentMethodLabel'
import type { ReceiptRecord } from '../records/types/receipt'

/** Told by the job, as all that happens to a receipt. */
export function logReceipt(receipt: ReceiptRecord) {
  const { id: receiptId, receiptNumber, rapportId = '', rapportNumber, grossTotal = 0 } = receipt
  const { paymentMethod, paymentMethodOther, signatureType } = receipt
  const amount = formatMoney(grossTotal, getCurrencyFormat(receipt.currency))
  // Without a payment label the separator goes as well, and the amount stands alone.
  const writePaid = (t: TextTable) =>
    [amount, getPaymentMethodLabel(receipt, t)].filter(Boolean).join(' · ')
  logHistory(STORED_RECEIPTS, rapportId, (t) => [
    {
      eventCategory: 'document',
      eventName: 'quittung_issued',
      severity: 'audit',
      summary: `${rapportNumber}: ${t.auditQuittungIssued} ${receiptNumber} (${writePaid(t)})`,
      metadata: {
        rapportId,
        rapportNumber,
        receiptId,
        receiptNumber,
        grossTotal,
        paymentMethod,
        paymentMethodOther,
        signed: signatureType !== 'none',
      },
    },
    ...tellBilledCar(receipt),
  ])
}

/**
 * Returns a list so that the caller can spread it: empty without a rental, otherwise with one
 * line. The gross amount it passes on is the rental's own, not that of the whole receipt.
 */
function tellBilledCar(receipt: ReceiptRecord) {
  const { id: receiptId, receiptNumber, rentalAgreementId: id, rental } = receipt
  const { rapportId = '', rapportNumber = '' } = receipt
  const { rentalNumber = '', grossTotal: rentalGrossTotal } = rental ?? {}
  if (!id) return []
  const line = tellRental(
    { id, rentalNumber, rapportId, rapportNumber },
    ['mietvertrag_receipted', 'auditMietvertragReceipted'],
    ` → ${receiptNumber}`,
    { receiptId, receiptNumber, rentalGrossTotal },
  )
  return [line]
}
