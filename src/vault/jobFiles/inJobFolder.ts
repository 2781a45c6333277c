import { db } from '../../data/database'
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

/** The same for what is attached to a job. Most have nothing, and then nobody waits for their folder. */
export const withAttached = async (
  table: 'photos' | 'documents',
  jobId: string,
  write: (job: EstimateRecord) => Promise<FileOutcome>,
) => {
  const count = await db[table].where('estimateId').equals(jobId).count()
  return count > 0 ? inJobFolder(jobId, write) : 'done'
}
