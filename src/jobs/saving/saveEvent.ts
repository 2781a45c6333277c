import type { TextTable } from '../../locales/types'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import type { ChangeClassification } from '../classifyChange'
import type { HistoryLine } from '../writeChange'

const amountOf = ({ totalCHF = 0 }: EstimateRecord) => totalCHF

const writeAmount = (job: EstimateRecord) =>
  `${getJobCurrencyFormat(job).symbol} ${amountOf(job).toFixed(2)}`

const facts = (job: EstimateRecord) => ({
  documentType: job.estimatePayload?.documentType,
  reportNumber: job.reportNumber,
  totalCHF: job.totalCHF,
})

export function describeCreation(job: EstimateRecord, texts: TextTable): HistoryLine {
  const title = `${job.reportNumber || texts.auditDocument} ${texts.auditCreated}`
  return {
    eventCategory: 'lifecycle',
    eventName: 'document.created',
    severity: 'info',
    summary: amountOf(job) > 0 ? `${title} | ${writeAmount(job)}` : title,
    metadata: { ...facts(job), customerName: job.customerName },
  }
}

/** Whether the change concerns somebody outside. */
function writeContext({ invoiceId, emailSentAt }: EstimateRecord, texts: TextTable) {
  if (invoiceId) return ` (${texts.auditContextInvoiced})`
  return emailSentAt ? ` (${texts.auditContextAfterSend})` : ''
}

export function describeEdit(
  before: EstimateRecord,
  job: EstimateRecord,
  change: ChangeClassification,
  texts: TextTable,
): HistoryLine {
  const { reportNumber, currentVersion = 1 } = job
  const { invoiceId, emailSentAt } = before
  const amountChanged = Math.abs(amountOf(job) - amountOf(before)) > 0.001
  const amounts = amountChanged ? [before, job] : [job]
  const isKnownOutside = Boolean(emailSentAt || invoiceId)
  const summary = [
    `${reportNumber || texts.auditDocument} ${texts.auditEdited}${writeContext(before, texts)}`,
    ` | ${amounts.map(writeAmount).join(' → ')}`,
    currentVersion >= 2 ? ` → v${currentVersion}` : '',
  ]
  return {
    eventCategory: 'document',
    eventName: change.category === 'repair' ? 'document.repaired' : 'document.edited',
    severity: change.category === 'compliance' && isKnownOutside ? 'warning' : 'info',
    summary: summary.join(''),
    metadata: {
      ...facts(job),
      previousTotal: before.totalCHF,
      amountChanged,
      currentVersion: job.currentVersion,
      hasBeenSent: Boolean(emailSentAt),
      isInvoiced: Boolean(invoiceId),
      invoiceId,
      changeCategory: change.category,
      changedFields: [...change.complianceFields, ...change.operationalFields],
    },
  }
}

/** What the user did not choose is to be found again, so the story tells it. */
export const describeDecision =
  ({ reportNumber }: EstimateRecord, texts: TextTable) =>
  (decision: string): HistoryLine => ({
    eventCategory: 'document',
    eventName: 'document.edited',
    severity: 'warning',
    summary: `${reportNumber || texts.auditDocument} | ${decision}`,
    metadata: { trigger: 'other_device' },
  })
