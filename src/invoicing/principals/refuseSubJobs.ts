/*
 * Stops a bill before it is built: after the checks of `refuseJobs`, a job without a principal or
 * a mix of currencies throws a translated error.
 */
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { refuseJobs } from '../fromJobs/refuseJobs'

/** Throws why jobs can't share a bill to their principal. */
export async function refuseSubJobs(jobs: readonly EstimateRecord[]) {
  const t = currentTexts()
  await refuseJobs(jobs)
  if (jobs.some(({ subJobOrigin }) => !subJobOrigin)) throw new Error(t.subNotASubRapport)
  // CHF beside EUR makes a set of two and is refused.
  const currencies = new Set(jobs.map((job) => getTermsCurrency(job.subJobOrigin)))
  if (currencies.size > 1) throw new Error(t.subBatchMixedCurrency)
}
