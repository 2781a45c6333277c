import { getDefaultStatus } from '../../engine/documentTypes'
import { computeTechnicianSplit } from '../../engine/technicians/technicianSplit'
import { customerFullName } from '../../records/contacts/customerNames'
import { resolveSubJobRegion } from '../../records/jobs/jobRegion'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'
import { getCurrencyOverride } from '../pricing/currencyOverride'
import type { JobTotals } from '../pricing/jobTotals'
import type { PricingContext } from '../pricing/pricingContext'

type Stored = EstimateRecord | undefined

export type JobToSave = {
  id: string
  payload: JobPayload
  totals: JobTotals
  pricing: PricingContext
  /** Deductible of the insurance case. */
  selbstbehalt: number | undefined
  /** An estimate has become a work report, or the other way round. */
  isTypeChanged: boolean
}

/**
 * The record as it is written. It is laid over the stored one, so that all that other parts of the
 * application keep on a job stays.
 */
export function composeRecord(stored: Stored, save: JobToSave): EstimateRecord {
  const { id, payload, totals, selbstbehalt } = save
  const { vehicle, documentType } = payload
  const isHail = payload.jobType !== 'PARKSCHADEN'
  return patchFields<EstimateRecord>(stored ?? { id }, {
    id,
    kvaNr: payload.auftragsNr ?? '',
    reportNumber: payload.reportNumber ?? '',
    status: (!save.isTypeChanged && stored?.status) || getDefaultStatus(documentType),
    ...(stored?.documentType && { documentType }),
    rego: vehicle?.licensePlate ?? '',
    insurance: vehicle?.insurance ?? '',
    totalCHF: totals.total ?? stored?.totalCHF ?? 0,
    ...customerFields(save),
    region: getRegion(stored, save),
    estimatePayload: payload,
    currencyOverride: getCurrencyOverride(
      payload,
      save.pricing.settings,
      isForPrincipal(stored, payload),
    ),
    selbstbehalt,
    technicianShareDerived: isHail
      ? computeTechnicianSplit(payload, totals.calc, totals.austrian)
      : undefined,
    subJobOrigin: getSubJobOrigin(stored, payload),
  })
}

/** A report that came back from an own subcontractor is no work for a principal. */
function getSubJobOrigin(stored: Stored, { subJobOrigin }: JobPayload) {
  if (stored?.subJobOrigin) return stored.subJobOrigin
  return stored?.originatedBySub ? undefined : (subJobOrigin ?? undefined)
}

function customerFields({ payload, pricing }: JobToSave): Partial<EstimateRecord> {
  const { customer, unlistedCustomer: stored } = pricing
  const { deliveryAddress, billingAddress, discountPercent = 0 } = customer ?? {}
  const name = customer?.company || customerFullName(customer) || customer?.name
  const city = deliveryAddress?.city || billingAddress?.city
  const snapshot = stored
    ? stored.customerSnapshot
    : customer && patchFields(customer, { discountPercent, times: undefined })
  return {
    // Older jobs carry a name that was typed, without a customer.
    customerName: stored?.customerName || name || payload.privateCustomer?.name || '',
    city: stored?.city || city || '',
    customerSnapshot: snapshot ?? null,
  }
}

/** Those of an own job stand in its settings already: it stays in the region that it was made in. */
const getRegion = (stored: Stored, { payload, pricing }: JobToSave) =>
  resolveSubJobRegion({
    existingRecord: stored,
    payloadSubJobOrigin: payload.subJobOrigin,
    effectiveRegion: pricing.settings.region,
    deviceRegion: pricing.ownSettings.region,
  })

const isForPrincipal = (stored: Stored, { documentType }: JobPayload) =>
  documentType === 'sub_arbeitsrapport' || isAuftraggeberBilledJob(stored)
