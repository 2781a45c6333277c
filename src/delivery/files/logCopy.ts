/*
 * Writes history entries for copies of jobs and invoices that were printed or downloaded. Both
 * functions share the wording and the metadata, and differ in the history they write to and in the
 * prefix of the event name.
 */
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { logHistory } from '../../jobs/writeChange'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'

type Done = 'download' | 'print'

function describe(done: Done, number: string, filename: string) {
  const { auditInvoiceDownloadCopy, auditInvoicePrintCopy } = currentTexts()
  const text = done === 'print' ? auditInvoicePrintCopy : auditInvoiceDownloadCopy
  const summary = `${number} — ${text}`
  // The constant assertion keeps "pdf" and "audit" as literal types instead of plain strings.
  return { eventCategory: 'pdf', severity: 'audit', summary, metadata: { filename } } as const
}

/** Of the report itself only what is sent is told. */
export const logCopy = (
  { id, reportNumber }: Pick<EstimateRecord, 'id' | 'reportNumber'>,
  done: Done,
  filename: string,
) =>
  logHistory(STORED_JOBS, id, () => ({
    eventName: `document.${done}.copy`,
    ...describe(done, reportNumber || id, filename),
  }))

/**
 * A copy gets its own event, such as "invoice.print.copy", apart from the "invoice.printed" of an
 * original. The id takes the place of a missing number.
 */
export const logInvoiceCopy = (
  { id, invoiceNumber }: Pick<InvoiceRecord, 'id' | 'invoiceNumber'>,
  done: Done,
  filename: string,
) =>
  logHistory(STORED_INVOICES, id, () => ({
    eventName: `invoice.${done}.copy`,
    ...describe(done, invoiceNumber || id, filename),
  }))
