import type { RateSnapshot } from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { patchFields } from '../../utils/patchFields'
import { getEffectiveSettings } from '../effectiveSettings'
import { getEditorPayload } from '../openRecord'
import { getBillingContext } from '../pricing/billingContext'
import { type BillingContext, priceStoredJob } from '../pricing/priceStoredJob'
import { materializePricingPins } from '../saving/pinStoredRates'

const withTotal = (job: EstimateRecord, context: BillingContext): EstimateRecord => {
  const { total = job.totalCHF } = priceStoredJob(job, job.estimatePayload ?? {}, context)
  return { ...job, totalCHF: total }
}

/** What the lists show stands beside the entries too, as after a save. */
export function withCopies(job: EstimateRecord): EstimateRecord {
  const { vehicle = {}, auftragsNr: kvaNr = '' } = job.estimatePayload ?? {}
  const { licensePlate: rego = '', insurance = '' } = vehicle
  return { ...job, kvaNr, rego, insurance }
}

/**
 * The report of a subcontractor as a job that this business bills: its customer pays the VAT of this
 * business, whatever the other one reckoned with.
 */
export function settleForOwnCustomer(job: EstimateRecord): EstimateRecord {
  const context = getBillingContext()
  const estimatePayload = patchFields(job.estimatePayload ?? {}, { mwstRateUsed: undefined })
  return withTotal(
    withCopies(materializePricingPins({ ...job, estimatePayload }, context)),
    context,
  )
}

const SENDER = 'sender'

/** Under the rates of the principal where the file brings them: older releases pin none in the job. */
function getPrincipalsContext(origin: SubJobOrigin, rates: RateSnapshot | undefined) {
  const own = useSettings.getState()
  const userSettings = rates
    ? getEffectiveSettings(
        { subJobOrigin: { ...origin, subOriginKind: 'sub_originated', auftraggeberId: SENDER } },
        own,
        [{ id: SENDER, rateSnapshot: rates }],
      )
    : getEffectiveSettings({ subJobOrigin: origin }, own, useMasterLists.getState().auftraggeber)
  return { ...getBillingContext(), customers: [], userSettings }
}

/** The job with the total of its entries, whatever a file says of it. */
export function countTotal(job: EstimateRecord) {
  const { subJobOrigin: origin } = job
  const context = origin ? getPrincipalsContext(origin, undefined) : getBillingContext()
  return withTotal(withCopies(job), context)
}

/**
 * A job for a principal in the form in which the editor saves it, with all rates that it needs to cost
 * the same here. So opening and saving it changes nothing.
 */
export function settleForPrincipal(
  job: EstimateRecord,
  origin: SubJobOrigin,
  rates: RateSnapshot | undefined,
): EstimateRecord {
  const context = getPrincipalsContext(origin, rates)
  const own = { ...job, subJobOrigin: origin }
  const pinned = materializePricingPins({ ...own, estimatePayload: getEditorPayload(own) }, context)
  return withTotal(withCopies(pinned), context)
}
