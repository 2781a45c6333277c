import { customerFullName } from '../../data/contacts/customerNames'
import { resolveSubJobRegion } from '../../data/jobs/jobRegion'
import type { EstimateRecord, JobPayload } from '../../data/records/estimate'
import { isAuftraggeberBilledJob } from '../../data/subWork/subJobs'
import { CURRENCY_FORMAT_CHF, CURRENCY_FORMAT_EUR } from '../../engine/currencies'
import { getDefaultStatus } from '../../engine/documentTypes'
import { getDispatchModel } from '../../engine/profiles'
import { usesChfForSwissHail } from '../../engine/rates'
import { computeTechnicianSplit } from '../../engine/technicians/technicianSplit'
import type { CurrencyFormat } from '../../engine/types'
import { patchFields } from '../../utils/patchFields'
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
    currencyOverride: getCurrencyOverride(stored, save),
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

function customerFields({ payload, pricing: { customer } }: JobToSave): Partial<EstimateRecord> {
  if (!customer) {
    // Older jobs carry a name that was typed, without a customer.
    return { customerName: payload.privateCustomer?.name ?? '', city: '', customerSnapshot: null }
  }
  const { deliveryAddress, billingAddress, discountPercent = 0 } = customer
  return {
    customerName: customer.company || customerFullName(customer) || customer.name || '',
    city: deliveryAddress?.city || billingAddress?.city || '',
    customerSnapshot: { ...customer, discountPercent },
  }
}

const getRegion = (stored: Stored, { payload, pricing }: JobToSave) =>
  resolveSubJobRegion({
    existingRecord: stored,
    payloadSubJobOrigin: payload.subJobOrigin,
    effectiveRegion: pricing.settings.region,
    deviceRegion: pricing.ownSettings.region,
  })

/** Only where the job's currency is not that of its region; a principal's job is in his. */
function getCurrencyOverride(
  stored: Stored,
  { payload, pricing }: JobToSave,
): CurrencyFormat | undefined {
  const { documentType, jobType, parkCurrencyCode, profileId } = payload
  if (documentType === 'sub_arbeitsrapport' || isAuftraggeberBilledJob(stored)) return undefined
  if (jobType === 'PARKSCHADEN') {
    return parkCurrencyCode === 'EUR' ? { ...CURRENCY_FORMAT_EUR } : undefined
  }
  if (getDispatchModel(profileId) === 'bvat') return { ...CURRENCY_FORMAT_EUR }
  return usesChfForSwissHail(profileId, pricing.settings) ? { ...CURRENCY_FORMAT_CHF } : undefined
}
