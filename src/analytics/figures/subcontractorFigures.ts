/*
 * Reckons what subcontractors earned, were paid and left as margin, from two sources: work
 * assigned to them and reports they wrote themselves. Each piece becomes a Work, a common shape
 * that hides where it came from, and sumUp then folds the pieces into one row per key. Estimates
 * are streamed once, and each is matched with its assignment by job id; only a job without an
 * assignment is looked at as a report. Amounts stay apart by currency, and an undefined margin or
 * delay means unknown, not 0.
 */
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { sum } from '../../engine/sum'
import { computeVonSubJobTotals, getVonSubDue } from '../../jobs/pricing/vonSubAmount'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { getJobNet } from '../../records/jobs/jobMoney'
import {
  createPeriodCheck,
  matchesCurrencyFilter,
  matchesRegionFilter,
  type StatsFilter,
} from '../../records/statistics/statsFilter'
import type { StatsSources } from '../../records/statistics/statsSources'
import { addAmount, type Sums } from '../../records/statistics/sums'
import { roundMoney } from '../../records/subPayment/subAmount'
import { getDueAmount, isSubAssignmentPaid } from '../../records/subWork/subPayments'
import { isReportPaid } from '../../records/subWork/subState'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import type { PartyId } from '../../records/types/stamp'
import type { SubAssignment, SubPaymentStatus } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { getBorneVat, getPayTotals, sumUpPay } from '../../subcontracting/statements/payTotals'
import { describeAuthor, findAuthor } from '../../subcontracting/subReports/findAuthor'
import { parseLocalDate } from '../../utils/days'

export type SubcontractorFigures = {
  /** Tells apart what was given to him and what he reported himself. */
  key: string
  companyName: string
  jobsAssigned: number
  jobsCompleted: number
  jobsOpen: number
  earnedByCurrency: Sums
  paidByCurrency: Sums
  openByCurrency: Sums
  /** What is left of the customer's net. */
  marginByCurrency: Sums
  avgPaymentDelayDays: number | undefined
  lastJobDate: string | undefined
  /** This business pays a report by other terms than its subcontractor reckons with. */
  hasCorrectedPayout?: true
}

/**
 * The breakdown counts single pieces of work, so its counts add up to the jobs assigned over all
 * rows.
 */
export type SubcontractorAnalytics = {
  perSub: readonly SubcontractorFigures[]
  paymentStatusBreakdown: readonly { status: string; count: number }[]
}

type Sources = Pick<StatsSources, 'estimateChunks'> & {
  /** By the id of the job. */
  assignments: ReadonlyMap<string, SubAssignment>
  statements: ReadonlyMap<string, SubBillingStatement>
  subcontractors: readonly SubcontractorRecord[]
  principals: readonly AuftraggeberRecord[]
  userSettings: AppSettings
}

/** One job of a subcontractor, given to him or reported by him. */
type Work = {
  key: string
  companyName: string | undefined
  currency: string
  earned: number
  paid: number
  margin: number | undefined
  isDone: boolean
  isOpen: boolean
  /** Nobody pays for it any more. */
  isCancelled: boolean
  isCorrected: boolean
  day: string | undefined
  delay: number | undefined
  paymentStatus: SubPaymentStatus
}

const DAY_MS = 86_400_000

/**
 * Negative where the end lies before the start; each caller decides whether to keep that. One
 * missing or unreadable date makes it undefined.
 */
function getDelay(from: string | undefined, to: string | undefined) {
  const [start, end] = [parseLocalDate(from), parseLocalDate(to)]
  return start && end ? (end.getTime() - start.getTime()) / DAY_MS : undefined
}

/**
 * Returns the net the customer pays for the job; the caller takes the cost off. It has to be
 * undefined, not 0, where no net can be compared, for instance with a job in CHF and an assignment
 * in EUR: a 0 would turn the whole cost into a loss.
 */
function getMargin(job: EstimateRecord | undefined, row: SubAssignment, currency: string) {
  const isLost = !job || job.isArchived || job.status === 'Storniert'
  return isLost || row.isExternallyBilled || getJobCurrency(job) !== currency
    ? undefined
    : // Taken out of the gross it misses the net of the job by some hundredths.
      roundMoney(getJobNet(job), currency)
}

