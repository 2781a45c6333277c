/*
 * Works out how rental agreements must change when invoices stop counting, and when a credit note
 * is taken away. Nothing is stored here: both exported functions return lists of changes, each
 * with the agreement's id, for the caller to store. On the way out, an agreement is pointed at
 * another invoice that still bills its car, or else loses its link. On the way back, it is linked
 * again only if no document has billed it meanwhile.
 */
import { linkRental } from '../../jobs/linkRental'
import { tellRental } from '../../jobs/tellRental'
import { isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import {
  type RentalLinkChange,
  resolveRentalLinkAfterSplitCancel,
} from '../../records/rentals/rentalLink'
import { listRentalBills } from '../../records/rentals/rentalLock'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readRentalBilling } from '../../storage/repository/rentalBills'
import { readUnbilledRentalOf } from './linkRentalInvoice'

type Rental = RentalAgreementRecord

function tellUnlinked(rental: Rental, change: RentalLinkChange, invoiceId: string) {
  // Only a repoint names a new invoice, so a cleared link is told with its reason and without a
  // target.
  if (change.action !== 'repoint') {
    const reason = change.action === 'clear' ? change.reason : undefined
    const told = ['mietvertrag_invoice_unlinked', 'auditMietvertragInvoiceUnlinked'] as const
    return tellRental(rental, told, '', { invoiceId, reason })
  }
  const { toInvoiceId, toInvoiceNumber } = change
  return tellRental(
    rental,
    ['mietvertrag_invoice_repointed', 'auditMietvertragInvoiceRepointed'],
    ` → ${toInvoiceNumber}`,
    {
      fromInvoiceId: invoiceId,
      toInvoiceId,
      toInvoiceNumber,
      splitPairInvoiceId: toInvoiceId,
    },
  )
}

/** Another device may have billed the car too: that document still does. */
async function findOtherBill(rental: Rental, goingIds: readonly string[]) {
  const { invoiceScan, receiptScan } = await readRentalBilling([rental])
  // The invoices on their way out are still in storage as valid bills, so they are left out before
  // looking for another one.
  const staying = invoiceScan.filter(({ invoiceId }) => !goingIds.includes(invoiceId))
  return listRentalBills(rental.id, { invoiceScan: staying, receiptScan })[0]
}

async function resolveLink(rental: Rental, invoiceId: string, goingIds: readonly string[]) {
  const change = await resolveRentalLinkAfterSplitCancel(
    async (id) => {
      // The stored invoice doesn't yet show that it is going. It is handed over as cancelled, or
      // the link could be moved to a half that disappears in the same step.
      const invoice = await estimateRepo.getInvoice(id)
      return invoice && goingIds.includes(id) ? { ...invoice, invoiceStatus: 'Storniert' } : invoice
    },
    rental,
    invoiceId,
  )
  if (change.action !== 'clear') return change
  // Before the link is cleared, the other bills are searched. A receipt found there doesn't alter
  // the result, since the link can hold only the id of an invoice.
  const other = await findOtherBill(rental, goingIds)
  return other?.kind === 'invoice'
    ? { action: 'repoint' as const, toInvoiceId: other.id, toInvoiceNumber: other.number }
    : change
}

async function unlinkOne({ id: invoiceId, rentalAgreementId }: InvoiceRecord, goingIds: string[]) {
  const rental = rentalAgreementId ? await estimateRepo.getRental(rentalAgreementId) : undefined
  if (!rental) return []
  const change = await resolveLink(rental, invoiceId, goingIds)
  if (change.action === 'none') return []
  // An empty object means that the link is dropped, because the change below takes invoiceId off
  // before it spreads this.
  const next = change.action === 'repoint' ? { invoiceId: change.toInvoiceId } : {}
  return [
    {
      id: rental.id,
      // Runs on the agreement as stored at that time, which may have been linked elsewhere since.
      // If A goes and B takes over, a link to A becomes B, while a link to C stays C.
      change({ invoiceId: linked, ...free }: Rental): Rental {
        const isStillLinked = linked === invoiceId
        return isStillLinked
          ? { ...free, ...next }
          : { ...free, ...(linked && { invoiceId: linked }) }
      },
      event: (before: Rental) => tellUnlinked(before, change, invoiceId),
    },
  ]
}

/**
 * For `storeBilling`: the cars that these invoices bill are free again as soon as the invoices no longer
 * count, or belong to the half of the split that stays.
 */
export async function unlinkRentalInvoice(going: readonly InvoiceRecord[]) {
  // Every id is known to each lookup, so two halves that go together are never pointed at each
  // other.
  const ids = going.map(({ id }) => id)
  return (await Promise.all(going.map((invoice) => unlinkOne(invoice, ids)))).flat()
}

/**
 * Without its credit note an invoice bills its car again. Throws which document has billed the car since
 * then: the customer would pay for it twice.
 */
export async function relinkCreditedRental(going: readonly InvoiceRecord[]) {
  const goingIds = going.map(({ id }) => id)
  // An invoice that goes along with its credit note is not linked again.
  const creditedIds = going
    .filter(isCreditNote)
    .flatMap(({ creditNoteForInvoiceId: id }) => (id && !goingIds.includes(id) ? id : []))
  const relinked = creditedIds.map(async (invoiceId) => {
    const invoice = await estimateRepo.getInvoice(invoiceId)
    // It may still be cancelled for another reason, and then it bills no car.
    if (!invoice || isInvoiceCancelled(invoice)) return []
    const rental = await readUnbilledRentalOf(invoice)
    // An agreement that already names an invoice keeps it.
    return rental && !rental.invoiceId ? [linkRental(rental, { invoiceId })] : []
  })
  return (await Promise.all(relinked)).flat()
}
