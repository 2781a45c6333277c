import type { Maybe, RoundFn } from './types'
import { numberOrZero } from './values'

/** The replacement car that is billed with a repair. */
export type RentalShare = {
  billedTo: 'insurance' | 'customer'
  grossTotal: number
  netTotal: number
  vatRate?: number | undefined
}

export type InsuranceSplitInput = {
  /** Of the repair, VAT included. The insurer knows nothing of a discount. */
  grossTotal: number
  /** As the report names it; else it is taken out of the gross. */
  netTotal?: Maybe<number>
  selbstbehalt?: Maybe<number>
  /** Who bears the deductible: the customer, both, or the workshop. */
  deductibleMode?: Maybe<string>
  workshopAbsorptionType?: Maybe<string>
  workshopAbsorptionValue?: Maybe<number>
  /** A company that reclaims VAT pays it itself; anybody else's insurer pays it. */
  vatMode?: Maybe<string>
  /** Percentage, 0 where no VAT is charged. */
  vatRate: number
  /** To the coins in which both are billed. */
  roundFn: RoundFn
  rental?: Maybe<RentalShare>
}

export type InsuranceSplitResult = ReturnType<typeof computeInsuranceSplit>

/** What the workshop gives away of the deductible, never more than all of it. */
function absorb(deductible: number, input: InsuranceSplitInput) {
  const { deductibleMode, workshopAbsorptionType: type, roundFn } = input
  if (deductibleMode === 'full_absorb') return deductible
  const value = Math.max(0, numberOrZero(input.workshopAbsorptionValue))
  if (deductibleMode !== 'partial_absorb') return 0
  const share = type === 'percent' ? (deductible * Math.min(value, 100)) / 100 : value
  return roundFn(Math.min(share, deductible))
}

/** A company's insurer pays the car without VAT, which is left to the customer. */
function splitRental({ rental, roundFn }: InsuranceSplitInput, isCompany: boolean) {
  if (!rental) {
    return { total: 0, insurance: 0, customer: 0, vatOfInsurance: 0, vatOfCustomer: 0 }
  }
  const total = roundFn(rental.grossTotal)
  const vat = roundFn(total - roundFn(rental.netTotal))
  if (rental.billedTo === 'customer') {
    return { total, insurance: 0, customer: total, vatOfInsurance: 0, vatOfCustomer: vat }
  }
  return isCompany
    ? {
        total,
        insurance: roundFn(total - vat),
        customer: vat,
        vatOfInsurance: 0,
        vatOfCustomer: vat,
      }
    : { total, insurance: total, customer: 0, vatOfInsurance: vat, vatOfCustomer: 0 }
}

/**
 * Who pays how much of a repair: insurer, customer and workshop together make the whole, to the coin.
 * The insurer's part is not above 0 when the deductible leaves him nothing; then nobody can be billed.
 */
export function computeInsuranceSplit(input: InsuranceSplitInput) {
  const { vatRate, roundFn: round } = input
  const isCompany = input.vatMode === 'company_full_deduction'
  const repairGrossTotal = round(input.grossTotal)
  const repairNetTotal = isCompany
    ? round(input.netTotal ?? repairGrossTotal / (1 + vatRate / 100))
    : repairGrossTotal
  const repairVatAmount = round(repairGrossTotal - repairNetTotal)
  const deductible = round(Math.max(0, numberOrZero(input.selbstbehalt)))
  const workshopAbsorptionAmount = absorb(deductible, input)
  const sbForCustomer = round(deductible - workshopAbsorptionAmount)
  const insuranceRepairAmount = round(repairNetTotal - deductible)
  const customerRepairAmount = round(sbForCustomer + repairVatAmount)
  const rental = splitRental(input, isCompany)
  const insuranceAmount = round(insuranceRepairAmount + rental.insurance)
  const effectiveCustomerAmount = round(customerRepairAmount + rental.customer)
  return {
    repairGrossTotal,
    repairVatRate: vatRate,
    /** What the insurer is billed for before the deductible: with VAT, unless the customer reclaims it. */
    repairNetTotal,
    repairVatAmount,
    deductible,
    insuranceRepairAmount,
    sbForCustomer,
    customerRepairAmount,
    insuranceAmount,
    effectiveCustomerAmount,
    workshopAbsorptionAmount,
    needsCustomerInvoice: effectiveCustomerAmount > 0,
    rentalIncludedInInsurance: rental.insurance,
    rentalIncludedInCustomer: rental.customer,
    rentalVatOnInsuranceHalf: rental.vatOfInsurance,
    rentalVatOnCustomerHalf: rental.vatOfCustomer,
    rentalIncludedTotal: rental.total,
    controlTotal: round(insuranceAmount + effectiveCustomerAmount),
    shouldAbortRentalBilling: Boolean(input.rental) && insuranceRepairAmount <= 0,
  }
}
