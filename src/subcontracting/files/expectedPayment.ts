import { withoutPrincipalPrices } from '../../data/jobFiles/principalPrices'
import { splitJobGross } from '../../data/jobs/jobMoney'
import type { EstimateRecord } from '../../data/records/estimate'
import type { AssignmentTerms, SubJobExtras } from '../../data/records/partnerWork'
import type { SubCalcInput } from '../../data/records/paymentModel'
import { getExclusionSuffix, type TextLookup } from '../../data/subPayment/exclusions'
import { sumParkDamageAw, sumParkSurcharges } from '../../data/subPayment/parkingFigures'
import { pickPaymentModel } from '../../data/subPayment/paymentModel'
import { sumDemontageAw } from '../../data/subPayment/removalFigures'
import { calculateSubAmount, resolveFrozenSubAmount } from '../../data/subPayment/subAmount'
import { describeSubPaymentModelShort } from '../../data/subPayment/termsTexts'
import { isParkingPayload } from '../../engine/documentTypes'
import type { Texts } from '../../engine/types'
import { getOfferedAmount, getOwedAmount } from '../../jobs/partnerFiles/getOfferedAmount'
import { settleForOwnCustomer } from '../../jobs/partnerFiles/partnerPrices'
import type { PartnerFile, PartnerJobFile } from '../../jobs/partnerFiles/readPartnerFile'
import type { Affected } from './findAffected'

/** What the terms are applied to: the figures of the sender, else those that the job itself shows. */
function getFigures(job: EstimateRecord, extras: SubJobExtras): SubCalcInput {
  const { estimatePayload: payload } = job
  const isParking = isParkingPayload(payload)
  const { consumablesNet = 0, preparationAW, preparationCost, customerDiscountPercent } = extras
  return {
    totalAW: isParking ? (extras.parkTotalAW ?? sumParkDamageAw(payload)) : extras.totalAW,
    demontageAW: extras.demontageAW ?? sumDemontageAw(payload),
    consumables: consumablesNet,
    consumablesNet,
    surchargesTotal: isParking ? (extras.parkSurchargesTotal ?? sumParkSurcharges(payload)) : 0,
    subtotalAfterDiscountRounded: splitJobGross(job).net,
    preparationAW,
    preparationCost,
    customerDiscountPercent,
  }
}

/** What the terms give for the job as its sender counts it. */
export function getExpectedPayment(
  job: EstimateRecord,
  terms: AssignmentTerms,
  extras: SubJobExtras,
) {
  const model = pickPaymentModel(job, terms.paymentModel, terms.parkPaymentModel)
  if (!model) return 0
  const { amount } = calculateSubAmount(model, getFigures(job, extras), terms.currency)
  return resolveFrozenSubAmount(amount, terms).amount
}

/** For what the work of a file is paid: by what holds here where that is known, not by what it says. */
export function getTermsOf(
  { kind, manifest }: PartnerFile,
  { target, assignment }: Affected = {},
): AssignmentTerms | undefined {
  if (kind === 'correction' || kind === 'forward') return target?.subJobOrigin?.assignmentTerms
  return assignment ?? manifest.assignment
}

/** What the subcontractor gets for the job of a file once it is taken over. */
export function getPayment(
  file: PartnerJobFile,
  terms: AssignmentTerms,
  { target, assignment }: Affected = {},
) {
  if (target && assignment) return getOwedAmount(file, terms, target)
  const { kind, job, manifest } = file
  if (kind !== 'completion' && kind !== 'sub_originated') return getOfferedAmount(file, terms)
  const estimatePayload = withoutPrincipalPrices(job.estimatePayload ?? {})
  return getExpectedPayment(settleForOwnCustomer({ ...job, estimatePayload }), terms, manifest.job)
}

/** The terms in one line, with what they leave out of this job. */
export function describeTerms(
  job: EstimateRecord | undefined,
  terms: AssignmentTerms,
  extras: SubJobExtras,
  texts: Texts,
) {
  const model = pickPaymentModel(job, terms.paymentModel, terms.parkPaymentModel)
  const short = describeSubPaymentModelShort(model, texts, terms.currency)
  if (!short) return '—'
  const { preparationAW, preparationCost, consumablesNet } = extras
  const isKnown = (preparationAW ?? preparationCost ?? consumablesNet) !== undefined
  const figures = { preparationAW, preparationCost, consumables: consumablesNet, consumablesNet }
  const lookup: TextLookup = (key) => texts[key] || key
  return short + getExclusionSuffix(model, lookup, isKnown ? figures : undefined)
}
