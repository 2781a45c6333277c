/*
 * Turns stored jobs into the rows of one technician and adds them up by week. A job passes the
 * filter for paid work first, then its list of names is searched for him, and a match gives one
 * row with his part of the work. The grouping works on finished rows and does not look at the jobs
 * again. Amounts are summed per currency throughout, and a missing date is carried along as an
 * invalid one that sorts last.
 */
import { groupBy } from '../../engine/groupBy'
import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import { isFollowDerivedMarker } from '../../engine/technicians/technicianShares'
import { findTechnicianIndex } from '../../engine/technicians/technicians'
import { isRecord } from '../../engine/values'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { getListDisplayDate } from '../../records/jobs/jobDates'
import { isParkingJob } from '../../records/jobs/jobKind'
import { getJobNet } from '../../records/jobs/jobMoney'
import { filterPaidWork } from '../../records/statistics/paidWork'
import type { StatsFilter } from '../../records/statistics/statsFilter'
import { addAmount, type Sums } from '../../records/statistics/sums'
import { listTechniciansOf, readTechnicianPart } from '../../records/statistics/technicianPart'
import type { TechnicianKind } from '../../records/statistics/technicianPayout'
import type { TechnicianReportRow } from '../../records/statistics/technicianReportCells'
import type { EstimateRecord } from '../../records/types/estimate'
import { formatLocalDay, isValidDate, parseIsoDayLocal, startOfIsoWeek } from '../../utils/days'

/** What a technician did on one job. */
export type TechnicianPayoutRow = TechnicianReportRow & {
  id: string
  currencyCode: string
  /** Others did the same kind of work on it. */
  multiTech: boolean
  /**
   * Net of the whole job, rounded to cents, where value is his part of it.
   */
  jobNetTotal: number
  /** The shares were set by hand. */
  shareOverridden: boolean
  /** They follow from the panels to which each was assigned. */
  shareDerived: boolean
  /**
   * True as soon as shares by panel exist, even if others are in force, so it can stand beside
   * shareOverridden.
   */
  hasDerivedMap: boolean
}

/**
 * A map that is missing and one that is empty count alike.
 */
const hasEntries = (map: unknown) => isRecord(map) && Object.keys(map).length > 0

/**
 * An override that is a map but not the marker is set by hand, even when empty. An empty one
 * therefore gives neither flag, which means an even split, and keeps the derived shares from
 * taking over. With the marker, or with no override at all, the derived map applies if it has
 * entries.
 */
function tellShares({ technicianShareOverride: override, technicianShareDerived }: EstimateRecord) {
  const isSetByHand = isRecord(override) && !isFollowDerivedMarker(override)
  const hasDerivedMap = hasEntries(technicianShareDerived)
  return {
    shareOverridden: isSetByHand && hasEntries(override),
    shareDerived: !isSetByHand && hasDerivedMap,
    hasDerivedMap,
  }
}

/**
 * For removal, and for a job with one technician, where nothing about shares is to be told.
 */
const NO_SHARES = { shareOverridden: false, shareDerived: false, hasDerivedMap: false }

/**
 * The index is his place in names, so both must come from the same list. A list in another order
 * would give him the part of somebody else.
 */
function buildRow(
  job: EstimateRecord,
  kind: TechnicianKind,
  names: readonly string[],
  index: number,
): TechnicianPayoutRow {
  const { vehicle } = job.estimatePayload ?? {}
  const multiTech = names.length > 1
  return {
    id: job.id,
    date: getListDisplayDate(job),
    damage: isParkingJob(job) ? 'P' : 'H',
    customerCompany: job.customerSnapshot?.company || job.customerName || '',
    make: vehicle?.make ?? '',
    model: vehicle?.model ?? '',
    plateOrVin: job.rego || vehicle?.licensePlate || vehicle?.chassisNr || '',
    currencyCode: getJobCurrency(job),
    jobNetTotal: round2(getJobNet(job)),
    multiTech,
    ...(kind === 'pdr' && multiTech ? tellShares(job) : NO_SHARES),
    ...readTechnicianPart(job, kind, names, index),
  }
}

/**
 * Minus infinity puts jobs without a date behind all others. Two of them subtracted give NaN,
 * which is why the sort below tests for equal times first.
 */
const timeOf = ({ date }: TechnicianPayoutRow) =>
  isValidDate(date) ? date.getTime() : Number.NEGATIVE_INFINITY

/** Every finished job on which he worked, the newest first and those without a date last. */
export function buildTechnicianPayoutRows(
  jobs: readonly EstimateRecord[],
  filter: StatsFilter,
  name: string,
  kind: TechnicianKind,
  ownName: string,
): TechnicianPayoutRow[] {
  return filterPaidWork(jobs, filter)
    .flatMap((job) => {
      // The owner's name is handed in because work that names nobody can be his. The test for null
      // matters, as index 0 is a valid place.
      const names = listTechniciansOf(job, kind, ownName)
      const index = findTechnicianIndex(name, names)
      return index === null ? [] : [buildRow(job, kind, names, index)]
    })
    .sort((a, b) => (timeOf(a) === timeOf(b) ? 0 : timeOf(b) - timeOf(a)))
}

export type TechnicianWeekGroup = {
  /** Its Monday; an invalid date for jobs that have none. */
  weekStart: Date
  /**
   * Never empty, since a week arises from its rows.
   */
  rows: readonly TechnicianPayoutRow[]
  count: number
  totalsByCurrency: Sums
  totalDemontageAW: number
  totalPayoutBaseHours: number
}

/**
 * Francs and euros stay apart: 100 CHF, 50 CHF and 10 EUR give two entries, 150 and 10.
 */
export function sumValues(rows: readonly TechnicianPayoutRow[]): Sums {
  const sums = new Map<string, number>()
  for (const { currencyCode, value } of rows) addAmount(sums, currencyCode, value)
  return sums
}

/** The newest week first, jobs without a date last. */
export function groupTechnicianRowsByWeek(
  rows: readonly TechnicianPayoutRow[],
): TechnicianWeekGroup[] {
  // The Monday as year, month and day sorts as text in the order of time. The empty text of
  // undated rows is less than any day, so it ends up last when the order is descending.
  const weekOf = ({ date }: TechnicianPayoutRow) =>
    isValidDate(date) ? formatLocalDay(startOfIsoWeek(date)) : ''
  // Keys differ from each other, so the comparison needs no case for equal ones. The empty key
  // parses to no day and becomes an invalid date, which readers of weekStart have to test for.
  return [...groupBy(rows, weekOf)]
    .sort(([a], [b]) => (a < b ? 1 : -1))
    .map(([week, ofWeek]) => ({
      weekStart: parseIsoDayLocal(week) ?? new Date(Number.NaN),
      rows: ofWeek,
      count: ofWeek.length,
      totalsByCurrency: sumValues(ofWeek),
      totalDemontageAW: sum(ofWeek.map(({ demontageAW }) => demontageAW)),
      totalPayoutBaseHours: sum(ofWeek.map(({ payoutBaseHours }) => payoutBaseHours)),
    }))
}
