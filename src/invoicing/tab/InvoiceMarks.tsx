import { ArrowLeft, ArrowRight, Check, type LucideIcon, TriangleAlert } from 'lucide-react'
import { formatDateTime } from '../../engine/format'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import type { JobSign } from '../../jobs/jobMarks'
import { RowSigns } from '../../lists/RowMarks'
import { navigateToDocument } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { EstimateRecord } from '../../records/types/estimate'

type Invoice = InvoiceRow['invoice']

type Link = { id: string | undefined; number: string; icon: LucideIcon; title: string }

/** The documents that this one replaces or credits, or that do so to it. */
function listLinks(invoice: Invoice, t: TextTable): Link[] {
  const links = [
    {
      id: invoice.replacedByInvoiceId,
      number: invoice.replacedByInvoiceNumber,
      icon: ArrowRight,
      title: `${t.invoiceCancelledReplacedBy} ${invoice.replacedByInvoiceNumber}.`,
    },
    {
      id: invoice.replacesInvoiceId,
      number: invoice.replacesInvoiceNumber,
      icon: ArrowLeft,
      title: `${t.invoiceReplacesOther} ${invoice.replacesInvoiceNumber}.`,
    },
    {
      id: invoice.creditNoteForInvoiceId,
      number: invoice.creditNoteForInvoiceNumber,
      icon: ArrowLeft,
      title: `${t.creditNoteForInvoice} ${invoice.creditNoteForInvoiceNumber}`,
    },
    {
      id: invoice.creditedByInvoiceId,
      number: isCreditNote(invoice) ? undefined : invoice.creditedByInvoiceNumber,
      icon: ArrowRight,
      title: t.bereitsGutschrift,
    },
  ]
  return links.flatMap(({ number, ...link }) => (number ? [{ ...link, number }] : []))
}

function LinkButton({ id, number, icon: Icon, title }: Link) {
  return (
    <button
      type="button"
      title={title}
      onClick={() => id && navigateToDocument(id, 'rechnung')}
      className="hover:text-accent coarse:reach coarse:-my-1.5 coarse:h-9 coarse:min-w-9 inline-flex items-center gap-0.5 whitespace-nowrap"
    >
      <Icon aria-hidden className="size-3" />
      {number}
    </button>
  )
}

export type ListSigns = (job: EstimateRecord) => readonly JobSign[]

/** What else is to be known of an invoice, small beside its customer. */
export function InvoiceMarks({ invoice, job, signs }: InvoiceRow & { signs: ListSigns }) {
  const { t } = useI18n()
  const { emailSentAt, currentVersion = 1 } = invoice
  return (
    <span className="text-ink-soft flex flex-wrap items-center justify-end gap-x-2 text-xs tabular-nums">
      {listLinks(invoice, t).map((link) => (
        <LinkButton key={link.title} {...link} />
      ))}
      {job && <RowSigns jobId={job.id} signs={signs(job)} />}
      {currentVersion > 1 && <span>v{currentVersion}</span>}
      {emailSentAt && (
        <span title={describeMail(invoice, t)}>
          <Check role="img" aria-label={describeMail(invoice, t)} className="size-3.5" />
        </span>
      )}
      {invoice.changedAfterSend && (
        <span title={t.geaendertNachVersand} className="text-amber-700">
          <TriangleAlert role="img" aria-label={t.geaendertNachVersand} className="size-3.5" />
        </span>
      )}
    </span>
  )
}

const describeMail = ({ emailSendCount, emailSentAt, emailSentTo = '' }: Invoice, t: TextTable) =>
  t.emailSentTooltip
    .replace('{count}', String(emailSendCount || 1))
    .replace('{Datum}', formatDateTime(emailSentAt))
    .replace('{Email}', () => emailSentTo)
