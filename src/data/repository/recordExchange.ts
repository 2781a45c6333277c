import { isRecord } from '../../engine/values'
import { errorText } from '../../utils/errorText'
import { safeJsonParse } from '../../utils/json'
import { readStatus } from '../jobs/normalizeEstimate'
import { sanitizeImportedEstimate } from '../sanitizing/sanitizeEstimate'
import { sanitizeImportedInvoice } from '../sanitizing/sanitizeInvoice'
import { addInvoice, listInvoices } from './invoices'
import { addJob, getJob, listJobs } from './jobs'
import { normalizeEstimateOnRead } from './normalizeEstimateOnRead'

export async function exportJob(id: string) {
  const job = await getJob(id)
  if (!job) throw new Error('Estimate not found')
  return JSON.stringify(job, null, 2)
}

export const exportAllJobs = async () => JSON.stringify(await listJobs(), null, 2)

export const exportInvoices = async () => JSON.stringify(await listInvoices(), null, 2)

export type RecordImport = {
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

/** As for jobs. An invoice that names no region is of that of the business. */
async function importInvoice(item: unknown, ownRegion: string | undefined) {
  const invoice = sanitizeImportedInvoice(item, ownRegion)
  return invoice ? (await addInvoice(invoice))?.id : undefined
}

const isInvoice = (item: unknown) =>
  isRecord(item) && 'invoiceNumber' in item && !('estimatePayload' in item)

function describeFailure(item: unknown, failure: unknown) {
  const id = isRecord(item) && item.id ? String(item.id) : 'unknown'
  return `Error importing ${id}: ${errorText(failure)}`
}

/** Takes jobs and invoices. Those that are stored already stay as they are. */
export async function importRecords(text: string, ownRegion?: string): Promise<RecordImport> {
  const parsed = safeJsonParse(text)
  const result: RecordImport = { imported: 0, skipped: 0, errors: [], insertedIds: [] }
  for (const item of Array.isArray(parsed) ? (parsed as unknown[]) : [parsed]) {
    try {
      const id = await (isInvoice(item) ? importInvoice(item, ownRegion) : importJob(item))
      if (id) result.insertedIds.push(id)
      else result.skipped += 1
    } catch (failure) {
      result.errors.push(describeFailure(item, failure))
    }
  }
  return { ...result, imported: result.insertedIds.length }
}
