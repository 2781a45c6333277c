/*
 * Builds the billing statement for a received job from the side of the business that did the work.
 * `buildSubSideBillingStatement` takes its amount and totals from the same draft that a bill is
 * made from, so both ask for the same sum. `ownStatement` wraps it for the list of papers: it
 * checks that the job has a principal, loads the texts in the document's language and hands them
 * over with the pricing.
 */
import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { getVatExemptionReason } from '../../engine/taxTreatment'
import { numberOrZero } from '../../engine/values'
import { buildSubInvoiceDraft } from '../../invoicing/principals/buildSubInvoiceDraft'
import {
  computeSubAmountFromTerms,
  computeSubCalcInput,
  getSubPricing,
  type SubPricing,
} from '../../jobs/pricing/subAmountOfJob'
import { findAuftraggeberOfOrigin } from '../../records/contacts/emailRecipients'
import { buildTaxContext } from '../../records/invoices/invoiceTaxes'
import { buildBillingCalcDetail } from '../../records/subPayment/billingCalcDetail'
import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import { getOutsideNumber } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { todayIso, toIsoDay } from '../../utils/days'
import { joinNameParts } from '../../utils/joinTexts'
import { offerStatement } from '../papers/offerStatement'
import { settleJob } from '../statements/settleJob'

/** The principal of today, and what his file said of him where the address book doesn't know. */
function describePrincipal({ subJobOrigin: origin }: EstimateRecord, { principals }: SubPricing) {
  const principal = findAuftraggeberOfOrigin(origin, principals)
  const told = origin?.senderBranding ?? {}
  // Most fields fall back one by one: an entry with a street but no phone gives its own street and
  // the phone from the file. The contact person does not mix: once the principal is found, the
  // sender's contact is no longer used, even if the entry names nobody.
  return {
    companyName: principal?.companyName || origin?.senderCompany || '',
    contactPerson: principal
      ? joinNameParts(principal.firstName, principal.lastName) || principal.contactPerson || ''
      : (origin?.senderContact ?? ''),
    email: principal?.email || origin?.senderEmail || '',
    phone: principal?.phone || told.phone || '',
    street: principal?.street || told.street || '',
    postalCode: principal?.postalCode || told.postalCode || '',
    city: principal?.city || told.city || '',
    state: principal?.state || told.state || '',
    country: principal?.country || told.country || '',
    vatNumber: principal?.vatNumber || told.vatNumber || '',
  }
}

/** How the amount came about, in the words of the document. */
function explainAmount(job: EstimateRecord, currency: string | undefined, pricing: SubPricing) {
  // An amount that was agreed on apart from the model has no calculation to show, so the plain
  // label has to do. At 50 percent the text would instead hold something like "50% von Netto".
  if (!computeSubAmountFromTerms(job, pricing).recomputed) return pricing.t.subAgreedAmount
  const { paymentModel, parkPaymentModel } = job.subJobOrigin?.assignmentTerms ?? {}
  const model = pickPaymentModel(job, paymentModel, parkPaymentModel)
  return buildBillingCalcDetail(model, computeSubCalcInput(job, pricing), pricing.t, currency)
}

/**
 * What a principal owes for a job that he sent: with the figures of the bill that he gets for it. The
 * texts are those of the document.
 */
export function buildSubSideBillingStatement(
  job: EstimateRecord,
  pricing: SubPricing,
): SubBillingStatement {
  // The draft is made for this one job, so its first line is the job's line.
  const { totals, currency, lines, customerSnapshot } = buildSubInvoiceDraft([job], pricing)
  const [line] = lines ?? []
  const { userSettings } = pricing
  // The customer of the draft is the principal, so his country and VAT number count here, not
  // those of the car's owner. Without a reason for exemption, the key is left out of the totals
  // altogether.
  const exemption = getVatExemptionReason(buildTaxContext(userSettings, customerSnapshot))
  const input = computeSubCalcInput(job, pricing)
  // The day is that of the sent report, else of the last change, else today. A change that should
  // not move the statement's date must therefore keep `updatedAt`.
  const day = toIsoDay(job.completionReportSentAt || job.updatedAt) ?? todayIso()
  // This number serves both as the report number on the line and as the number of the statement.
  const reportNumber = getOutsideNumber(job)
  // The work units of the job and of the dismantling are added up; `numberOrZero` around each
  // keeps a missing one from turning the sum into NaN.
  return settleJob(
    { ...job, reportNumber },
    day,
    {
      jobTotal: numberOrZero(input.subtotalAfterDiscountRounded),
      subAmount: numberOrZero(line?.amount),
      paymentModelDetail: explainAmount(job, currency, pricing),
      totalAW: numberOrZero(input.totalAW) + numberOrZero(input.demontageAW),
      consumables: numberOrZero(input.consumables),
    },
    {
      id: `subside-${job.id}`,
      statementNumber: reportNumber,
      subcontractorId: job.subJobOrigin?.auftraggeberId ?? 0,
      subcontractorSnapshot: describePrincipal(job, pricing),
      totals: { ...totals, ...(exemption && { vatExemptionType: exemption }) },
      currency,
      region: userSettings.region || 'CH',
    },
  )
}

/** Throws what to tell the user. */
export const ownStatement = offerStatement(async (job) => {
  // The check comes before any texts are loaded. Its message uses the current texts of the app,
  // while the paper follows the language resolved for the job.
  if (!job.subJobOrigin) throw new Error(currentTexts().subNotASubRapport)
  const language = resolveEstimateDocumentLanguage(useSettings.getState(), job)
  const { t } = await loadDocumentTexts(language)
  // `t` has to come after the spread, or the texts of the pricing would replace those of the
  // document.
  return { statement: buildSubSideBillingStatement(job, { ...getSubPricing(), t }), language }
})
