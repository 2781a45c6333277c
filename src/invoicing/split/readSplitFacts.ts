import { type InsurerPrice, priceForInsurer } from '../../jobs/insurance/priceForInsurer'
import { readCaseBilling } from '../../jobs/insurance/readCaseBilling'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { isJobVatExempt } from '../../records/jobs/jobMoney'
import { isRentalFeatureOn } from '../../records/rentals/billRental'
import { pickRentalForSplitInvoice } from '../../records/rentals/pickRental'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readRentalBilling } from '../../storage/repository/rentalBills'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'

/** A job and its insurance case as they are stored by now. */
export async function readSplitFacts(jobId: string) {
  const [job, { insuranceCase, billing }] = await Promise.all([
    estimateRepo.get(jobId),
    readCaseBilling(jobId),
  ])
  if (!job) throw new Error(currentTexts().jobTransferBlockNotFound)
  return {
    job,
    insuranceCase,
    /** Of the case alone; the job may be billed otherwise. */
    billing,
    price: priceForInsurer(job, getBillingContext()),
  }
}

export type SplitFacts = Awaited<ReturnType<typeof readSplitFacts>>

/** The replacement cars of a job: which can be billed with its split, and why the others can't. */
export async function readSplitCars(
  job: EstimateRecord,
  { currency, vatRate }: Pick<InsurerPrice, 'currency' | 'vatRate'>,
  pairInvoiceIds: readonly string[],
) {
  const isOn = isRentalFeatureOn(useSettings.getState())
  const rentals = isOn ? await estimateRepo.listRentalsForRapport(job.id) : []
  const scan = rentals.length > 0 ? await readRentalBilling(rentals) : undefined
  return pickRentalForSplitInvoice(rentals, {
    splitCurrency: currency,
    effectiveSplitVatRate: vatRate,
    jobVatExempt: isJobVatExempt(job),
    pairInvoiceIds,
    ...scan,
  })
}

export type SplitCars = Awaited<ReturnType<typeof readSplitCars>>
