/*
 * Changes the status of an invoice or credit note with what belongs to it: the payment, the kept
 * state, the delivered PDF, the links to other records and the history. Cancelling, and paying
 * while something is still owed, are handed to their own flows. Other changes go through
 * `changeStoredInvoice`, and what follows from them compares the records before and after. A toast
 * then offers to undo, which sets back the fields changed here, provided that the status is still
 * the same.
 */
import { type DocumentStatus, getStatusLabel } from '../engine/documentTypes'
import { changeStoredInvoice } from '../jobs/changeStoredInvoice'
import { needsVersionOnStatusChange } from '../jobs/documentPolicy'
import { withOwner } from '../jobs/lifecycle/withOwner'
import type { HistoryLine, KeptState } from '../jobs/writeChange'
import { computeInvoiceBalance } from '../records/invoices/invoiceBalance'
import { isCreditNote, isInvoicePaid } from '../records/invoices/invoiceFacts'
import { getReturnDay } from '../records/invoices/paymentDay'
import type { InvoiceRecord } from '../records/types/invoice'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { relinkRecords } from '../storage/repository/relinkRecords'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import { showToast } from '../ui/toasts'
import { todayIso } from '../utils/days'
import { errorText } from '../utils/errorText'
import { patchFields } from '../utils/patchFields'
import { forgetOwedPdf, keepDeliveredPdf, owePdf } from './owedPdfs'
import { payInFull } from './payments/payInFull'
import { returnCredited } from './payments/returnCredited'
import { refuseCancelled } from './refuseCancelled'
import { askToCancelInvoice } from './takingBack/cancelInvoice'

const isDelivered = (status: DocumentStatus | undefined) =>
  status === 'Rechnung zugestellt' || status === 'Gutschrift zugestellt'

/**
 * Choosing a delivered status once more is no delivery: neither a snapshot nor a new date comes
 * from it.
 */
const isDelivery = (from: InvoiceRecord, to: DocumentStatus | undefined) =>
  from.invoiceStatus !== to && isDelivered(to)

/** What the customer has got is kept as it was. */
function keepBefore(before: InvoiceRecord, after: InvoiceRecord): KeptState | undefined {
  const { invoiceStatus: from } = before
  const { invoiceStatus: to } = after
  const trigger = 'status_change'
  // The version that the policy asks for goes first; a snapshot is taken only when there is none
  // and the document is being delivered.
  if (needsVersionOnStatusChange(from, to)) return { trigger, metadata: { from, to } }
  if (!isDelivery(before, to)) return undefined
  const metadata = { from, to, snapshotReason: 'manual_sent_flip' }
  return { trigger, metadata, isSnapshot: true }
}

const describeStatus = (before: InvoiceRecord, after: InvoiceRecord): HistoryLine => ({
  eventCategory: 'status',
  eventName: 'status.changed',
  severity: 'audit',
  summary: `${before.invoiceNumber}: ${before.invoiceStatus} → ${after.invoiceStatus}`,
  metadata: { from: before.invoiceStatus, to: after.invoiceStatus },
})

/** What came in for a cancelled invoice is part of the next one only while that is paid. */
async function followStatus(before: InvoiceRecord, after: InvoiceRecord) {
  // Nothing to do while the invoice has `payments` of its own, or when it was paid before and
  // still is, or was not and still is not.
  if (after.payments || isInvoicePaid(before) === isInvoicePaid(after)) return
  await relinkRecords([after.id], () => false)
}

/** A payment has its day: without one nobody could say later when the money came in. */
async function isOwed(id: string) {
  const invoice = await estimateRepo.getInvoice(id)
  // A credit note has no payment to ask for, so its status is changed directly.
  if (!invoice || isCreditNote(invoice)) return false
  const { region } = useSettings.getState()
  const creditNotes = await estimateRepo.listCreditNotesFor(id)
  // With nothing outstanding, for example after credit notes over the whole sum, no payment is
  // recorded and the status is simply set.
  return computeInvoiceBalance(invoice, creditNotes, region).outstanding > 0
}

/** Who chooses the same status once more changes nothing. */
const dateReturn = (creditNote: InvoiceRecord) =>
  isInvoicePaid(creditNote) ? getReturnDay(creditNote) : todayIso()

/** Does all that goes with the status that the user has chosen. */
export async function updateInvoiceStatus(id: string, status: DocumentStatus) {
  // Both of these return early: the other flow does the writing, and none of the steps below runs.
  if (status === 'Storniert') return askToCancelInvoice(id, 'nothing')
  if (status === 'Rechnung bezahlt' && (await isOwed(id))) return payInFull([id])
  // First, so that whoever is broken off here can choose it once more.
  const openAgain = await returnCredited(id, status)
  const deliveredAt = new Date().toISOString()
  // Noted before the status is stored, so that a break in between does not lose the PDF that is
  // due. Further down the note is either fulfilled or, if this was no new delivery, dropped.
  if (isDelivered(status)) await owePdf(id)
  const { before, after, version } = await changeStoredInvoice(id, {
    right: 'always',
    check: refuseCancelled,
    // `deliveredAt` is set once: an invoice put back and delivered again keeps its first date.
    // `paidBackOn` belongs to a paid credit note alone and goes with any other status.
    change: (invoice) =>
      patchFields(invoice, {
        invoiceStatus: status,
        paidBackOn: status === 'Gutschrift bezahlt' ? dateReturn(invoice) : undefined,
        ...(isDelivery(invoice, status) && !invoice.deliveredAt && { deliveredAt }),
      }),
    keep: keepBefore,
    event: describeStatus,
  })
  await followStatus(before, after)
  // Not awaited, so the toast does not wait for the PDF. With a version at hand the PDF is kept
  // for that one.
  if (isDelivery(before, status)) void keepDeliveredPdf(id, version?.id)
  else if (isDelivered(status)) void forgetOwedPdf(id)
  const t = currentTexts()
  showToast({
    text: [
      withOwner(`${after.invoiceNumber} ${getStatusLabel(status, t)}`.trim(), after),
      openAgain,
    ]
      .filter(Boolean)
      .join('\n'),
    action: { label: t.vaultScanUndo, onClick: () => void takeBack(before, after) },
  })
}

/** Only what was changed: the invoice may have been paid since. */
async function takeBack(before: InvoiceRecord, { invoiceStatus }: InvoiceRecord) {
  try {
    // Called with the former status, as the change itself called it with the new one.
    await returnCredited(before.id, before.invoiceStatus)
    const changed = await changeStoredInvoice(before.id, {
      right: 'always',
      // If the invoice was set to delivered and has been paid since, undoing would wipe out the
      // payment status. So it breaks off, and the user is told why.
      check(invoice) {
        if (invoice.invoiceStatus !== invoiceStatus)
          throw new Error(currentTexts().invoiceChangedSince)
      },
      // Spread by hand, so that a date that was missing before is missing again. All other fields
      // stay as they are now.
      change: (invoice) => ({
        ...invoice,
        invoiceStatus: before.invoiceStatus,
        deliveredAt: before.deliveredAt,
        paidBackOn: before.paidBackOn,
      }),
      // Undoing keeps no version and no snapshot.
      keep: () => undefined,
      event: describeStatus,
    })
    await followStatus(changed.before, changed.after)
  } catch (error) {
    // The toast does not wait for the result, so an error has to be shown here or nobody would see
    // it.
    showToast({ text: errorText(error), tone: 'error' })
  }
}
