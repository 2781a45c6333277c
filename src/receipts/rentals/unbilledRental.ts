import { readPaper } from '../../delivery/counterPapers/counterPaper'
import { RENTAL } from '../../delivery/counterPapers/rental'
import { refuseChangedSince } from '../../jobs/lifecycle/statusHistory'
import { showRentalBill } from '../../lists/switchDocumentTab'
import type { RentalBill } from '../../records/rentals/rentalLock'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { readRentalBill } from '../../storage/repository/rentalBills'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

type Rental = RentalAgreementRecord

const writeRefusal = ({ kind, number }: RentalBill) => {
  const { rentalCancelBlockedInvoiced, rentalCancelBlockedReceipted } = currentTexts()
  const text = kind === 'invoice' ? rentalCancelBlockedInvoiced : rentalCancelBlockedReceipted
  return number ? `${number}: ${text}` : text
}

/** Tells which document has to be cancelled first, with the way there. */
export function tellBilled(bill: RentalBill) {
  const { rentalOpenInvoice, rentalOpenReceipt } = currentTexts()
  showToast({
    text: writeRefusal(bill),
    tone: 'warning',
    action: {
      label: bill.kind === 'invoice' ? rentalOpenInvoice : rentalOpenReceipt,
      onClick: () => showRentalBill(bill),
    },
  })
}

/**
 * An agreement that nobody has billed or cancelled, else throws why. `check` sees to it that this
 * still holds at the moment when it is changed. Runs in the queue of those who bill.
 */
export async function readUnbilledRental(id: string) {
  const rental = await readPaper(RENTAL, id)
  const bill = await readRentalBill(rental)
  if (bill) throw new Error(writeRefusal(bill))
  const check = ({ status, invoiceId, receiptId }: Rental) => {
    const isSame = invoiceId === rental.invoiceId && receiptId === rental.receiptId
    if (status === 'cancelled' || !isSame) refuseChangedSince()
  }
  check(rental)
  return { rental, check }
}

/** What a link to a cancelled receipt leaves behind goes with it. */
export const cancelled = (
  { receiptId, ...rental }: Rental,
  fields: Pick<Rental, 'cancelledAt' | 'cancellationReason' | 'replacedByRentalId'>,
): Rental => ({ ...rental, status: 'cancelled', ...fields })
