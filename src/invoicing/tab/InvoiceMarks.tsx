/*
 * Shows small marks for an invoice: linked invoices, signs of its job, its version, whether it was
 * sent, and a warning if it changed afterwards. The job signs come from a function that the table
 * passes in, while the rest is derived from the invoice itself. With `isText` the links and the
 * job signs lose their click handler.
 */
import { TriangleAlert } from 'lucide-react'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import type { JobSign } from '../../jobs/jobMarks'
import { describeSent } from '../../lists/generalMarks'
import { Mark, RowSigns } from '../../lists/RowMarks'
import { useI18n } from '../../locales/LocaleProvider'
import type { EstimateRecord } from '../../records/types/estimate'
import { cx } from '../../ui/cx'
import { listInvoiceLinks, showLinkedInvoice } from './invoiceLinks'

export type ListSigns = (job: EstimateRecord) => readonly JobSign[]

type Props = InvoiceRow & {
  signs: ListSigns
  /** On a card, which a finger opens wherever it comes down. */
  isText?: boolean
}

/** What else is to be known of an invoice, small beside its customer. */
export function InvoiceMarks({ invoice, job, signs, isText }: Props) {
  const { t } = useI18n()
  // An invoice without a stored version counts as version 1, and the number is printed from 2 up.
  const { currentVersion = 1 } = invoice
  const sent = describeSent(invoice, t)
  return (
    <span className="text-ink-soft flex flex-wrap items-center justify-end gap-x-2 text-xs tabular-nums">
      {listInvoiceLinks(invoice, t).map(({ id, number, icon: Icon, title }) => (
        <Mark
          key={title}
          jobId={id ?? ''}
          text={title}
          {...(!isText && { open: showLinkedInvoice })}
          className={cx('gap-0.5 whitespace-nowrap', !isText && 'hover:text-accent')}
        >
          <Icon aria-hidden className="size-3" />
          {number}
        </Mark>
      ))}
      {job && <RowSigns jobId={job.id} signs={isText ? signs(job).map(asText) : signs(job)} />}
      {currentVersion > 1 && <span>v{currentVersion}</span>}
      {sent && <RowSigns jobId={invoice.id} signs={[sent]} />}
      {invoice.changedAfterSend && (
        <span title={t.geaendertNachVersand} className="text-amber-700">
          <TriangleAlert role="img" aria-label={t.geaendertNachVersand} className="size-3.5" />
        </span>
      )}
    </span>
  )
}

/**
 * Makes a copy without `open` and leaves the given sign as it is, since the function that supplied
 * it may hand out the same object again.
 */
const asText = ({ open, ...sign }: JobSign): JobSign => sign
