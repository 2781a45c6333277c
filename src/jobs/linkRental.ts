import type { RentalAgreementRecord } from '../records/types/rental'
import { refuseChangedSince } from './lifecycle/statusHistory'

type Rental = RentalAgreementRecord

/**
 * For `storeBilling`: the document that bills a car, as it was read, is named by its agreement from the
 * same moment on. Nothing is stored when another document has billed it meanwhile.
 */
export const linkRental = (
  read: Rental,
  bill: Required<Pick<Rental, 'invoiceId'>> | Required<Pick<Rental, 'receiptId'>>,
) => ({
  id: read.id,
  check(now: Rental) {
    const isLinked = Object.entries(bill).every(([name, id]) => now[name as keyof Rental] === id)
    const isAsRead = now.invoiceId === read.invoiceId && now.receiptId === read.receiptId
    if (!isLinked && (!isAsRead || now.status === 'cancelled')) refuseChangedSince()
  },
  // What is left of a cancelled document goes.
  change: ({ invoiceId, receiptId, ...rental }: Rental): Rental => ({ ...rental, ...bill }),
})
