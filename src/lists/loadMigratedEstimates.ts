import { normalizeLegacyEstimate } from '../records/jobs/normalizeEstimate'
import type { EstimateRecord } from '../records/types/estimate'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { JOBS_AT_ONCE } from '../storage/repository/jobs'

type Jobs = readonly EstimateRecord[]

/**
 * All jobs as today's lists expect them, the newest change first, in pages between which the user
 * can go on. `showFirst` gets the newest ones early.
 */
export async function loadMigratedEstimates(showFirst: (jobs: Jobs) => void): Promise<Jobs> {
  const jobs: EstimateRecord[] = []
  await estimateRepo
    .dateUndatedJobs()
    .catch((failure) => console.warn('[lists] jobs without a time stay unlisted', failure))
  for await (const page of estimateRepo.iterateChunked()) {
    jobs.push(...upgrade(page))
    if (jobs.length === page.length) showFirst([...jobs])
  }
  return jobs
}

/** Leaves out those that are gone. */
export async function readJobs(ids: readonly string[]): Promise<Jobs> {
  const jobs = await Promise.all(ids.map((id) => estimateRepo.get(id)))
  return jobs.filter((job) => job !== undefined).map(toListed)
}

const toListed = (job: EstimateRecord) => withoutSignatures(normalizeLegacyEstimate(job))

/** No list shows them, and thousands of pictures would fill the memory. */
function withoutSignatures(job: EstimateRecord): EstimateRecord {
  const { abnahmeProtokoll, customerApprovalSignature, ...shown } = job
  if (!abnahmeProtokoll) return customerApprovalSignature ? shown : job
  const { operatorSignature, ...protocol } = abnahmeProtokoll
  return { ...shown, abnahmeProtokoll: { ...protocol, signature: '' } }
}

function upgrade(stored: Jobs): Jobs {
  const current = stored.map(toListed)
  const outdated = stored.filter((job, index) => isOutdated(job, current[index]))
  if (outdated.length > 0) void storeUpgraded(outdated)
  return current
}

function isOutdated(stored: EstimateRecord, current: EstimateRecord | undefined) {
  return (
    stored.status !== current?.status ||
    stored.customerName !== current?.customerName ||
    (!stored.estimatePayload?.documentType && Boolean(current?.estimatePayload?.documentType))
  )
}

/**
 * The list does not wait for it, nor does it fail with it: the jobs must be reachable. Nobody changed
 * them, so they keep their place in it.
 */
async function storeUpgraded(outdated: Jobs) {
  const options = { isAutomatic: true, preserveUpdatedAt: true }
  try {
    for (let start = 0; start < outdated.length; start += JOBS_AT_ONCE) {
      const ids = outdated.slice(start, start + JOBS_AT_ONCE).map(({ id }) => id)
      await estimateRepo.changeAll(normalizeLegacyEstimate, { ids, ...options })
    }
  } catch (failure) {
    console.warn('[lists] older jobs could not be brought up to date', failure)
  }
}
