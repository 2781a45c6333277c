import { customerDisplayName, customerFullName } from '../../data/contacts/customerNames'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { isUnverified } from './workFolderInUse'

export function InvoiceNumber({ id, invoice }: InvoiceRow) {
  const { t } = useI18n()
  return (
    <span data-invoice={id} className="whitespace-nowrap tabular-nums">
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
  const person = customer?.customerType === 'private' && customerFullName(customer)
  // The insurer is named beside the customer whose damage he pays.
  const billed = customer?.company || person || customerName
  const name = billed || customerDisplayName(customer) || t.noCustomer
  return (
    <span title={name} className="min-w-0 truncate">
      {name}
    </span>
  )
}
