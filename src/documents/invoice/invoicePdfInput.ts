import type { VatExemptionType } from '../../engine/taxTreatment'
import type { CurrencyFormat } from '../../engine/types'
import type { TextTable } from '../../locales/types'
import type { ExportVat } from '../../records/invoices/deriveExportVatFromGross'
import type { InvoiceRowKeyData } from '../../records/invoices/getInvoiceRowKeyData'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { CoverTotals } from '../../records/invoices/invoiceTotals'
import type { InvoiceLine, InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import type { Recipient } from '../page/AddressWindow'
import type { QrBillData } from '../qrBill/billData'

export type PrintedLine = InvoiceLine & Partial<Pick<InvoiceRowKeyData, 'orderNo' | 'rego' | 'vin'>>

/** All that stands on the page of an invoice or a credit note. */
export type InvoicePdfInput = Recipient & {
  /** Its number, status and links are printed as stored, like the figures of a split. */
  invoice: InvoiceRecord
  /** In the words of the document's language. */
  invoiceDate: string
  dueDate?: string | undefined
  customerVatId?: string | undefined
  lines: readonly PrintedLine[]
  netTotal: number
  /** Percentage. */
  vatRate: number
  coverTotals: CoverTotals
  /** What is in the total of a half of a split, or of a credit note for one. */
  splitVat?: ExportVat | undefined
  /** What is still to be paid, where a payment, a credit note or a write-off has lowered the total. */
  outstanding?: number | undefined
  chargesVat: boolean
  vatExemptionType?: VatExemptionType | undefined
  currency: CurrencyFormat
  /** Of the issuer, with `mwstPflichtig` as it was when he billed. */
  userSettings: AppSettings
  paymentTermsDays: number
  /** An empty text is meant so. Without one the settings' own text is printed, else the usual one. */
  introText?: string | undefined
  customClosingText?: string | undefined
  isCopy?: boolean | undefined
  /** Missing where no bill is due, or none can be made. */
  qrBill?: { bill: QrBillData; texts: TextTable } | undefined
}

/** What the invoice tells of a replacement car. A credit note names its lines only. */
export function getRentalOf(invoice: InvoiceRecord) {
  const { customerSnapshot: snapshot, invoiceSubType } = invoice
  const hasRental = invoiceSubType || snapshot?.rentalAgreementId
  return hasRental && !isCreditNote(invoice) ? (snapshot ?? {}) : {}
}
