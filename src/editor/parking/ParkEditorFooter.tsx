/*
 * Shows the price of the open parking job twice: as a card that lists its parts, and as a bar with
 * the totals. Both get their figures through `getJobFigures` and vanish when the totals hold no
 * parking result. The pricing mode decides which lines the card has. The hourly rate and, for a
 * smart list, the preparation can be edited there, and they go back into the job through
 * `patchParkJob`.
 */
import { formatNumber } from '../../engine/format'
import { sumFeatureAw } from '../../engine/parking/awList'
import { calculateDentTableTotals } from '../../engine/parking/dentTable'
import type { ParkDamageResult } from '../../engine/parking/parkDamage'
import { readParkMode } from '../../engine/parking/parkModes'
import { getTotalWorkLabel } from '../../engine/parking/parkWorkText'
import { numberOrZero, trimmedText } from '../../engine/values'
import { getJobFigures } from '../../jobs/pricing/jobFigures'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { useRegion } from '../../ui/region'
import { useJobTotals, useSettledJob, useSettledTotals } from '../jobTotals'
import { PriceCard, PriceLine } from '../shared/PriceCard'
import { TotalsBar } from '../shared/TotalsBar'
import { TypedNumberField } from '../shared/TypedNumberField'
import { useJobMoney } from '../shared/useJobMoney'
import { patchParkJob } from './changeParkJob'
import { hasCustomPrep } from './PanelCard'
import { listItems } from './parkItemChanges'
import { useAwList, useParkTables } from './useParkTables'
import { useParkWork } from './useParkWork'
import { WorkField } from './WorkField'

/** An hour of repair never costs more. */
const MAX_PARK_RATE = 200

/** The price, and the bar that keeps it in sight. */
export function ParkEditorFooter() {
  return (
    <>
      <ParkPriceCard />
      <ParkTotalsBar />
    </>
  )
}

/**
 * The result and the hourly rate are taken from the same totals object, so the lines of the card
 * belong to one calculation.
 */
function ParkPriceCard() {
  const { currency } = useJobMoney()
  const totals = useSettledTotals()
  const { parking, pins } = totals
  if (!parking) return null
  return (
    <PriceCard figures={getJobFigures(totals)} currency={currency}>
      <PriceLines parking={parking} ansatz={numberOrZero(pins.parkAnsatz)} />
    </PriceCard>
  )
}

/**
 * Reads `useJobTotals`, where the card reads `useSettledTotals`. Keep that difference in mind when
 * comparing the two or moving code between them.
 */
function ParkTotalsBar() {
  const { currency } = useJobMoney()
  const totals = useJobTotals()
  if (!totals.parking) return null
  return <TotalsBar figures={getJobFigures(totals)} currency={currency} />
}

type Props = { parking: ParkDamageResult; ansatz: number }

/**
 * Picks the lines by mode. `ITEMIZED`, for example, shows a count and the surcharges if they
 * exceed 0, but neither total work nor an hourly rate. `DENT_TABLE` brings its own lines and
 * leaves out the surcharges.
 */
function PriceLines({ parking, ansatz }: Props) {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const mode = useOpenJob((job) => readParkMode(job.currentEstimate.parkPricingMode))
  const panels = useOpenJob((job) => listItems(job.currentEstimate).length)
  // These modes bill work units, so they alone show the total work and the rate that turns it into
  // money. Clearing the rate stores 0, through the default of the parameter in `onChange`.
  const hasWork = mode === 'AW_BASED' || mode === 'SMART' || mode === 'BVAT'
  return (
    <>
      <PreparationLines parking={parking} />
      {hasWork && <TotalWork aw={parking.totalAW} />}
      {(mode === 'ITEMIZED' || mode === 'FLAT') && (
        <PriceLine label={t.beschaedTeile} figure={String(panels)} unit="" />
      )}
      {mode === 'DENT_TABLE' && <DentTableLines />}
      {mode !== 'DENT_TABLE' && parking.surchargesTotal > 0 && (
        <PriceLine
          label={t.zuschlaege}
          figure={formatNumber(parking.surchargesTotal, currency)}
          unit={currency.symbol}
        />
      )}
      {hasWork && (
        <TypedNumberField
          label={t.hourlyRate}
          unit={`${currency.symbol}/${t.perHour}`}
          max={MAX_PARK_RATE}
          beyondMax="cut"
          value={ansatz}
          onChange={(parkAnsatz = 0) => patchParkJob({ parkAnsatz })}
        />
      )}
    </>
  )
}

