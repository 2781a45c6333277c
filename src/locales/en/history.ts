/*
 * Holds the English sentences and fragments for history entries, such as recalculated amounts,
 * imports, exported job packages, merged subcontractor assignments and backup copies. The strings
 * are static templates whose braces take record numbers, counts or reasons. The type-only import
 * ties the keys to the German wording and leaves no import behind in the emitted JavaScript.
 */
import type { history as german } from '../de/history'

/**
 * Keep the slot names when rewording, because the type only demands a string and a renamed slot
 * would still compile. Some templates already carry the unit: auditDiscountRemoved needs the bare
 * number, so 10 reads "10%" while "10%" would read "10%%". auditPackagePdfs and
 * auditPackagePdfsOne separate "3 PDFs" from "1 PDF", whereas auditPackageDocuments covers both
 * cases with "(s)". In auditPackageExported, {pdfs}, {photos} and {documents} have no noun beside
 * them, so each value must bring its own, as in "3 PDFs".
 */
export const history: typeof german = {
  auditRecalculated: '{nr} recalculated: {old} → {new}',
  auditRefreshed: '{nr} updated (same amount)',
  auditJobImported: 'Single report imported: {nr}',
  auditInvoiceImported: 'Single invoice imported: {nr}',
  auditExternBilled: 'Marked as billed by hand: {reason}',
  auditExternBilledCleared: 'Mark «Billed externally» removed',
  auditBookedMarked: 'Marked as booked',
  auditBookedCleared: 'Mark as booked removed',
  auditDiscountRemoved: 'Discount of {percent}% removed from {nr} (direct insurance billing)',
  auditSharingReverted: 'Sharing undone',
  auditPackageExported: 'Job package exported ({nr}): {pdfs}, {photos}, {documents}',
  auditPackagePdfs: '{n} PDFs',
  auditPackagePdfsOne: '{n} PDF',
  auditPackageDocuments: '{n} attachment(s)',
  auditMailPartsMissing:
    'Optional e-mail attachments could not all be prepared ({names}) — please check the attachments when sending.',
  auditReportsOpen: 'Sub invoice e-mail: {open}/{all} completion reports open',
  auditSigned: 'signed',
  auditRatesPinned: 'Tariff rates fixed (migration v4.24.39): {nr}',
  auditVonSubHealed: 'FROM-SUB payment basis corrected: {nr}',
  auditSubAssignment: 'Subcontractor assignment',
  auditOrphanRemoved: 'Subcontractor assignment without a job removed: {id}',
  auditDuplicateJoined: 'Duplicate subcontractor assignment merged: {id} → {survivor}',
  auditSupportScript: 'Support maintenance script: {op} → {status} ({n})',
  auditCopyFailed:
    'The backup copy of {record} could not be written to the work folder (4 attempts). It is tried again at the next save or sync.',
  auditCopyLate: 'Backup copy of {record} made late (work folder check, reason: {reason}).',
  auditNumberTwice:
    'Invoice number {nr} exists twice — copy of the other device taken over (to be solved in the Invoices tab).',
  auditDeletedElsewhere: '{record} was removed because it was deleted on another device.',
  auditKeptHere:
    '{record} was kept: another device has deleted this document, but it is still in the work folder — to be safe it was not removed. Nothing to do.',
}
