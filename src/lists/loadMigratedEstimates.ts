import { normalizeLegacyEstimate } from '../records/jobs/normalizeEstimate'
import type { EstimateRecord } from '../records/types/estimate'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { JOBS_AT_ONCE } from '../storage/repository/jobs'
import { idleMoment } from '../utils/idleMoment'
import { msSinceInput } from '../utils/lastInput'

/** How long a slow computer may take for what somebody has pressed. */
const AT_WORK_MS = 8000
/** With each page. Some windows are never idle. */
const PATIENCE_MS = 2000

type Jobs = readonly EstimateRecord[]

/**
 * All jobs as today's lists expect them, the newest change first, in pages between which the user
 * can go on. `showFirst` gets the newest ones early.
 */
export async function loadMigratedEstimates(showFirst: (jobs: Jobs) => void): Promise<Jobs> {
  const jobs: EstimateRecord[] = []
  const outdated: string[] = []
  await estimateRepo
    .dateUndatedJobs()
    .catch((failure) => console.warn('[lists] jobs without a time stay unlisted', failure))
  for await (const page of estimateRepo.iterateChunked()) {
    const current = page.map(toListed)
    outdated.push(...page.flatMap((job, index) => (isOutdated(job, current[index]) ? job.id : [])))
    jobs.push(...current)
    if (jobs.length === page.length) showFirst([...jobs])
    // What was just opened would else get its turn only in slices between the pages.
    if (msSinceInput() < AT_WORK_MS) await idleMoment({ timeout: PATIENCE_MS })
  }
  void storeUpgraded(outdated)
  return jobs
}

/** Leaves out those that are gone. */
export async function readJobs(ids: readonly string[]): Promise<Jobs> {
  const jobs = await Promise.all(ids.map((id) => estimateRepo.get(id)))
  return jobs.filter((job) => job !== undefined).map(toListed)
}

/** Those that somebody has to begin or to finish. */
export async function readJobsInHand(): Promise<Jobs | undefined> {
  return (await estimateRepo.listJobsInHand())?.map(toListed)
}

const toListed = (job: EstimateRecord) => withoutSignatures(normalizeLegacyEstimate(job))

/** No list shows them, and thousands of pictures would fill the memory. */
function withoutSignatures(job: EstimateRecord): EstimateRecord {
  const { abnahmeProtokoll, customerApprovalSignature, ...shown } = job
  if (!abnahmeProtokoll) return customerApprovalSignature ? shown : job
  const { operatorSignature, ...protocol } = abnahmeProtokoll
  return { ...shown, abnahmeProtokoll: { ...protocol, signature: '' } }
}

function isOutdated(stored: EstimateRecord, current: EstimateRecord | undefined) {
  return (
    stored.status !== current?.status ||
    stored.customerName !== current?.customerName ||
    (!stored.estimatePayload?.documentType && Boolean(current?.estimatePayload?.documentType))
  )
}

/**
 * The list stands by then, and does not fail with it: the jobs must be reachable. After a new release
 * it can be all of them, and who works waits for none. Nobody changed them, so they keep their place.
 */
async function storeUpgraded(outdated: readonly string[]) {
  const options = { isAutomatic: true, preserveUpdatedAt: true }
  try {
    for (let start = 0; start < outdated.length; start += JOBS_AT_ONCE) {
      await idleMoment()
      const ids = outdated.slice(start, start + JOBS_AT_ONCE)
      await estimateRepo.changeAll(normalizeLegacyEstimate, { ids, ...options })
    }
  } catch (failure) {
    console.warn('[lists] older jobs could not be brought up to date', failure)
  }
}
