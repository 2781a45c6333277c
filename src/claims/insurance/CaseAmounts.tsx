import { Eye } from 'lucide-react'
import type { ReactNode } from 'react'
import type { buildSplitPreview } from '../../data/insurance/splitRules'
import type { InvoiceRecord } from '../../data/records/invoice'
import { useSettings } from '../../data/state/settings'
import { previewInvoicePDF } from '../../delivery/preview/previewInvoice'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { nameWorkshop } from '../../jobs/insurance/nameWorkshop'
import { useI18n } from '../../locales/LocaleProvider'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { CaseFacts } from './caseFacts'

type Props = { facts: CaseFacts; preview: ReturnType<typeof buildSplitPreview> }

/** Who pays how much, and below it the whole. */
export function CaseAmounts({ facts: { price, billing }, preview }: Props) {
  const { t } = useI18n()
  const company = nameWorkshop(useSettings(), t)
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(price.currency))
  const { previewRental: car, computedAbsorption } = preview
  const whole = price.roundFn(preview.controlTotal + computedAbsorption)
  return (
    <dl>
      <Row label={t.rechnungVersicherung} invoice={billing.insuranceInvoice}>
        {write(preview.insuranceAmount)}
      </Row>
      <Row label={t.rechnungKunde} invoice={billing.customerInvoice}>
        {write(preview.effectiveCustomerAmount)}
      </Row>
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
  invoice?: InvoiceRecord | undefined
  isWhole?: boolean
  isPart?: boolean
  children: ReactNode
}

function Row({ label, invoice, isWhole, isPart, children }: RowProps) {
  const { t } = useI18n()
  return (
    <div
      className={cx(
        'flex min-h-8 items-center gap-2',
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
