import type { SentPartnerFile } from '../jobs/subWork/notePartnerFile'
import type { SentWorkOrder } from '../jobs/subWork/noteWorkOrder'
import type { JobTransfer } from '../jobs/transfer/markTransferred'
import type { Reminder } from '../records/invoices/dunningLevels'
import type { SubBillingStatement } from '../records/types/subBillingStatement'
import { RECEIPT } from './counterPapers/receipt'
import { recordSentPapers } from './counterPapers/recordSentPapers'
import { RENTAL } from './counterPapers/rental'
import { stampCases } from './insuranceMails/caseStamps'
import { recordSentClaims } from './insuranceMails/recordSentClaim'
import { recordSentInvoices } from './invoiceMails/recordSentInvoice'
import { recordSentJobs } from './jobMails/recordSentJobs'
import type { DeliveredMail } from './mailDraft'
import { recordCompletionReports } from './principalMails/recordCompletionReports'
import { recordCustomerNotices } from './principalMails/recordCustomerNotices'
import { type EnclosedReport, recordEnclosedReports } from './principalMails/recordEnclosedReports'
import type { SentCompletion } from './principalMails/sentCompletion'
import { recordSentProtocols } from './protocolMails/recordSentProtocols'
import { recordEach } from './recordEach'
import { recordSentPartnerFiles } from './subMails/recordSentPartnerFiles'
import { recordSentStatements } from './subMails/recordSentStatements'
import { recordSentWorkOrders } from './subMails/recordSentWorkOrders'
import { recordSentTransfers } from './transferMails/recordSentTransfers'

const RECORDING = {
  jobs: recordSentJobs,
  invoices: recordSentInvoices,
  receipts: recordSentPapers(RECEIPT),
  rentals: recordSentPapers(RENTAL),
  /** By the ids of their jobs. */
  protocols: recordSentProtocols,
  /** Jobs that go to another workshop, and the keys to them. */
  transfers: recordSentTransfers,
  /** What an insurer gets, by the ids of the damaged cars' jobs. */
  claims: recordSentClaims,
  /** What subcontractors get, by the ids of the jobs. */
  subStatements: recordSentStatements,
  workOrders: recordSentWorkOrders,
  partnerFiles: recordSentPartnerFiles,
  /** What customers and principals learn of the work on received jobs, by the ids of the jobs. */
  customerNotices: recordCustomerNotices,
  completionReports: recordCompletionReports,
}

/** The records that a mail is about. They tell of it once anybody got it. */
export type MailedDocuments = {
  kind: keyof typeof RECORDING
  ids: readonly string[]
  /** Of what was sent before. */
  isCopy?: boolean
  /** The letter that goes with overdue invoices. */
  reminder?: Reminder | undefined
  /** Tells a protocol from one that is signed later. */
  signedAt?: string
  /** The job counts as handed over once its file is out. */
  transfer?: JobTransfer
  /** As it stands on the page that goes along. */
  statement?: SubBillingStatement
  workOrder?: SentWorkOrder
  partnerFile?: SentPartnerFile
  completion?: SentCompletion
  /** The received jobs whose reports go along with a bill. */
  enclosedReports?: readonly EnclosedReport[]
}

export const recordSentDocuments = (
  { kind, ids, isCopy = false, enclosedReports = [], ...sent }: MailedDocuments,
  mail: DeliveredMail,
) =>
  recordEach(
    [
      () => RECORDING[kind](ids, mail, { isCopy, ...sent }),
      () => stampCases(mail),
      () => recordEnclosedReports(enclosedReports, mail),
    ],
    (record) => record(),
  )
