import { renderApprovalForRecord } from '../../documents/claims/approvalPdf'
import { renderAssignmentForRecord } from '../../documents/claims/assignmentPdf'
import { makePdf } from '../../documents/makePdf'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import type { JobFolderFile, JobFolderSource } from './jobFolderFiles'

/** It keeps the page of the day on which it was signed. */
const signedPaper = (
  filename: string,
  signedAt: string,
  render: () => Promise<string>,
): JobFolderFile => ({
  filename,
  state: signedAt,
  make: async () => makePdf({ html: await render(), filename }, { isSilent: true }),
})

const cleaned = (number = '') => number.replace(/[/\\:*?"<>|]/g, '')

/** The customer's claim against his insurer, once he has signed it. A failed reading removes nothing. */
export const assignmentFile: JobFolderSource = async (job) => {
  const assignment = await estimateRepo.readAssignmentOfJob(job.id)
  if (!assignment?.signedAt) return []
  const number = cleaned(assignment.assignmentNumber)
  const filename = `${['Abtretungserklärung', number].filter(Boolean).join('_')}.pdf`
  const render = () => renderAssignmentForRecord(assignment, job, useSettings.getState())
  return [signedPaper(filename, assignment.signedAt, render)]
}

/** What the customer approved, at the price that he saw. */
export const approvalFile: JobFolderSource = (job) => {
  if (!job.customerApprovedAt || !job.customerApprovalSignature) return []
  const render = () => renderApprovalForRecord(job, useSettings.getState())
  return [signedPaper('Kundenbestätigung.pdf', job.customerApprovedAt, render)]
}
