import { groupBy } from '../../engine/groupBy'
import { round2 } from '../../engine/money'
import { getVonSubDue } from '../../jobs/pricing/vonSubAmount'
import {
  getDueAmount,
  getOpenAmount,
  getPaidAmount,
  isPaymentBegun,
  isSubAssignmentPaid,
} from '../../records/subWork/subPayments'
import { isReportPaid } from '../../records/subWork/subState'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { findAuthor } from '../subReports/findAuthor'

/** By currency: francs and euros make no sum. */
export type Sums = ReadonlyMap<string, number>

/** One job of a subcontractor: given to him, or reported by himself. */
export type SubWork = Pick<SubAssignment, 'workStatus' | 'paymentStatus'> & {
  jobId: string
  /** Missing on a device that has not got it yet. */
  job: EstimateRecord | undefined
  isExternallyBilled: boolean
  currency: string
  /** What he gets for it in all; `owed` is what he still waits for. */
  amount: number
  owed: number
  paid: number
}

export type SubSummary = {
  key: string
  companyName: string
  inWork: number
  done: number
  externallyBilled: number
  owed: Sums
  paid: Sums
  work: readonly SubWork[]
}

type Sources = {
  assignments: Iterable<SubAssignment>
  statements: ReadonlyMap<string, SubBillingStatement>
  subcontractors: readonly SubcontractorRecord[]
  jobs: readonly EstimateRecord[]
}

type Found = { key: string; companyName: string | undefined; work: SubWork }

const isDone = ({ workStatus }: Pick<SubWork, 'workStatus'>) => workStatus === 'Erledigt'

/** Only money still speaks for a job that was put away. */
const isCounted = (row: SubAssignment, job: EstimateRecord | undefined) =>
  !job?.isArchived || isDone(row) || isPaymentBegun(row)

function describeGiven(
  row: SubAssignment,
  job: EstimateRecord | undefined,
  { statements, subcontractors }: Sources,
): Found {
  const { estimateId: jobId = '', subcontractorId, subBillingStatementId = '', currency } = row
  const statement = statements.get(subBillingStatementId)
  const key = String(subcontractorId)
  const sub = subcontractors.find(({ id }) => String(id) === key)
  const amount = getDueAmount(row, statement)
  const isExternallyBilled = row.isExternallyBilled === true
  return {
    key,
    companyName: sub?.companyName || row.subcontractorSnapshot?.companyName,
    work: {
      ...{ jobId, job, amount, isExternallyBilled },
      workStatus: row.workStatus,
      paymentStatus: row.paymentStatus,
      currency: currency || 'CHF',
      owed: isDone(row) && !isExternallyBilled ? getOpenAmount(row, statement) : 0,
      paid: isExternallyBilled ? 0 : isSubAssignmentPaid(row) ? amount : (getPaidAmount(row) ?? 0),
    },
  }
}

/** Whoever writes a report himself has done the work. */
function describeReport(job: EstimateRecord, { subcontractors }: Sources): Found | undefined {
  const { originatedBySub: origin } = job
  if (!origin?.assignmentTerms) return undefined
  const sub = findAuthor(origin, subcontractors)
  const { amount, open: owed, currencyCode: currency } = getVonSubDue(job, job.region)
  const unpaid = origin.paidAt ? 'Teilbezahlt' : 'Offen'
  return {
    key: sub ? String(sub.id) : `by name ${origin.subCompany}`,
    companyName: sub?.companyName || origin.subCompany,
    work: {
      ...{ jobId: job.id, job, amount, currency, owed },
      isExternallyBilled: false,
      workStatus: 'Erledigt',
      paymentStatus: isReportPaid(origin) ? 'Bezahlt' : unpaid,
      paid: round2(amount - owed),
    },
  }
}

export function addUp(work: readonly SubWork[], field: 'owed' | 'paid'): Sums {
  const sums = new Map<string, number>()
  for (const { [field]: money, currency } of work) {
    if (money !== 0) sums.set(currency, round2((sums.get(currency) ?? 0) + money))
  }
  return sums
}

/** What each subcontractor has in work, is owed and was paid, in the order in which they are met. */
export function summarizeSubWork(sources: Sources): SubSummary[] {
  const jobs = new Map(sources.jobs.map((job) => [job.id, job]))
  const assignments = [...sources.assignments]
  const given = assignments.flatMap((row) => {
    const job = jobs.get(row.estimateId ?? '')
    return isCounted(row, job) ? describeGiven(row, job, sources) : []
  })
  // Of a job that was given to him he is paid as agreed there, and only once.
  const givenIds = new Set(assignments.map(({ estimateId }) => estimateId))
  const reported = sources.jobs.flatMap((job) =>
    givenIds.has(job.id) ? [] : (describeReport(job, sources) ?? []),
  )
  return [...groupBy([...given, ...reported], ({ key }) => key)].map(([key, found]) => {
    const work = found.map((one) => one.work)
    const done = work.filter(isDone).length
    return {
      ...{ key, work, done },
      companyName: found[0]?.companyName || '–',
      inWork: work.length - done,
      externallyBilled: work.filter((one) => one.isExternallyBilled).length,
      owed: addUp(work, 'owed'),
      paid: addUp(work, 'paid'),
    }
  })
}