function describeAssignment(
  row: SubAssignment,
  job: EstimateRecord | undefined,
  sources: Sources,
): Work {
  const { statements, subcontractors } = sources
  const { subcontractorId, subcontractorSnapshot, paymentStatus = 'Offen', completedAt } = row
  // An assignment that names no currency takes the default of its own region, not that of the job.
  const currency = row.currency || getDefaultCurrencyCode(row.region)
  const statement = statements.get(row.subBillingStatementId ?? '')
  // A statement can change what is due: the agreed 400 become 410 where its net total says so.
  const earned = getDueAmount(row, statement)
  const isPaid = isSubAssignmentPaid(row)
  const isCancelled = row.workStatus === 'Storniert'
  // Cancelled work has no margin, even if the customer's job goes on.
  const net = isCancelled ? undefined : getMargin(job, row, currency)
  const known = subcontractors.find(({ id }) => isSameParty(id, subcontractorId))
  // The tax details come from the current record, over whatever the snapshot holds. For a
  // subcontractor who is no longer listed they are undefined.
  const paid = { ...subcontractorSnapshot, senderTax: known?.senderTax }
  // Once settled, paid equals earned and nothing stays open; before that only the part payments
  // count. The margin is net less earned less the VAT this business can't reclaim: 1000 - 400 -
  // 32.40 = 567.60. A negative delay is kept here, so early payment lowers the average.
  return {
    key: `given ${subcontractorId}`,
    companyName: known?.companyName || subcontractorSnapshot?.companyName,
    currency,
    earned,
    paid: isPaid ? earned : (row.paidAmount ?? 0),
    margin:
      net === undefined
        ? undefined
        : net -
          earned -
          getBorneVat(
            getPayTotals(earned, currency, paid, sources, statement),
            sources.userSettings,
          ),
    isDone: row.workStatus === 'Erledigt',
    isOpen: !isPaid,
    isCancelled,
    isCorrected: false,
    day: completedAt,
    delay: getDelay(completedAt, row.paidAt),
    paymentStatus,
  }
}

/**
 * Two missing ids are not the same party, or an assignment without an id would match a record
 * without one. Otherwise 7 and '7' are equal.
 */
const isSameParty = (a: PartyId | undefined, b: PartyId | undefined) =>
  a !== undefined && String(a) === String(b)

/** Missing on a job that no subcontractor has written. */
function describeReport(job: EstimateRecord, sources: Sources): Work | undefined {
  const { originatedBySub: origin, region = 'CH' } = job
  // Without terms there is nothing to reckon by. Archived jobs are dropped here too, while an
  // assignment on such a job still counts and merely loses its margin.
  if (!origin?.assignmentTerms || job.isArchived) return undefined
  const { subCompany, subId, importedAt, paidAt } = origin
  const { amount, open, currencyCode, overrideDiffers } = getVonSubDue(job, region)
  const isPaid = isReportPaid(origin)
  // Used only to withhold the margin. The returned work says isCancelled false, so an amount still
  // due for the report goes on counting as open.
  const isCancelled = job.status === 'Storniert'
  const author = describeAuthor(origin, findAuthor(origin, sources.subcontractors))
  const totals = sumUpPay(amount, currencyCode, author, sources)
  // What the report costs is his amount plus the VAT that can't be reclaimed.
  const cost = amount + getBorneVat(totals, sources.userSettings)
  const delay = getDelay(importedAt, paidAt)
  // Reports are grouped by company name first and by id only without one. The prefix differs from
  // that of assignments, so someone with both kinds of work gets two rows. The delay runs from the
  // import, and a negative one is dropped. A payment date on a report that isn't fully paid makes
  // it partly paid, and a differing payout is flagged only until a payment date is set.
  return {
    key: `reported ${subCompany || subId}`,
    companyName: subCompany,
    currency: currencyCode,
    earned: amount,
    paid: amount - open,
    margin: isCancelled ? undefined : computeVonSubJobTotals(job, region).netTotal - cost,
    isDone: job.status === 'Erledigt',
    isOpen: !isPaid,
    isCancelled: false,
    isCorrected: !paidAt && overrideDiffers === true,
    day: importedAt,
    delay: delay !== undefined && delay >= 0 ? delay : undefined,
    paymentStatus: isPaid ? 'Bezahlt' : paidAt ? 'Teilbezahlt' : 'Offen',
  }
}

