import { isInvoiceDelivered } from '../../records/invoices/invoiceFacts'
import type { AuditEvent } from '../../records/types/audit'
import type { InvoiceRecord } from '../../records/types/invoice'
import { readArchiveCutoff } from '../audit/archiveFiles'
import { rowsOfDocument } from '../audit/rowsOfDocument'
import { db } from '../database'

const GOES_OUT = /email|print|download|payment/

const tellsOfDelivery = ({ id, eventName, metadata }: AuditEvent) =>
  GOES_OUT.test(eventName) ||
  isInvoiceDelivered({ id, invoiceStatus: metadata?.to } as InvoiceRecord)

/**
 * Of an invoice that an earlier release has deleted only the history tells, and it has to tell all from
 * the issue on: what is archived, or still on its way from another device, proves nothing.
 */
export async function mayBeWithCustomer(invoiceId: string) {
  const [events, mails, cutoff] = await Promise.all([
    rowsOfDocument(db.activity_logs, 'invoice', invoiceId).toArray(),
    rowsOfDocument(db.email_logs, 'invoice', invoiceId).count(),
    readArchiveCutoff(),
  ])
  const isWhole = events.some(
    ({ eventName, timestamp }) => eventName === 'invoice.issued' && timestamp >= cutoff,
  )
  return !isWhole || mails > 0 || events.some(tellsOfDelivery)
}
