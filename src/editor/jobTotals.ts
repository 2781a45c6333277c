import { create } from 'zustand'
import type { AustrianEstimateResult } from '../engine/hail/austrianEngine'
import type { EstimateCalc } from '../engine/hail/estimateCalc'
import { createEmptyCalc, getHailTerms } from '../engine/hail/hailTerms'
import { numberOrZero } from '../engine/values'
import { computeJobTotals } from '../jobs/computeJobTotals'
import type { EffectiveSettings } from '../jobs/effectiveSettings'
import { useJobSettings, useOwnSettings } from '../jobs/jobSettings'
import type { JobTotals } from '../jobs/pricing/jobTotals'
import { getPricingContext } from '../jobs/pricing/pricingContext'
import { useI18n } from '../locales/LocaleProvider'
import type { TextTable } from '../locales/types'
import { listJobFields } from '../records/jobs/jobFields'
import type { CustomerRecord } from '../records/types/customer'
import type { JobPayload } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'
import { useOpenJob } from '../state/openJob'
import { useMasterLists } from '../storage/stores/masterLists'
import { rememberLast } from '../utils/rememberLast'

type OpenJob = ReturnType<typeof useOpenJob.getState>

/** Under which no Swiss table counts, its calculation is an empty one. */
type HailTotals =
  | { calc: EstimateCalc; austrian?: undefined }
  | { austrian: AustrianEstimateResult; calc?: undefined }

/** The calculation of the job's own tariff, with the discount and the VAT that it is billed with. */
export type EditorTotals = Omit<JobTotals, 'calc' | 'austrian'> & {
  discountPercent: number
  vatPercent: number
} & HailTotals

/** By the same function as the save, so that the stored total is the one on screen. */
function computeTotals(
  job: OpenJob,
  customers: readonly CustomerRecord[],
  settings: EffectiveSettings,
  ownSettings: AppSettings,
  texts: TextTable,
): EditorTotals {
  const context = getPricingContext(job, { customers, settings, ownSettings, texts })
  const { calc, austrian, ...others } = computeJobTotals(job.currentEstimate, context)
  const { mwstRateUsed, discountUsed, parkDiscountPercent } = others.pins
  const totals = {
    ...others,
    vatPercent: mwstRateUsed ?? 0,
    discountPercent: numberOrZero(discountUsed ?? parkDiscountPercent),
  }
  if (austrian) return { ...totals, austrian }
  if (calc) return { ...totals, calc }
  const terms = getHailTerms(job.currentEstimate, customers, settings, undefined)
  return { ...totals, calc: createEmptyCalc(terms) }
}

const rememberedTotals = rememberLast(computeTotals)

/** Typed beside the damage, and part of no price. */
const UNPRICED = new Set<string>(listJobFields(({ isPriced }) => isPriced === false))

function isPricedAlike(a: OpenJob, b: OpenJob) {
  const isSame = (name: string) =>
    UNPRICED.has(name) ||
    a.currentEstimate[name as keyof JobPayload] === b.currentEstimate[name as keyof JobPayload]
  const names = [...Object.keys(a.currentEstimate), ...Object.keys(b.currentEstimate)]
  return a.session === b.session && a.openRecord === b.openRecord && names.every(isSame)
}

let lastPriced = useOpenJob.getState()

function getPricedJob(job: OpenJob) {
  if (job !== lastPriced && !isPricedAlike(job, lastPriced)) lastPriced = job
  return lastPriced
}

/** The open job, the same one until something changes that a price is made of. */
const usePricedJob = () => useOpenJob(getPricedJob)

/**
 * Follows `usePricedJob` a moment later. On an old computer drawing all figures with every key would
 * hold up the typing, and the eye is on the row and the total.
 */
export const useSettledJob = create(() => lastPriced)

const SETTLE_MS = 100

let isSettling = false

function settle() {
  isSettling = false
  useSettledJob.setState(getPricedJob(useOpenJob.getState()), true)
}

/** Another editor than the one that the settled figures were made for. */
const isOtherEditor = (a: OpenJob, b: OpenJob) =>
  a.session !== b.session || a.currentEstimate.profileId !== b.currentEstimate.profileId

useOpenJob.subscribe((job) => {
  if (isOtherEditor(job, useSettledJob.getState())) return settle()
  if (isSettling || getPricedJob(job) === useSettledJob.getState()) return
  isSettling = true
  setTimeout(settle, SETTLE_MS)
})

/** Calls back once the settled figures are those of what has been typed, which may be at once. */
export function whenSettled(act: () => void) {
  if (getPricedJob(useOpenJob.getState()) === useSettledJob.getState()) {
    act()
    return
  }
  const stop = useSettledJob.subscribe(() => {
    stop()
    act()
  })
}

/** What the open job costs at this very key. */
export const useJobTotals = () => useTotalsOf(usePricedJob())

/** What it costs, for all figures that need not keep pace with the typing. */
export const useSettledTotals = () => useTotalsOf(useSettledJob())

/** Worked out once for each change however many ask. */
function useTotalsOf(job: OpenJob): EditorTotals {
  const customers = useMasterLists((lists) => lists.customers)
  const settings = useJobSettings()
  const ownSettings = useOwnSettings()
  const { t } = useI18n()
  return rememberedTotals(job, customers, settings, ownSettings, t)
}
