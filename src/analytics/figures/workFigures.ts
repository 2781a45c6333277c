/*
 * Computes the workshop's figures from the stored estimates: the mix of damage, dent sizes, the
 * panels hit most, vehicle makes and discounts. Each exported compute function runs through
 * readJobs, which applies the filter chunk by chunk, and gathers its counts in local variables
 * that become a plain result at the end. Hail panels and parking items are stored differently, so
 * small readers bring both into a common form first. Money is kept apart by currency and not
 * converted.
 */
import { grossBeforeDiscount, nonDiscountableExtrasGross } from '../../engine/bucketFigures'
import { bvatDentTotals } from '../../engine/hail/bvatPanel'
import { getRoundFnForEstimate } from '../../engine/money'
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import { sum } from '../../engine/sum'
import { asList, numberOrZero, readNumber, trimmedText } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { isParkingJob } from '../../records/jobs/jobKind'
import { findParkPanelId } from '../../records/jobs/parkPanels'
import {
  filterEstimatesForStats,
  getEstimateDamageType,
  type StatsDamageType,
  type StatsFilter,
} from '../../records/statistics/statsFilter'
import type { StatsSources } from '../../records/statistics/statsSources'
import { addAmount, type Sums } from '../../records/statistics/sums'
import type { EstimateRecord, JobPanel } from '../../records/types/estimate'

type Jobs = Pick<StatsSources, 'estimateChunks'>

/**
 * The chunks are iterated anew by each figure that calls this, so a source shared by several of
 * them has to allow more than one pass.
 */
async function* readJobs(filter: StatsFilter, { estimateChunks }: Jobs) {
  for await (const chunk of estimateChunks) yield* filterEstimatesForStats(chunk, filter)
}

/**
 * The order here is the order of the rows in the result. The type check refuses an unknown kind
 * but does not demand that every kind is listed; jobs of one that is missing here are skipped.
 */
const DAMAGE_TYPES = ['hagel', 'bvat', 'austrian', 'park'] as const satisfies StatsDamageType[]

export type DamageShare = {
  bucket: StatsDamageType
  count: number
  sumByCurrency: Sums
  avgByCurrency: Sums
}

/** What a job of each kind of damage is worth. */
export async function computeDamageMix(filter: StatsFilter, sources: Jobs): Promise<DamageShare[]> {
  // Two counts are kept: count is for the whole kind, while counts is by currency and serves only
  // as the divisor for the averages.
  const shares = DAMAGE_TYPES.map((bucket) => ({
    bucket,
    count: 0,
    sumByCurrency: new Map<string, number>(),
    counts: new Map<string, number>(),
  }))
  for await (const job of readJobs(filter, sources)) {
    const type = getEstimateDamageType(job)
    const share = shares.find(({ bucket }) => bucket === type)
    if (!share) continue
    const currency = getJobCurrency(job)
    share.count += 1
    // A job without a usable total adds 0 but still raises both counts, so it lowers the average:
    // 300 and a missing total give 150.
    addAmount(share.sumByCurrency, currency, numberOrZero(job.totalCHF))
    addAmount(share.counts, currency, 1)
  }
  return shares
    .filter(({ count }) => count > 0)
    .map(({ counts, ...share }) => ({
      ...share,
      avgByCurrency: new Map(
        [...share.sumByCurrency].map(([code, total]) => [code, total / (counts.get(code) ?? 1)]),
      ),
    }))
}

/**
 * The user's own panels come after the standard ones, which also decides who stands first among
 * equal counts in the ranking. Empty entries are dropped, so callers can read fields without a
 * check.
 */
const panelsOf = ({ estimatePayload: payload }: EstimateRecord): JobPanel[] =>
  [...asList(payload?.panels), ...asList(payload?.customPanels)].filter(Boolean)

const parkItemsOf = ({ estimatePayload }: EstimateRecord): ParkDamageItem[] =>
  asList(estimatePayload?.parkDamageItems).filter(Boolean)

const countHailDents = ({ dentSizes }: JobPanel) =>
  numberOrZero(dentSizes?.small) + numberOrZero(dentSizes?.medium) + numberOrZero(dentSizes?.large)

