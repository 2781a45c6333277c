import { isInvoiceCancelled } from '../invoices/invoiceFacts'
import { isReceiptCancelled } from '../receipts/receiptFacts'
import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'
import type { RentalAgreementRecord } from '../types/rental'
import { endWithReturn } from './rentalPeriod'

type Rental = RentalAgreementRecord

type Bills = {
  /** As the agreement links them. */
  invoice: InvoiceRecord | undefined
  receipt: ReceiptRecord | undefined
}

/** What is asked for the car. An invoice written by hand asks for nothing else. */
function readBilledPrice({ invoice, receipt }: Bills): Pick<Rental, 'currency' | 'grossTotal'> {
  if (invoice && !isInvoiceCancelled(invoice)) {
    const { customerSnapshot, totals, currency, jobIds = [] } = invoice
    const ofJob = customerSnapshot?.rentalGrossTotal
    return { currency, grossTotal: ofJob ?? (jobIds.length > 0 ? undefined : totals?.gross) }
  }
  if (receipt && !isReceiptCancelled(receipt)) {
    return { currency: receipt.currency, grossTotal: receipt.rental?.grossTotal }
  }
  return {}
}

/**
 * Where no end was agreed, the car may come back long after it was billed: then the bill says what
 * comes in, not the return.
 */
export function priceAsBilled(rental: Rental, bills: Bills): Rental {
  const ended = endWithReturn(rental)
  if (rental.endDate) return ended
  const { currency = rental.currency, grossTotal } = readBilledPrice(bills)
  return grossTotal === undefined ? ended : { ...ended, currency, grossTotal }
}

/** At least a day that nobody has asked for; less comes from rounding, or was given away. */
export function findUnbilledRest(rental: Rental, bills: Bills) {
  const { grossTotal: due = 0, currency } = endWithReturn(rental)
  const billed = priceAsBilled(rental, bills)
  const { grossTotal = due } = billed
  const { dailyRateGross: day = 0 } = rental
  const isMissing = day > 0 && billed.currency === currency && due - grossTotal > day - 0.005
  return isMissing ? { due, billed: grossTotal } : undefined
}
