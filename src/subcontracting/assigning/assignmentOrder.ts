/*
 * Turns an order into the delegation that is stored for a job. The payment terms are priced
 * against the job, checked for obstacles, given the currency of the job and then joined with a
 * snapshot of the subcontractor, his rights and the starting statuses. The same check serves the
 * editor before saving, the creation of a delegation and a later change of terms, so an amount
 * refused in one place is refused in the others. Nothing is stored here; a refusal is thrown with
 * the text for the user.
 */
import { computeSubCalcInput, getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import { calculateSubAmount, percentageBaseAmount } from '../../records/subPayment/subAmount'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { PaymentModel, SubCalcInput, SubPermissions } from '../../records/types/paymentModel'
import type { PartyId } from '../../records/types/stamp'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { generateUUID } from '../../utils/uuid'
import { SUB_FACTS } from '../papers/subFacts'
import { findObstacle } from './checkAssignable'

/** What is agreed with a subcontractor about one job. */
export type AssignmentTermsForm = {
  /**
   * Its currency may be missing or differ from that of the job; agreeTerms overwrites it.
   */
  paymentModel: PaymentModel
  /** For reports on parking damage that he adds to a hail job. */
  parkPaymentModel?: PaymentModel | undefined
  paymentTermsDays: number
  permissions?: SubPermissions | undefined
}

export type AssignmentOrder = AssignmentTermsForm &
  Pick<SubAssignment, 'notes' | 'appointmentDate' | 'appointmentTime'> & { subId: PartyId }

/**
 * The facts copied into the delegation. The row can still name him after he was changed or deleted
 * in the master list.
 */
const SNAPSHOT = ['companyName', ...SUB_FACTS, 'bankName', 'iban', 'swift'] as const

/** What the terms give for a job. Throws what speaks against giving it away for that. */
export function agreeAmount(
  estimatePayload: JobPayload,
  input: SubCalcInput,
  { paymentModel, parkPaymentModel }: AssignmentTermsForm,
  currency: string,
) {
  // The job decides which of the two models counts, so a form with separate terms for parking
  // damage is priced by the one that fits.
  const model = pickPaymentModel({ estimatePayload }, paymentModel, parkPaymentModel)
  const { amount } = calculateSubAmount(model, input, currency)
  // The amount is held against the value of the job. With a value of 500, an amount of 500 passes
  // and 600 is refused; with a value of 0 there is no upper limit, but the amount must still be
  // above 0.
  const obstacle = findObstacle(estimatePayload, amount, percentageBaseAmount(input))
  if (obstacle) throw new Error(currentTexts()[obstacle])
  return amount
}

/** The terms as they are stored, with the amount that both workshops reach by them. */
export function agreeTerms(job: EstimateRecord, terms: AssignmentTermsForm) {
  const currency = getJobCurrency(job)
  const { paymentModel, parkPaymentModel, paymentTermsDays } = terms
  // Worked out from the record passed in, not from the editor, so unsaved entries do not count.
  const input = computeSubCalcInput(job, getSubPricing())
  // The currency stands after the spread and wins over the one in the form: terms entered in CHF
  // for a job in EUR are stored as EUR. The figure itself is not converted.
  return {
    paymentModel: { ...paymentModel, currency },
    ...(parkPaymentModel && { parkPaymentModel: { ...parkPaymentModel, currency } }),
    paymentTermsDays,
    agreedAmount: agreeAmount(job.estimatePayload ?? {}, input, terms, currency),
    currency,
  }
}

/** Only who works with the application can be given rights in it. */
export const permissionsFor = (
  sub: SubcontractorRecord | undefined,
  permissions: SubPermissions | undefined,
) => (partnerHasApp(sub) ? { permissions: { ...sub?.permissions, ...permissions } } : {})

export function buildDelegation(
  job: EstimateRecord,
  sub: SubcontractorRecord,
  order: AssignmentOrder,
): SubAssignment {
  const { notes, appointmentDate, appointmentTime } = order
  // Facts, notes and appointment parts that are empty are left out instead of being stored as
  // blanks; notes of spaces count as empty. If the terms are refused, agreeTerms throws and no row
  // comes about.
  return {
    id: generateUUID(),
    estimateId: job.id,
    subcontractorId: order.subId,
    subcontractorSnapshot: Object.fromEntries(
      SNAPSHOT.flatMap((name) => (sub[name] ? [[name, sub[name]]] : [])),
    ),
    ...agreeTerms(job, order),
    ...permissionsFor(sub, order.permissions),
    workStatus: 'Zugewiesen',
    paymentStatus: 'Offen',
    isExternallyBilled: false,
    assignedAt: new Date().toISOString(),
    ...(notes?.trim() && { notes: notes.trim() }),
    ...(appointmentDate && { appointmentDate }),
    ...(appointmentTime && { appointmentTime }),
    region: useSettings.getState().region || 'CH',
  }
}
