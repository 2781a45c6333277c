/*
 * Puts together what a customer approves: who he is, which car, the total and the sentence he
 * agrees to. The label of the amount is worked out apart from that and isn't part of the snapshot.
 */
import { nameVat } from '../../engine/regions/regionTexts'
import type { TextTable } from '../../locales/types'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { isJobVatExempt } from '../../records/jobs/jobMoney'
import type { ApprovalSnapshot } from '../../records/types/customerApproval'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { filledFields } from '../../utils/filledFields'
import { describeCustomer } from './describeCustomer'

/** Nobody signs for VAT that a business doesn't charge. */
export function labelApprovedAmount(
  job: EstimateRecord,
  { region, mwstPflichtig }: AppSettings,
  t: TextTable,
) {
  // The flag of the estimate goes before that of the settings. Just an explicit `false` means that
  // no VAT is due, so a flag missing in both places counts as liable.
  const isLiable = (job.estimatePayload?.mwstPflichtig ?? mwstPflichtig) !== false
  return isLiable && !isJobVatExempt(job)
    ? nameVat(t.customerApprovalAmountLabel, t, region)
    : t.customerApprovalAmountUntaxed
}

/** What the customer approves, as the job stands. */
export function describeApproval(job: EstimateRecord, t: TextTable): ApprovalSnapshot {
  // An empty report number or plate gives way to `kvaNr` or `rego`.
  const { vehicle = {} } = job.estimatePayload ?? {}
  const { make, model, year, color, chassisNr } = vehicle
  return {
    ...filledFields({
      reportNumber: job.reportNumber || job.kvaNr,
      ...describeCustomer(job),
      ...{ make, model, year, color, chassisNr },
      licensePlate: vehicle.licensePlate || job.rego,
    }),
    total: job.totalCHF ?? 0,
    currency: getJobCurrency(job),
    consentText: t.customerApprovalConsentText,
  }
}
