/*
 * Draws up to three badges for a row: the damage with the number of cars, the category of an
 * invoice written by hand, and the rental. The damage arrives already worked out in the row, while
 * the rest is read from the invoice itself. A row with none of these gets an empty span.
 */
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { useI18n } from '../../locales/LocaleProvider'
import { sentinelLineName } from '../../records/invoices/einvoiceTexts'
import {
  getInvoiceCategoryBadgeClasses,
  shortenCategoryLabel,
} from '../../records/invoices/invoiceCategories'
import { useSettings } from '../../storage/stores/settings'
import { Badge } from '../../ui/Badge'
import { cx } from '../../ui/cx'

/** What was repaired on how many cars, or what the invoice by hand is about. */
export function InvoiceType({ invoice, damage }: InvoiceRow) {
  const { t } = useI18n()
  const colors = useSettings(({ invoiceCategories }) => invoiceCategories?.colors)
  const { invoiceCategory = '', rentalAgreementId, customerSnapshot, lines = [] } = invoice
  const isManual = invoice.invoiceType === 'manual'
  const category = isManual ? shortenCategoryLabel(invoiceCategory) : null
  const { bg, text } = getInvoiceCategoryBadgeClasses(invoiceCategory, colors)
  const names = { park: t.parkBadgeShort, hagel: t.hagelBadge, mix: t.invoiceTypeMix }
  // Lines whose report number has a sentinel name are no cars: with three lines, one of them such
  // a line, two cars are left and the badge ends in " × 2".
  const cars = lines.filter(({ reportNumber }) => !sentinelLineName(reportNumber)).length
  // Stays empty for a single car and for an invoice by hand, which also leaves the title of the
  // badge empty.
  const count = !isManual && cars > 1 ? ` × ${cars}` : ''
  return (
    <span className="flex gap-1">
      {damage && (
        <Badge title={count && `${cars} ${t.invoiceFahrzeuge}`}>
          {names[damage]}
          {count}
        </Badge>
      )}
      {category && (
        <Badge title={invoiceCategory} className={cx(bg, text)}>
          {category}
        </Badge>
      )}
      {rentalAgreementId && (
        <Badge title={customerSnapshot?.rentalNumber}>{t.invoiceRowRentalBadge}</Badge>
      )}
    </span>
  )
}
