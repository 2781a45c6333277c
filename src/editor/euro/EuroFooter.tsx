/*
 * Shows the price card with its rate fields, and below it the totals bar, for both the German and
 * the Belgian editor. The card takes its figures from useSettledTotals, the bar from useJobTotals.
 * The caller supplies the highest hourly rate and any further lines of the card.
 */
import type { ReactNode } from 'react'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import { getJobFigures } from '../../jobs/pricing/jobFigures'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { useJobTotals, useSettledTotals } from '../jobTotals'
import { PriceCard } from '../shared/PriceCard'
import { RateFields } from '../shared/RateFields'
import { TotalsBar } from '../shared/TotalsBar'
import { useJobMoney } from '../shared/useJobMoney'
import { listPanelResults } from './panelResults'

type Props = {
  /** An hour never costs more. */
  maxRate: number
  /** What else makes the price. */
  children: ReactNode
}

/** The price, and the bar that keeps it in sight. */
export function EuroFooter({ maxRate, children }: Props) {
  const { currency } = useJobMoney()
  const totals = useSettledTotals()
  const { bvat, upex, pins } = totals
  // Both results carry the net sums under the same names, so one fallback serves both lists. With
  // neither present, the sums below become 0.
  const bill = bvat ?? upex
  return (
    <>
      <PriceCard
        figures={getJobFigures(totals)}
        extras={{
          teileTotal: bill?.teileNet ?? 0,
          fremdleistungenTotal: bill?.fremdleistungenNet ?? 0,
          nebenkostenTotal: bill?.nebenkostenNet ?? 0,
        }}
        currency={currency}
      >
        <RateFields
          currency={currency}
          hourlyRate={pins.hourlyRateUsed ?? 0}
          demontageRate={bill?.totals.demontageRate ?? 0}
          hasDemontage={(bvat?.totals.demontageAW ?? upex?.totals.demontageUT ?? 0) > 0}
          maxRate={maxRate}
        />
        {children}
      </PriceCard>
      <EuroTotalsBar />
    </>
  )
}

/**
 * Kept as a component of its own, so that the hooks it calls for the bar's figures and remark are
 * separate from those of the card.
 */
function EuroTotalsBar() {
  const { t } = useI18n()
  const totals = useJobTotals()
  const isFlatRate = useOpenJob((job) => isPauschalRecord(job.currentEstimate))
  // One panel with a dent is enough to drop the remark.
  const hasDents = listPanelResults(totals).some(({ totalDents }) => totalDents > 0)
  return (
    <TotalsBar
      figures={getJobFigures(totals)}
      currency={useJobMoney().currency}
      // The flat rates of the vehicle cost money before the first dent.
      remark={hasDents || isFlatRate ? undefined : t.noDentsYet}
    />
  )
}
