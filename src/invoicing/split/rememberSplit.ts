/*
 * Turns a finished split into a change of its insurance case. The order tells what was chosen, the
 * bill what came of it, and the invoices give the ids. The result is a function of the stored row,
 * so fields that the split knows nothing of survive from whatever is stored when it is applied.
 */
import type { InsuranceWorkflow } from '../../records/types/insuranceWorkflow'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { SplitBill } from './splitLines'
import type { SplitOrder } from './splitOrder'

/** What the case keeps of a split: how it was chosen, its bills and its figures. */
export function rememberSplit(
  { choices, officeId, car: chosen }: SplitOrder,
  { split, car, isCompany }: SplitBill,
  [insurance, customer]: readonly InvoiceRecord[],
  discount: number,
) {
  // The deductible is not copied from the choices; the snapshot takes the one that the split was
  // computed with. The absorption fields come back below for a partial absorption alone.
  const { selbstbehalt, workshopAbsorptionType, workshopAbsorptionValue, ...modes } = choices
  const isPartial = choices.deductibleMode === 'partial_absorb'
  const { effectiveCustomerAmount, workshopAbsorptionAmount } = split
  return (stored: InsuranceWorkflow): InsuranceWorkflow => {
    // These may have no successor in the new split, so they go before the new values are spread.
    // Else a case whose customer now pays nothing would still name the customer's bill of an
    // earlier split.
    const {
      officeId: _office,
      workshopAbsorptionType: _type,
      workshopAbsorptionValue: _value,
      customerInvoiceId: _customer,
      rentalAgreementId: _rental,
      ...kept
    } = stored
    // Later spreads win over the kept row. A removedDiscount of 7.5 from an earlier split stays
    // when this one removed none, as 0 is not written.
    return {
      ...kept,
      ...modes,
      ...(isPartial && { workshopAbsorptionType, workshopAbsorptionValue }),
      ...(officeId && { officeId }),
      ...(car && { rentalBilling: car.billedTo, rentalAgreementId: car.rental.id }),
      ...(insurance && { insuranceInvoiceId: insurance.id }),
      ...(customer && { customerInvoiceId: customer.id }),
      ...(discount > 0 && { removedDiscount: discount }),
      splitSnapshot: {
        netRepairAmount: split.repairGrossTotal,
        selbstbehalt: split.deductible,
        vatRate: isCompany ? split.repairVatRate : 0,
        vatAmount: split.repairVatAmount,
        insuranceAmount: split.insuranceAmount,
        customerAmount: effectiveCustomerAmount,
        effectiveCustomerAmount,
        ...(workshopAbsorptionAmount > 0 && { workshopAbsorptionAmount }),
        ...(car && {
          rentalAgreementId: car.rental.id,
          rentalNumber: car.rental.rentalNumber ?? '',
          rentalBilledTo: car.billedTo,
          rentalGrossTotal: split.rentalIncludedTotal,
          rentalNetTotal: car.rental.netTotal ?? 0,
          rentalVatAmount: car.rental.vatAmount ?? 0,
          rentalVatRate: car.rental.vatRate ?? 0,
          rentalOnInsuranceHalf: split.rentalIncludedInInsurance,
          rentalOnCustomerHalf: split.rentalIncludedInCustomer,
          ...(chosen?.parkSurchargeOverride && { parkSurchargeOverride: true }),
        }),
      },
    }
  }
}
