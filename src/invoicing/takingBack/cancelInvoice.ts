/*
 * Cancels an invoice together with its other split half and its partial credit notes, and starts
 * what should follow. askToCancelInvoice works out what would go and opens the question;
 * cancelInvoice then keeps versions and PDFs of the old state, stores the cancellation in the
 * creation queue, and bills anew if wanted. Both rely on readWhatGoes for the set of documents,
 * which is read afresh at each stage. Invoices, rentals, cases and jobs are changed in one
 * storeBilling call.
 */
import { formatMoney } from '../../engine/format'
import { tellFreedJobs } from '../../jobs/lifecycle/tellFreedJobs'
import { storeBilling } from '../../jobs/storeBilling'
import type { HistoryLine } from '../../jobs/writeChange'
import { releaseCredit, reopenRest } from '../../records/invoices/creditLinks'
import { isFullyCredited } from '../../records/invoices/creditNotes'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isCreditNote, isInvoiceCancelled, isSplitHalf } from '../../records/invoices/invoiceFacts'
import { clearOrRepointJobInvoiceLink } from '../../records/invoices/jobInvoiceLinks'
import { takesPlaceOf } from '../../records/invoices/paymentPlaces'
import { recordReceived } from '../../records/invoices/payments'
import { dateDelivery } from '../../records/invoices/sweepInvoice'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { pendingReplacementInvoice } from '../../state/pendingReplacement'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listNearInvoices } from '../../storage/repository/listNearInvoices'
import { relinkRecords } from '../../storage/repository/relinkRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { enqueueCreation } from '../billingQueue'
import { formatOfInvoice } from '../formatOfInvoice'
import { replaceInvoice } from '../fromJobs/replaceInvoice'
import { joinNumbers, readHalves } from '../invoiceHalves'
import { keepInvoicePdf } from '../keepInvoicePdf'
import { openReplacement } from '../manual/openReplacement'
import { invoiceCancellation } from '../questions'
import { refuseCancelled } from '../refuseCancelled'
import { relinkCreditedRental, unlinkRentalInvoice } from '../rentals/unlinkRentalInvoice'
import { passCaseOn } from '../split/passCaseOn'

/** Both halves of a split are one bill, and half of one can't be made anew from the job. */
const isReplaceable = (invoice: InvoiceRecord) =>
  !isSplitHalf(invoice) &&
  !isCreditNote(invoice) &&
  (invoice.invoiceType === 'manual' || Boolean(invoice.jobIds?.length))

/** The invoice, its other half, and the credit notes for parts of them. One for all of it stays. */
async function readWhatGoes(invoice: InvoiceRecord) {
  // The halves come first in the result and the credits after them. Later code relies on this when
  // it takes the first entry as the main document.
  const halves = await readHalves(invoice)
  const credits = await Promise.all(
    halves.map(async ({ creditedByInvoiceId: id, totals }) => {
      const credit = id ? await estimateRepo.getInvoice(id) : undefined
      const isPart = credit && !isFullyCredited(totals?.gross, Math.abs(credit.totals?.gross ?? 0))
      // A credit note that covers the full gross, or is already cancelled, is left out and keeps
      // its state.
      return isPart && !isInvoiceCancelled(credit) ? [credit] : []
    }),
  )
  return [...halves, ...credits.flat()]
}

/** Of two invoices for one job, the other one stays. */
async function isBilledTwice({ jobIds = [] }: InvoiceRecord, going: readonly InvoiceRecord[]) {
  // Only numbered invoices count, so a draft for the same jobs doesn't stand in the way of billing
  // anew. What is about to be cancelled is left out too.
  const invoices = await estimateRepo.findInvoicesForJobs(jobIds)
  return invoices.some((other) => other.invoiceNumber && !going.some(({ id }) => id === other.id))
}

const writeCredit = (credit: InvoiceRecord) =>
  formatMoney(Math.abs(credit.totals?.gross ?? 0), formatOfInvoice(credit))

