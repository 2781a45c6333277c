import { recordSentInvoices } from './invoiceMails/recordSentInvoice'
import { recordSentJobs } from './jobMails/recordSentJobs'
import type { DeliveredMail } from './mailDraft'
import { recordSentReceipts } from './receiptMails/recordSentReceipts'

const RECORDING = {
  jobs: recordSentJobs,
  invoices: recordSentInvoices,
  receipts: recordSentReceipts,
}

/** The records that a mail is about. They tell of it once anybody got it. */
export type MailedDocuments = {
  kind: keyof typeof RECORDING
  ids: readonly string[]
  /** Of what was sent before. */
  isCopy?: boolean
}

export const recordSentDocuments = (
  { kind, ids, isCopy = false }: MailedDocuments,
  mail: DeliveredMail,
) => RECORDING[kind](ids, mail, { isCopy })
