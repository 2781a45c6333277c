import { isManualHailMode } from '../../engine/hail/hailPricingModes'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import { getJobFigures } from '../../jobs/pricing/jobFigures'
import { useI18n } from '../../locales/LocaleProvider'
import { hasDamage } from '../../records/jobs/panelRules'
import { useOpenJob } from '../../state/openJob'
import { useJobTotals, useSettledTotals } from '../jobTotals'
import { PriceCard } from '../shared/PriceCard'
import { TotalsBar } from '../shared/TotalsBar'
import { useJobMoney } from '../shared/useJobMoney'
import { AustrianTotalsFooter } from './AustrianTotalsFooter'
import { HailTotalsFooter } from './HailTotalsFooter'
import { ManualRateField } from './ManualRateField'

/** The price, and the bar that keeps it in sight. */
export function HailEditorFooter() {
  return (
    <>
      <HailPriceCard />
      <HailTotalsBar />
    </>
  )
}

function HailPriceCard() {
  const { currency } = useJobMoney()
  const totals = useSettledTotals()
  const { calc, austrian } = totals
  const isManual = useOpenJob((job) => isManualHailMode(job.currentEstimate.hailPricingMode))
  return (
    <PriceCard figures={getJobFigures(totals)} extras={austrian ?? calc} currency={currency}>
      {isManual ? (
        <ManualRateField />
      ) : austrian ? (
        <AustrianTotalsFooter result={austrian} currency={currency} />
      ) : (
        <HailTotalsFooter calc={calc} currency={currency} />
      )}
    </PriceCard>
  )
}

function HailTotalsBar() {
  const { t } = useI18n()
  const hasDents = useOpenJob(
    ({ currentEstimate: job }) =>
      isPauschalRecord(job) ||
      isManualHailMode(job.hailPricingMode) ||
      [...(job.panels ?? []), ...(job.customPanels ?? [])].some(hasDamage),
  )
  return (
    <TotalsBar
      figures={getJobFigures(useJobTotals())}
      currency={useJobMoney().currency}
      // Preparation and material cost money before the first dent.
      remark={hasDents ? undefined : t.noDentsYet}
    />
  )
}
