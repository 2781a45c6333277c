/*
 * Offers the billing of a rental on its own and prepares the invoice for it. The agreement is read
 * anew and checked, the VAT status is settled, and then a prefilled manual invoice opens through
 * manualInvoiceTarget. Nothing is stored here; that happens when the user issues the invoice.
 */
import { ReceiptText } from 'lucide-react'
import { readPaper } from '../../../delivery/counterPapers/counterPaper'
import { RENTAL } from '../../../delivery/counterPapers/rental'
import { getCurrencyFormat } from '../../../engine/currencies'
import { formatMoney } from '../../../engine/format'
import { chooseVatStatus, withVatStatus } from '../../../invoicing/fromJobs/chooseVatStatus'
import { manualInvoiceTarget } from '../../../invoicing/manual/manualTarget'
import type { ToldPrice } from '../../../invoicing/questions'
import type { RentalAction } from '../../../jobs/jobActions'
import { getBillingContext } from '../../../jobs/pricing/billingContext'
import { hasReplacementCarSurcharge } from '../../../records/rentals/billRental'
import { endWithReturn } from '../../../records/rentals/rentalPeriod'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { readRentalBill } from '../../../storage/repository/rentalBills'
import { currentTexts } from '../../../storage/stores/currentTexts'

/** Nobody knows the sum before the car is back. */
function readAgreedPrice(agreed: RentalAgreementRecord): ToldPrice {
  // A recorded return gives an open agreement its end and thereby a total. Without one the daily
  // rate is told, as 80.00 a day instead of 240.00 for three. A VAT rate of 0 counts as not
  // liable, like a missing one.
  const { rentalNumber, grossTotal, dailyRateGross = 0, vatRate, currency } = endWithReturn(agreed)
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(currency))
  return {
    number: rentalNumber,
    amount:
      grossTotal === undefined
        ? `${write(dailyRateGross)}/${currentTexts().rentalDay}`
        : write(grossTotal),
    wasLiable: Boolean(vatRate),
  }
}

/** Bills the car alone: the user looks through the invoice before it is issued. */
async function openRentalInvoice(rentalAgreementId: string) {
  const t = currentTexts()
  const rental = await readPaper(RENTAL, rentalAgreementId)
  if (rental.status === 'cancelled') throw new Error(t.rentalNotFound)
  // Comes before the check for a free rental: a car that is billed already leads to its bill, not
  // to a second invoice.
  const bill = await readRentalBill(rental)
  if (bill) return (await import('../unbilledRental')).tellBilled(bill)
  if (rental.kostenlos) throw new Error(t.rentalKostenlosNoInvoice)
  // An agreement can exist without a job; the invoice is then built from the agreement alone.
  const job = rental.rapportId ? await estimateRepo.get(rental.rapportId) : undefined
  const { buildRentalInvoice } = await import('./buildRentalInvoice')
  // Conditions that don't hold leave a falsy entry, which the filter drops. Both notices can apply
  // and are then joined into one text.
  const notices = [
    rental.paymentMethod === 'invoice_insurance' && t.rentalInvoiceInsuranceAgreed,
    job && hasReplacementCarSurcharge(job) && t.rentalInvoiceParkSurchargeWarning,
  ].filter(Boolean)
  // Must be settled before the invoice is built, because its lines are priced with this status. It
  // is handed to the target as well, so that storing uses the same answer.
  const status = await chooseVatStatus(readAgreedPrice(rental))
  manualInvoiceTarget.open({
    start: await buildRentalInvoice(rental, job, withVatStatus(getBillingContext(), status)),
    rentalAgreementId,
    status,
    ...(notices.length > 0 && { notice: notices.join(' ') }),
  })
}

/**
 * No action is offered for a rental that is cancelled, billed or free. `run` checks the same on
 * the agreement it reads itself, since the one described may be out of date by then.
 */
export const billRental: RentalAction = {
  describe: ({ status, invoiceId, receiptId, kostenlos }, t) =>
    status === 'cancelled' || invoiceId || receiptId || kostenlos
      ? undefined
      : { icon: ReceiptText, label: t.rentalCreateInvoiceAction },
  run: openRentalInvoice,
}
