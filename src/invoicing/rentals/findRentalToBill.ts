import {
  hasReplacementCarSurcharge,
  isInvoiceBilledRental,
  isRentalFeatureOn,
  isUnbilledInvoiceRental,
} from '../../records/rentals/billRental'
import { classifyRentalsForAutoBill } from '../../records/rentals/classifyRentals'
import type { RentalReason } from '../../records/rentals/rentalBilling'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readRentalBilling } from '../../storage/repository/rentalBills'
import { useSettings } from '../../storage/stores/settings'

/** There is nothing to ask for. */
const SILENT: readonly SkipReason[] = ['cancelled', 'kostenlos', 'zero_amount']

export type SkipReason = RentalReason | 'park_surcharge' | 'batch'

export type SkippedRental = { rental: RentalAgreementRecord; reason: SkipReason }

/** What a document does with the replacement cars of its jobs. */
export type RentalBilling = {
  /** The one that it bills. */
  rental?: RentalAgreementRecord
  /** They stay to be billed on their own. */
  skipped: readonly SkippedRental[]
  /** Others could have been billed with it too. */
  extraCount: number
}

const NO_RENTALS: RentalBilling = { skipped: [], extraCount: 0 }

/** How the document is taxed, without the car. */
type Bill = Pick<InvoiceRecord, 'currency' | 'totals' | 'vatExemptionType'>

const isExempt = ({ vatExemptionType }: Bill) =>
  vatExemptionType === 'reverse_charge' || vatExemptionType === 'out_of_scope_export'

/** As everything is stored by now. */
async function classify(
  rentals: readonly RentalAgreementRecord[],
  bill: Bill,
): Promise<RentalBilling> {
  const { pick, extraEligibleCount, openEndedIntent, droppedIneligible } =
    classifyRentalsForAutoBill(rentals, {
      splitCurrency: bill.currency ?? '',
      effectiveSplitVatRate: bill.totals?.vatRate ?? 0,
      jobVatExempt: isExempt(bill),
      pairInvoiceIds: [],
      ...(await readRentalBilling(rentals)),
    })
  const open = openEndedIntent.map((rental) => ({ rental, reason: 'open_ended' as const }))
  return {
    ...(pick && { rental: pick }),
    extraCount: extraEligibleCount,
    skipped: [...open, ...droppedIneligible],
  }
}

/** For an invoice and for a receipt alike. */
export async function findRentalToBill(job: EstimateRecord, bill: Bill): Promise<RentalBilling> {
  if (!isRentalFeatureOn(useSettings.getState())) return NO_RENTALS
  const rentals = (await estimateRepo.listRentalsForRapport(job.id)).filter(isInvoiceBilledRental)
  if (rentals.length === 0) return NO_RENTALS
  const { rental, extraCount, skipped } = await classify(rentals, bill)
  const told = skipped.filter(({ reason }) => !SILENT.includes(reason))
  if (!rental) return { extraCount, skipped: told }
  if (!hasReplacementCarSurcharge(job)) return { rental, extraCount, skipped: told }
  return { extraCount, skipped: [{ rental, reason: 'park_surcharge' }, ...told] }
}

/** An invoice in place of a cancelled one bills the same car, if any. */
async function inheritRental(
  { rentalAgreementId: id }: InvoiceRecord,
  jobs: readonly EstimateRecord[],
  bill: Bill,
): Promise<RentalBilling> {
  const rental = id ? await estimateRepo.getRental(id) : undefined
  const isOfJob = jobs.some((job) => job.id === rental?.rapportId)
  return rental && isOfJob ? classify([rental], bill) : NO_RENTALS
}

/** Of one for several jobs nobody could tell to whom a car belongs. */
async function listWaitingRentals(jobs: readonly EstimateRecord[]): Promise<RentalBilling> {
  if (!isRentalFeatureOn(useSettings.getState())) return NO_RENTALS
  const rentals = await Promise.all(jobs.map(({ id }) => estimateRepo.listRentalsForRapport(id)))
  const waiting = rentals.flat().filter(isUnbilledInvoiceRental)
  return { extraCount: 0, skipped: waiting.map((rental) => ({ rental, reason: 'batch' })) }
}

export async function findRentalOfInvoice(
  jobs: readonly EstimateRecord[],
  draft: Bill,
  replaced: InvoiceRecord | undefined,
): Promise<RentalBilling> {
  if (replaced) return inheritRental(replaced, jobs, draft)
  const [job, ...others] = jobs
  return job && others.length === 0 ? findRentalToBill(job, draft) : listWaitingRentals(jobs)
}
