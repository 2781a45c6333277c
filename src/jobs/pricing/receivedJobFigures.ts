/*
 * Prices a received job along the same path as the subcontractor's amount and flattens the result
 * into one set of figures, in the currency of the job.
 */
import { round2 } from '../../engine/money'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import { getJobFigures } from './jobFigures'
import { priceSubJob, type SubPricing } from './subAmountOfJob'

/** What a received job costs its customer. Nothing where it can't be priced. */
export function computeJobFigures(job: EstimateRecord, context: SubPricing) {
  try {
    const figures = getJobFigures(priceSubJob(job, context).totals)
    const { before, after, discountPercent, vatPercent: vatRate } = figures
    // Taken as a difference of nets and rounded to drop binary residue: 200 before and 180 after
    // give 20.
    const discount = round2(before.net - after.net)
    const currency = getJobCurrencyFormat(job)
    return { subtotal: before.net, discount, discountPercent, ...after, vatRate, currency }
  } catch (failure) {
    console.warn('[subcontracting] a received job could not be priced', failure)
    return undefined
  }
}
