import { getRoundFnForCurrency } from '../../engine/money'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { numberOrZero, positiveRate, readNumber } from '../../engine/values'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { isJobVatExempt, resolveJobVatRate } from '../../records/jobs/jobMoney'
import type { EstimateRecord } from '../../records/types/estimate'
import { getJobFigures } from '../pricing/jobFigures'
import { type BillingContext, priceStoredJob } from '../pricing/priceStoredJob'

/** A repair as the insurer's report prints it: he knows nothing of the customer's discount. */
export function priceForInsurer(job: EstimateRecord, context: BillingContext) {
  const { userSettings } = context
  const totals = priceStoredJob(
    job,
    { ...job.estimatePayload, discountUsed: 0, parkDiscountPercent: 0 },
    context,
  )
  const { total, pins } = totals
  const currency = getJobCurrency(job)
  const roundFn = getRoundFnForCurrency(currency, userSettings.region)
  const usualRate = positiveRate(userSettings.vatRate) ?? getDefaultVatRate(userSettings.region)
  const storedRate = resolveJobVatRate(job, userSettings.mwstPflichtig === false ? 0 : usualRate)
  const pricedRate = total === undefined ? undefined : readNumber(pins.mwstRateUsed)
  const vatRate = isJobVatExempt(job) ? 0 : (pricedRate ?? storedRate)
  /** A job that this release can't price stays at its stored total. */
  const grossTotal = roundFn(total ?? numberOrZero(job.totalCHF))
  // Taken out of the gross, it can be two cents beside that of the report: some tariffs round their VAT.
  const isAsReported = total !== undefined && pricedRate === vatRate
  const net = isAsReported ? getJobFigures(totals).after.net : grossTotal / (1 + vatRate / 100)
  const netTotal = roundFn(net)
  return {
    grossTotal,
    netTotal,
    vatAmount: roundFn(grossTotal - netTotal),
    vatRate,
    currency,
    roundFn,
  }
}

export type InsurerPrice = ReturnType<typeof priceForInsurer>
