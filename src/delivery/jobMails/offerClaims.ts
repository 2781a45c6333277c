/*
 * Turns two papers of a job, the assignment of the claim and the customer's approval, into mail
 * attachments. Each offer first checks whether its paper exists for the job and answers with an
 * empty list if not. Otherwise it describes the paper, and a shared helper makes the attachment,
 * whose page is loaded and printed through printNewest.
 */
import { loadApprovalPage, nameApproval } from '../../documents/claims/approvalPdf'
import { loadAssignmentPage } from '../../documents/claims/assignmentPdf'
import { type DocumentPage, makePdf } from '../../documents/makePdf'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { MailAttachment } from '../mailAttachment'
import { printNewest } from '../printNewest'

type Paper = { id: string; label: string; name: string; loadPage: () => Promise<DocumentPage> }

/**
 * Does not call loadPage itself but hands it to printNewest inside reload. The size is given as 0,
 * as no PDF exists yet at this point.
 */
const offerPaper = (job: EstimateRecord, { id, label, name, loadPage }: Paper): MailAttachment => {
  const filename = `${name}.pdf`
  return {
    ...{ id, label, filename },
    historyLabel: name,
    getFile: printNewest(undefined, {
      // The filename is spread in after the loaded page, so it replaces a filename the page may
      // bring along and matches the one shown in the offer.
      reload: async () => ({ ...(await loadPage()), filename }),
      print: makePdf,
    }),
    sizeBytes: 0,
    ownerId: job.id,
    isTicked: false,
  }
}

/**
 * The job's id is part of the key, so papers of several jobs in one mail stay apart: job 42 gives
 * abtretung_42.
 */
export const assignmentOfferId = (jobId: string) => `abtretung_${jobId}`
export const approvalOfferId = (jobId: string) => `customer_approval_${jobId}`

/** The claim against the insurer, where the customer has assigned it. */
export async function offerAssignment(job: EstimateRecord): Promise<MailAttachment[]> {
  const assignment = await estimateRepo.readAssignmentOfJob(job.id)
  if (!assignment) return []
  const { abtretungserklaerung: label } = currentTexts()
  const paper = {
    ...{ id: assignmentOfferId(job.id), label },
    name: `${label} ${assignment.assignmentNumber || job.id}`,
    loadPage: () => loadAssignmentPage(assignment, job),
  }
  return [offerPaper(job, paper)]
}

/** The order of the customer, at the price that he approved. */
export async function offerApproval(job: EstimateRecord): Promise<MailAttachment[]> {
  // No approval date means no approval to print; the empty list adds nothing when the caller
  // spreads it.
  if (!job.customerApprovedAt) return []
  const paper = {
    ...{ id: approvalOfferId(job.id), label: currentTexts().customerApprovalTitle },
    name: nameApproval(job),
    loadPage: () => loadApprovalPage(job),
  }
  return [offerPaper(job, paper)]
}
