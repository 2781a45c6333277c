import { linkRental } from '../../jobs/linkRental'
import {
  findRentalBill,
  isRentalBilledElsewhere,
  type RentalBill,
} from '../../records/rentals/rentalLock'
import { endWithReturn } from '../../records/rentals/rentalPeriod'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readRentalBilling } from '../../storage/repository/rentalBills'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { Halves } from '../invoiceHalves'

type Rental = RentalAgreementRecord

const LEAST_DIFFERENCE = 0.001

const isSame = (one = 0, other = 0) => Math.abs(one - other) <= LEAST_DIFFERENCE

/** It was added by itself, so nobody but the agreement knows its price. */
function isAsAgreed({ lines = [] }: InvoiceRecord, agreement: Rental) {
  const rental = endWithReturn(agreement)
  const line = lines.find(({ reportNumber }) => reportNumber === 'RENTAL')
  return (
    line !== undefined &&
    rental.status !== 'cancelled' &&
    !rental.kostenlos &&
    rental.grossTotal !== undefined &&
    isSame(line.amount, rental.netTotal) &&
    isSame(line.vatAmount, rental.vatAmount)
  )
}

/** Of a split, the half that bills more of the car is the one that its agreement names. */
function findBillingHalf([main, other]: Halves) {
  const share = ({ customerSnapshot }: InvoiceRecord) => customerSnapshot?.rentalBilledAmount ?? 0
  if (!other || share(main) > share(other)) return main
  const isForCustomer = [main, other].some(
    ({ customerSnapshot }) => customerSnapshot?.rentalBilledTo === 'customer',
  )
  return share(other) > share(main) || isForCustomer ? other : main
}

/** The agreement on the car that an invoice bills, and the document that has billed it instead. */
async function readBilling(invoice: InvoiceRecord) {
  const { rentalAgreementId: id } = invoice
  const rental = id ? await estimateRepo.getRental(id) : undefined
  if (!rental) return {}
  const scan = await readRentalBilling([rental])
  const isTaken = isRentalBilledElsewhere(rental, invoice, scan)
  return isTaken ? { rental, takenBy: findRentalBill(rental, scan) } : { rental }
}

function refuse(text: string, { customerSnapshot }: InvoiceRecord, { rental, takenBy }: Billing) {
  const nummer = rental?.rentalNumber ?? customerSnapshot?.rentalNumber ?? ''
  throw new Error([takenBy?.number, fillPlaceholders(text, { nummer })].filter(Boolean).join(': '))
}

type Billing = { rental?: Rental; takenBy?: RentalBill | undefined }

/**
 * The agreement on the car that an invoice bills from now on. Throws which document has billed it
 * meanwhile: the customer would pay for it twice.
 */
export async function readUnbilledRentalOf(invoice: InvoiceRecord) {
  const billing: Billing = await readBilling(invoice)
  if (billing.takenBy) refuse(currentTexts().insuranceRentalIssueBlocked, invoice, billing)
  return billing.rental?.status === 'cancelled' ? undefined : billing.rental
}

/** The same at its issue, where a car that was added by itself must still cost what was agreed. */
export async function readRentalToIssue(halves: Halves, isFirst: boolean) {
  const [main] = halves
  const billing: Billing = await readBilling(main)
  const { rental, takenBy } = billing
  // It has its number, whoever bills the car by now.
  if (!isFirst) return takenBy || rental?.status === 'cancelled' ? undefined : rental
  if (main.rentalAutoAdded && (takenBy || !rental || !isAsAgreed(main, rental))) {
    refuse(currentTexts().rentalAutoAddedIssueBlocked, main, billing)
  }
  return readUnbilledRentalOf(main)
}

/** The change of the agreement that belongs to the issue of its invoice. */
export const linkRentalInvoice = (rental: Rental, halves: Halves) =>
  linkRental(rental, { invoiceId: findBillingHalf(halves).id })
