import { resolveCustomerAddress } from '../../data/contacts/customerAddress'
import { customerDisplayName } from '../../data/contacts/customerNames'
import { getJobCurrency } from '../../data/jobs/jobCurrency'
import type { ApprovalSnapshot } from '../../data/records/customerApproval'
import type { CustomerSnapshot, EstimateRecord } from '../../data/records/estimate'
import { normalizeCountry } from '../../engine/regions/countries'
import type { TextTable } from '../../locales/types'
import { filledFields } from '../../utils/filledFields'
import { joinNameParts } from '../../utils/joinTexts'

/** What the customer approves, as the job stands. */
export function describeApproval(job: EstimateRecord, t: TextTable): ApprovalSnapshot {
  const { vehicle = {}, privateCustomer } = job.estimatePayload ?? {}
  const customer: CustomerSnapshot = job.customerSnapshot ?? privateCustomer ?? {}
  const { street, postalCode, city } = resolveCustomerAddress(customer) ?? {}
  const { make, model, year, color, chassisNr } = vehicle
  return {
    ...filledFields({
      reportNumber: job.reportNumber || job.kvaNr,
      customerName: customerDisplayName(customer, false) || job.customerName,
      customerAddress:
        [street, joinNameParts(postalCode, city)].filter(Boolean).join('\n') || customer.address,
      customerCountry: normalizeCountry(customer.country),
      ...{ make, model, year, color, chassisNr },
      licensePlate: vehicle.licensePlate || job.rego,
    }),
    total: job.totalCHF ?? 0,
    currency: getJobCurrency(job),
    consentText: t.customerApprovalConsentText,
  }
}
