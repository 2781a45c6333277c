import type { InvoiceRecord } from '../../records/types/invoice'
import { toIsoDay } from '../../utils/days'
import { sanitizePathSegment } from '../workFolder/pathSegments'
import { INVOICES_DIR, RECEIPTS_DIR, RENTALS_DIR } from '../workFolder/workFolderLayout'
import { RECORD_FILE_NAME } from './jobFolderPath'

export const INVOICE_BACKUP_DIR = 'backup'
export const INVOICE_BACKUP_SUFFIX = ' - Backup.json'

export const invoiceBackupDir = (year: string) =>
  `${sanitizePathSegment(year)}/${INVOICES_DIR}/${INVOICE_BACKUP_DIR}`
export const invoiceBackupPath = (year: string, invoiceNumber: string) =>
  `${invoiceBackupDir(year)}/${sanitizePathSegment(invoiceNumber)}${INVOICE_BACKUP_SUFFIX}`

const numberedFolder = (folder: string) => (year: string, number: string) =>
  [year, folder, number].map(sanitizePathSegment).join('/')

export const receiptFolderPath = numberedFolder(RECEIPTS_DIR)
export const receiptRecordPath = (year: string, receiptNumber: string) =>
  `${receiptFolderPath(year, receiptNumber)}/${RECORD_FILE_NAME}`
export const receiptPdfPath = (year: string, receiptNumber: string) =>
  `${receiptFolderPath(year, receiptNumber)}/${sanitizePathSegment(receiptNumber)}.pdf`

export const rentalFolderPath = numberedFolder(RENTALS_DIR)
export const rentalRecordPath = (year: string, rentalNumber: string) =>
  `${rentalFolderPath(year, rentalNumber)}/${RECORD_FILE_NAME}`
export const rentalPdfPath = (year: string, rentalNumber: string) =>
  `${rentalFolderPath(year, rentalNumber)}/${sanitizePathSegment(rentalNumber)}.pdf`

/** The day on which the user wrote the invoice, by the clock of this device. */
export function invoiceCivilDateIso({ createdAt }: Pick<InvoiceRecord, 'createdAt'>) {
  const written = createdAt || new Date().toISOString()
  return toIsoDay(written) ?? written.slice(0, 10)
}

/** Of the folder with the printed invoices; its record file lies in the year of `createdAt`. */
export const invoiceVaultYear = (invoice: Pick<InvoiceRecord, 'createdAt'>) =>
  invoiceCivilDateIso(invoice).slice(0, 4)

/** Holds the invoice as XML. */
export function invoiceSidecarSubfolder(invoice: { invoiceNumber?: string; id?: string }) {
  return String(invoice.invoiceNumber || invoice.id || '').replace(/[^\w.-]/g, '_')
}

export const invoiceSidecarPath = (
  invoice: Pick<InvoiceRecord, 'createdAt' | 'invoiceNumber' | 'id'>,
) =>
  `${numberedFolder(INVOICES_DIR)(invoiceVaultYear(invoice), invoiceSidecarSubfolder(invoice))}/factur-x.xml`
