/*
 * Holds which replacement car goes with an insurance case and who pays it, for the dialog of that
 * case. A choice shows at once from local state and is written to the stored case in the
 * background; without a choice the stored case decides, then the defaults. Just before the split,
 * `confirmCar` hands the current car and payer to `confirmSplitCar`. Beside that, an agreement
 * that lost the link to its bill is linked again.
 */
import { useEffect, useState } from 'react'
import type { SplitCars, SplitFacts } from '../../../invoicing/split/readSplitFacts'
import type { SplitOrder } from '../../../invoicing/split/splitOrder'
import { getRentalShare } from '../../../records/insurance/splitChoices'
import { defaultRentalPayer, type RentalPayer } from '../../../records/insurance/splitRules'
import { hasReplacementCarSurcharge } from '../../../records/rentals/billRental'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { relinkRecords } from '../../../storage/repository/relinkRecords'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { showToast } from '../../../ui/toasts'
import { errorText } from '../../../utils/errorText'
import type { CaseFacts } from '../caseFacts'
import { confirmSplitCar } from './confirmSplitCar'

/** A bill that stands is named by the agreement of its car; copies of other devices can lose that. */
function useLinkRepair({ insuranceCase, billing }: SplitFacts, cars: SplitCars | undefined) {
  const billedId = insuranceCase?.splitSnapshot?.rentalAgreementId
  const billed = cars?.candidates.find(({ rental }) => rental.id === billedId)?.rental
  // Only an id comes out of this, not the record, so new facts about the same agreement don't
  // start the repair again.
  const lostId = billing.state === 'billed' && billed && !billed.invoiceId ? billed.id : undefined
  useEffect(() => {
    if (!lostId) return
    // A failure is only logged: the case can be shown without the link.
    relinkRecords([lostId], () => false).catch((failure) =>
      console.warn('[insurance] the agreement was not linked again', failure),
    )
  }, [lostId])
}

type Choice = { jobId: string; payer?: RentalPayer; rentalId?: string }

/** The replacement car of an insurance case: which one is billed with it, and who pays it. */
export function useSplitCar(facts: CaseFacts) {
  const { job, insuranceCase, billing, cars } = facts
  useLinkRepair(facts, cars)
  const [choice, setChoice] = useState<Choice>({ jobId: job.id })
  // A choice belongs to the job it was made for. When the hook goes on with another job, the old
  // one is ignored without an effect to reset it.
  const chosen = choice.jobId === job.id ? choice : { jobId: job.id }

  const eligible = (cars?.candidates ?? []).flatMap((one) => (one.eligible ? [one.rental] : []))
  const findEligible = (id: string | undefined) => eligible.find((rental) => rental.id === id)
  // The user's choice comes first, then the stored agreement, then the first eligible one. An id
  // that is no longer eligible falls through to the next.
  const rental: RentalAgreementRecord | undefined =
    findEligible(chosen.rentalId) ?? findEligible(insuranceCase?.rentalAgreementId) ?? eligible[0]
  const usualPayer = defaultRentalPayer({
    persisted: insuranceCase?.rentalBilling,
    hasEligiblePick: rental !== undefined,
    parkSurchargePresent: hasReplacementCarSurcharge(job),
    pickPaymentMethod: rental?.paymentMethod,
  })
  // Without a car nobody pays, even if a payer was chosen before.
  const payer: RentalPayer = rental ? (chosen.payer ?? usualPayer) : 'none'

  const choose = (change: Omit<Choice, 'jobId'>) => {
    // Built on `chosen`, not on `choice`, so nothing of another job gets into this one.
    const next = { ...chosen, ...change }
    setChoice(next)
    // The agreement on screen is stored even when only the payer changes. Otherwise a later one
    // could slip in under a payer that was chosen for this car.
    const rentalAgreementId = next.rentalId ?? rental?.id
    estimateRepo
      .changeInsuranceCase(job.id, (stored) => ({
        ...stored,
        ...(next.payer && { rentalBilling: next.payer }),
        ...(rentalAgreementId && { rentalAgreementId }),
      }))
      .catch((failure) => showToast({ text: errorText(failure), tone: 'error' }))
  }

  /** Right before the split: throws why the car can't be billed, "refused" when the user gave up. */
  async function confirmCar(): Promise<SplitOrder['car'] | 'refused'> {
    // The stored payer is asked because without cars `payer` is "none" anyway, and the split would
    // silently leave the car out.
    const remembered = insuranceCase?.rentalBilling ?? 'none'
    // Nobody could look whether the car that was chosen before can still be billed.
    if (!cars && remembered !== 'none') {
      throw new Error(currentTexts().insuranceRentalIneligibleAbort)
    }
    // Undefined means that the split goes ahead without a car, unlike "refused".
    if (payer === 'none' || !rental) return undefined
    return confirmSplitCar(facts, { agreementId: rental.id, billedTo: payer })
  }

  const isOpen = billing.state === 'open'
  return {
    cars,
    eligible,
    payer,
    rental,
    /** For `computeInsuranceSplit`; nothing once the case is billed. */
    share: isOpen ? getRentalShare(rental, payer) : undefined,
    choosePayer: (next: RentalPayer) => choose({ payer: next }),
    chooseRental: (rentalId: string) => choose({ rentalId }),
    confirmCar,
  }
}

export type SplitCar = ReturnType<typeof useSplitCar>
