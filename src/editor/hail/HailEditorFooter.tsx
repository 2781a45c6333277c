import { type HailTotals, useJobTotals, useSettledTotals } from '../hailTotals'
import { PriceCard } from '../shared/PriceCard'
import { TotalsBar } from '../shared/TotalsBar'
import { useJobMoney } from '../shared/useJobMoney'
import { AustrianTotalsFooter } from './AustrianTotalsFooter'
import { HailTotalsFooter } from './HailTotalsFooter'
import { getAustrianFigures, getSwissFigures } from './hailFigures'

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
  return <TotalsBar figures={useHailFigures(useJobTotals())} currency={useJobMoney().currency} />
}

function useHailFigures({ calc, austrian, vatPercent }: HailTotals) {
  return austrian ? getAustrianFigures(austrian, vatPercent) : getSwissFigures(calc)
}
