import type { TextTable } from '../../locales/types'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import type { ApprovalSnapshot } from '../../records/types/customerApproval'
import type { EstimateRecord } from '../../records/types/estimate'
import { filledFields } from '../../utils/filledFields'
import { describeCustomer } from './describeCustomer'

/** What the customer approves, as the job stands. */
export function describeApproval(job: EstimateRecord, t: TextTable): ApprovalSnapshot {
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
