/*
 * Shows the status of an invoice as a badge, lets the user change it where that is allowed, and
 * adds a second badge for the payment. InvoiceStatus decides between the plain badge and a select
 * around it; a choice goes to pressAction as a step made by changeInvoiceStatusTo. PaymentBadge
 * works mainly from the computed balance, so it can tell of a payment that the status does not
 * mention.
 */
import { Lock } from 'lucide-react'
import { DOCUMENT_TYPE_DEFS, type DocumentStatus, getStatusLabel } from '../../engine/documentTypes'
import { ownEntry } from '../../engine/values'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { pressAction, useIsRunning } from '../../lists/rowActions'
import { StatusSelect } from '../../lists/StatusSelect'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { isPaidBesideStatus } from '../../records/invoices/invoiceBalance'
import { isCreditNote, isInvoicePaid } from '../../records/invoices/invoiceFacts'
import { WRITE_OFF_REASON_LABEL_KEYS } from '../../records/invoices/writeOffReasons'
import { Badge, type Tone } from '../../ui/Badge'
import { changeInvoiceStatusTo } from './invoiceSteps'

/**
 * A status that is missing here gives no tone, and the look is then left to Badge.
 */
const TONES: { readonly [status in DocumentStatus]?: Tone } = {
  'Rechnung zugestellt': 'yellow',
  'Rechnung bezahlt': 'green',
  Zahlungserinnerung: 'amber',
  '1. Mahnung': 'orange',
  '2. Mahnung': 'red',
  'Gutschrift zugestellt': 'yellow',
  'Gutschrift bezahlt': 'green',
  Storniert: 'red',
}

/**
 * The choices offered for a credit note, which leave out reminders. Those for other invoices come
 * from DOCUMENT_TYPE_DEFS.
 */
const CREDIT_NOTE_STATUSES: readonly DocumentStatus[] = [
  'Gutschrift erstellt',
  'Gutschrift zugestellt',
  'Gutschrift bezahlt',
  'Storniert',
]

/** Press it to choose another one. What is paid, cancelled or archived keeps its status. */
export function InvoiceStatus(row: InvoiceRow) {
  const { t } = useI18n()
  const { invoice } = row
  const isRunning = useIsRunning(row.id)
  const { invoiceNumber, invoiceStatus = 'Rechnung erstellt', isArchived } = invoice
  // Without a number the invoice is a draft and shows no status; the payment badge is left out
  // with it.
  if (!invoiceNumber) return null
  const isPaid = isInvoicePaid(invoice)
  // Archiving replaces label and tone, but a paid invoice keeps its lock and tooltip even then.
  const badge = (
    <Badge
      tone={isArchived ? 'slate' : ownEntry(TONES, invoiceStatus)}
      icon={isPaid ? Lock : undefined}
      title={isPaid ? t.lockMessageDE : undefined}
    >
      {isArchived ? t.archiviert : getStatusLabel(invoiceStatus, t)}
    </Badge>
  )
  // In these states the badge stands without the select, so there is no control here to change the
  // status with.
  const isFinal = isPaid || isArchived || invoiceStatus === 'Storniert'
  const ofInvoices = DOCUMENT_TYPE_DEFS.rechnung?.allowedStatuses ?? []
  return (
    <span className="flex items-center gap-1">
      {isFinal ? (
        badge
      ) : (
        <StatusSelect
          number={invoiceNumber}
          status={invoiceStatus}
          options={isCreditNote(invoice) ? CREDIT_NOTE_STATUSES : ofInvoices}
          disabled={isRunning}
          onChoose={(status) => pressAction(row, changeInvoiceStatusTo(status))}
        >
          {badge}
        </StatusSelect>
      )}
      <PaymentBadge {...row} />
    </span>
  )
}

/** Only where the status does not tell it. */
function PaymentBadge({ invoice, balance }: InvoiceRow) {
  const { t } = useI18n()
  if (isCreditNote(invoice) || invoice.invoiceStatus === 'Storniert') return null
  if (balance.paymentState === 'partial') {
    return (
      <Badge tone="amber" title={t.partiallyPaidTooltip}>
        {t.partiallyPaidBadge}
      </Badge>
    )
  }
  if (balance.paymentState === 'overpaid') return <Badge tone="amber">{t.overpaidBadge}</Badge>
  if (isPaidBesideStatus(invoice, balance)) {
    return <Badge tone="green">{t.statusRechnungBezahlt}</Badge>
  }
  // Partial, overpaid and paid were dealt with above. Of the rest, just a write-off gets a badge,
  // with its details in the tooltip.
  if (balance.paymentState !== 'written_off') return null
  return <Badge title={describeWriteOff(invoice, t)}>{t.settledBadge}</Badge>
}

function describeWriteOff(invoice: InvoiceRow['invoice'], t: TextTable) {
  const { writeOffTreatment, writeOffReason, creditedByInvoiceNumber } = invoice
  // Yields the expense text even where no treatment is stored. The join below checks
  // writeOffTreatment again and leaves the text out in that case.
  const treatment =
    writeOffTreatment === 'credit_note'
      ? [t.writeOffTreatmentCredit, creditedByInvoiceNumber].filter(Boolean).join(' ')
      : t.writeOffTreatmentExpense
  const reason = writeOffReason && t[WRITE_OFF_REASON_LABEL_KEYS[writeOffReason]]
  // A write-off through credit note G-7 reads as the settled label, the credit label with G-7, and
  // the reason, with dots between them. Missing parts are filtered out, so no stray dot remains.
  return [t.settledBadge, writeOffTreatment && treatment, reason].filter(Boolean).join(' · ')
}
