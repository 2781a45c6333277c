/*
 * Turns a job's restoreState from partial to repaired and stamps the time; a job that is gone or
 * in another state stays untouched.
 */
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'

/** A job that came without its photos has them now. */
export async function markRepaired(jobId: string) {
  const job = await estimateRepo.get(jobId)
  if (job?.restoreState !== 'partial') return
  const lastAssetRepairAt = new Date().toISOString()
  await changeStoredJob(jobId, {
    right: 'always',
    preserveUpdatedAt: true,
    keep: () => undefined,
    change: (newest) => ({ ...newest, restoreState: 'repaired', lastAssetRepairAt }),
    event: () => undefined,
  })
}
