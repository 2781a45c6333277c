import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { taxAsInvoiced } from '../../jobs/pricing/taxAsInvoiced'
import { storeBilling } from '../../jobs/storeBilling'
import { isFullyCredited } from '../../records/invoices/creditNotes'
import { isCreditNote, isWithCustomer } from '../../records/invoices/invoiceFacts'
import { markJobInvoiced } from '../../records/invoices/jobInvoiceLinks'
import { type MovedPayment, withMoved } from '../../records/invoices/moveTooMuch'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { getDeviceId } from '../../storage/deviceIdentity'
import type { FreedNumber } from '../../storage/numbering/freedInvoiceNumbers'
import {
  generateCreditNoteNumber,
  generateInvoiceNumber,
  type NextInvoiceNumber,
} from '../../storage/numbering/nextInvoiceNumber'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { addDaysIso } from '../../utils/days'
import { type Claim, claimNumber } from '../claimNumber'
import { refuseLostJob } from '../fromJobs/billedJobs'
import { type Halves, numberOfHalf } from '../invoiceHalves'
import { linkRentalInvoice } from '../rentals/linkRentalInvoice'
import { unlinkRentalInvoice } from '../rentals/unlinkRentalInvoice'
import { giveUpPayments, type Replaced, takePlaces } from './takeOverPayments'

/** What is issued, and the invoices that name it. */
export type Issue = {
  halves: Halves
  /** Credited by it. */
  credited: InvoiceRecord | undefined
  /** Cancelled ones for the same jobs, with what waits there. */
  replaced: readonly Replaced[]
  /** What was too much on other bills. */
  moved: readonly MovedPayment[]
  /** They are billed by it from now on. */
  jobs: readonly EstimateRecord[]
  /** The agreement on the car that it bills too. */
  rental: RentalAgreementRecord | undefined
  /** Nothing of it had a number yet. */
  isFirst: boolean
  /** Nobody is there to be told of a new number. */
  isUnattended: boolean
  now: string
}

export type IssueNumber = NextInvoiceNumber & {
  /** It was free again, so the counter is beyond it already. */
  reused?: FreedNumber
}

/**
 * A customer who has the number on paper would pay under the old one. The folder takes its time, and meanwhile the
 * invoice may be printed.
 */
export async function keepsNumber({ halves, isUnattended }: Issue) {
  const stored = await Promise.all(halves.map(({ id }) => estimateRepo.getInvoice(id)))
  return stored.some((half) => half?.invoiceNumber && (isUnattended || isWithCustomer(half)))
}

export async function claimInvoiceNumber(issue: Issue, first: IssueNumber) {
  const { halves } = issue
  const generate = isCreditNote(halves[0]) ? generateCreditNoteNumber : generateInvoiceNumber
  const { readInvoiceRecordFromVault, mirrorInvoice, removeInvoiceFromVault } =
    await workFolderMirror()
  const claim: Claim<IssueNumber, InvoiceRecord> = {
    folder: {
      read: readInvoiceRecordFromVault,
      write: mirrorInvoice,
      remove: removeInvoiceFromVault,
    },
    numberRows: ({ number }) =>
      halves.map((half, index) => ({
        ...withFirstIssue(half, issue.now),
        invoiceNumber: numberOfHalf(number, index, halves),
      })),
    store: async ({ number }) => (await storeNumbers(issue, number)).slice(0, halves.length),
    findNext: ({ safeCounter }) => generate(safeCounter),
    keepsNumber: () => keepsNumber(issue),
  }
  return claimNumber(claim, first)
}

/** An invoice for jobs is dated when it is issued; a manual one keeps the day that was chosen. */
function withFirstIssue(invoice: InvoiceRecord, now: string): InvoiceRecord {
  if (invoice.invoiceNumber) return invoice
  const createdAt = (invoice.invoiceType === 'manual' && invoice.createdAt) || now
  const { paymentTermsDays: days } = invoice
  const dueDate = days === undefined ? null : addDaysIso(createdAt, days)
  return {
    ...invoice,
    issuedAt: now,
    issuedByDeviceId: getDeviceId(),
    createdAt,
    ...(dueDate && { dueDate }),
  }
}

/** The halves name each other, and the customer is told what the insurer was billed with. */
function withPartner(
  half: InvoiceRecord,
  index: number,
  numbers: readonly string[],
): InvoiceRecord {
  if (numbers.length === 1) return half
  const { customerSnapshot: snapshot } = half
  const isTold = index === 1 && snapshot?.vatMode === 'full_vat'
  return {
    ...half,
    splitPairInvoiceNumber: numbers[1 - index],
    ...(isTold && {
      customerSnapshot: { ...snapshot, directInsuranceInvoiceNumber: numbers[0] },
    }),
  }
}

/** All that names the number gets it at once: a crash leaves either a draft or an issued invoice. */
async function storeNumbers(issue: Issue, number: string) {
  const { halves, credited, replaced, moved, jobs, rental, isFirst, now } = issue
  const [main] = halves
  const context = getBillingContext()
  const numbers = halves.map((_, index) => numberOfHalf(number, index, halves))
  const issued = halves.map(({ id }, index) => ({
    id,
    change: (half: InvoiceRecord) => ({
      ...withPartner(
        withFirstIssue(isFirst ? withMoved(takePlaces(half, replaced), moved) : half, now),
        index,
        numbers,
      ),
      invoiceNumber: numbers[index],
      issueIncomplete: true,
    }),
  }))
  const credit = { creditedByInvoiceId: main.id, creditedByInvoiceNumber: number }
  const links = [
    ...(credited ? [changeWith(credited, credit)] : []),
    ...replaced.flatMap((one) => {
      const index = halves.findIndex(({ id }) => id === one.half?.id)
      const replacement = {
        replacedByInvoiceId: halves[index]?.id,
        replacedByInvoiceNumber: numbers[index],
      }
      const { id } = one.invoice
      // What has come in for it since counts where the copies tell.
      const change = (invoice: InvoiceRecord) => {
        const linked = { ...invoice, ...replacement }
        return isFirst ? giveUpPayments(linked, one) : linked
      }
      return index < 0 ? [] : [{ id, change }]
    }),
  ]
  const movedIds = moved.flatMap(({ placeId, cancelledIds }) => [placeId, ...cancelledIds])
  const others = [...new Set(movedIds)].filter((id) => halves.every((half) => half.id !== id))
  const isCreditedInFull = credited && isFullyCredited(credited.totals?.gross, grossOf(main))
  const { invoices } = await storeBilling({
    invoices: [
      ...issued,
      ...links,
      ...others.map((id) => ({ id, change: (one: InvoiceRecord) => withMoved(one, moved) })),
    ],
    rentals: [
      ...(rental ? [linkRentalInvoice(rental, halves)] : []),
      ...(isCreditedInFull ? await unlinkRentalInvoice([credited]) : []),
    ],
    jobs: jobs.map(({ id }) => ({
      id,
      check: refuseLostJob,
      change: (job) => markJobInvoiced(taxAsInvoiced(job, main, context), main),
    })),
  })
  return invoices
}

const grossOf = ({ totals }: InvoiceRecord) => Math.abs(totals?.gross ?? 0)

const changeWith = ({ id }: InvoiceRecord, fields: Partial<InvoiceRecord>) => ({
  id,
  change: (invoice: InvoiceRecord) => ({ ...invoice, ...fields }),
})
