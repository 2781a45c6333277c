/*
 * Writes the history of an issue once its number stands. Lines go to the issued halves, to a
 * credited invoice and to both sides of a replacement, and on a first issue also to the jobs and
 * the rental. The texts and metadata come from the halves as stored after the claim, while the
 * issue tells what they were linked to before. The lines are built in callbacks handed to
 * logHistory.
 */
import type { MultiDeviceWarning } from '../../host/workFolder/workFolderMirror'
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { STORED_RENTALS } from '../../jobs/changeStoredReceipt'
import { tellRental } from '../../jobs/tellRental'
import { type HistoryLine, logHistory } from '../../jobs/writeChange'
import type { TextTable } from '../../locales/types'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { auditService } from '../../storage/audit/auditService'
import type { FreedNumber } from '../../storage/numbering/freedInvoiceNumbers'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { Halves } from '../invoiceHalves'
import type { Issue } from './claimInvoiceNumber'

type Circumstances = {
  warning: MultiDeviceWarning
  reused: FreedNumber | undefined
  isOffline: boolean
}

const AUDIT = { eventCategory: 'document', severity: 'audit' } as const
const LIFECYCLE = { eventCategory: 'lifecycle', severity: 'audit' } as const

/**
 * Without totals the gross counts as 0, so the summary reads 0.00 instead of failing.
 */
const grossOf = ({ totals }: InvoiceRecord) => totals?.gross ?? 0

export const writeGross = (invoice: InvoiceRecord) => grossOf(invoice).toFixed(2)

export function logIssue(issue: Issue, halves: Halves, circumstances: Circumstances) {
  // One invoice gives its plain number; a split one gives both, such as "RE-003A + RE-003B".
  const numbers = halves.map(({ invoiceNumber }) => invoiceNumber).join(' + ')
  for (const half of halves) {
    logHistory(STORED_INVOICES, half.id, () => describeIssue(half, circumstances))
  }
  const [main] = halves
  if (issue.credited) {
    logHistory(STORED_INVOICES, issue.credited.id, () => describeCredit(main, issue.credited))
  }
  for (const { invoice, half } of issue.replaced) {
    // The replaced invoice is paired with one half by id, and that half is looked up again among
    // the stored ones because those carry the final number. Without a half nothing is found and no
    // line is written. An invoice that already named its replacement before this issue is passed
    // over, so an issue that goes on doesn't tell it twice.
    const replacement = halves.find(({ id }) => id === half?.id)
    if (replacement && !invoice.replacedByInvoiceNumber) logReplacement(invoice, replacement)
  }
  // An issue that goes on with a given number has isFirst false and ends here, so jobs and rental
  // get no second line.
  if (!issue.isFirst) return
  for (const job of issue.jobs) {
    logHistory(STORED_JOBS, job.id, () => describeBilling(job, main, numbers))
  }
  const { rental } = issue
  if (rental) logHistory(STORED_RENTALS, rental.rapportId ?? '', () => describeCar(rental, main))
}

function describeCar(rental: RentalAgreementRecord, invoice: InvoiceRecord): HistoryLine[] {
  const { id: invoiceId, invoiceNumber, rentalAutoAdded } = invoice
  const { grossTotal: rentalGrossTotal, paymentMethod } = rental
  const facts = { invoiceId, invoiceNumber, rentalGrossTotal, paymentMethod }
  // The type of the pair is taken from the second parameter of tellRental, so a misspelt event or
  // text key fails to compile. The number and facts are the same for both lines.
  const tell = (told: Parameters<typeof tellRental>[1]) =>
    tellRental(rental, told, ` → ${invoiceNumber}`, facts)
  return [
    tell(['mietvertrag_invoiced', 'auditMietvertragInvoiced']),
    ...(rentalAutoAdded ? [tell(['mietvertrag_auto_billed', 'auditMietvertragAutoBilled'])] : []),
  ]
}

