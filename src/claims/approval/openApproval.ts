import { PenLine } from 'lucide-react'
import { approvalOfferId } from '../../delivery/jobMails/offerClaims'
import { showConfirm } from '../../dialogs/confirm'
import { loadApprovalPage, nameApproval } from '../../documents/claims/approvalPdf'
import { describeApproval } from '../../documents/claims/describeApproval'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { isChangedAfterApproval } from '../../records/jobs/isChangedAfterApproval'
import type { EstimateRecord } from '../../records/types/estimate'
import { previewTarget } from '../../state/previewTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showSignedPaper } from '../showSignedPaper'
import { approvalTarget } from './approvalTarget'
import { writeApproval, writeApprovedAmount } from './writeApproval'

/** The approval as it was signed, or the dialog in which the customer signs it. */
export async function openApproval(jobId: string) {
  const job = await estimateRepo.get(jobId)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  if (job.customerApprovedAt) showApproval(job)
  else await letCustomerSign(jobId)
}

async function letCustomerSign(jobId: string) {
  if (!(await saveEntriesOf(jobId))) return
  const job = await estimateRepo.get(jobId)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  previewTarget.close()
  approvalTarget.open({ job })
}

/** Where the price has changed, both amounts tell why the customer is asked again. */
function describeChange(job: EstimateRecord) {
  if (!isChangedAfterApproval(job)) return undefined
  const t = currentTexts()
  const { customerApprovalSnapshot: before } = job
  const amounts = [before ?? {}, describeApproval(job, t)].map(writeApprovedAmount)
  const hasNewPrice = before && amounts[0] !== amounts[1]
  return `${t.changedAfterApprovalNotice} ${hasNewPrice ? amounts.join(' → ') : ''}`.trim()
}

export function showApproval(job: EstimateRecord) {
  const t = currentTexts()
  showSignedPaper({
    title: nameApproval(job),
    notice: describeChange(job),
    loadPage: () => loadApprovalPage(job),
    jobId: job.id,
    offerId: approvalOfferId(job.id),
    others: [{ icon: PenLine, label: t.customerApprovalReSign, run: () => signAnew(job) }],
    isOutdated: isChangedAfterApproval(job),
  })
}

async function signAnew(job: EstimateRecord) {
  const t = currentTexts()
  const isAgreed = await showConfirm({
    title: t.customerApprovalReSignWarningTitle,
    message: `${writeApproval(job, t)}\n\n${t.customerApprovalReSignReassurance}`,
    confirmLabel: t.customerApprovalReSignConfirm,
  })
  if (isAgreed) await letCustomerSign(job.id)
}
