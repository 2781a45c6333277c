import { getVatLabel } from '../../engine/regions/regionTexts'
import { numberOrZero } from '../../engine/values'
import type { TotalsRow } from '../page/Totals'
import type { JobReportContext } from './jobReportModel'

/** None without a discount. `excluded` names what it leaves out. */
export function listDiscount(
  { totals, texts: { t } }: JobReportContext,
  discount: number,
  excluded = '',
): TotalsRow[] {
  if (!(discount > 0)) return []
  const label = `${t.discount} (${totals.pins.discountUsed}%${excluded})`
  return [{ label, amount: -discount, tone: 'discount' }]
}

export function listVatAndGross(
  { totals, vatExemption, settings, texts: { t } }: JobReportContext,
  vat: number,
  gross: number,
): TotalsRow[] {
  const label = getVatLabel(t, settings.region)
  const percent = numberOrZero(totals.pins.mwstRateUsed)
  const none = vatExemption === 'reverse_charge' ? `${t.mwstKein} (Reverse Charge)` : t.mwstKein
  return [
    percent > 0 ? { label: `${label} (${percent}%)`, amount: vat } : { label, text: none },
    { label: t.gesamttotal, amount: gross, tone: 'grand' },
  ]
}