/** What each subcontractor earned, got and cost. Who has most jobs comes first. */
export async function computeSubcontractorAnalytics(
  filter: StatsFilter,
  sources: Sources,
): Promise<SubcontractorAnalytics> {
  const isInPeriod = createPeriodCheck(filter)
  // All three must hold. Assignments are tested by the day they were given and by their own
  // region, reports by the day of import and the region of the job.
  const isCounted = (day: string | undefined, currency: string, region: string | undefined) =>
    isInPeriod(day) &&
    matchesCurrencyFilter(currency, filter) &&
    matchesRegionFilter(region, filter)
  // Keyed by the id of the assignment, so that the order can be restored after streaming.
  const given = new Map<string, Work>()
  const reported: Work[] = []
  const describeGiven = (row: SubAssignment, job: EstimateRecord | undefined) => {
    const work = describeAssignment(row, job, sources)
    if (isCounted(row.assignedAt, work.currency, row.region)) given.set(row.id, work)
  }
  // A copy, because entries are struck off as their jobs appear and the caller's map must stay
  // whole. What is left at the end had no job in the stream.
  const waiting = new Map(sources.assignments)
  for await (const chunk of sources.estimateChunks) {
    for (const job of chunk) {
      const assignment = waiting.get(job.id)
      waiting.delete(job.id)
      // Of a job that was given to him he is paid as agreed there, and only once.
      if (assignment) describeGiven(assignment, job)
      // Depends on the assignment being there, not on its passing the filter: if it lies outside
      // the period, the report doesn't step in for it.
      const report = assignment ? undefined : describeReport(job, sources)
      const { importedAt } = job.originatedBySub ?? {}
      if (report && isCounted(importedAt, report.currency, job.region)) reported.push(report)
    }
  }
  // Runs after the stream has ended, as only then is it certain that no job will come. This work
  // still earns and is paid, but has no margin.
  for (const row of waiting.values()) describeGiven(row, undefined)
  // Puts the work back into the order of the assignments, whatever order the jobs came in. That
  // order decides which piece names a subcontractor and who leads among equals. Filtered ones are
  // missing from the map and fall out through the empty list.
  const inOrder = [...sources.assignments.values()].flatMap(({ id }) => given.get(id) ?? [])
  return sumUp([...inOrder, ...reported])
}

function sumUp(work: readonly Work[]): SubcontractorAnalytics {
  const subs = new Map<string, ReturnType<typeof beginSub>>()
  const statuses = new Map<string, number>()
  for (const one of work) {
    // The first piece of work with a key gives the row its company name.
    const sub = subs.get(one.key) ?? beginSub(one)
    subs.set(one.key, sub)
    addWork(sub, one)
    statuses.set(one.paymentStatus, (statuses.get(one.paymentStatus) ?? 0) + 1)
  }
  // The list of delays is swapped for its mean: 10 and 4 days give 7, and an empty list gives
  // undefined instead of dividing by 0.
  return {
    perSub: [...subs.values()]
      .sort((a, b) => b.jobsAssigned - a.jobsAssigned)
      .map(({ delays, ...sub }) => ({
        ...sub,
        avgPaymentDelayDays: delays.length > 0 ? sum(delays) / delays.length : undefined,
      })),
    paymentStatusBreakdown: [...statuses].map(([status, count]) => ({ status, count })),
  }
}

const beginSub = ({ key, companyName }: Work) => ({
  key,
  companyName: companyName || '—',
  jobsAssigned: 0,
  jobsCompleted: 0,
  jobsOpen: 0,
  earnedByCurrency: new Map<string, number>(),
  paidByCurrency: new Map<string, number>(),
  openByCurrency: new Map<string, number>(),
  marginByCurrency: new Map<string, number>(),
  delays: [] as number[],
  lastJobDate: undefined as string | undefined,
  hasCorrectedPayout: undefined as true | undefined,
})

function addWork(sub: ReturnType<typeof beginSub>, work: Work) {
  const { currency, earned, paid, margin, day, delay } = work
  sub.jobsAssigned += 1
  if (work.isDone) sub.jobsCompleted += 1
  // Cancelled work still counts as assigned, but nobody waits for its payment.
  if (work.isOpen && !work.isCancelled) sub.jobsOpen += 1
  if (work.isCorrected) sub.hasCorrectedPayout = true
  // Added even when 0, so a currency in which nothing was paid yet still shows up among the paid
  // sums.
  addAmount(sub.earnedByCurrency, currency, earned)
  addAmount(sub.paidByCurrency, currency, paid)
  // An overpaid job adds nothing, so it can't hide what is open on another: 450 paid on 400 earned
  // leaves the sum as it is.
  if (earned > paid && !work.isCancelled) addAmount(sub.openByCurrency, currency, earned - paid)
  if (margin !== undefined) addAmount(sub.marginByCurrency, currency, margin)
  // Text comparison of dates, where a missing day is skipped.
  if (day && day > (sub.lastJobDate ?? '')) sub.lastJobDate = day
  // A delay of 0 is a real value and must enter the average, hence the test against undefined.
  if (delay !== undefined) sub.delays.push(delay)
}