/**
 * A panel can hold its dents in either of two forms. Adding both means that a panel with only
 * bvatDentCounts is not taken for an undamaged one.
 */
const countPanelDents = (panel: JobPanel) =>
  countHailDents(panel) + bvatDentTotals(panel.bvatDentCounts).totalDents

/** A damage without a number is one dent. */
const countParkDents = ({ dentCount }: ParkDamageItem) => numberOrZero(dentCount) || 1

export const countDents = (job: EstimateRecord) =>
  sum(panelsOf(job).map(countPanelDents)) + sum(parkItemsOf(job).map(countParkDents))

const DENT_SIZES = ['small', 'medium', 'large'] as const

export type DentSize = (typeof DENT_SIZES)[number]
export type DentSizeShare = { label: DentSize; count: number }

/**
 * The smallest size named wins, whatever the order of the words: 'Gross' with 'KLEIN' is small.
 * Without any known word the damage counts as medium, so no item falls out of the mix.
 */
function getParkDentSize({ descriptors }: ParkDamageItem): DentSize {
  const words = asList(descriptors).map((word) => trimmedText(word).toLowerCase())
  if (words.includes('klein')) return 'small'
  if (words.includes('mittel')) return 'medium'
  return words.includes('gross') || words.includes('extra gross') ? 'large' : 'medium'
}

export async function computeDentSizeMix(
  filter: StatsFilter,
  sources: Jobs,
): Promise<DentSizeShare[]> {
  const counts = { small: 0, medium: 0, large: 0 }
  for await (const job of readJobs(filter, sources)) {
    for (const { dentSizes, bvatDentCounts: bvat } of panelsOf(job)) {
      for (const size of DENT_SIZES) counts[size] += numberOrZero(dentSizes?.[size])
      if (!bvat) continue
      const count = (...keys: (keyof typeof bvat)[]) =>
        sum(keys.map((key) => numberOrZero(bvat[key])))
      // The eight keys are folded into the three sizes: { s30: 1, s60: 2, s80: 1 } adds 1 to
      // small, 2 to medium and 1 to large.
      counts.small += count('s10', 's20', 's30')
      counts.medium += count('s40', 's50', 's60')
      counts.large += count('s70', 's80')
    }
    // A parking item has one size for all its dents, so its whole number goes into a single
    // bucket.
    for (const item of parkItemsOf(job)) counts[getParkDentSize(item)] += countParkDents(item)
  }
  return DENT_SIZES.map((label) => ({ label, count: counts[label] }))
}

const countUp = (counts: Map<string, number>, key: string) =>
  counts.set(key, (counts.get(key) ?? 0) + 1)

/**
 * The spread makes a copy, so the map keeps its order. The sort is stable: with equal counts the
 * key met first stays ahead, also where the limit cuts off.
 */
const pickMost = (counts: ReadonlyMap<string, number>, limit: number) =>
  [...counts].sort(([, a], [, b]) => b - a).slice(0, limit)

/** A known panel, or the name that the user gave to his own. */
export type PanelCount = { panelId: string; count: number }

/**
 * Which parts are hit most. Hail names a panel by its key and parking damage by its German name, as it
 * was typed also in another language: the texts tell that it is the same one.
 */
