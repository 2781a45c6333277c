import { updateEstimateStatus } from '../../jobs/lifecycle/changeStatus'
import { estimateRepo } from '../../storage/repository/estimateRepo'

/** Whoever bills his work for a principal has done it. Until there is a bill, he may still give up. */
export async function finishBilled(jobId: string) {
  const job = await estimateRepo.get(jobId)
  if (!job?.invoiceId || job.isArchived || job.status === 'Erledigt') return
  await updateEstimateStatus(jobId, 'Erledigt', { isPartOfMore: true })
}
