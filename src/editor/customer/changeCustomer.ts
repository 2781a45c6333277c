import { changeEstimate, changeOpenJob, findJob, useOpenJob } from '../../app/state/openJob'
import type { CustomerRecord } from '../../data/records/customer'
import type { JobPayload } from '../../data/records/estimate'
import type { PartyId } from '../../data/records/stamp'
import { useMasterLists } from '../../data/state/masterLists'
import { normalizeCountry } from '../../engine/regions/countries'
import { getCustomerHourlyRate } from '../../engine/regions/regionDefaults'
import { isVatExempt } from '../../engine/taxTreatment'
import type { Maybe } from '../../engine/types'
import { positiveRate } from '../../engine/values'
import { getSelectedCustomer } from '../../jobs/jobCustomer'
import { getJobSettings } from '../../jobs/jobSettings'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'

type Customer = Maybe<CustomerRecord>

export function onSelectCustomer(id: PartyId) {
  const customer = useMasterLists.getState().customers.find((one) => one.id === id)
  if (customer) changeCustomer(customer, { customerId: id, privateCustomer: null })
}

/** All that a change of the customer can touch. */
const CUSTOMER_FIELDS = [
  'customerId',
  'privateCustomer',
  'discountUsed',
  'hourlyRateUsed',
  'demontageRateUsed',
  'mwstRateUsed',
  'vorbereitungBelongsToCustomer',
  'preparationManual',
  'preparationAWOverride',
] as const satisfies readonly (keyof JobPayload)[]

/** The answer brings him back with all his terms: one who is in no address book can't be chosen again. */
export function removeCustomer() {
  const { session, currentEstimate } = useOpenJob.getState()
  const before = pickFields(currentEstimate, CUSTOMER_FIELDS)
  changeCustomer(null, { customerId: null, privateCustomer: null })
  return () => {
    const job = findJob(session)
    if (!job) return
    changeOpenJob(session, { currentEstimate: patchFields(job.currentEstimate, before) })
  }
}

function changeCustomer(next: Customer, patch: JobPayload) {
  const before = getSelectedCustomer(useOpenJob.getState(), useMasterLists.getState().customers)
  changeEstimate((job) =>
    patchFields(job, {
      ...patch,
      ...termsPatch(job, before, next),
      ...vatPatch(job, before, next),
      ...preparationOwnerPatch(job, next),
    }),
  )
}

/**
 * The next save pins the rates of the new customer. What the one before brought along goes with
 * him; what was typed for this job stays.
 */
function termsPatch(job: JobPayload, before: Customer, next: Customer): JobPayload {
  const { jobType, documentType, profileId } = job
  const patch: JobPayload = {}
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

const isFrom = (own: Maybe<number>, used: Maybe<number>) => own != null && own === used

/** A job saved for a customer without VAT keeps the rate 0; with another one it must be taxed. */
function vatPatch(job: JobPayload, before: Customer, next: Customer): JobPayload {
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
function preparationOwnerPatch(job: JobPayload, customer: Customer): JobPayload {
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
