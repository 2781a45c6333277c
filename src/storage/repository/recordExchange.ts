import { isRecord } from '../../engine/values'
import { isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { readStatus } from '../../records/jobs/normalizeEstimate'
import { withoutTransferKey } from '../../records/jobs/withoutTransferKey'
import { fitInvoiceShape } from '../../records/sanitizing/invoiceShape'
import { normalizeEstimateOnRead } from '../../records/sanitizing/normalizeEstimateOnRead'
import { sanitizeImportedEstimate } from '../../records/sanitizing/sanitizeEstimate'
import { sanitizeImportedInvoice } from '../../records/sanitizing/sanitizeInvoice'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { RecordStamp } from '../../records/types/stamp'
import { errorText } from '../../utils/errorText'
import { safeJsonParse } from '../../utils/json'
import { addInvoice, getInvoice, listInvoices } from './invoices'
import { addJob, getJob, listJobs } from './jobs'

/** Who changed what counts only among the devices of the business, and so does the key of a hand-over. */
const forOthers = ({ stamps, ...row }: RecordStamp) => withoutTransferKey(row)

const writeAll = (rows: readonly RecordStamp[]) => JSON.stringify(rows.map(forOthers), null, 2)

export async function exportJob(id: string) {
  const job = await getJob(id)
  if (!job) throw new Error('Estimate not found')
  return JSON.stringify(forOthers(job), null, 2)
}

type Read<Row> = (id: string) => Promise<Row | undefined>

async function writeThose(ids: readonly string[], read: Read<RecordStamp>) {
  const rows = await Promise.all(ids.map(read))
  return writeAll(rows.filter((row) => row !== undefined))
}

/** All, or the chosen ones. */
export const exportJobs = async (ids?: readonly string[]) =>
  ids ? writeThose(ids, getJob) : writeAll(await listJobs())

export const exportInvoices = async (ids?: readonly string[]) =>
  ids ? writeThose(ids, getInvoice) : writeAll(await listInvoices())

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

function readItems(text: string): unknown[] {
  const parsed = safeJsonParse(text)
  return Array.isArray(parsed) ? parsed : [parsed]
}

/** Takes jobs and invoices. Those that are stored already stay as they are. */
export async function importRecords(text: string, ownRegion?: string): Promise<RecordImport> {
  const result: RecordImport = { imported: 0, skipped: 0, errors: [], insertedIds: [] }
  for (const item of readItems(text)) {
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

/** An invoice of the file, and the one that is here. */
export type TouchedInvoice = { imported: InvoiceRecord; here: InvoiceRecord }

/** A credit note lowers it, another invoice bills one of its jobs again. */
function isTouched(here: InvoiceRecord, imported: InvoiceRecord) {
  if (isCreditNote(imported)) return here.id === imported.creditNoteForInvoiceId
  // The halves of a split invoice bill one job together.
  if (isCreditNote(here) || here.id === imported.splitPairInvoiceId) return false
  const isIssued = here.invoiceNumber && imported.invoiceNumber
  return Boolean(isIssued && here.jobIds?.some((id) => imported.jobIds?.includes(id)))
}

/** The invoices that are here and of which an import would change what their customers owe. */
export async function findTouchedInvoices(text: string): Promise<TouchedInvoice[]> {
  const stored = await listInvoices()
  const storedIds = new Set(stored.map(({ id }) => id))
  const isLive = (invoice: InvoiceRecord) => !isInvoiceCancelled(invoice)
  const live = stored.filter(isLive)
  return readItems(text)
    .filter(isInvoice)
    .flatMap((item) => sanitizeImportedInvoice(item) ?? [])
    .map(fitInvoiceShape)
    .filter((imported) => isLive(imported) && !storedIds.has(imported.id))
    .flatMap((imported) =>
      live.filter((here) => isTouched(here, imported)).map((here) => ({ imported, here })),
    )
}
