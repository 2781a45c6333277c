/*
 * Makes sample bills for tests, together with the rows and the context that the export sheets
 * take. Records are made by bill, varied by creditNote or cancelledOn, and turned into rows by
 * buildBills through the same builders for invoices and receipts that the export types expect.
 */
import { getRegionCurrency } from '../engine/regions/regions'
import { de } from '../locales/de'
import type { EstimateRecord } from '../records/types/estimate'
import type { InvoiceRecord } from '../records/types/invoice'
import type { ReceiptRecord } from '../records/types/receipt'
import type { AppSettings } from '../records/types/settings'
import { buildInvoiceExportRows } from './rows/buildInvoiceExportRows'
import { buildReceiptRows } from './rows/buildReceiptRows'
import type { ExportBills, ExportContext } from './sheets/exportSheet'

/** By its gross, with the usual Swiss VAT, delivered on its day. */
export function bill(
  invoiceNumber: string,
  gross: number,
  day: string,
  more: Partial<InvoiceRecord> = {},
): InvoiceRecord {
  // A gross of 108.10 gives 100.00 net. The VAT is the rest, 8.10, and not a product of its own,
  // so net and VAT add up to the gross again.
  const netTotal = Math.round((gross / 1.081) * 100) / 100
  const vatAmount = Math.round((gross - netTotal) * 100) / 100
  // The id equals the number, which lets tests link bills by number. What is in more comes last
  // and replaces whole fields: new totals must be complete.
  return {
    id: invoiceNumber,
    invoiceNumber,
    invoiceStatus: 'Rechnung zugestellt',
    customerName: 'Anna Müller',
    createdAt: `${day}T09:00:00.000Z`,
    updatedAt: `${day}T09:00:00.000Z`,
    totals: { gross, netTotal, vatAmount, vatRate: 8.1 },
    ...more,
  }
}

/**
 * The gross is given as a positive number; the sums subtract it by its kind. The invoice's id
 * serves as its number too, unless more says otherwise.
 */
export const creditNote = (
  number: string,
  gross: number,
  day: string,
  creditNoteForInvoiceId: string,
  more: Partial<InvoiceRecord> = {},
) =>
  bill(number, gross, day, {
    invoiceType: 'credit_note',
    invoiceStatus: 'Gutschrift zugestellt',
    creditNoteForInvoiceId,
    creditNoteForInvoiceNumber: creditNoteForInvoiceId,
    ...more,
  })

/**
 * Meant to be passed as more, where it replaces the status and the update time but leaves the
 * creation day.
 */
export const cancelledOn = (day: string): Partial<InvoiceRecord> => ({
  invoiceStatus: 'Storniert',
  cancelledAt: `${day}T09:00:00.000Z`,
  updatedAt: `${day}T09:00:00.000Z`,
})

/**
 * Jobs are handed over as a map by id, so of two with the same id the later one wins.
 */
export const buildBills = (
  invoices: readonly InvoiceRecord[],
  settings: AppSettings = { region: 'CH' },
  receipts: readonly ReceiptRecord[] = [],
  jobs: readonly EstimateRecord[] = [],
): ExportBills => ({
  invoices: buildInvoiceExportRows({
    invoices,
    settings,
    jobs: new Map(jobs.map((job) => [job.id, job])),
  }),
  receipts: buildReceiptRows(receipts, settings),
})

/**
 * The region decides the currency, while the texts are German for each region.
 */
export const contextOf = (region: string): ExportContext => ({
  region,
  currency: getRegionCurrency(region),
  t: de.t,
})