export async function computeTopPanels(
  filter: StatsFilter,
  sources: Jobs,
  texts: TextTable,
  limit = 10,
): Promise<PanelCount[]> {
  const counts = new Map<string, number>()
  const known = new Map<string, string>()
  // Finds the panel id for a typed name and remembers it for the rest of this run, so a name that
  // recurs is looked up once. A name that matches no panel stands for itself.
  const identify = (name: string) => {
    const id = known.get(name) ?? findParkPanelId(name, texts) ?? name
    known.set(name, id)
    return id
  }
  // The label has to be tried first: own panels can share one nameKey, such as 'customPanel', and
  // would all merge into one row. It goes through identify, so an own 'Schweller L' meets the same
  // part from a parking job.
  const nameOf = ({ id, nameKey, customLabel, ...panel }: JobPanel & { panelId?: string }) => {
    if (customLabel) return identify(customLabel.trim())
    return nameKey || id || panel.panelId
  }
  for await (const job of readJobs(filter, sources)) {
    // Hail panels are listed even when untouched, so only those with dents count. A parking item
    // is a damage by itself and needs just a name. Each entry adds one, however many dents it has,
    // and a panel under both kinds in one job adds two.
    const hail = panelsOf(job).filter((panel) => countPanelDents(panel) > 0)
    const parking = parkItemsOf(job).flatMap(({ panelName }) => trimmedText(panelName) || [])
    for (const name of [...hail.map(nameOf), ...parking.map(identify)]) {
      if (name) countUp(counts, name)
    }
  }
  return pickMost(counts, limit).map(([panelId, count]) => ({ panelId, count }))
}

export type MakeCount = { make: string; count: number }

export async function computeVehicleMakes(
  filter: StatsFilter,
  sources: Jobs,
  limit = 10,
): Promise<MakeCount[]> {
  const counts = new Map<string, number>()
  for await (const { estimatePayload } of readJobs(filter, sources)) {
    const make = trimmedText(estimatePayload?.vehicle?.make)
    if (make) countUp(counts, make)
  }
  return pickMost(counts, limit).map(([make, count]) => ({ make, count }))
}

export type DiscountStats = {
  jobsWithDiscount: number
  totalJobs: number
  avgDiscountPercent: number
  totalDiscountByCurrency: Sums
}

/** A stored 0 means that there is none, whatever older fields say. */
function getDiscount(job: EstimateRecord) {
  const payload: { discountPercent?: unknown } & EstimateRecord['estimatePayload'] =
    job.estimatePayload ?? {}
  const { discountUsed, parkDiscountPercent, discountPercent } = payload
  // Only the field that belongs to the job's kind is read: a parking percentage left on a hail job
  // has no effect.
  const own = isParkingJob(job) ? parkDiscountPercent : discountUsed
  return numberOrZero(readNumber(own) ?? discountPercent)
}

/** What was taken off. Of a job that was given away, its total no longer tells. */
function getDiscountAmount(job: EstimateRecord, percent: number) {
  // With 100 % off nothing remains to calculate back from, as the division would be by zero. The
  // job still counts in the number of discounts and in the average percentage.
  if (percent >= 100) return 0
  const { estimatePayload: payload } = job
  const total = numberOrZero(job.totalCHF)
  const extras = nonDiscountableExtrasGross(
    payload,
    numberOrZero(payload?.mwstRateUsed),
    getRoundFnForEstimate(job),
  )
  // Works backwards from the discounted total: 1000 after 20 % was 1250, so 250 came off. The
  // extras are handed over because the discount did not touch them. The last argument returns each
  // amount unchanged, so the price before is not rounded.
  return grossBeforeDiscount(total, percent, extras, (amount) => amount) - total
}

/** How much was let off, and how often. */
export async function computeDiscountStats(
  filter: StatsFilter,
  sources: Jobs,
): Promise<DiscountStats> {
  const percents: number[] = []
  const totalDiscountByCurrency = new Map<string, number>()
  let totalJobs = 0
  for await (const job of readJobs(filter, sources)) {
    totalJobs += 1
    const percent = getDiscount(job)
    // Written as a negation so that NaN is skipped as well as 0 and negative values. The job is
    // already in totalJobs, which counts those without a discount too.
    if (!(percent > 0)) continue
    percents.push(percent)
    const amount = getDiscountAmount(job, percent)
    if (amount > 0) addAmount(totalDiscountByCurrency, getJobCurrency(job), amount)
  }
  // The average covers only jobs with a discount and does not weigh them by value: 20 % and 100 %
  // give 60 %, whatever the totals were. Without any discount it is 0 and not a division by zero.
  return {
    jobsWithDiscount: percents.length,
    totalJobs,
    avgDiscountPercent: percents.length > 0 ? sum(percents) / percents.length : 0,
    totalDiscountByCurrency,
  }
}
