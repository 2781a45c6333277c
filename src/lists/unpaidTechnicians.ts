import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'
import { groupBy } from '../engine/groupBy'
import { getDefaultCurrencyCode } from '../engine/regions/regions'
import { normalizeTechnicianName } from '../engine/technicians/technicians'
import { ownEntry } from '../engine/values'
import { useSubAssignments } from '../jobs/subWork/subAssignmentList'
import { personFullName } from '../records/contacts/personFullName'
import { getJobCurrency } from '../records/jobs/jobCurrency'
import { withoutSubDelegatedJobs } from '../records/statistics/countedJobs'
import { isFinishedWork } from '../records/statistics/paidWork'
import { addAmount } from '../records/statistics/sums'
import {
  listTechniciansOf,
  readTechnicianPart,
  type TechnicianPart,
} from '../records/statistics/technicianPart'
import {
  computeTechnicianPayout,
  findPayoutSettings,
  type TechnicianKind,
} from '../records/statistics/technicianPayout'
import type { EstimateRecord } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'

type Jobs = readonly EstimateRecord[]

type Owed = { name: string; currency: string; amount: number }

const marksOf = (job: EstimateRecord, kind: TechnicianKind) =>
  kind === 'pdr' ? job.technicianPaid : job.demontageTechnicianPaid

function listOwed(
  job: EstimateRecord,
  kind: TechnicianKind,
  isPaidByMarks: (key: string) => boolean,
  settings: AppSettings,
): Owed[] {
  const ownName = personFullName(settings)
  const names = listTechniciansOf(job, kind, ownName)
  const currency = kind === 'pdr' ? getJobCurrency(job) : getDefaultCurrencyCode(settings.region)
  return names.flatMap((name, index) => {
    const key = normalizeTechnicianName(name)
    const terms = findPayoutSettings(settings, kind, name)
    if (!terms || key === normalizeTechnicianName(ownName) || !isPaidByMarks(key)) return []
    const { paid, paidBefore, ...part } = readTechnicianPart(job, kind, names, index)
    const payoutOf = (one: TechnicianPart) => computeTechnicianPayout(one, kind, terms) ?? 0
    const amount = paid ? 0 : payoutOf(part) - (paidBefore ? payoutOf(paidBefore) : 0)
    return amount > 0 ? { name, currency, amount } : []
  })
}

/**
 * Who still gets money for these jobs, and how much. Only those whom the business has ticked as paid
 * before, as `all` of its jobs tell: others it pays elsewhere.
 */
export function nameUnpaidTechnicians(jobs: Jobs, all: Jobs, settings: AppSettings): string[] {
  const { liveAssignments, cancelledAssignmentIds } = useSubAssignments.getState()
  const finished = jobs.filter(isFinishedWork)
  const ownWork = withoutSubDelegatedJobs(finished, liveAssignments, cancelledAssignmentIds)
  const owedFor = (some: Jobs, kind: TechnicianKind) => {
    const isPaidByMarks = (key: string) => all.some((job) => ownEntry(marksOf(job, kind), key))
    return some.flatMap((job) => listOwed(job, kind, isPaidByMarks, settings))
  }
  const owed = [...owedFor(ownWork, 'pdr'), ...owedFor(finished, 'rr')]
  return [...groupBy(owed, ({ name }) => normalizeTechnicianName(name)).values()].map((ofOne) => {
    const sums = new Map<string, number>()
    for (const { currency, amount } of ofOne) addAmount(sums, currency, amount)
    const amounts = [...sums].map(([code, sum]) => formatMoney(sum, getCurrencyFormat(code)))
    return [ofOne[0]?.name, amounts.join(' + ')].join(' · ')
  })
}
