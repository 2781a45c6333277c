import type { RentalAgreementRecord } from '../../data/records/rental'
import type { RentalBill } from '../../data/rentals/rentalLock'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { readRentalBill } from '../../data/repository/rentalBills'
import { currentTexts } from '../../data/state/currentTexts'
import { readRental } from '../../delivery/readRental'
import { refuseChangedSince } from '../../jobs/lifecycle/statusHistory'
import { showInvoice, showReceipt } from '../../lists/switchDocumentTab'
import { showToast } from '../../ui/toasts'

type Rental = RentalAgreementRecord

const writeRefusal = ({ kind, number }: RentalBill) => {
  const { rentalCancelBlockedInvoiced, rentalCancelBlockedReceipted } = currentTexts()
  const text = kind === 'invoice' ? rentalCancelBlockedInvoiced : rentalCancelBlockedReceipted
  return number ? `${number}: ${text}` : text
}

export async function showBill({ kind, id }: RentalBill) {
  if (kind === 'invoice') return showInvoice(id)
  const receipt = await estimateRepo.getReceipt(id)
  if (receipt) showReceipt(receipt)
}

/** Tells which document has to be cancelled first, with the way there. */
export function tellBilled(bill: RentalBill) {
  const { rentalOpenInvoice, rentalOpenReceipt } = currentTexts()
  showToast({
    text: writeRefusal(bill),
    tone: 'warning',
    action: {
      label: bill.kind === 'invoice' ? rentalOpenInvoice : rentalOpenReceipt,
      onClick: () => void showBill(bill),
    },
  })
}

/**
 * An agreement that nobody has billed or cancelled, else throws why. `check` sees to it that this
 * still holds at the moment when it is changed. Runs in the queue of those who bill.
 */
export async function readUnbilledRental(id: string) {
  const rental = await readRental(id)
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
