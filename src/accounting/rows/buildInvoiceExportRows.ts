import { customerFullName } from '../../records/contacts/customerNames'
import {
  getInvoiceCurrency,
  isCreditNote,
  isInsuranceHalfInvoice,
  isInvoiceCancelled,
  isSplitHalf,
} from '../../records/invoices/invoiceFacts'
import { resolvePaymentTerms } from '../../records/invoices/invoiceTerms'
import { getBilledJobId, readDeclaredTax } from '../../records/invoices/splitVat'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { toIsoDay } from '../../utils/days'
import type { InvoiceExportRow } from './exportRow'

export type ExportSource = {
  invoices: readonly InvoiceRecord[]
  settings: AppSettings
  /** Those whose bills don't tell by which rate they were taxed (`listJobsToAsk`). */
  jobs: ReadonlyMap<string, EstimateRecord>
}

/** Split bills of older releases name no VAT rate; that of today could be another one. */
export const listJobsToAsk = (invoices: readonly InvoiceRecord[]) => [
  ...new Set(
    invoices
      .filter((bill) => isSplitHalf(bill) && bill.customerSnapshot?.repairVatRate === undefined)
      .flatMap((bill) => getBilledJobId(bill) ?? []),
  ),
]

/** Of all that have a number: drafts are no business of the bookkeeper. */
export function buildInvoiceExportRows(source: ExportSource): InvoiceExportRow[] {
  const numbered = source.invoices.filter(({ invoiceNumber }) => invoiceNumber)
  const splits = new Map(numbered.filter(isSplitHalf).map((split) => [split.id, split]))
  return numbered.map((invoice) => {
    const credited = isCreditNote(invoice) && invoice.creditNoteForInvoiceId
    return buildInvoiceExportRow(invoice, splits.get(credited || invoice.id), source)
  })
}

/** `split` is the half that the invoice is, or that it credits. */
function buildInvoiceExportRow(
  invoice: InvoiceRecord,
  split: InvoiceRecord | undefined,
  { settings, jobs }: ExportSource,
): InvoiceExportRow {
  const { id, invoiceNumber = '', createdAt, customerName, totals = {} } = invoice
  const snapshot = invoice.customerSnapshot ?? {}
  const { netTotal = 0, vatAmount = 0, gross = 0, vatRate = 0 } = totals
  const job = split && jobs.get(getBilledJobId(split) ?? '')
  const { taxTreatment, splitVat } = readDeclaredTax(invoice, { split, settings, job })
  const name = customerName || customerFullName(snapshot)
  // The insurer's half keeps the customer beside it, who doesn't owe it.
  const isOwedByInsurer = split && isInsuranceHalfInvoice(split)
  return {
    invoice,
    id,
    kind: isCreditNote(invoice) ? 'credit_note' : 'invoice',
    number: invoiceNumber,
    day: toIsoDay(createdAt) ?? '',
    dueDate: resolvePaymentTerms(invoice, settings).dueDateIso ?? '',
    cancelledDay: isInvoiceCancelled(invoice)
      ? (toIsoDay(invoice.cancelledAt || invoice.updatedAt) ?? undefined)
      : undefined,
    customerName: name,
    shownName: (!isOwedByInsurer && snapshot.company) || name,
    currency: getInvoiceCurrency(invoice, settings.region),
    netTotal,
    vatAmount,
    vatRate,
    ...splitVat,
    gross,
    vatDerivedFromGross: Boolean(splitVat),
    taxTreatment,
    creditNoteForInvoiceId: invoice.creditNoteForInvoiceId,
    creditNoteForNumber: invoice.creditNoteForInvoiceNumber,
  }
}
