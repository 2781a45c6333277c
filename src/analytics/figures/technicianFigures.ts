/*
 * Splits paid work among the technicians who did it and adds up jobs, dents, revenue and payout
 * for each. Every job that passes the filter is divided into shares, and each share is booked on
 * the technician's entry, found by his name without regard to case. Payout terms are fetched when
 * an entry begins and kept on it for the later shares. They serve the reckoning only and are taken
 * off before the result is returned.
 */
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { filterPaidWork } from '../../records/statistics/paidWork'
import type { StatsFilter } from '../../records/statistics/statsFilter'
import type { StatsSources } from '../../records/statistics/statsSources'
import { addAmount, type Sums } from '../../records/statistics/sums'
import {
  computeTechnicianPayout,
  type PayoutSettings,
} from '../../records/statistics/technicianPayout'
import { dentTechniciansOf, splitTechnicianWork } from '../../records/statistics/technicianWork'
import { countDents } from './workFigures'

export type TechnicianStats = {
  /** In the spelling met first. */
  name: string
  jobCount: number
  /** Dents, by his shares. */
  totalAW: number
  revenueByCurrency: Sums
  /** Missing where nobody knows his percentage. */
  payoutByCurrency: Sums | undefined
}

/** Who worked on most jobs comes first. */
export async function computeTechnicianStats(
  filter: StatsFilter,
  { estimateChunks }: Pick<StatsSources, 'estimateChunks'>,
  ownName: string,
  findPayout: (name: string) => PayoutSettings | undefined = () => undefined,
): Promise<TechnicianStats[]> {
  const byKey = new Map<string, ReturnType<typeof beginTechnician>>()
  for await (const chunk of estimateChunks) {
    for (const job of filterPaidWork(chunk, filter)) {
      const currency = getJobCurrency(job)
      const dents = countDents(job)
      for (const { name, share, value } of splitTechnicianWork(
        job,
        dentTechniciansOf(job, ownName),
      )) {
        const key = name.toLowerCase()
        // Terms are looked up with the spelling met first; once an entry exists, its own terms are
        // used.
        const technician = byKey.get(key) ?? beginTechnician(name, findPayout(name))
        byKey.set(key, technician)
        technician.jobCount += 1
        // The dents belong to the whole job, so they are scaled: 40 dents at a share of 0.5 add
        // 20.
        technician.totalAW += dents * share
        addAmount(technician.revenueByCurrency, currency, value)
        const { terms } = technician
        // Revenue is booked by now, so a technician without known terms loses only the payout.
        if (!terms) continue
        const payout = computeTechnicianPayout({ value, payoutBaseHours: 0 }, 'pdr', terms)
        // A payout that can't be worked out adds 0, which still makes the currency appear.
        addAmount(technician.payoutByCurrency, currency, payout ?? 0)
      }
    }
  }
  // Without terms the payout becomes undefined instead of an empty map, so unknown can be told
  // from nothing earned.
  return [...byKey.values()]
    .sort((a, b) => b.jobCount - a.jobCount)
    .map(({ terms, payoutByCurrency, ...technician }) => ({
      ...technician,
      payoutByCurrency: terms && payoutByCurrency,
    }))
}

/**
 * Both maps start empty for everyone; the one for the payout stays so where terms are missing.
 */
const beginTechnician = (name: string, terms: PayoutSettings | undefined) => ({
  name,
  terms,
  jobCount: 0,
  totalAW: 0,
  revenueByCurrency: new Map<string, number>(),
  payoutByCurrency: new Map<string, number>(),
})
