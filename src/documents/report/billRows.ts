/*
 * Builds the closing rows of a bill that several reports share. The amounts come in already
 * calculated; what is decided here is which rows appear, how they are labelled and which sign or
 * text they carry. The order of the groups is left to the caller.
 */
import type { BucketFigures } from '../../engine/bucketFigures'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { numberOrZero } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { discountExclusionSuffix } from '../discountExclusionSuffix'
import type { TotalsRow } from '../page/Totals'
import type { JobReportContext } from './jobReportModel'

export function listExtras(extras: BucketFigures, t: TextTable): TotalsRow[] {
  // A missing figure counts as 0, and the filter below drops it, so a job without extras adds no
  // rows.
  const { teileTotal = 0, fremdleistungenTotal = 0, nebenkostenTotal = 0 } = extras
  return [
    { label: t.teileTotalRowLabel, amount: teileTotal },
    { label: t.fremdleistungenTotalRowLabel, amount: fremdleistungenTotal },
    { label: t.nebenkostenTotalRowLabel, amount: nebenkostenTotal },
  ].filter(({ amount }) => amount > 0)
}

/** None without a discount. It names the extras that it leaves out. */
export function listDiscount(
  { totals, texts: { t } }: JobReportContext,
  discount: number,
  extras: BucketFigures = {},
): TotalsRow[] {
  // Negated on purpose: NaN fails the comparison too and yields no row, whereas a test for 0 or
  // less would let it through.
  if (!(discount > 0)) return []
  const { teileTotal = 0, fremdleistungenTotal = 0, nebenkostenTotal = 0 } = extras
  // An extra is named as left out only if it costs something and isn't flagged as discountable. A
  // missing flag counts as not discountable.
  const excluded = discountExclusionSuffix(
    teileTotal > 0 && !extras.teileDiscountable,
    fremdleistungenTotal > 0 && !extras.fremdleistungenDiscountable,
    nebenkostenTotal > 0 && !extras.nebenkostenDiscountable,
    t,
  )
  const label = `${t.discount} (${totals.pins.discountUsed}%${excluded})`
  // The discount comes in as a positive number and is shown as a deduction: 50 becomes -50.
  return [{ label, amount: -discount, tone: 'discount' }]
}

export function listVatAndGross(
  { totals, vatExemption, settings, texts: { t } }: JobReportContext,
  vat: number,
  gross: number,
): TotalsRow[] {
  const label = getVatLabel(t, settings.region)
  // The rate decides which row is written, not the exemption. Without a positive rate the row
  // carries words in place of an amount.
  const percent = numberOrZero(totals.pins.mwstRateUsed)
  const none = vatExemption === 'reverse_charge' ? `${t.mwstKein} (Reverse Charge)` : t.mwstKein
  return [
    percent > 0 ? { label: `${label} (${percent}%)`, amount: vat } : { label, text: none },
    { label: t.gesamttotal, amount: gross, tone: 'grand' },
  ]
}
