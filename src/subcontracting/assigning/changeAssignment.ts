/*
 * Changes the terms or the appointment of a delegation that exists. New terms are priced against
 * the stored job, so open entries are saved first, and the result is laid over the row as the
 * database has it. Terms are locked once the subcontractor was informed or a payment has begun;
 * the appointment is not bound by that lock.
 */
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { changeSubAssignment } from '../../jobs/subWork/changeSubAssignment'
import { isParkJob } from '../../records/subPayment/paymentModel'
import { isPaymentBegun } from '../../records/subWork/subPayments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { patchFields } from '../../utils/patchFields'
import { type AssignmentTermsForm, agreeTerms, permissionsFor } from './assignmentOrder'
import { findSubcontractor } from './subNumbers'

/**
 * What the subcontractor was told counts, and what he was paid. A work order that was only downloaded
 * tells him nothing.
 */
export const areTermsLocked = (row: SubAssignment) =>
  isPaymentBegun(row) || Boolean(row.jobExportSentAt || row.workOrderSentAt || row.rapportSentAt)

/** Where parking damage has terms of its own, these count, and these were changed. */
const layTerms = (
  row: SubAssignment,
  job: EstimateRecord,
  { paymentModel, ...terms }: ReturnType<typeof agreeTerms>,
): SubAssignment => ({
  ...row,
  ...terms,
  ...(isParkJob(job) && row.parkPaymentModel
    ? { parkPaymentModel: paymentModel }
    : { paymentModel }),
})

/** False when the job could not be saved. Throws what else speaks against the terms. */
export async function changeTerms(
  { id, estimateId = '' }: SubAssignment,
  form: AssignmentTermsForm,
): Promise<boolean> {
  // The price must include what still stands in the editor. If it can't be saved, the terms stay
  // as they were.
  if (!(await saveEntriesOf(estimateId))) return false
  const t = currentTexts()
  const job = await estimateRepo.get(estimateId)
  if (!job) throw new Error(t.estimateNotFound)
  // Throws on an amount of 0 or one above the job value, before the row is touched. Such terms get
  // this message even when the row is locked as well.
  const terms = agreeTerms(job, form)
  await changeSubAssignment(id, {
    right: 'always',
    // Asks the stored row, not the one the caller holds, which may date from before the work order
    // went out.
    check(row) {
      if (areTermsLocked(row)) throw new Error(t.subTermsLockedAfterSent)
    },
    // Later rights win: those of the subcontractor come first, then those of the row, then those
    // of the form. If he does not work with the application, no rights are added and the row keeps
    // what it had.
    change: (row) => ({
      ...layTerms(row, job, terms),
      ...permissionsFor(findSubcontractor(row.subcontractorId), {
        ...row.permissions,
        ...form.permissions,
      }),
    }),
    event(before, after) {
      const { paymentModel: model, agreedAmount, subcontractorSnapshot } = after
      const subName = subcontractorSnapshot?.companyName ?? ''
      return {
        eventName: 'sub_assignment.terms_edited',
        eventCategory: 'lifecycle',
        severity: 'info',
        summary: `${currentTexts().auditSubTermsEdited}: ${subName}`,
        metadata: {
          subName,
          fromType: before.paymentModel?.type,
          toType: model?.type,
          subGetsConsumables: model?.subGetsConsumables,
          consumablesSharePct: model?.consumablesSharePct,
          subGetsVorbereitung: model?.subGetsVorbereitung,
          agreedAmount,
        },
      }
    },
  })
  return true
}

/** Without a day there is no appointment. */
export const changeAppointment = (id: string, day: string | undefined, time: string | undefined) =>
  changeSubAssignment(id, {
    right: 'always',
    // An empty day clears both fields: with day '' and time '08:00' the two become undefined. A
    // day without a time is kept as it is.
    change: (row) =>
      patchFields(row, {
        appointmentDate: day || undefined,
        appointmentTime: (day && time) || undefined,
      }),
    event: () => undefined,
  })