function describeIssue(
  invoice: InvoiceRecord,
  { warning, reused, isOffline }: Circumstances,
): HistoryLine {
  // The optional keys are spread in under a condition: spreading false or undefined adds nothing,
  // so an absent key means that it did not apply. The two ages are compared with null and not by
  // truth, since an age of 0 ms is a value to keep.
  return {
    ...AUDIT,
    eventName: isCreditNote(invoice) ? 'creditnote.issued' : 'invoice.issued',
    summary: `${invoice.invoiceNumber} ${currentTexts().auditIssued} (${writeGross(invoice)})`,
    metadata: {
      invoiceNumber: invoice.invoiceNumber,
      pairNumber: invoice.splitPairInvoiceNumber,
      jobIds: invoice.jobIds,
      amount: grossOf(invoice),
      issuedAt: invoice.issuedAt,
      issuedByDeviceId: invoice.issuedByDeviceId,
      originalInvoiceId: invoice.creditNoteForInvoiceId,
      originalInvoiceNumber: invoice.creditNoteForInvoiceNumber,
      ...(reused && {
        reusedNumber: true,
        reusedFromTombstoneId: reused.tombstoneId,
        reusedFromDeletedAt: reused.deletedAt,
      }),
      ...(warning.shouldWarn && { vaultStale: true }),
      ...(warning.multiDevice && { vaultMultiDevice: true }),
      ...(warning.heartbeatAgeMs !== null && { vaultHeartbeatAgeMs: warning.heartbeatAgeMs }),
      ...(warning.countersAgeMs !== null && { vaultCountersAgeMs: warning.countersAgeMs }),
      ...(isOffline && { offlineIssue: true }),
    },
  }
}

const describeCredit = (
  { id, invoiceNumber, creditNoteReason: reason }: InvoiceRecord,
  credited: InvoiceRecord | undefined,
): HistoryLine => ({
  ...LIFECYCLE,
  eventName: 'invoice.credited',
  summary: `${credited?.invoiceNumber} ${currentTexts().auditCredited} → ${invoiceNumber}: ${reason}`,
  metadata: { creditNoteId: id, creditNoteNumber: invoiceNumber, reason },
})

function logReplacement(cancelled: InvoiceRecord, replacement: InvoiceRecord) {
  // Not awaited: the history lines below don't wait for the link. It points from the cancelled
  // invoice to its replacement.
  void auditService.createLink({
    sourceId: cancelled.id,
    targetId: replacement.id,
    linkType: 'cancelled_by',
    reason: cancelled.cancellationReason,
  })
  // Both lines share these facts, so either invoice's history leads to the other one.
  const metadata = {
    cancelledInvoiceId: cancelled.id,
    cancelledInvoiceNumber: cancelled.invoiceNumber,
    replacementInvoiceId: replacement.id,
    replacementInvoiceNumber: replacement.invoiceNumber,
  }
  // Takes the text table that logHistory passes in, so that this part has the same language as the
  // rest of its line.
  const writeReplaced = (t: TextTable) => `${cancelled.invoiceNumber} ${t.auditReplacesStorniert}`
  logHistory(STORED_INVOICES, cancelled.id, (t) => ({
    ...LIFECYCLE,
    eventName: 'document.replaced',
    summary: `${writeReplaced(t)} → ${replacement.invoiceNumber}`,
    metadata,
  }))
  logHistory(STORED_INVOICES, replacement.id, (t) => ({
    ...LIFECYCLE,
    eventName: 'document.replacement_created',
    summary: `${replacement.invoiceNumber} ${t.auditReplacementCreated} ${t.auditReplacesFor} ${writeReplaced(t)}`,
    metadata,
  }))
}

/**
 * The summary names all halves, the metadata just the main one. The amount is that of the job's
 * own line: on a bill with two lines of 700 each job is logged with 700, not 1400, and with
 * undefined if no line has its id. The trim drops the leading blank of a job without a report
 * number.
 */
const describeBilling = (
  { id, reportNumber }: EstimateRecord,
  invoice: InvoiceRecord,
  numbers: string,
): HistoryLine => ({
  ...LIFECYCLE,
  eventName: 'document.invoiced',
  summary: `${reportNumber ?? ''} ${currentTexts().auditContextInvoiced} → ${numbers}`.trim(),
  metadata: {
    invoiceId: invoice.id,
    invoiceNumber: invoice.invoiceNumber,
    amount: invoice.lines?.find(({ jobId }) => jobId === id)?.amount,
  },
})
