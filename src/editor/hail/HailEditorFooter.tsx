import { useOpenJob } from '../../app/state/openJob'
import { useJobSettings } from '../../jobs/jobSettings'
import { type HailTotals, useJobTotals, useSettledTotals } from '../hailTotals'
import { PriceCard } from '../shared/PriceCard'
import { TotalsBar } from '../shared/TotalsBar'
import { AustrianTotalsFooter } from './AustrianTotalsFooter'
import { HailTotalsFooter } from './HailTotalsFooter'
import { useHailCurrency } from './hailCurrency'
import { getAustrianFigures, getHailRoundFn, getSwissFigures } from './hailFigures'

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
  const currency = useHailCurrency()
  const totals = useSettledTotals()
  const figures = useHailFigures(totals)
  const { calc, austrian } = totals
  return (
    <PriceCard figures={figures} extras={austrian ?? calc} currency={currency}>
      {austrian ? (
        <AustrianTotalsFooter result={austrian} currency={currency} />
      ) : (
        <HailTotalsFooter calc={calc} currency={currency} />
      )}
    </PriceCard>
  )
}

function HailTotalsBar() {
  return <TotalsBar figures={useHailFigures(useJobTotals())} currency={useHailCurrency()} />
}

function useHailFigures({ calc, austrian, vatPercent }: HailTotals) {
  const { region } = useJobSettings()
  const profileId = useOpenJob((job) => job.currentEstimate.profileId)
  const subJobOrigin = useOpenJob((job) => job.currentEstimate.subJobOrigin)
  const roundFn = getHailRoundFn({ profileId, subJobOrigin }, region)
  return austrian ? getAustrianFigures(austrian, vatPercent) : getSwissFigures(calc, roundFn)
}
