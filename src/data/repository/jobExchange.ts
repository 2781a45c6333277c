import { isRecord } from '../../engine/values'
import { errorText } from '../../utils/errorText'
import { safeJsonParse } from '../../utils/json'
import { readStatus } from '../jobs/normalizeEstimate'
import { sanitizeImportedEstimate } from '../sanitizing/sanitizeEstimate'
import { addJob, getJob, listJobs } from './jobs'
import { normalizeEstimateOnRead } from './normalizeEstimateOnRead'

export async function exportJob(id: string) {
  const job = await getJob(id)
  if (!job) throw new Error('Estimate not found')
  return JSON.stringify(job, null, 2)
}

export const exportAllJobs = async () => JSON.stringify(await listJobs(), null, 2)

export type JobImport = {
  imported: number
  skipped: number
  errors: string[]
  insertedIds: string[]
}

/** The id of the job that was stored; nothing for what is no job or here already. */
async function importJob(item: unknown) {
  const job = sanitizeImportedEstimate(item)
  if (!job) return undefined
  return (await addJob(normalizeEstimateOnRead({ ...job, status: readStatus(job) })))?.id
}

function describeFailure(item: unknown, failure: unknown) {
  const id = isRecord(item) && item.id ? String(item.id) : 'unknown'
  return `Error importing ${id}: ${errorText(failure)}`
}

/** Jobs that are stored already stay as they are. */
export async function importJobs(text: string): Promise<JobImport> {
  const parsed = safeJsonParse(text)
  const result: JobImport = { imported: 0, skipped: 0, errors: [], insertedIds: [] }
  for (const item of Array.isArray(parsed) ? (parsed as unknown[]) : [parsed]) {
    try {
      const id = await importJob(item)
      if (id) result.insertedIds.push(id)
      else result.skipped += 1
    } catch (failure) {
      result.errors.push(describeFailure(item, failure))
    }
  }
  return { ...result, imported: result.insertedIds.length }
}
