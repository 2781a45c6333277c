import { type InsurerPrice, priceForInsurer } from '../../jobs/insurance/priceForInsurer'
import { readCaseBilling } from '../../jobs/insurance/readCaseBilling'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { isJobVatExempt } from '../../records/jobs/jobMoney'
import { priceAsBilled } from '../../records/rentals/billedPrice'
import { isRentalFeatureOn } from '../../records/rentals/billRental'
import { pickRentalForSplitInvoice, type RentalCandidate } from '../../records/rentals/pickRental'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readLinkedBills, readRentalBilling } from '../../storage/repository/rentalBills'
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

/** Then it costs what that bill asks, however long the car was away. */
const isBilledElsewhere = ({ reason }: RentalCandidate) =>
  reason === 'already_invoiced' || reason === 'billed_by_receipt'

/** The replacement cars of a job: which can be billed with its split, and why the others can't. */
export async function readSplitCars(
  job: EstimateRecord,
  { currency, vatRate }: Pick<InsurerPrice, 'currency' | 'vatRate'>,
  pairInvoiceIds: readonly string[],
) {
  const isOn = isRentalFeatureOn(useSettings.getState())
  const rentals = isOn ? await estimateRepo.listRentalsForRapport(job.id) : []
  const scan = rentals.length > 0 ? await readRentalBilling(rentals) : undefined
  const cars = pickRentalForSplitInvoice(rentals, {
    splitCurrency: currency,
    effectiveSplitVatRate: vatRate,
    jobVatExempt: isJobVatExempt(job),
    pairInvoiceIds,
    ...scan,
  })
  const agreed = new Map(rentals.map((rental) => [rental.id, rental]))
  const candidates = await Promise.all(
    cars.candidates.map(async (car) => {
      const billed = isBilledElsewhere(car) ? agreed.get(car.rental.id) : undefined
      if (!billed) return car
      return { ...car, rental: priceAsBilled(billed, await readLinkedBills(billed)) }
    }),
  )
  return { ...cars, candidates }
}

export type SplitCars = Awaited<ReturnType<typeof readSplitCars>>
