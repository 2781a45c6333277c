/*
 * Describes the kind of value for the fields of an insurance case, with its steps and the snapshot
 * of the split nested inside, and builds one fitting function from it. The snapshot's amounts are
 * taken as they were stored; nothing is calculated anew or checked against the other amounts.
 */
import type { InsuranceWorkflow, SplitSnapshot } from '../types/insuranceWorkflow'
import type { RecordStamps } from '../types/stamp'
import { anyRecord, each, flag, listOf, number, record, text } from './shape'

/**
 * A new field of the type needs a kind here as well: the cast at the end satisfies the compiler
 * even when a stored value was never fitted.
 */
const insuranceCase = record<InsuranceWorkflow>({
  ...each(
    text,
    'id createdAt updatedAt lastEditedByDeviceId estimateId region deductibleMode',
    'workshopAbsorptionType customerDocumentPolicy vatMode officeId rentalBilling rentalAgreementId',
    'insuranceInvoiceId customerInvoiceId sentToInsuranceAt insuranceInvoiceSentAt',
    'kopieRapportSentAt kopieRechnungSentAt customerInvoiceSentAt',
  ),
  ...each(number, 'version workshopAbsorptionValue removedDiscount'),
  ...each(flag, 'kopieRapport kopieRechnung includeDeckblatt'),
  steps: record<NonNullable<InsuranceWorkflow['steps']>>(
    each(flag, 'insuranceCaseConfirmed assignmentReady sentToInsurance splitInvoiceCreated'),
  ),
  insuranceSentAttachments: listOf(text),
  splitSnapshot: record<SplitSnapshot>({
    ...each(
      number,
      'netRepairAmount selbstbehalt vatRate vatAmount insuranceAmount customerAmount',
      'effectiveCustomerAmount workshopAbsorptionAmount rentalGrossTotal rentalNetTotal',
      'rentalVatAmount rentalVatRate rentalOnInsuranceHalf rentalOnCustomerHalf',
    ),
    ...each(text, 'rentalAgreementId rentalNumber rentalBilledTo'),
    parkSurchargeOverride: flag,
  }),
  stamps: anyRecord<RecordStamps>(),
})

/** Insurance cases come from other devices, backups and older releases. */
export const fitInsuranceCaseShape = (value: object) => insuranceCase(value) as InsuranceWorkflow
