import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'

/** As it is stored by now. Throws what to tell the user when no principal gave it. */
export async function readReceivedJob(jobId: string) {
  const job = await estimateRepo.get(jobId)
  const origin = job?.subJobOrigin
  if (!origin) throw new Error(currentTexts().subNotASubRapport)
  return { job, origin, isOwnReport: origin.subOriginKind === 'sub_originated' }
}

export type ReceivedJob = Awaited<ReturnType<typeof readReceivedJob>>
