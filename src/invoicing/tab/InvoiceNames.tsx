/*
 * Renders the texts by which a row is recognised: number, customer and car. Each text falls back
 * step by step when data are missing, down to a draft badge, a text for no customer, or the report
 * number. CarLink wraps InvoicedCar in a button that leads to the job, and both render nothing for
 * an invoice without a job.
 */
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { getVin, shortenVin } from '../../lists/rowTexts'
import { showJob } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import { customerDisplayName, customerFullName } from '../../records/contacts/customerNames'
import { isForInsurer } from '../../records/invoices/invoiceFacts'
import { Badge } from '../../ui/Badge'
import { cx } from '../../ui/cx'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { isUnverified } from './workFolderInUse'

/** In the table a long one takes two lines rather than the room of the names. */
export function InvoiceNumber({ invoice }: InvoiceRow) {
  const { t } = useI18n()
  return (
    <span className="block w-max tabular-nums lg:max-w-36">
      {invoice.invoiceNumber || (
        <Badge tone="amber" title={t.draftBadgeTooltip}>
          {t.draftBadge}
        </Badge>
      )}
      {isUnverified(invoice) && <span title={t.issueIncompleteBadgeTooltip}> ⟳</span>}
    </span>
  )
}

export function CustomerName({ invoice }: InvoiceRow) {
  const { t } = useI18n()
  const { customerSnapshot: customer, customerName } = invoice
  // Stays falsy unless the snapshot is marked as private, so the chain below then goes on to the
  // stored customerName.
  const person = customer?.customerType === 'private' && customerFullName(customer)
  const insurer = isForInsurer(invoice) && customerName
  // Comes before the snapshot, which may name somebody else: with "Helvetia" as customerName of an
  // insurer's invoice and a company in the snapshot, the cell reads "Helvetia".
  const billed = insurer || customer?.company || person || customerName
  // The last resort, after insurer, company, private person and stored name. Because of `||` an
  // empty string is passed over like a missing one.
  const name = billed || customerDisplayName(customer)
  return (
    <span title={name} className={cx('min-w-0 truncate', name ? 'font-semibold' : 'text-ink-soft')}>
      {name || t.noCustomer}
    </span>
  )
}

/** Tells the invoices of one customer apart. */
export function InvoicedCar({ job }: InvoiceRow) {
  if (!job) return null
  const { make, model } = job.estimatePayload?.vehicle ?? {}
  // A registration of mere spaces is trimmed to an empty string, so it falls back to the shortened
  // VIN too.
  const plate = job.rego?.trim() || shortenVin(getVin(job))
  const car = joinNameParts(make, model)
  // The tooltip includes the report number; the visible text shows it just when plate, make and
  // model give nothing.
  return (
    <span
      title={joinSearchDetails([job.reportNumber, plate, car])}
      className="text-ink-soft min-w-0 truncate"
    >
      {joinNameParts(plate, car) || job.reportNumber}
    </span>
  )
}

/** Leads to the job. A card has no room for it beside what opens the invoice. */
export function CarLink(row: InvoiceRow) {
  const { job } = row
  if (!job) return null
  return (
    <button
      type="button"
      onClick={() => showJob(job)}
      className="*:hover:text-accent coarse:reach coarse:-my-1.5 coarse:h-8 flex min-w-0 items-center justify-self-start text-left"
    >
      <InvoicedCar {...row} />
    </button>
  )
}
