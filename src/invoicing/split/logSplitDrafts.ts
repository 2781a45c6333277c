/*
 * Writes one history entry for each bill of a split that was stored but got no number. The
 * insurer's entry carries the choices, the VAT and the car, while the customer's has only the
 * common facts, so those details are not told twice. It depends on the insurer's bill being the
 * first of the halves.
 */
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { logHistory } from '../../jobs/writeChange'
import type { TextTable } from '../../locales/types'
import type { Halves } from '../invoiceHalves'
import { writeGross } from '../issuing/logIssue'
import type { SplitBill } from './splitLines'
import type { SplitOrder } from './splitOrder'

/** An issue tells of its invoices itself; these have no numbers yet. */
export function logSplitDrafts(
  { choices, car: chosen }: SplitOrder,
  { job, insurer, split, car }: SplitBill,
  halves: Halves,
) {
  // Decides the event name and the wording: a bill without a partner is told as a plain insurance
  // invoice.
  const hasPair = halves.length > 1
  halves.forEach((half, index) => {
    const isInsurance = index === 0
    // Takes the texts as an argument, since the entry is written with the table that logHistory
    // hands over.
    const writeKind = (t: TextTable) => {
      const payer = isInsurance ? t.auditInsurance : t.auditCustomer
      const kind = hasPair ? t.auditSplitInvoice : t.auditInsuranceInvoice
      return `${kind} (${t.draftBadge}, ${payer})`
    }
    // The partner sits at 1 - index: 0 finds 1 and 1 finds 0, and a single bill gets null. Amounts
    // of 0 are left out of the insurer's entry rather than written as zero.
    logHistory(STORED_INVOICES, half.id, (t) => ({
      eventCategory: 'document',
      eventName: hasPair ? 'splitinvoice.draft_created' : 'insuranceinvoice.draft_created',
      severity: 'audit',
      summary: `${writeKind(t)} ${t.auditCreated} — ${writeGross(half)}`,
      metadata: {
        pairInvoiceId: halves[1 - index]?.id ?? null,
        amount: half.totals?.gross,
        jobId: job.id,
        selbstbehalt: split.deductible,
        ...(isInsurance && {
          insuranceRecipient: insurer.name,
          deductibleMode: choices.deductibleMode,
          vatMode: choices.vatMode,
          ...(split.workshopAbsorptionAmount > 0 && {
            workshopAbsorptionAmount: split.workshopAbsorptionAmount,
          }),
          ...(split.repairVatAmount > 0 && { repairVatAmount: split.repairVatAmount }),
          ...(car && {
            rentalAgreementId: car.rental.id,
            rentalNumber: car.rental.rentalNumber,
            rentalBilledTo: car.billedTo,
            rentalGrossTotal: split.rentalIncludedTotal,
            rentalOnInsuranceHalf: split.rentalIncludedInInsurance,
            rentalOnCustomerHalf: split.rentalIncludedInCustomer,
            parkSurchargeOverride: chosen?.parkSurchargeOverride,
          }),
        }),
      },
    }))
  })
}