/**
 * The label depends on the amount and the region. Unit and figure are taken from one `useParkWork`
 * call, so that the written number fits the unit beside it.
 */
function TotalWork({ aw }: { aw: number }) {
  const { t } = useI18n()
  const region = useRegion()
  const { unit, write } = useParkWork()
  return <PriceLine label={getTotalWorkLabel(aw, region, t)} figure={write(aw)} unit={unit} />
}

/** What a list of work units adds to the dents themselves. */
function PreparationLines({ parking }: Pick<Props, 'parking'>) {
  const { t } = useI18n()
  const { unit, write } = useParkWork()
  // Null when the job isn't priced by a list of work units. The component then shows nothing.
  const list = useAwList()
  const ownPrep = useOpenJob((job) => job.currentEstimate.parkSmartCustomPrepAw)
  // Has to cope with a missing list itself: React needs the same hooks at each render, so the
  // early return can only come after this one.
  const featureAw = useSettledJob((job) =>
    list ? sumFeatureAw(listItems(job.currentEstimate), list) : 0,
  )
  if (!list) return null
  // Affects the label only, by adding a badge. The field shows `parking.prepAw`, the amount from
  // the calculation, whether or not the job has its own value. Its `onChange` has no default of 0,
  // unlike the hourly rate, so an undefined entry is stored as undefined and not as zero
  // preparation.
  const isOwn = hasCustomPrep(ownPrep)
  return (
    <>
      {list.isSmart ? (
        <WorkField
          label={
            isOwn ? `${t.parkBvatPrepTime} (${t.parkSmartCustomPrepBadge})` : t.parkBvatPrepTime
          }
          title={t.parkSmartCustomPrepHint}
          max={200}
          value={parking.prepAw}
          onChange={(parkSmartCustomPrepAw) => patchParkJob({ parkSmartCustomPrepAw })}
        />
      ) : (
        <PriceLine label={t.parkBvatPrepTime} figure={write(parking.prepAw)} unit={unit} />
      )}
      {featureAw > 0 && (
        <PriceLine label={`${t.zuschlaege} ${unit}`} figure={write(featureAw)} unit={unit} />
      )}
    </>
  )
}

/** The parts of a price by the dent table. */
function DentTableLines() {
  // Works out the dent table's totals again for display, because the card needs the subtotals one
  // by one. It passes the `round` function that belongs to the job's money. Without settings for
  // the table there is nothing to reckon with, and no line appears.
  const { t } = useI18n()
  const { currency, round } = useJobMoney()
  const { parkDentTableSettings } = useParkTables()
  const job = useSettledJob((open) => open.currentEstimate)
  if (!parkDentTableSettings) return null
  const { parkDentItems, parkDentPanelRR, parkDentServices } = job
  const totals = calculateDentTableTotals(
    parkDentItems,
    parkDentPanelRR,
    parkDentServices,
    parkDentTableSettings,
    round,
  )
  // Counts panels, not entries: `Tür VL` and `Tür VL ` with a trailing blank are the same after
  // trimming, so two such entries count as 1.
  const panels = new Set((parkDentItems ?? []).map(({ panelName }) => trimmedText(panelName)))
  // The labels serve as React keys below, so the three must differ in each language.
  const sums: [string, number][] = [
    [t.parkDentTablePdrSubtotal, totals.pdrSubtotal],
    [t.parkDentTableRrTotal, totals.rrTotal],
    [t.parkDentTableServicesHeading, totals.servicesTotal],
  ]
  return (
    <>
      <PriceLine label={t.beschaedTeile} figure={String(panels.size)} unit="" />
      {sums.map(([label, sum]) => (
        <PriceLine
          key={label}
          label={label}
          figure={formatNumber(sum, currency)}
          unit={currency.symbol}
        />
      ))}
    </>
  )
}