/** Proposes to bill the same jobs anew, unless something else is meant to follow. */
export async function askToCancelInvoice(id: string, after: AfterCancelling = 'replace') {
  const invoice = await estimateRepo.getInvoice(id)
  // A missing or already cancelled invoice ends here without a message.
  if (!invoice || isInvoiceCancelled(invoice)) return
  const going = await readWhatGoes(invoice)
  // Cancelling a credit note, or one of two bills for the same jobs, leaves nothing to bill again.
  const isBilledAnew = !isCreditNote(invoice) && !(await isBilledTwice(invoice, going))
  const canReplace = isReplaceable(invoice) && isBilledAnew
  // The credited amounts are passed on only if the work is to be billed anew; two credits of 40
  // and 20 are joined with a plus sign, each in its own format.
  const credits = isBilledAnew ? going.filter(isCreditNote) : []
  // The wish for a replacement falls back to 'nothing' when none can be made, whatever the caller
  // asked for.
  invoiceCancellation.open({
    id,
    numbers: joinNumbers(going),
    credited: credits.map(writeCredit).join(' + '),
    isCreditNote: isCreditNote(invoice),
    isReplaceable: canReplace,
    after: canReplace ? after : 'nothing',
  })
}

/** What follows a cancellation: nothing, the same jobs billed anew, or that once they were changed. */
export type AfterCancelling = 'nothing' | 'replace' | 'edit'

/** What can't be sent out again as it was stays stored, with its number. */
export async function cancelInvoice(id: string, reason: string, after: AfterCancelling) {
  const t = currentTexts()
  // This copy from before the cancellation also supplies the job ids, number and type needed
  // further down.
  const invoice = await readInvoice(id)
  // The old state must be kept before storeCancellation changes it. If keeping one document fails,
  // the error ends the call while nothing is cancelled yet.
  for (const each of await readWhatGoes(invoice)) await keepBefore(each, reason)
  // Only 'replace' is recorded as creating a replacement; 'edit' is not, since the user has yet to
  // change the jobs.
  const going = await enqueueCreation(() => storeCancellation(id, reason, after === 'replace'))
  const text = isCreditNote(invoice) ? t.stornoErfolgreichDokument : t.stornoErfolgreich
  showToast({ text: text.replace('{nummer}', joinNumbers(going)), tone: 'success' })
  const { jobIds = [], invoiceNumber: replacedNumber = '' } = invoice
  // Checked again because the caller chooses `after` freely: a split half or a credit note ends
  // here even with 'replace'.
  if (after === 'nothing' || !isReplaceable(invoice)) return tellFreedJobs(jobIds)
  // Three ways on: 'edit' only remembers which invoice is to be replaced, a manual invoice is
  // reopened from its own id, and one made from jobs is rebuilt from their ids.
  if (after === 'edit') pendingReplacementInvoice.open({ replacedId: id, replacedNumber, jobIds })
  else if (invoice.invoiceType === 'manual') await openReplacement(id)
  else await replaceInvoice(id, jobIds)
}

async function readInvoice(id: string) {
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice) throw new Error(currentTexts().invoiceNotFound)
  return invoice
}

async function keepBefore(invoice: InvoiceRecord, reason: string) {
  const { id } = invoice
  // The version comes first because the PDF is filed under its id.
  const version = await auditService.createVersion('invoice', id, 'pre_cancel', invoice, { reason })
  await keepInvoicePdf(id, 'rechnung_pre_cancel', version.id)
}

