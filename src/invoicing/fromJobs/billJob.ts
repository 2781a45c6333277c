import { ReceiptText } from 'lucide-react'
import { previewInvoicePDF } from '../../delivery/preview/previewInvoice'
import { isWorkReport } from '../../engine/documentTypes'
import { isNextStepOfCase } from '../../jobs/insurance/isNextStepOfCase'
import { readInsurerShare } from '../../jobs/insurance/readInsurerShare'
import type { BatchAction, JobAction } from '../../jobs/jobActions'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { guardForwardedRapport } from '../../jobs/subWork/guardForwardedRapport'
import { isReceipted } from '../../lists/receiptList'
import { clearSelection } from '../../lists/selection'
import type { TextTable } from '../../locales/types'
import { resolveAuftraggeberEmail } from '../../records/contacts/emailRecipients'
import { isSharedJob } from '../../records/jobs/jobState'
import { isAuftraggeberBilledJob, isOwnReport } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { readStoredAuftraggeber } from '../../storage/contacts/partnerRecords'
import { shouldSkipInvoiceConfirm } from '../../storage/invoices/skipInvoiceConfirm'
import { finishBilled } from '../principals/finishBilled'
import { runDualSend } from '../principals/runDualSend'
import { createInvoiceQuestion } from '../questions'
import { readJobs } from './billedJobs'
import { createInvoiceFromJobs } from './createInvoice'
import { findMissingData } from './missingData'

const isBillable = (job: EstimateRecord) =>
  !(job.invoiceId || isReceipted(job) || job.isArchived) &&
  job.status !== 'Storniert' &&
  job.status !== 'Übergeben'

const isFinished = ({ status, estimatePayload }: EstimateRecord) =>
  status === 'Erledigt' && isWorkReport(estimatePayload?.documentType)

/** The next step is to send it, so it opens at once. Nothing when the user gave up. */
async function createAndShow(ids: readonly string[]) {
  for (const job of await readJobs(ids)) {
    if (!(await guardForwardedRapport(job))) return undefined
  }
  const invoice = await createInvoiceFromJobs(ids)
  if (invoice?.invoiceNumber) await previewInvoicePDF(invoice.id)
  return invoice
}

async function findDoubts(ids: readonly string[]) {
  const jobs = await readJobs(ids)
  const insurers = await Promise.all(jobs.map(readInsurerShare))
  return {
    missing: await findMissingData(ids),
    insurers: insurers.filter((insurer) => insurer !== undefined),
    isShared: jobs.some(isSharedJob),
  }
}

/** Whoever wants no questions is asked only when there is something to doubt. */
async function isAgreed(ids: readonly string[], wantsNoQuestions: boolean) {
  const doubts = await findDoubts(ids)
  const hasDoubts = doubts.isShared || doubts.missing.length + doubts.insurers.length > 0
  return (wantsNoQuestions && !hasDoubts) || createInvoiceQuestion.ask(doubts)
}

/** The principal would get a bill for work that he knows nothing of. */
async function isUntoldChange(job: EstimateRecord) {
  if (!job.subJobOrigin || !isAuftraggeberBilledJob(job) || job.completionReportSentAt) {
    return false
  }
  const { isRapportModified } = await import('../../records/jobFiles/payloadHash')
  return isOwnReport(job) || isRapportModified(job)
}

/** Asks first, unless nobody has doubts, and shows the invoice, or the mail with which it is issued. */
export async function createSingleInvoice(id: string) {
  if (!(await saveEntriesOf(id))) return
  if (!(await isAgreed([id], shouldSkipInvoiceConfirm()))) return
  const [job] = await readJobs([id])
  const isUntold = job !== undefined && (await isUntoldChange(job))
  if (isUntold && resolveAuftraggeberEmail(job.subJobOrigin, readStoredAuftraggeber())) {
    await runDualSend(id, { withInvoice: true })
    return
  }
  await createAndShow([id])
  // Without an address no mail can tell of the work: it is done with its bill.
  if (isUntold) await finishBilled(id)
}

const billJobs = (isMeant: (job: EstimateRecord) => boolean): JobAction => ({
  describe: (job, t) =>
    isBillable(job) && isMeant(job) ? { icon: ReceiptText, label: t.createInvoice } : undefined,
  run: createSingleInvoice,
})

/** The next step of finished work, unless its insurer is to pay. */
const isNext = (job: EstimateRecord) => isFinished(job) && !isNextStepOfCase(job)

export const billJob: JobAction = billJobs(isNext)

/** Whoever wants to can bill a job at any time. */
export const billUnfinishedJob: JobAction = billJobs((job) => !isNext(job))

function findObstacle(jobs: readonly EstimateRecord[], t: TextTable) {
  if (jobs.some(({ status }) => status === 'Übergeben'))
    return t.jobTransferBlockInvoiceOnTransferred
  if (jobs.some(isReceipted)) return t.issueBlockedQuittung
  return jobs.some(({ invoiceId }) => invoiceId) ? t.invoiceAlreadyInvoicedJobs : undefined
}

/** One invoice for all selected jobs of a customer. */
export const billSelected: BatchAction = {
  describe(jobs, t) {
    const several = t.batchInvoiceTooltip.replace('{count}', String(jobs.length))
    const label = jobs.length > 1 ? several : t.createInvoice
    const note = findObstacle(jobs, t)
    return { icon: ReceiptText, label, ...(note && { note, disabled: true }) }
  },
  async run(ids) {
    if (!(await saveEntriesOf(...ids))) return
    if ((await isAgreed(ids, true)) && (await createAndShow(ids))) clearSelection()
  },
}
