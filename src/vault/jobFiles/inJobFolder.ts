import type { EstimateRecord } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { inJobFolderQueue } from '../../data/repository/updateJobFolder'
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
