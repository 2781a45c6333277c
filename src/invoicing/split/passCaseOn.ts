/*
 * Moves an insurance case to another split of the same job when the bills it names are going. For
 * an insurer's half among those bills, passCaseOn looks for another one that is numbered and not
 * cancelled, and checks that the case does name a bill that goes. It stores nothing: the caller
 * gets row changes to apply. The figures of the case are read back from the bills that stay, since
 * their split may have been chosen quite differently.
 */
import { round2 } from '../../engine/money'
import { isInsuranceHalfInvoice, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import type { InsuranceWorkflow, SplitSnapshot } from '../../records/types/insuranceWorkflow'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { RowChange } from '../../storage/repository/billingRows'
import { estimateRepo } from '../../storage/repository/estimateRepo'

const grossOf = (invoice: InvoiceRecord | undefined) => invoice?.totals?.gross ?? 0

/** What a case would have kept of a split, as its bills tell it. */
function readSnapshot(insurance: InvoiceRecord, customer: InvoiceRecord | undefined) {
  const { grossTotal = 0, deductibleAmount = 0 } = insurance.customerSnapshot ?? {}
  // Either half may carry the car. The first one with a price for it is taken, so a car that
  // stands on both counts once.
  const car = [insurance, customer].find((half) => half?.customerSnapshot?.rentalGrossTotal)
  const { rentalNumber, rentalBilledTo, rentalGrossTotal = 0 } = car?.customerSnapshot ?? {}
  const [insuranceAmount, customerAmount] = [grossOf(insurance), grossOf(customer)]
  // What neither bill asks for: a repair of 1500 with bills of 1200 and 0 leaves 300. Rounding
  // keeps float noise from counting as an amount above 0.
  const givenAway = round2(grossTotal + rentalGrossTotal - insuranceAmount - customerAmount)
  const snapshot: SplitSnapshot = {
    netRepairAmount: grossTotal,
    selbstbehalt: deductibleAmount,
    insuranceAmount,
    customerAmount,
    effectiveCustomerAmount: customerAmount,
    ...(givenAway > 0 && { workshopAbsorptionAmount: givenAway }),
    ...(car?.rentalAgreementId && {
      rentalAgreementId: car.rentalAgreementId,
      rentalGrossTotal,
      ...(rentalNumber && { rentalNumber }),
      ...(rentalBilledTo && { rentalBilledTo }),
    }),
  }
  return snapshot
}

/**
 * Two devices may have split one job. When the bills that its case names go, it goes on with the others:
 * else nobody could mail them from there, nor see that the job is billed.
 */
export async function passCaseOn(
  going: readonly InvoiceRecord[],
  others: readonly InvoiceRecord[],
): Promise<RowChange<InsuranceWorkflow>[]> {
  const ids = going.map(({ id }) => id)
  const changes = going
    .filter(isInsuranceHalfInvoice)
    .map(async ({ jobIds: [jobId = ''] = [] }) => {
      const insurance = others.find(
        (other) =>
          isInsuranceHalfInvoice(other) &&
          other.invoiceNumber &&
          other.jobIds?.includes(jobId) &&
          !isInvoiceCancelled(other),
      )
      // The case is read just when a substitute exists. Without one, or when the case names a bill
      // that stays, nothing changes.
      const named = insurance && (await estimateRepo.readInsuranceCase(jobId))?.insuranceInvoiceId
      if (!named || !ids.includes(named)) return []
      const customer = others.find(({ id }) => id === insurance.splitPairInvoiceId)
      // The old customerInvoiceId is dropped first: the split that stays may have no bill for the
      // customer, and the id would go on pointing to the one that goes.
      const change = ({ customerInvoiceId, ...row }: InsuranceWorkflow): InsuranceWorkflow => ({
        ...row,
        insuranceInvoiceId: insurance.id,
        ...(customer && { customerInvoiceId: customer.id }),
        splitSnapshot: readSnapshot(insurance, customer),
      })
      return [{ id: jobId, change }]
    })
  return (await Promise.all(changes)).flat()
}
