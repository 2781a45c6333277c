/*
 * Adds up the gross totals of the filtered papers and writes one sum for each currency below the
 * toolbar. Cancelled papers don't count, and nothing is rendered when no sum is left.
 */
import { useMemo } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { LEAST_AMOUNT } from '../../records/invoices/currencyTotals'
import type { ReceiptRecord } from '../../records/types/receipt'
import { useRegion } from '../../ui/region'

type Papers = readonly Pick<ReceiptRecord, 'status' | 'currency' | 'grossTotal'>[]

/** By currency, that of the business first. */
function sumGross(papers: Papers, home: string) {
  // A Map keeps the order of insertion, so the home currency stays first even if its papers come
  // late. With home CHF, EUR 10 and then CHF 5 give CHF 5, EUR 10.
  const sums = new Map([[home, 0]])
  for (const { status, currency, grossTotal = 0 } of papers) {
    if (status === 'cancelled') continue
    // Sums are kept under the code of the format, not under the raw field of the paper.
    const { code } = getCurrencyFormat(currency)
    sums.set(code, (sums.get(code) ?? 0) + grossTotal)
  }
  // The home currency has to pass this limit as well, although it was set at the start.
  return [...sums].filter(([, sum]) => sum > LEAST_AMOUNT)
}

/** Of all receipts or agreements that the filters leave, also those on other pages. */
export function GrossSums({ shown }: { shown: Papers }) {
  const { t } = useI18n()
  const home = getDefaultCurrencyCode(useRegion())
  const sums = useMemo(() => sumGross(shown, home), [shown, home])
  if (sums.length === 0) return null
  return (
    <dl className="border-rule flex flex-wrap items-baseline gap-x-6 border-t px-4 py-1.5 max-lg:border-b">
      <dt className="text-ink-soft">{t.invoiceTableTotal}</dt>
      {sums.map(([code, sum]) => (
        <dd key={code} className="text-base font-semibold tabular-nums">
          {formatMoney(sum, getCurrencyFormat(code))}
        </dd>
      ))}
    </dl>
  )
}
