import { useEffect, useState } from 'react'
import {
  readSplitCars,
  type SplitCars,
  type SplitFacts,
} from '../../../invoicing/split/readSplitFacts'
import type { SplitOrder } from '../../../invoicing/split/splitOrder'
import { getRentalShare } from '../../../records/insurance/splitChoices'
import {
  defaultRentalPayer,
  type RentalPayer,
  type RentalProbeState,
} from '../../../records/insurance/splitRules'
import { hasReplacementCarSurcharge } from '../../../records/rentals/billRental'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { relinkRecords } from '../../../storage/repository/relinkRecords'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { showToast } from '../../../ui/toasts'
import { errorText } from '../../../utils/errorText'
import { confirmSplitCar } from './confirmSplitCar'

type Probe = { state: RentalProbeState; cars?: SplitCars; jobId?: string }

export const listPairIds = ({ billing }: Pick<SplitFacts, 'billing'>) =>
  [billing.insuranceInvoice, billing.customerInvoice].flatMap((invoice) => invoice?.id ?? [])

/** Looks through the replacement cars of the job again whenever something about it was stored. */
function useRentalProbe(facts: SplitFacts) {
  const [probe, setProbe] = useState<Probe>({ state: 'pending' })
  useEffect(() => {
    let isOvertaken = false
    const tell = (next: Probe) => !isOvertaken && setProbe({ ...next, jobId: facts.job.id })
    readSplitCars(facts.job, facts.price, listPairIds(facts)).then(
      (cars) => tell({ state: 'ready', cars }),
      (failure) => {
        console.warn('[insurance] the replacement cars were not read', failure)
        tell({ state: 'error' })
      },
    )
    return () => {
      isOvertaken = true
    }
  }, [facts])
  return probe.jobId === facts.job.id ? probe : { state: 'pending' as const }
}

/** A bill that stands is named by the agreement of its car; copies of other devices can lose that. */
function useLinkRepair({ insuranceCase, billing }: SplitFacts, cars: SplitCars | undefined) {
  const billedId = insuranceCase?.splitSnapshot?.rentalAgreementId
  const billed = cars?.candidates.find(({ rental }) => rental.id === billedId)?.rental
  const lostId = billing.state === 'billed' && billed && !billed.invoiceId ? billed.id : undefined
  useEffect(() => {
    if (!lostId) return
    relinkRecords([lostId], () => false).catch((failure) =>
      console.warn('[insurance] the agreement was not linked again', failure),
    )
  }, [lostId])
}

type Choice = { jobId: string; payer?: RentalPayer; rentalId?: string }

/** The replacement car of an insurance case: which one is billed with it, and who pays it. */
export function useSplitCar(facts: SplitFacts) {
  const { job, insuranceCase, billing } = facts
  const { state: probe, cars } = useRentalProbe(facts)
  useLinkRepair(facts, cars)
  const [choice, setChoice] = useState<Choice>({ jobId: job.id })
  const chosen = choice.jobId === job.id ? choice : { jobId: job.id }

  const eligible = (cars?.candidates ?? []).flatMap((one) => (one.eligible ? [one.rental] : []))
  const findEligible = (id: string | undefined) => eligible.find((rental) => rental.id === id)
  const rental: RentalAgreementRecord | undefined =
    findEligible(chosen.rentalId) ?? findEligible(insuranceCase?.rentalAgreementId) ?? eligible[0]
  const usualPayer = defaultRentalPayer({
    persisted: insuranceCase?.rentalBilling,
    hasEligiblePick: rental !== undefined,
    parkSurchargePresent: hasReplacementCarSurcharge(job),
    pickPaymentMethod: rental?.paymentMethod,
  })
  const payer: RentalPayer = rental ? (chosen.payer ?? usualPayer) : 'none'

  const choose = (change: Omit<Choice, 'jobId'>) => {
    const next = { ...chosen, ...change }
    setChoice(next)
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
    const remembered = insuranceCase?.rentalBilling ?? 'none'
    // Nobody could look whether the car that was chosen before can still be billed.
    if (probe !== 'ready' && remembered !== 'none') {
      throw new Error(currentTexts().insuranceRentalIneligibleAbort)
    }
    if (payer === 'none' || !rental) return undefined
    return confirmSplitCar(facts, { agreementId: rental.id, billedTo: payer })
  }

  const isOpen = billing.state === 'open'
  return {
    probe,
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
