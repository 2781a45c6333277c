/*
 * Turns the sums of a paper into rows for Totals. Nothing is calculated or checked here: net, VAT
 * and gross are shown as they come in, and the rate only decides how the middle row looks.
 */
import { formatNumber } from '../../engine/format'
import { getRegionCurrency } from '../../engine/regions/regions'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { numberOrZero } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import type { TotalsRow } from './Totals'

type Amounts = {
  netTotal?: number | undefined
  vatAmount?: number | undefined
  grossTotal?: number | undefined
  /** Percent; 0 where no VAT is charged. */
  vatRate: number
}

/** Net, VAT and gross of a paper that is signed at the counter. */
export function listTaxedTotals(
  { netTotal, vatAmount, grossTotal, vatRate }: Amounts,
  { region }: AppSettings,
  t: TextTable,
): TotalsRow[] {
  const label = getVatLabel(t, region)
  const rate = formatNumber(vatRate, getRegionCurrency(region), 1)
  // With a rate of 0 the VAT row carries a text instead of an amount, so a vatAmount passed along
  // with it isn't shown.
  return [
    { label: t.total, amount: numberOrZero(netTotal) },
    vatRate > 0
      ? { label: `${label} (${rate}%)`, amount: numberOrZero(vatAmount) }
      : { label, text: t.mwstKein },
    { label: t.gesamttotal, amount: numberOrZero(grossTotal), tone: 'grand' },
  ]
}
