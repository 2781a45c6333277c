/*
 * Turns hourly rates into short lines of bold label, formatted money and a per-hour suffix, in the
 * currency and texts of the report.
 */
import { formatMoney } from '../../engine/format'
import { numberOrZero } from '../../engine/values'
import type { JobReportContext } from './jobReportModel'

export const writeRate = (
  label: string,
  rate: number,
  { currency, texts }: Pick<JobReportContext, 'currency' | 'texts'>,
) => (
  <>
    <b>{label}</b> {formatMoney(rate, currency)} {texts.t.pdfProStunde}
  </>
)

/** What an hour costs; removal only where it has a rate of its own. */
export function listRates(context: JobReportContext, demontage: { units: number; rate: number }) {
  const { totals, options, texts } = context
  const { t } = texts
  const rate = numberOrZero(totals.pins.hourlyRateUsed)
  // The override picks the label here and nothing else; the figure comes from the pins of the
  // totals in both cases.
  const label = options.hourlyRateOverride ? t.pdfStundenansatz : t.pdfAusbeulAnsatz
  // At a repair rate of 90, five units of removal at 70 add a second line; at 90, or with zero
  // units, there is one line.
  const hasOwnRate = demontage.units > 0 && demontage.rate !== rate
  return [
    writeRate(label, rate, context),
    ...(hasOwnRate ? [writeRate(t.pdfDemontageAnsatz, demontage.rate, context)] : []),
  ]
}
