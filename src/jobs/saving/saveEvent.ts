/*
 * Turns a created or edited job, or a decision made during its save, into a line for the history:
 * a summary to read, and metadata that keeps the facts behind it. For an edit, the records before
 * and after are compared value by value, while category and changed fields come from the
 * classification that the caller made earlier. Nothing is stored here; the lines are returned to
 * the caller.
 */
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import { JOB_FIELDS, VEHICLE_LABELS } from '../../records/jobs/jobFields'
import type { EstimateRecord, Vehicle } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { ChangeClassification } from '../classifyChange'
import { getEditorPayload } from '../openRecord'
import type { HistoryLine } from '../writeChange'
import { type ChangedValues, CUSTOMER_PATH } from './describeChangedValues'

/** Of texts that are longer only the field is named. */
const LONGEST_VALUE = 80

/**
 * A record without a total counts as 0 here, whereas `facts` passes the missing total on as it is.
 */
const amountOf = ({ totalCHF = 0 }: EstimateRecord) => totalCHF

const writeAmount = (job: EstimateRecord) =>
  `${getJobCurrencyFormat(job).symbol} ${amountOf(job).toFixed(2)}`

const facts = (job: EstimateRecord) => ({
  documentType: job.estimatePayload?.documentType,
  reportNumber: job.reportNumber,
  totalCHF: job.totalCHF,
})

/**
 * A job with no number, or an empty one, goes by the general word for a document. An amount of 0
 * is left out of the summary.
 */
export function describeCreation(job: EstimateRecord): HistoryLine {
  const texts = currentTexts()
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
function writeContext({ invoiceId, emailSentAt }: EstimateRecord) {
  // An invoice outranks sending: a job that was both sent and billed is marked as invoiced only.
  const { auditContextInvoiced, auditContextAfterSend } = currentTexts()
  if (invoiceId) return ` (${auditContextInvoiced})`
  return emailSentAt ? ` (${auditContextAfterSend})` : ''
}

type Payload = NonNullable<EstimateRecord['estimatePayload']>

/**
 * Empty values count as short, so that filling or clearing a field is still listed with both
 * sides. Objects, arrays and texts of 81 characters or more do not.
 */
const isShort = (value: unknown) =>
  (value ?? '') === '' ||
  ['number', 'boolean'].includes(typeof value) ||
  (typeof value === 'string' && value.length <= LONGEST_VALUE)

/** Old and new value of what was entered, by its path in the record, where a few words say them. */
function listValues(
  before: EstimateRecord,
  job: EstimateRecord,
  { complianceFields }: ChangeClassification,
): ChangedValues {
  const values: { [path: string]: [unknown, unknown] } = {}
  const note = (path: string, old: unknown, now: unknown) => {
    // Missing, null and '' are the same here, but 0 is a value: from undefined to 0 is a change,
    // from undefined to '' is none.
    const isChanged = (old ?? '') !== (now ?? '')
    if (isChanged && isShort(old) && isShort(now)) values[path] = [old ?? null, now ?? null]
  }
  // What opening fills in is no change that the user made.
  const [old, now]: Payload[] = [before, job].map(getEditorPayload)
  // Fields without a label are skipped. A price field is listed only if the classification names
  // it among the compliance fields.
  for (const [name, { label, price }] of Object.entries(JOB_FIELDS)) {
    // Rates that the save adds are no change that the user made.
    const isEntered = label && (!price || complianceFields.includes(name))
    const field = name as keyof Payload
    if (isEntered) note(`estimatePayload.${name}`, old?.[field], now?.[field])
  }
  // The vehicle is compared part by part, because as a whole it is an object, which `isShort`
  // would reject.
  for (const name of Object.keys(VEHICLE_LABELS) as (keyof Vehicle)[]) {
    note(`estimatePayload.vehicle.${name}`, old?.vehicle?.[name], now?.vehicle?.[name])
  }
  // Has to follow the loop over the fields, which notes the customer if it changed. The pair noted
  // there is then replaced by the customer names of both records.
  if (values[CUSTOMER_PATH]) {
    values[CUSTOMER_PATH] = [before.customerName ?? null, job.customerName ?? null]
  }
  return values
}

/**
 * `before` is the record as it was stored and `job` the one that replaces it. Whether the job was
 * sent or billed is read from `before`, so it describes the state that the edit met.
 */
export function describeEdit(
  before: EstimateRecord,
  job: EstimateRecord,
  change: ChangeClassification,
): HistoryLine {
  const texts = currentTexts()
  const { reportNumber, currentVersion = 1 } = job
  const { invoiceId, emailSentAt } = before
  // Differences up to 0.001 are taken for rounding remainders of floating-point sums. From 120 to
  // 150 the summary shows both amounts with an arrow between them; from 120 to 120.0004 it shows
  // only the new one.
  const amountChanged = Math.abs(amountOf(job) - amountOf(before)) > 0.001
  const amounts = amountChanged ? [before, job] : [job]
  const isKnownOutside = Boolean(emailSentAt || invoiceId)
  const summary = [
    `${reportNumber || texts.auditDocument} ${texts.auditEdited}${writeContext(before)}`,
    ` | ${amounts.map(writeAmount).join(' → ')}`,
    currentVersion >= 2 ? ` → v${currentVersion}` : '',
  ]
  // Only a compliance change to a job already sent or billed is a warning; the same change before
  // that is plain information.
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
      changedValues: listValues(before, job, change),
    },
  }
}

/** What the user did not choose is to be found again, so the story tells it. */
export const describeDecision =
  ({ reportNumber }: EstimateRecord) =>
  (writeDecision: () => string): HistoryLine => ({
    eventCategory: 'document',
    eventName: 'document.edited',
    severity: 'warning',
    summary: `${reportNumber || currentTexts().auditDocument} | ${writeDecision()}`,
    metadata: { trigger: 'other_device' },
  })
