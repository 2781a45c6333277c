import { useMemo } from 'react'
import { computeCurrencyTotals, hasCurrencyTotals } from '../../data/invoices/currencyTotals'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { useI18n } from '../../locales/LocaleProvider'
import { cx } from '../../ui/cx'

type Rows = readonly InvoiceRow[]

/** Of all invoices that the filters leave, also those on other pages. */
export function InvoiceSums({ shown, all }: { shown: Rows; all: Rows }) {
  const { t } = useI18n()
  const totals = useMemo(
    () => computeCurrencyTotals(shown, new Set(all.map(({ id }) => id))),
    [shown, all],
  )
  const used = Object.entries(totals).filter(([, sums]) => hasCurrencyTotals(sums))
  return used.map(([code, { invoiced, received, outstanding, overpaid }]) => {
    const write = (amount: number) => formatMoney(amount, getCurrencyFormat(code))
    const sums = [
      { label: t.invoiceTableOutstanding, amount: outstanding, look: OWED, place: '' },
      { label: t.invoiceTableReceived, amount: received, place: 'max-sm:hidden' },
      { label: t.invoiceTableInvoiced, amount: invoiced, place: 'max-sm:hidden' },
      ...(overpaid > 0.005
        ? [{ label: t.overpaidBadge, amount: overpaid, look: OVERPAID, place: '' }]
        : []),
    ]
    return (
      <dl key={code} aria-label={code} className={SUMS}>
        {sums.map(({ label, amount, look, place }) => (
          <div key={label} className={cx('flex items-baseline gap-2', place)}>
            <dt className="text-ink-soft">{label}</dt>
            <dd className={cx('tabular-nums', look)}>{write(amount)}</dd>
          </div>
        ))}
      </dl>
    )
  })
}

const SUMS = 'flex flex-wrap items-baseline gap-x-8 gap-y-1 border-rule border-t px-4 py-2'
const OWED = 'font-semibold text-base'
const OVERPAID = 'font-semibold text-amber-800'
