/*
 * Shows what the work consists of: kinds of damage with their average value, dent sizes, the parts
 * and makes met most, and the discounts. The figures are first turned into named slices and lines,
 * and each block then shows its own empty label if it has nothing. Damage kinds and makes lead on
 * to the matching reports, while panels and dent sizes are only displayed.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { translateParkPanel } from '../../records/jobs/parkPanels'
import { EmptyStateLabel } from '../../ui/EmptyStateLabel'
import { Figure } from '../../ui/Figure'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { Amounts } from '../Amounts'
import { type BarLine, BarList } from '../charts/BarList'
import { PieChart } from '../charts/PieChart'
import { showReportsOfDamage, showReportsWith } from '../drillDown'
import type { DiscountStats } from '../figures/workFigures'
import { Pair, Part } from './Part'
import { Ranking } from './Ranking'
import type { SectionProps } from './sectionProps'
import { useTaxNotes } from './useTaxNotes'

export function OperationsSection({ figures }: SectionProps) {
  const { t } = useI18n()
  const tax = useTaxNotes()
  // Sizes with no dents would be empty slices, so they go; with none left the label replaces the
  // pie.
  const sizes = figures.dentSize
    .filter(({ count }) => count > 0)
    .map(({ label, count }) => ({ name: t[`analyticsDentSize_${label}`], count }))
  // The id is either a known panel or a name that the user typed. It stays the key, while only the
  // name shown depends on the language.
  const panels = figures.topPanels.map(({ panelId, count }) => ({
    key: panelId,
    name: translateParkPanel(panelId, t),
    count,
  }))
  const makes = figures.vehicleMakes.map(({ make, count }) => ({
    key: make,
    name: make,
    count,
    // The make is passed on as it is written in the figures, without a translation, since it also
    // serves as the search.
    onOpen: () => showReportsWith(make),
  }))
  return (
    <>
      <Pair>
        <Ranking
          title={t.analyticsDamageMix}
          note={tax.included}
          rows={figures.damageMix}
          rowKey={({ bucket }) => bucket}
          name={{
            header: t.analyticsDamageType,
            // The text key is built from the bucket, so each kind of damage needs a matching text.
            of: ({ bucket }) => t[`analyticsDamage_${bucket}`],
          }}
          detail={{ header: t.analyticsCount, of: ({ count }) => count }}
          amount={{ header: t.analyticsAvgValue, of: ({ avgByCurrency }) => avgByCurrency }}
          onOpen={({ bucket }) => showReportsOfDamage(bucket)}
          empty={t.analyticsNoData}
        />
        <Part title={t.analyticsDentSize}>
          {sizes.length > 0 ? (
            <PieChart slices={sizes} />
          ) : (
            <EmptyStateLabel label={t.analyticsNoData} />
          )}
        </Part>
      </Pair>
      <Pair>
        <Most title={`${t.analyticsTopPanels} (${t.analyticsWithDents})`} lines={panels} />
        <Most title={t.analyticsTopMakes} lines={makes} />
      </Pair>
      <Discounts {...figures.discount} />
    </>
  )
}

/**
 * The title serves twice, as the heading of the part and as the label of the bar list.
 */
function Most({ title, lines }: { title: string; lines: readonly BarLine[] }) {
  const { t } = useI18n()
  return (
    <Part title={title}>
      {lines.length > 0 ? (
        <BarList label={title} lines={lines} />
      ) : (
        <EmptyStateLabel label={t.analyticsNoData} />
      )}
    </Part>
  )
}

function Discounts(discount: DiscountStats) {
  const { t } = useI18n()
  const write = useWriteNumber()
  // The average is already a percentage, not a fraction. It is rounded to one decimal before it is
  // written: 12.34 becomes 123 / 10 = 12.3.
  const { jobsWithDiscount, totalJobs, avgDiscountPercent, totalDiscountByCurrency } = discount
  return (
    <div className="border-rule grid grid-cols-2 gap-4 border-t px-4 py-3 sm:grid-cols-3">
      <Figure label={t.analyticsDiscountJobs}>
        {jobsWithDiscount} / {totalJobs}
      </Figure>
      <Figure label={t.analyticsDiscountAvgPct}>
        {write(Math.round(avgDiscountPercent * 10) / 10)} %
      </Figure>
      <Figure label={t.analyticsDiscountTotal}>
        <Amounts sums={totalDiscountByCurrency} />
      </Figure>
    </div>
  )
}
