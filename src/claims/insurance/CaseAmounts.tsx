/*
 * Lays out the split of a job between insurer, customer and workshop, once as a full table and
 * once as a narrow bar for small screens. Both take their amounts from the same preview and
 * calculate nothing but the whole, so they can't disagree about a share. If the split is unclear,
 * each amount becomes a dash, while the rows and labels stay. Rows that have an invoice also show
 * its number and a button to preview it.
 */
import { Eye } from 'lucide-react'
import type { ReactNode } from 'react'
import { previewInvoicePDF } from '../../delivery/preview/previewInvoice'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { nameWorkshop } from '../../jobs/insurance/nameWorkshop'
import { useI18n } from '../../locales/LocaleProvider'
import type { buildSplitPreview } from '../../records/insurance/splitRules'
import type { InvoiceRecord } from '../../records/types/invoice'
import { useSettings } from '../../storage/stores/settings'
import { cx } from '../../ui/cx'
import { Figure } from '../../ui/Figure'
import { IconButton } from '../../ui/IconButton'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { CaseFacts } from './caseFacts'

type Preview = ReturnType<typeof buildSplitPreview>

type Props = {
  facts: CaseFacts
  preview: Preview
  /** Nothing is left for the insurer: these are no amounts for anybody. */
  isUnclear: boolean
}

/** Who pays how much, and below it the whole. */
export function CaseAmounts({ facts: { price, billing }, preview, isUnclear }: Props) {
  const { t } = useI18n()
  const company = nameWorkshop(useSettings(), t)
  // All amounts go through here, so none can slip past isUnclear or appear in another currency
  // than that of the price.
  const write = (amount: number) =>
    isUnclear ? '–' : formatMoney(amount, getCurrencyFormat(price.currency))
  // The rental car is optional. Its amount is shown as a part of the whole and is not added to it.
  const { previewRental: car, computedAbsorption } = preview
  // The control total leaves out what the workshop absorbs, so that is added back: 900 and 100
  // give 1000. Rounding comes after the sum, because adding decimals can leave a tail, as 0.1 +
  // 0.2 does.
  const whole = price.roundFn(preview.controlTotal + computedAbsorption)
  return (
    <dl>
      <Row label={t.rechnungVersicherung} invoice={billing.insuranceInvoice}>
        {write(preview.insuranceAmount)}
      </Row>
      {preview.needsCustomerInvoice && (
        <Row label={t.rechnungKunde} invoice={billing.customerInvoice}>
          {write(preview.effectiveCustomerAmount)}
        </Row>
      )}
      {computedAbsorption > 0 && (
        <Row label={fillPlaceholders(t.werkstattKulanz, { company })}>
          {write(computedAbsorption)}
        </Row>
      )}
      <Row
        label={[t.kontrolltotal, car && t.insuranceRentalKontrolltotalSuffix]
          .filter(Boolean)
          .join(' ')}
        isWhole
      >
        {write(whole)}
      </Row>
      {car && (
        <Row label={fillPlaceholders(t.insuranceRentalPreviewDavon, { nummer: car.nummer })} isPart>
          {write(car.amount)}
        </Row>
      )}
    </dl>
  )
}

type RowProps = {
  label: string
  /**
   * Left out for rows that no invoice belongs to, such as the absorption and the whole. They get
   * neither a number nor a preview.
   */
  invoice?: InvoiceRecord | undefined
  isWhole?: boolean
  isPart?: boolean
  children: ReactNode
}

/**
 * Draws one line of the list, with the amount as its children. An invoice without a number, or
 * with an empty one, is marked as a draft but can be previewed all the same.
 */
function Row({ label, invoice, isWhole, isPart, children }: RowProps) {
  const { t } = useI18n()
  // The div keeps the term and its one or two values together as a group, which a dl allows.
  return (
    <div
      className={cx(
        'flex min-h-8 items-center gap-2 py-0.5',
        isWhole && 'border-rule-strong mt-1 border-t font-semibold',
        isPart && 'text-ink-soft text-xs',
      )}
    >
      <dt className="min-w-0 flex-1">
        {label}
        {invoice && (
          <span className="text-ink-soft block text-xs">
            {invoice.invoiceNumber || t.draftBadge}
          </span>
        )}
      </dt>
      {invoice && (
        <dd>
          <IconButton
            size="sm"
            icon={Eye}
            label={`${t.vorschau}: ${label}`}
            onClick={() => void previewInvoicePDF(invoice.id)}
          />
        </dd>
      )}
      <dd className="text-right tabular-nums">{children}</dd>
    </div>
  )
}

/** On the phone the amounts stay in sight while the user chooses. */
export function AmountsInSight({ facts: { price }, preview, isUnclear }: Props) {
  // Unlike the table, the bar shows the customer's share even when he needs no invoice, and has no
  // whole. Only the workshop's share is left out when it is 0.
  const { t } = useI18n()
  const company = nameWorkshop(useSettings(), t)
  const write = (amount: number) =>
    isUnclear ? '–' : formatMoney(amount, getCurrencyFormat(price.currency))
  return (
    <div className="bg-sheet border-rule sticky bottom-0 z-1 -mx-4 grid grid-cols-[auto_auto_minmax(0,1fr)] gap-6 border-t px-4 py-2 md:hidden">
      <Figure label={t.insurance}>{write(preview.insuranceAmount)}</Figure>
      <Figure label={t.kunde}>{write(preview.effectiveCustomerAmount)}</Figure>
      {preview.computedAbsorption > 0 && (
        <Figure label={company}>{write(preview.computedAbsorption)}</Figure>
      )}
    </div>
  )
}
