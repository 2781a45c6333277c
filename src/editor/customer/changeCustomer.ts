import { isEuCountry, isSwissOrEmpty, normalizeCountry } from '../../engine/regions/countries'
import { getCustomerHourlyRate } from '../../engine/regions/regionDefaults'
import { isVatExempt } from '../../engine/taxTreatment'
import type { Maybe } from '../../engine/types'
import { positiveRate } from '../../engine/values'
import { getSelectedCustomer, getStoredTerms, getUnlistedCustomer } from '../../jobs/jobCustomer'
import { getJobSettings } from '../../jobs/jobSettings'
import { followCustomer } from '../../jobs/ownReports/followCustomer'
import { getSubFlags } from '../../jobs/subFlags'
import { isOwnReport } from '../../records/subWork/subJobs'
import type { CustomerRecord } from '../../records/types/customer'
import type { JobPayload } from '../../records/types/estimate'
import type { PartyId } from '../../records/types/stamp'
import { changeEstimate, changeOpenJob, recallJob, useOpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'
import { followWork } from '../parking/parkSurcharges'

type Customer = Maybe<CustomerRecord>

export function onSelectCustomer(id: PartyId) {
  const customer = useMasterLists.getState().customers.find((one) => one.id === id)
  if (customer) changeCustomer(customer, { customerId: id, privateCustomer: null })
}

/** All that a change of the customer can touch. */
const CUSTOMER_FIELDS = [
  'customerId',
  'customerSnapshot',
  'privateCustomer',
  'discountUsed',
  'hourlyRateUsed',
  'demontageRateUsed',
  'mwstRateUsed',
  'vorbereitungBelongsToCustomer',
  'preparationManual',
  'preparationAWOverride',
  'parkDiscountPercent',
  'parkAnsatz',
  'parkCurrencyCode',
  'parkSurcharges',
] as const satisfies readonly (keyof JobPayload)[]

type CustomerPatch = Pick<JobPayload, (typeof CUSTOMER_FIELDS)[number]>

/** The answer brings him back with all his terms: one who is in no address book can't be chosen again. */
export function removeCustomer() {
  const { session, currentEstimate, openRecord } = useOpenJob.getState()
  const before = pickFields(currentEstimate, CUSTOMER_FIELDS)
  // The record may name a customer without an id: only entries that differ from it remove him.
  const customerId = openRecord?.estimatePayload?.customerId === null ? undefined : null
  changeCustomer(null, {
    customerId,
    privateCustomer: null,
    // Whoever writes the report himself can have chosen the wrong one of his principal's customers.
    ...(isOwnReport(currentEstimate) && { customerSnapshot: null }),
  })
  return () => {
    const job = recallJob(session)
    if (!job) return
    const restored = patchFields(job.currentEstimate, before)
    changeOpenJob(job.session, { currentEstimate: followCustomer(job, restored) })
  }
}

function changeCustomer(next: Customer, patch: CustomerPatch) {
  const open = useOpenJob.getState()
  const before =
    getSelectedCustomer(open, useMasterLists.getState().customers) ??
    getStoredTerms(getUnlistedCustomer(open), getJobSettings().region)
  const getTerms = open.currentEstimate.jobType === 'PARKSCHADEN' ? parkTermsPatch : termsPatch
  changeEstimate((job) => {
    const changed = patchFields(job, {
      ...patch,
      ...getTerms(job, before, next),
      ...vatPatch(job, before, next),
      ...preparationOwnerPatch(job, next),
    })
    return followWork(open, followCustomer(open, changed))
  })
}

/**
 * The next save pins the rates of the new customer. What the one before brought along goes with
 * him; what was typed for this job stays.
 */
function termsPatch(job: JobPayload, before: Customer, next: Customer): CustomerPatch {
  const { jobType, documentType, profileId } = job
  const patch: CustomerPatch = {}
  const discountUsed = next?.standardrabatt ?? undefined
  if (discountUsed !== undefined || isFrom(before?.standardrabatt, job.discountUsed))
    patch.discountUsed = discountUsed
  if (jobType !== 'HAGEL' || documentType === 'sub_arbeitsrapport') return patch

  const hourlyRate = getCustomerHourlyRate(before, profileId)
  if (getCustomerHourlyRate(next, profileId) || isFrom(hourlyRate, job.hourlyRateUsed))
    patch.hourlyRateUsed = undefined
  const demontageRate = positiveRate(before?.demontageAnsatz)
  if (positiveRate(next?.demontageAnsatz) || isFrom(demontageRate, job.demontageRateUsed))
    patch.demontageRateUsed = undefined
  return patch
}

/** The same for parking damage, which has a discount, a rate and a currency of its own. */
function parkTermsPatch(job: JobPayload, before: Customer, next: Customer): CustomerPatch {
  const patch: CustomerPatch = getParkCurrency(next)
  const discount = next?.parkschadenRabattProzent ?? undefined
  const { parkDiscountPercent, parkAnsatz } = job
  if (discount !== undefined || isFrom(before?.parkschadenRabattProzent, parkDiscountPercent))
    patch.parkDiscountPercent = discount ?? 0
  const ansatz = positiveRate(before?.parkschadenAnsatz)
  if (positiveRate(next?.parkschadenAnsatz) || isFrom(ansatz, parkAnsatz)) patch.parkAnsatz = 0
  return patch
}

/** A principal's terms name it; a Swiss workshop bills customers in the Union in euros. */
function getParkCurrency(customer: Customer): CustomerPatch {
  const job = useOpenJob.getState()
  if (getSubFlags(job).isSubDevice) {
    const origin = job.currentEstimate.subJobOrigin ?? job.openRecord?.subJobOrigin
    const currency = origin?.assignmentTerms?.currency
    return currency ? { parkCurrencyCode: currency } : {}
  }
  const country = normalizeCountry(customer?.country)
  if ((getJobSettings().region ?? 'CH') !== 'CH') return {}
  if (isEuCountry(country)) return { parkCurrencyCode: 'EUR' }
  return isSwissOrEmpty(country) ? { parkCurrencyCode: 'CHF' } : {}
}

const isFrom = (own: Maybe<number>, used: unknown) => own != null && own === used

/** A job saved for a customer without VAT keeps the rate 0; with another one it must be taxed. */
function vatPatch(job: JobPayload, before: Customer, next: Customer): CustomerPatch {
  const isTaxedNow = isExemptSale(before) && !isExemptSale(next)
  return job.mwstRateUsed === 0 && isTaxedNow ? { mwstRateUsed: undefined } : {}
}

function isExemptSale(customer: Customer) {
  const { region, mwstPflichtig } = getJobSettings()
  return isVatExempt({
    sellerRegion: region,
    sellerIsMwstPflichtig: mwstPflichtig !== false,
    customerCountry: normalizeCountry(customer?.country),
    customerVatId: customer?.kundeUstIdNr,
  })
}

/** Whether the customer prepares the cars himself; a stored job keeps what was agreed. */
function preparationOwnerPatch(job: JobPayload, customer: Customer): CustomerPatch {
  const isStored = useOpenJob.getState().currentEstimateId !== null
  if (job.jobType !== 'HAGEL' || isStored) return {}
  const vorbereitungBelongsToCustomer = customer?.hagelVorbereitungBelongsToCustomer === true
  const isSame = vorbereitungBelongsToCustomer === (job.vorbereitungBelongsToCustomer === true)
  if (isSame) return { vorbereitungBelongsToCustomer }
  return {
    vorbereitungBelongsToCustomer,
    preparationManual: undefined,
    preparationAWOverride: undefined,
  }
}
