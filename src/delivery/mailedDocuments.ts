import { recordSentInvoices } from './invoiceMails/recordSentInvoice'
import { recordSentJobs } from './jobMails/recordSentJobs'
import type { DeliveredMail } from './mailDraft'
import { recordSentProtocols } from './protocolMails/recordSentProtocols'
import { recordSentReceipts } from './receiptMails/recordSentReceipts'
import { recordSentRentals } from './rentalMails/recordSentRentals'

const RECORDING = {
  jobs: recordSentJobs,
  invoices: recordSentInvoices,
  receipts: recordSentReceipts,
  rentals: recordSentRentals,
  /** By the ids of their jobs. */
  protocols: recordSentProtocols,
}

/** The records that a mail is about. They tell of it once anybody got it. */
export type MailedDocuments = {
  kind: keyof typeof RECORDING
  ids: readonly string[]
  /** Of what was sent before. */
  isCopy?: boolean
  /** Tells a protocol from one that is signed later. */
  signedAt?: string
}

export const recordSentDocuments = (
  { kind, ids, isCopy = false, signedAt }: MailedDocuments,
  mail: DeliveredMail,
) => RECORDING[kind](ids, mail, { isCopy, signedAt })
