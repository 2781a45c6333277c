import { groupBy } from '../../engine/groupBy'
import { ascending } from '../../utils/ascending'
import { patchFields } from '../../utils/patchFields'
import { isFullyCredited, sumCreditNotesForInvoice } from '../invoices/creditNotes'
import {
  firstOtherNumberedInvoice,
  isCreditNote,
  isInvoiceCancelled,
} from '../invoices/invoiceFacts'
import { listJobsOfInvoice, placePayments } from '../invoices/paymentPlaces'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'
import type { RentalAgreementRecord } from '../types/rental'

/** All that are stored here. */
type Papers = {
  invoices: readonly InvoiceRecord[]
  receipts: readonly ReceiptRecord[]
  rentalAgreements: readonly RentalAgreementRecord[]
}

const isLive = ({ status }: { status?: string }) => status !== 'cancelled'

/** By what they name, so that every device finds the same one first. */
function byNamed<Row extends { id: string }>(
  rows: readonly Row[],
  namesOf: (row: Row) => readonly (string | undefined)[],
  numberOf: (row: Row) => string | undefined,
) {
  const inOrder = [...rows].sort(
    (a, b) =>
      ascending(Number(!numberOf(a)), Number(!numberOf(b))) ||
      ascending(numberOf(a) ?? '', numberOf(b) ?? '') ||
      ascending(a.id, b.id),
  )
  const pairs = inOrder.flatMap((row) => namesOf(row).map((name) => ({ name, row })))
  const groups = groupBy(pairs, ({ name }) => name)
  return (id: string) => (groups.get(id) ?? []).map(({ row }) => row)
}

const shareOfCar = ({ customerSnapshot }: InvoiceRecord) =>
  customerSnapshot?.rentalBilledAmount ?? 0

/** Of a split, the half that bills more of the car; one that bills nothing of it doesn't count. */
function findBillingHalf(bills: readonly InvoiceRecord[]) {
  const [first, ...others] = bills.filter(
    (invoice) => !invoice.splitPairInvoiceId || shareOfCar(invoice) > 0,
  )
  const half = others.find(({ id }) => id === first?.splitPairInvoiceId)
  return first && half && shareOfCar(half) > shareOfCar(first) ? half : first
}

function setFields<Row extends object>(row: Row, fields: Partial<Row>): Row {
  const isStale = Object.entries(fields).some(([name, value]) => row[name as keyof Row] !== value)
  return isStale ? patchFields(row, fields) : row
}

/**
 * What bills, settles, credits or replaces a record names it, and only that side counts. The way back,
 * by which lists tell what is billed, is set from it after copies were merged or deleted: else an
 * invoice lives on while its job is billed again. A link to a record that is neither here nor deleted
 * stays, since its file may be on the way. On which invoice a payment counts follows in the same way. Gives
 * the same record where all is right.
 */
export function findWaysBack(papers: Papers, isDeleted: (id: string) => boolean) {
  const { invoices, receipts, rentalAgreements } = papers
  const numberOfInvoice = ({ invoiceNumber }: InvoiceRecord) => invoiceNumber
  const numberOfReceipt = ({ receiptNumber }: ReceiptRecord) => receiptNumber
  const bills = invoices.filter((invoice) => !isInvoiceCancelled(invoice) && !isCreditNote(invoice))
  const credits = invoices.filter(
    (invoice) => !isInvoiceCancelled(invoice) && isCreditNote(invoice),
  )
  const liveReceipts = receipts.filter(isLive)

  const billsOfJob = byNamed(bills, listJobsOfInvoice, numberOfInvoice)
  const billsOfRental = byNamed(bills, (row) => [row.rentalAgreementId], numberOfInvoice)
  const creditsOf = byNamed(credits, (row) => [row.creditNoteForInvoiceId], numberOfInvoice)
  const replacing = byNamed(
    invoices,
    (row) => row.replacesInvoiceIds ?? [row.replacesInvoiceId],
    numberOfInvoice,
  )
  const placed = placePayments(invoices)
  const receiptsOfJob = byNamed(liveReceipts, (row) => [row.rapportId], numberOfReceipt)
  const receiptsOfRental = byNamed(liveReceipts, (row) => [row.rentalAgreementId], numberOfReceipt)
  const reissued = byNamed(
    rentalAgreements,
    (row) => [row.replacesRentalId],
    (row) => row.rentalNumber,
  )

  /** Old ones that don't say what they bill. */
  const jobless = new Set<string | undefined>(
    bills.filter((row) => listJobsOfInvoice(row).length === 0).map(({ id }) => id),
  )
  const stored = new Set([...invoices, ...receipts, ...rentalAgreements].map(({ id }) => id))
  const isOnTheWay = (id: string | undefined) =>
    id !== undefined && id !== '' && !stored.has(id) && !isDeleted(id)
  const link = (now: string | undefined, found: { id: string } | undefined) =>
    isOnTheWay(now) ? now : found?.id
  const isCreditedInFull = ({ id, totals }: InvoiceRecord) => {
    const credited = sumCreditNotesForInvoice(id, creditsOf(id))
    return credited > 0 && isFullyCredited(totals?.gross, credited)
  }

  return {
    estimates: (job: EstimateRecord) =>
      setFields(job, {
        // As when the invoice of a job is taken back.
        invoiceId: jobless.has(job.invoiceId)
          ? job.invoiceId
          : link(job.invoiceId, firstOtherNumberedInvoice(billsOfJob(job.id), '')),
        quittungId: link(job.quittungId, receiptsOfJob(job.id)[0]),
      }),
    invoices(invoice: InvoiceRecord) {
      const { id, creditedByInvoiceId, replacedByInvoiceId } = invoice
      const [credit] = creditsOf(id)
      const replacements = replacing(id)
      const replacement =
        replacements.find((other) => !isInvoiceCancelled(other)) ?? replacements[0]
      const linked = setFields(invoice, {
        ...(!isOnTheWay(creditedByInvoiceId) && {
          creditedByInvoiceId: credit?.id,
          creditedByInvoiceNumber: credit && (credit.invoiceNumber ?? ''),
        }),
        ...(!isOnTheWay(replacedByInvoiceId) && {
          replacedByInvoiceId: replacement?.id,
          replacedByInvoiceNumber: replacement && (replacement.invoiceNumber ?? ''),
        }),
      })
      return placed(linked)
    },
    rentalAgreements: (agreement: RentalAgreementRecord) =>
      setFields(agreement, {
        invoiceId: link(
          agreement.invoiceId,
          findBillingHalf(
            billsOfRental(agreement.id).filter((invoice) => !isCreditedInFull(invoice)),
          ),
        ),
        receiptId: link(agreement.receiptId, receiptsOfRental(agreement.id)[0]),
        replacedByRentalId: link(agreement.replacedByRentalId, reissued(agreement.id)[0]),
      }),
  }
}
