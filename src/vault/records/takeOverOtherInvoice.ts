/*
 * Stores an invoice met in the work folder that this device lacks, passes it on as a copy taken
 * over, and logs the number given twice. The steps build on each other: only what was really taken
 * is noted, followed up and logged.
 */
import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { auditLog } from '../../locales/de/auditLog'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { takeOverCopy } from '../../storage/repository/takeOverCopy'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { followTakenCopies } from '../scan/followTakenCopies'
import { noteMetCopy } from '../scan/metCopies'
import { settingsRegion } from './settingsRegion'

/**
 * Another device gave an invoice the same number: both are shown at once, so that somebody gives one of
 * them another.
 */
export async function takeOverOtherInvoice(invoice: InvoiceRecord) {
  const { id, invoiceNumber } = invoice
  // An invoice already stored under this id is left alone, so meeting its file again logs nothing
  // new.
  if (!invoiceNumber || (await db.invoices.get(id))) return
  // The markers go along so that deletions are known when the copy is judged.
  const markers = await (await workFolderMirror()).readTombstones()
  const taken = await takeOverCopy('invoices', id, invoice, markers)
  if (taken.outcome !== 'taken') return
  noteMetCopy({ table: 'invoices', taken, file: invoice })
  await followTakenCopies([{ table: 'invoices', taken, file: invoice }], markers)
  // Nobody waits for the log entry; the invoice is stored by then.
  void auditService.logActivity({
    entityType: 'invoice',
    entityId: id,
    eventCategory: 'system',
    eventName: 'invoice.duplicate_detected',
    actorId: 'system:vault-sync',
    actorName: auditLog.actorSync,
    actorType: 'system',
    region: settingsRegion(),
    severity: 'warning',
    ...writeForAll(() => fillPlaceholders(currentTexts().auditNumberTwice, { nr: invoiceNumber })),
    metadata: { invoiceNumber, peerId: id },
  })
}
