/*
 * Decides what is shown and allowed around a split between insurer and customer. The preview takes
 * its figures from the frozen snapshot once there is one, and from the live calculation until
 * then. The replacement car gets its payer from what is stored or agreed, and creation is held
 * back while an answer about the car is still pending.
 */
import type { InsuranceSplitResult } from '../../engine/insuranceSplit'
import type { RoundFn } from '../../engine/types'
import { readKnown } from '../../utils/readKnown'
import type { InsuranceWorkflow, SplitSnapshot } from '../types/insuranceWorkflow'
import type { RentalAgreementRecord } from '../types/rental'

export type RentalPayer = NonNullable<InsuranceWorkflow['rentalBilling']>

/** The amounts that stand beside each other: as they were billed, else as they would be. */
export function buildSplitPreview(preview: {
  /** Only while the split exists. */
  snap4: SplitSnapshot | undefined
  customerInvoiceId: string | undefined
  splitMath: InsuranceSplitResult
  roundFn: RoundFn
  pickedRentalNumber?: string | undefined
}) {
  const { snap4, customerInvoiceId, splitMath, roundFn, pickedRentalNumber } = preview
  if (!snap4) {
    // A rental total of 0 gives no car line at all, rather than one with amount 0.
    const { rentalIncludedTotal: amount } = splitMath
    return {
      insuranceAmount: splitMath.insuranceAmount,
      effectiveCustomerAmount: splitMath.effectiveCustomerAmount,
      computedAbsorption: splitMath.workshopAbsorptionAmount,
      controlTotal: splitMath.controlTotal,
      needsCustomerInvoice: splitMath.needsCustomerInvoice,
      previewRental: amount > 0 ? { nummer: pickedRentalNumber ?? '', amount } : null,
    }
  }
  const { insuranceAmount = 0, rentalGrossTotal } = snap4
  // Snapshots without the effective amount fall back to the customer amount, as readBilledAmounts
  // does too.
  const effectiveCustomerAmount = snap4.effectiveCustomerAmount ?? snap4.customerAmount ?? 0
  // The control total is added up again from the two frozen amounts, for example 800 + 231 = 1031.
  // Whether the customer gets an invoice follows from the stored id here, not from the
  // calculation.
  return {
    insuranceAmount,
    effectiveCustomerAmount,
    computedAbsorption: snap4.workshopAbsorptionAmount ?? 0,
    controlTotal: roundFn(insuranceAmount + effectiveCustomerAmount),
    needsCustomerInvoice: Boolean(customerInvoiceId),
    previewRental:
      rentalGrossTotal === undefined
        ? null
        : { nummer: snap4.rentalNumber ?? '', amount: rentalGrossTotal },
  }
}

/** Whether the replacement cars of the job were looked through. */
export type RentalProbeState = 'pending' | 'ready' | 'error'

/**
 * Any one condition is enough to block. A failed probe lets the split go ahead without a car, but
 * a chosen payer needs a picked car even when the rental feature is off.
 */
export const isSplitCreateDisabled = (split: {
  splitCreating: boolean
  insuranceRepairAmount: number
  rentalFeatureEnabled: boolean
  rentalProbe: RentalProbeState
  rentalPayerChosen: boolean
  hasPickedRental: boolean
}) =>
  split.splitCreating ||
  split.insuranceRepairAmount <= 0 ||
  (split.rentalFeatureEnabled && split.rentalProbe === 'pending') ||
  (split.rentalPayerChosen && !split.hasPickedRental)

/**
 * Payment methods not listed here, such as cash, bill nobody through the split.
 */
const AGREED_PAYERS: { readonly [method: string]: RentalPayer | undefined } = {
  invoice_insurance: 'insurance',
  invoice_renter: 'customer',
}

/** Who is offered as the payer of the replacement car. */
export function defaultRentalPayer(rental: {
  /** As the case remembers it. */
  persisted: RentalPayer | undefined
  hasEligiblePick: boolean
  parkSurchargePresent: boolean
  pickPaymentMethod: RentalAgreementRecord['paymentMethod']
}): RentalPayer {
  // This comes first, so that even a stored payer gives way when there is no car left to bill.
  if (!rental.hasEligiblePick) return 'none'
  // A stored 'none' is a choice as well and ends the search here; only a missing or unknown value
  // goes on to the defaults.
  const chosen = readKnown(['insurance', 'customer', 'none'], rental.persisted)
  if (chosen) return chosen
  if (rental.parkSurchargePresent) return 'none'
  return AGREED_PAYERS[rental.pickPaymentMethod ?? ''] ?? 'none'
}
