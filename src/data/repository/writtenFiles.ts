import { canonicalJson } from '../../utils/json'
import { db } from '../database'
import type { DocumentRecord } from '../records/document'
import type { EstimateRecord } from '../records/estimate'
import type { InvoiceRecord } from '../records/invoice'
import type { PhotoRecord } from '../records/photo'
import type { ReceiptRecord } from '../records/receipt'
import { noteWaitingFile } from './waitingFiles'

type Filed = {
  estimates: Pick<EstimateRecord, 'writtenFiles'>
  invoices: Pick<InvoiceRecord, 'writtenFiles'>
  receipts: Pick<ReceiptRecord, 'pdfRelativePath'>
}

/**
 * What the work folder surely has of a record. Nobody entered it, so it is no change of the record; the
 * record file follows, since other devices go by it.
 */
export const keepFileFacts = <Name extends keyof Filed>(
  table: Name,
  id: string,
  facts: Filed[Name],
) =>
  db.transaction('rw', db[table], async () => {
    const stored = await db.table(table).get(id)
    if (!stored || canonicalJson({ ...stored, ...facts }) === canonicalJson(stored)) return
    await db.table(table).update(id, facts)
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
