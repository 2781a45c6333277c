import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { inJobFolderQueue } from '../../storage/repository/updateJobFolder'
import type { FileOutcome } from '../waitingQueue'

/** Writes into the folder that the job has by then, and never while it moves. */
export const inJobFolder = (
  jobId: string,
  write: (job: EstimateRecord) => Promise<FileOutcome>,
): Promise<FileOutcome> =>
  inJobFolderQueue(jobId, async () => {
    const job = await estimateRepo.get(jobId)
    // Without its number it has no folder yet.
    return job?.reportNumber ? write(job) : 'done'
  })
