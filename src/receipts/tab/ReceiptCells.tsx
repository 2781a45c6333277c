/*
 * The single pieces of a receipt, used by both the table row and the phone card. Each takes the
 * fields of the receipt as its props, and several ask only for the few they need, so a rental
 * agreement fits as well. Pieces without content render nothing. The job number is the one that
 * acts: it looks up the job and goes there.
 */
import { formatDate } from '../../engine/format'
import { useJobList } from '../../lists/loadEstimatesList'
import { showJob } from '../../lists/switchDocumentTab'
import { useWriteAmount } from '../../lists/useWriteAmount'
import { useI18n } from '../../locales/LocaleProvider'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import type { ReceiptRecord } from '../../records/types/receipt'
import { currentTexts } from '../../storage/stores/currentTexts'
import { Badge } from '../../ui/Badge'
import { showToast } from '../../ui/toasts'

type Receipt = ReceiptRecord

/** Rental agreements have these too. */
type Shown<Name extends keyof Receipt> = Pick<Receipt, Name>

export const ReceiptNumber = ({ receiptNumber }: Receipt) => (
  <span className="whitespace-nowrap tabular-nums">{receiptNumber}</span>
)

/**
 * The last change stands in when the day of creation is missing.
 */
export const IssueDay = ({ createdAt, updatedAt }: Shown<'createdAt' | 'updatedAt'>) => (
  <span className="text-ink-soft whitespace-nowrap tabular-nums">
    {formatDate(createdAt ?? updatedAt)}
  </span>
)

export function CustomerName({
  customerCompany,
  customerName,
}: Shown<'customerCompany' | 'customerName'>) {
  const { t } = useI18n()
  // An empty company text falls through to the name as well, and an empty name to the general
  // text. The title shows in full what truncate cuts off.
  const name = customerCompany || customerName || t.noCustomer
  return (
    <span title={name} className="min-w-0 truncate">
      {name}
    </span>
  )
}

/** That it stands is the rule and needs no mark. */
export function ReceiptMarks(receipt: Receipt) {
  // Both marks can appear together, on a cancelled receipt for a rental.
  const { t } = useI18n()
  return (
    <>
      {isReceiptCancelled(receipt) && <Badge tone="red">{t.statusStorniert}</Badge>}
      {receipt.rentalAgreementId && (
        <Badge title={receipt.rental?.rentalNumber}>{t.invoiceRowRentalBadge}</Badge>
      )}
    </>
  )
}

/** Which car was paid for, or why the receipt no longer counts. */
export function ReceiptDetail(receipt: Receipt) {
  const { vehicleSummary, cancellationReason } = receipt
  // A cancelled receipt without a reason shows nothing here; it does not fall back to the car.
  const text = isReceiptCancelled(receipt) ? cancellationReason : vehicleSummary
  if (!text) return null
  return (
    <span title={text} className="text-ink-soft min-w-0 truncate">
      {text}
    </span>
  )
}

/** Also when it was archived since. */
function showSettledJob(id: string | undefined) {
  // Searches the job list as it is at the press. A list not yet loaded ends in the same message as
  // a job that isn't found.
  const job = useJobList.getState().jobs?.find((one) => one.id === id)
  if (job) showJob(job)
  else showToast({ text: currentTexts().stornoDokumentNichtGefunden, tone: 'error' })
}

export function SettledJob({ rapportId, rapportNumber }: Shown<'rapportId' | 'rapportNumber'>) {
  const { t } = useI18n()
  // The number is the text of the button, so without it there would be nothing to press, even if
  // the id is known.
  if (!rapportNumber) return null
  return (
    <button
      type="button"
      title={t.gotoRapport}
      onClick={() => showSettledJob(rapportId)}
      className="text-ink-soft hover:text-accent coarse:reach whitespace-nowrap tabular-nums"
    >
      {rapportNumber}
    </button>
  )
}

/**
 * A missing total is written as zero.
 */
export function GrossAmount({ currency, grossTotal = 0 }: Shown<'currency' | 'grossTotal'>) {
  const write = useWriteAmount(currency)
  return <span className="whitespace-nowrap tabular-nums">{write(grossTotal)}</span>
}
