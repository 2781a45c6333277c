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

const mailsOf = (invoiceId: string) => rowsOfDocument(db.email_logs, 'invoice', invoiceId).count()

/** A copy shows the number as the invoice does, which doesn't count as sent with it. */
export async function hasLeftCopy(invoiceId: string) {
  const events = rowsOfDocument(db.activity_logs, 'invoice', invoiceId)
  const copies = events.filter(({ eventName }) => /^invoice\.\w+\.copy$/.test(eventName))
  return (await copies.count()) + (await mailsOf(invoiceId)) > 0
}

/**
 * Of an invoice that an earlier release has deleted only the history tells, and it has to tell all from
 * the issue on: what is archived, or still on its way from another device, proves nothing.
 */
export async function mayBeWithCustomer(invoiceId: string) {
  const [events, mails, cutoff] = await Promise.all([
    rowsOfDocument(db.activity_logs, 'invoice', invoiceId).toArray(),
    mailsOf(invoiceId),
    readArchiveCutoff(),
  ])
  const isWhole = events.some(
    ({ eventName, timestamp }) => eventName === 'invoice.issued' && timestamp >= cutoff,
  )
  return !isWhole || mails > 0 || events.some(tellsOfDelivery)
}
