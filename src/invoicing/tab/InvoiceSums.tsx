/*
 * Adds up the invoices that the filters leave and prints a line of sums per currency. Currencies
 * without totals are removed first, then the columns are cut down to those in use, and the grid is
 * drawn from both. Amounts of different currencies are kept apart. If no currency remains, nothing
 * is rendered.
 */
import { useMemo } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { useI18n } from '../../locales/LocaleProvider'
import {
  type CurrencyTotals,
  computeCurrencyTotals,
  hasCurrencyTotals,
  LEAST_AMOUNT,
  sumDeductions,
} from '../../records/invoices/currencyTotals'
import { cx } from '../../ui/cx'

type Rows = readonly InvoiceRow[]

type Column = {
  /**
   * 'deducted' is named apart because it is put beside the currency totals below, from
   * sumDeductions.
   */
  sum: keyof CurrencyTotals | 'deducted'
  label: string
  title?: string
  look?: string
  /** The phone has room for what is owed. */
  isMinor?: boolean
  /** Left out where no currency has any. */
  isRare?: boolean
}

/** Of all invoices that the filters leave, also those on other pages. */
export function InvoiceSums({ shown, all }: { shown: Rows; all: Rows }) {
  const { t } = useI18n()
  const currencies = useMemo(() => {
    // The second argument takes its ids from `all`, so it also holds invoices that the filters
    // hide. The memo therefore depends on both lists.
    const totals = computeCurrencyTotals(shown, new Set(all.map(({ id }) => id)))
    return Object.entries(totals)
      .filter(([, sums]) => hasCurrencyTotals(sums))
      .map(([code, sums]) => ({ code, ...sums, deducted: sumDeductions(shown, code) }))
  }, [shown, all])
  if (currencies.length === 0) return null
  const columns: Column[] = [
    { sum: 'outstanding', label: t.invoiceTableOutstanding, look: 'font-semibold text-base' },
    { sum: 'received', label: t.invoiceTableReceived, isMinor: true },
    { sum: 'invoiced', label: t.invoiceTableInvoiced, isMinor: true },
    {
      sum: 'deducted',
      label: t.invoiceTableDeducted,
      title: t.invoiceTableDeductedTooltip,
      isMinor: true,
      isRare: true,
    },
    {
      sum: 'overpaid',
      label: t.overpaidBadge,
      look: 'font-semibold text-amber-800',
      isRare: true,
    },
    {
      sum: 'waiting',
      label: t.waitingPayments,
      title: t.waitingPaymentsTooltip,
      look: 'font-semibold text-amber-800',
      isRare: true,
    },
  ]
  // A rare column is used for all currencies as soon as one of them exceeds LEAST_AMOUNT; a
  // remainder up to that limit does not bring it up.
  const used = columns.filter(
    ({ sum, isRare }) => !isRare || currencies.some((sums) => sums[sum] > LEAST_AMOUNT),
  )
  // The lines share one grid through subgrid, so equal sums stand below each other. That is why a
  // rare sum missing in one currency is made invisible instead of removed: with CHF 20 deducted
  // and nothing in EUR, the EUR line keeps an empty place, and the sums after it stay in their
  // columns. The six auto tracks match the six columns above, so a further column needs a further
  // track.
  return (
    <div className="border-rule grid grid-cols-[auto_auto] gap-x-6 border-t px-4 py-1.5 max-lg:border-b max-sm:justify-start sm:grid-cols-[repeat(6,auto)_1fr] xl:gap-x-8">
      {currencies.map(({ code, ...sums }) => (
        <dl key={code} aria-label={code} className="col-span-full grid grid-cols-subgrid py-0.5">
          {used.map(({ sum, label, title, look, isMinor, isRare }) => (
            <div
              key={sum}
              title={title}
              className={cx(
                'flex items-baseline justify-between gap-2 whitespace-nowrap',
                isMinor && 'max-sm:hidden',
                isRare && sums[sum] <= LEAST_AMOUNT && 'invisible',
              )}
            >
              <dt className="text-ink-soft">{label}</dt>
              <dd className={cx('tabular-nums', look)}>
                {formatMoney(sums[sum], getCurrencyFormat(code))}
              </dd>
            </div>
          ))}
        </dl>
      ))}
    </div>
  )
}
