/*
 * Builds the statement for a report that its subcontractor wrote, from what getVonSubDue says is
 * due. subReportStatement loads the texts in the document's language, finds the author and hands
 * both to buildVonSubAbrechnungStatement, which passes one line and the head of the document to
 * settleJob. explainAmount supplies the wording beside the amount. A report without
 * assignmentTerms yields no statement, which the last step turns into an error.
 */
import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { numberOrZero } from '../../engine/values'
import { getSubPricing, type SubPricing } from '../../jobs/pricing/subAmountOfJob'
import { computeVonSubJobTotals, getVonSubDue } from '../../jobs/pricing/vonSubAmount'
import type { TextTable } from '../../locales/types'
import { buildBillingCalcDetail } from '../../records/subPayment/billingCalcDetail'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { todayIso, toIsoDay } from '../../utils/days'
import { offerStatement } from '../papers/offerStatement'
import { sumUpPay } from '../statements/payTotals'
import { settleJob } from '../statements/settleJob'
import { describeAuthor, findAuthor } from './findAuthor'

/** How the amount came about, and what its subcontractor reckons with where that is another one. */
function explainAmount(job: EstimateRecord, due: ReturnType<typeof getVonSubDue>, t: TextTable) {
  const { model, calcInput = {}, currencyCode, subAmount = 0 } = due
  // The order matters: an amount that was paid otherwise or is frozen gets a plain label, since a
  // calculation by the model would not explain it.
  if (due.isPaidOtherwise) return t.vonSubPaidAmountLabel
  if (due.frozen) return t.subAgreedAmount
  const detail = buildBillingCalcDetail(model, calcInput, t, currencyCode)
  // The note on what the subcontractor reckons with appears only while the override differs and
  // nothing has been paid.
  if (!due.overrideDiffers || job.originatedBySub?.paidAt) return detail
  const amount = formatMoney(subAmount, getCurrencyFormat(currencyCode))
  // The amount is given by a function so that a dollar sign in it is not read as a replacement
  // pattern.
  return `${detail}\n${t.vonSubOverrideStatementNote.replace('{amount}', () => amount)}`
}

/**
 * What is owed, or was paid, for a report that a subcontractor wrote himself. The texts are those of the
 * document. Nothing where no terms came with it.
 */
export function buildVonSubAbrechnungStatement(
  job: EstimateRecord,
  pricing: SubPricing,
  sub: SubcontractorRecord | undefined,
): SubBillingStatement | undefined {
  const { originatedBySub: origin } = job
  if (!origin?.assignmentTerms) return undefined
  const { userSettings, t } = pricing
  const { region = 'CH' } = userSettings
  const due = getVonSubDue(job, region)
  const { amount, currencyCode: currency, calcInput, model } = due
  const paid = describeAuthor(origin, sub)
  // senderTax is kept out of the snapshot that goes into the statement; sumUpPay below still gets
  // the author with it.
  const { senderTax: _known, ...subcontractorSnapshot } = paid
  return settleJob(
    job,
    toIsoDay(origin.importedAt) ?? todayIso(),
    {
      jobTotal: computeVonSubJobTotals(job, region).netTotal,
      subAmount: amount,
      paymentModelType: model?.type ?? 'fixed',
      paymentModelDetail: explainAmount(job, due, t),
      totalAW: numberOrZero(calcInput?.totalAW),
      consumables: numberOrZero(calcInput?.consumables),
    },
    {
      id: `vonsub-${job.id}`,
      statementNumber: origin.subRapportNumber || job.reportNumber || '',
      subcontractorId: 0,
      subcontractorSnapshot,
      totals: sumUpPay(amount, currency, paid, pricing),
      currency,
      region,
    },
  )
}

/** Throws what to tell the user. */
export const subReportStatement = offerStatement(async (job) => {
  const language = resolveDocumentLanguage(useSettings.getState())
  const { t } = await loadDocumentTexts(language)
  const sub = findAuthor(job.originatedBySub ?? {})
  // The document's texts replace those in the pricing, because the paper may be in another
  // language than the app. The error below is for the user and so takes the current texts.
  const statement = buildVonSubAbrechnungStatement(job, { ...getSubPricing(), t }, sub)
  if (!statement) throw new Error(currentTexts().vonSubNoTermsHint)
  return { statement, language }
})
