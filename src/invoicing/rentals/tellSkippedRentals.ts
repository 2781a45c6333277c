/*
 * Turns the replacement cars that a document leaves out into words, for a warning toast and for
 * the history of each agreement. Every text draws on one table from reason to text key, so that
 * toast and history give the same grounds. After an issue the toast is shown first and the same
 * skipped cars are then logged; the logging can also be called by itself, with the kind of
 * document as its context.
 */
import { STORED_RENTALS } from '../../jobs/changeStoredReceipt'
import { tellRental } from '../../jobs/tellRental'
import { logHistory } from '../../jobs/writeChange'
import { showRental } from '../../lists/switchDocumentTab'
import type { TextKey, TextTable } from '../../locales/types'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { RentalBilling, SkippedRental, SkipReason } from './findRentalToBill'

/**
 * Partial on purpose: a reason without an entry, such as 'batch', falls through to its own code in
 * writeReason. Two reasons may share a text, as the two kinds of waiting drafts do.
 */
const REASONS: { readonly [reason in SkipReason]?: TextKey } = {
  cancelled: 'statusStorniert',
  kostenlos: 'rentalKostenlosLabel',
  zero_amount: 'rentalKostenlosLabel',
  open_ended: 'quittungRentalSkipReasonOpenEnded',
  park_surcharge: 'quittungRentalSkipReasonParkSurcharge',
  vat_exempt_job: 'quittungRentalSkipReasonVatExempt',
  currency_mismatch: 'quittungRentalSkipReasonCurrency',
  vat_rate_mismatch: 'quittungRentalSkipReasonVatRate',
  already_invoiced: 'quittungRentalSkipReasonAlreadyInvoiced',
  billed_by_receipt: 'quittungRentalSkipReasonBilledByReceipt',
  draft_pending: 'quittungRentalSkipReasonDraftPending',
  billed_by_pending_split: 'quittungRentalSkipReasonDraftPending',
}

const writeReason = (reason: SkipReason, t: TextTable) => {
  const key = REASONS[reason]
  return key ? t[key] : reason
}

/** Which car is not on the document, and why. */
export const writeSkipped = (
  { rental: { rentalNumber = '' }, reason }: SkippedRental,
  t: TextTable,
) =>
  fillPlaceholders(t.quittungRentalAutoBillSkippedLine, {
    nummer: rentalNumber,
    grund: writeReason(reason, t),
  })

/** What has to be done about it comes first. */
function writeSkippedByInvoice(skipped: SkippedRental, t: TextTable) {
  const { rental, reason } = skipped
  const fill = (text: string, grund = '') =>
    fillPlaceholders(text, { nummer: rental.rentalNumber ?? '', grund })
  // Reasons that need a step by the user get a text of their own. The three mismatches share one
  // sentence and differ only in the ground filled in; the rest get the plain line.
  switch (reason) {
    case 'open_ended':
      return fill(t.rentalAutoBillOpenEndedWarning)
    case 'park_surcharge':
      return fill(t.rentalAutoBillParkSurchargeSkipped)
    case 'currency_mismatch':
    case 'vat_rate_mismatch':
    case 'vat_exempt_job':
      return fill(t.rentalAutoBillDroppedIneligible, writeReason(reason, t))
    default:
      return writeSkipped(skipped, t)
  }
}

/** Told by the job once the document is out. */
export function logSkippedRentals(
  skipped: readonly SkippedRental[],
  context: 'quittung' | 'rechnung',
) {
  for (const { rental, reason } of skipped) {
    // An agreement without a job is logged under an empty id.
    logHistory(STORED_RENTALS, rental.rapportId ?? '', () =>
      tellRental(
        rental,
        ['mietvertrag_auto_bill_skipped', 'auditRentalAutoBillSkipped'],
        ` — ${writeReason(reason, currentTexts())}`,
        { reason, context },
      ),
    )
  }
}

/** Once, after the issue, with the way to those that are still to be billed. */
export function tellSkippedRentals({ rental, skipped, extraCount }: RentalBilling) {
  const t = currentTexts()
  // For several jobs one line with the count replaces a line per car: three waiting cars give one
  // hint with 3.
  const isForSeveral = skipped.some(({ reason }) => reason === 'batch')
  const lines = isForSeveral
    ? [fillPlaceholders(t.rentalAutoBillBatchHint, { count: skipped.length })]
    : skipped.map((one) => writeSkippedByInvoice(one, t))
  if (extraCount > 0) {
    lines.push(fillPlaceholders(t.rentalAutoBillExtraHint, { count: extraCount }).trim())
  }
  // With nothing skipped but extra cars left, the button leads to the car that was billed.
  const shown = skipped[0]?.rental ?? rental
  if (!shown || lines.length === 0) return
  // The button opens one agreement only, the first skipped one, however many lines the toast has.
  const action = { label: t.tabMietvertraege, onClick: () => showRental(shown.id) }
  showToast({ text: lines.join('\n'), tone: 'warning', action })
  logSkippedRentals(skipped, 'rechnung')
}
