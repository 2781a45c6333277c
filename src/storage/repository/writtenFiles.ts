import type { StampedTable } from '../../records/merging/recordParts'
import type { DocumentRecord } from '../../records/types/document'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { PhotoRecord } from '../../records/types/photo'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { WrittenFiles } from '../../records/types/stamp'
import { canonicalJson } from '../../utils/json'
import { db } from '../database'
import { noteWaitingFile } from './waitingFiles'

/** None of this is a change of the record, which nobody made. Its file follows: others go by it. */

type Files = WrittenFiles['files']

/** What the work folder surely has of a job or an invoice in print. */
export const keepWrittenFiles = (table: 'estimates' | 'invoices', id: string, files: Files) =>
  db.transaction('rw', db[table], async () => {
    const stored = await db.table<EstimateRecord | InvoiceRecord>(table).get(id)
    const { change = 0, files: before } = stored?.writtenFiles ?? {}
    if (!stored || canonicalJson(before) === canonicalJson(files)) return
    await db.table(table).update(id, { writtenFiles: { change: change + 1, files } })
    await noteWaitingFile(table, id)
  })

type Printed = { id: string; writtenFiles?: WrittenFiles }

export const isSameList = (a: WrittenFiles | undefined, b: WrittenFiles | undefined) =>
  canonicalJson(a) === canonicalJson(b)

/**
 * What lies in print by the lists of two devices. Where both have printed at the same moment, each names
 * files that the other one doesn't know, and of one that both name nobody can tell which it is. That is
 * no later change: the next one who prints settles it.
 */
export function joinWrittenFiles(own: WrittenFiles | undefined, other: WrittenFiles | undefined) {
  if (!own || !other) return own ?? other
  if (own.change !== other.change) return own.change > other.change ? own : other
  const files = { ...own.files, ...other.files }
  for (const [name, state] of Object.entries(own.files)) if (files[name] !== state) files[name] = ''
  return { change: own.change, files }
}

/** What another device has printed meanwhile, as the record file tells it. */
export async function takeOverWrittenFiles<Row extends Printed>(
  table: StampedTable,
  row: Row,
  file: Pick<Printed, 'writtenFiles'>,
): Promise<Row> {
  const writtenFiles = joinWrittenFiles(row.writtenFiles, file.writtenFiles)
  if (!writtenFiles || isSameList(writtenFiles, row.writtenFiles)) return row
  await db.table(table).update(row.id, { writtenFiles })
  if (!isSameList(writtenFiles, file.writtenFiles)) await noteWaitingFile(table, row.id)
  return { ...row, writtenFiles }
}

/** Of a paper that was signed, unless it was changed since it was printed. */
export const keepPdfPath = (
  table: 'receipts' | 'rentalAgreements',
  { id, version }: ReceiptRecord | RentalAgreementRecord,
  pdfRelativePath: string,
) =>
  db.transaction('rw', db[table], async () => {
    const stored = await db.table<ReceiptRecord | RentalAgreementRecord>(table).get(id)
    if (!stored || stored.version !== version) return
    if (stored.pdfRelativePath === pdfRelativePath) return
    await db.table(table).update(id, { pdfRelativePath })
    await noteWaitingFile(table, id)
  })

/**
 * The photo's file is surely there, so its bytes make room. Not those of a photo that was turned
 * meanwhile.
 */
export const keepPhotoPath = ({ id, compressedDataUrl }: PhotoRecord, relativePath: string) =>
  db.transaction('rw', db.photos, async () => {
    const stored = await db.photos.get(id)
    if (!stored || stored.compressedDataUrl !== compressedDataUrl) return
    const { compressedDataUrl: _, ...row } = stored
    await db.photos.put({ ...row, relativePath })
  })

/** The same for a document, unless it got another name meanwhile. */
export const dropDocumentBytes = ({ id, filename, blob }: DocumentRecord) =>
  db.transaction('rw', db.documents, async () => {
    const stored = await db.documents.get(id)
    if (!stored || stored.filename !== filename || stored.blob?.size !== blob?.size) return
    const { blob: _, ...row } = stored
    await db.documents.put(row)
  })
