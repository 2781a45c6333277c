import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'

/** A job and the delegation that counts. Throws what to tell the user where one of them is gone. */
export async function readDelegation(jobId: string) {
  const assignment = await estimateRepo.getSubAssignmentForEstimate(jobId)
  const job = await estimateRepo.get(jobId)
  if (!job || !assignment || assignment.workStatus === 'Storniert') {
    throw new Error(currentTexts().subAssignmentGone)
  }
  return { assignment, job }
}