/** Gives what was cancelled. A credit note may have been made while the user gave his reason. */
async function storeCancellation(id: string, reason: string, createReplacement: boolean) {
  // Throws if the invoice was deleted in the meantime, before anything is written.
  const going = await readWhatGoes(await readInvoice(id))
  const invoices = await listNearInvoices(going)
  const ids = going.map((invoice) => invoice.id)
  // Both halves and their credits may name the same job; the set makes sure each is changed once.
  const jobIds = [...new Set(going.flatMap((invoice) => invoice.jobIds ?? []))]
  // The nearby invoices that stay. Job links and cases can pass to them.
  const others = invoices.filter((invoice) => !ids.includes(invoice.id))
  const [main] = going
  // Set only when the main document is itself a credit note; it then names the invoice that note
  // took back.
  const credited = main?.creditNoteForInvoiceId
  // The credited invoice may no longer be stored, in which case its change is left out below.
  const isCreditedStored = credited && (await estimateRepo.getInvoice(credited))
  // Takes every cancelled id in turn out of an invoice's credit links, each step working on the
  // result of the one before.
  const release = (invoice: InvoiceRecord) => ids.reduce(releaseCredit, invoice)
  const cancelledAt = new Date().toISOString()
  await storeBilling({
    invoices: [
      ...ids.map((goingId) => ({
        id: goingId,
        check: refuseCancelled,
        // The order counts: what was received is worked out while the credit links still stand,
        // and only then are they released. The cancellation fields come last so that nothing
        // spread before them can override the status.
        change: (invoice: InvoiceRecord): InvoiceRecord => ({
          ...release(withReceived(invoice, invoices)),
          ...dateDelivery(invoice),
          invoiceStatus: 'Storniert',
          cancelledAt,
          cancellationReason: reason,
        }),
        keep: () => ({ trigger: 'pre_cancel', metadata: { reason } }),
        event: (invoice: InvoiceRecord) => describeInvoice(invoice, reason, createReplacement),
      })),
      ...(isCreditedStored
        ? [
            {
              id: isCreditedStored.id,
              // Gets the invoice both before and after the release, so that it can compare the
              // two.
              change: (invoice: InvoiceRecord) => reopenRest(invoice, release(invoice), going),
            },
          ]
        : []),
    ],
    rentals: [...(await unlinkRentalInvoice(going)), ...(await relinkCreditedRental(going))],
    cases: await passCaseOn(going, others),
    jobs: jobIds.map((jobId) => ({
      id: jobId,
      // Uses the main document's id, and the staying invoices as candidates for a new link.
      change: (job) => clearOrRepointJobInvoiceLink(job, main?.id ?? '', others),
      keep: () => undefined,
      event: (job) => main && describeJob(job, main, reason),
    })),
  })
  // Of two bills for one job, the other one has the money now, or keeps it for the next bill.
  const isBilledBeside = others.some((other) =>
    going.some((invoice) => takesPlaceOf(other, invoice)),
  )
  // Runs after storeBilling has resolved, and only if a staying invoice takes the place of a
  // cancelled one.
  if (isBilledBeside) await relinkRecords(ids, () => false)
  return going
}

/** Its status said that it was paid, and its credit notes what was paid back: both are gone now. */
function withReceived(invoice: InvoiceRecord, invoices: readonly InvoiceRecord[]): InvoiceRecord {
  // Credit notes pass through unchanged; for the others the balance is computed with the nearby
  // invoices and the region from the settings.
  const { region } = useSettings.getState()
  return isCreditNote(invoice)
    ? invoice
    : recordReceived(invoice, computeInvoiceBalance(invoice, invoices, region))
}

/**
 * Shared by the lines for invoices and for jobs, so that both can be found under the same event
 * name.
 */
const CANCELLED = {
  eventCategory: 'lifecycle',
  eventName: 'document.cancelled',
  severity: 'audit',
} as const

const describeInvoice = (
  { invoiceNumber }: InvoiceRecord,
  reason: string,
  createReplacement: boolean,
): HistoryLine => ({
  ...CANCELLED,
  summary: `${invoiceNumber} ${currentTexts().auditCancelled}: ${reason}`,
  metadata: { invoiceNumber, reason, createReplacement },
})

function describeJob(
  { reportNumber }: EstimateRecord,
  { id, invoiceNumber }: InvoiceRecord,
  reason: string,
): HistoryLine {
  const t = currentTexts()
  // An empty report number falls back to the general word too, not just a missing one.
  const job = reportNumber || t.auditDocument
  return {
    ...CANCELLED,
    summary: `${invoiceNumber} ${t.auditReplacesFor} ${job} ${t.auditCancelledFor}`,
    metadata: { invoiceId: id, invoiceNumber, reason },
  }
}
