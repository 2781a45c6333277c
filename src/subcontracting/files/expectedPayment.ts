import type { Texts } from '../../engine/types'
import { describeSub } from '../../jobs/partnerFiles/describeSub'
import {
  getClaimedAmount,
  getOfferedAmount,
  getOwedAmount,
} from '../../jobs/partnerFiles/getOfferedAmount'
import { settleForOwnCustomer } from '../../jobs/partnerFiles/partnerPrices'
import type { PartnerFile, PartnerJobFile } from '../../jobs/partnerFiles/readPartnerFile'
import {
  computeVonSubAmount,
  getVonSubDue,
  resolveVonSubTerms,
} from '../../jobs/pricing/vonSubAmount'
import { withoutPrincipalPrices } from '../../records/jobFiles/principalPrices'
import { getExclusionSuffix, type TextLookup } from '../../records/subPayment/exclusions'
import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import { describeSubPaymentModelShort } from '../../records/subPayment/termsTexts'
import { withValidTerms } from '../../records/subPayment/validTerms'
import { getPaidAmount } from '../../records/subWork/subPayments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AssignmentTerms, SubJobExtras } from '../../records/types/partnerWork'
import type { Affected } from './findAffected'

/** What the terms give for the report of a subcontractor, as his own program counts it. */
export const getExpectedPayment = (
  job: EstimateRecord,
  assignmentTerms: AssignmentTerms,
  jobExtras: SubJobExtras,
) => computeVonSubAmount({ ...job, originatedBySub: { assignmentTerms, jobExtras } }).amount

/** For what the work of a file is paid: by what holds here where that is known, not by what it says. */
export function getTermsOf(
  { kind, manifest }: PartnerFile,
  { target, assignment }: Affected = {},
): AssignmentTerms | undefined {
  if (kind === 'correction' || kind === 'forward') return target?.subJobOrigin?.assignmentTerms
  if (kind !== 'sub_originated') {
    return assignment && target
      ? withValidTerms(assignment, manifest.assignment, target)
      : manifest.assignment
  }
  // What was set for it here ends with new terms of its author.
  return resolveVonSubTerms(describeSub(manifest, '', target?.originatedBySub))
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

/** What its subcontractor bills for a report. Nothing where nobody here has other terms or prices. */
export function getClaim(file: PartnerJobFile, { target, assignment }: Affected = {}) {
  const { assignment: terms } = file.manifest
  if (assignment) return getClaimedAmount(file)
  return file.kind === 'sub_originated' && target && terms ? getPayment(file, terms) : undefined
}

/** What the sender of a report has got for the job that it changes. */
export const getPaidFor = ({ target, assignment }: Affected = {}) =>
  assignment ? getPaidAmount(assignment) : target && getVonSubDue(target, target.region).paid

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
