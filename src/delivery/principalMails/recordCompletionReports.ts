/*
 * Notes for each job of a delivered mail that its principal has the report, and as a separate
 * record the bill when one went along. The report is marked through markPrincipalTold, whose
 * result names the document in the history. With a bill that entry is left to recordBill.
 */
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { nameSentInvoice } from '../invoiceMails/nameSentInvoice'
import { recordSentInvoices } from '../invoiceMails/recordSentInvoice'
import { nameJobDocument } from '../jobMails/nameJobDocument'
import { logSentDocument, type SentDocument } from '../logSentDocument'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'
import { markPrincipalTold } from './markPrincipalTold'
import type { SentCompletion } from './sentCompletion'

/** The bill had neither id nor name when the mail was written. */
async function recordBill(jobId: string, mail: DeliveredMail) {
  // Only an invoice that has a number counts, and the first such one is taken for the bill of this
  // mail.
  const [invoice] = (await estimateRepo.findInvoicesForJobs([jobId])).filter(
    ({ invoiceNumber }) => invoiceNumber,
  )
  if (!invoice) throw new Error(currentTexts().invoiceNotFound)
  const { id, invoiceNumber } = invoice
  const historyLabel = `${nameSentInvoice(invoice)} ${invoiceNumber}`
  // Files that already have an owner keep it, as the completion file does with its job. The rest
  // are filed under the bill.
  const attachments = mail.attachments.map((attachment) =>
    attachment.ownerId ? attachment : { ...attachment, ownerId: id, historyLabel },
  )
  await recordSentInvoices([id], { ...mail, attachments })
}

async function recordReport(id: string, mail: DeliveredMail, completion: SentCompletion) {
  // Marking comes before the check for a bill, so the job is noted as told in both cases.
  const { after, version } = await markPrincipalTold(id, mail, completion)
  // The bill tells of the report too.
  if (completion.withInvoice) return
  const sent: SentDocument = {
    entityType: 'estimate',
    entityId: id,
    nameKind: (t) => nameJobDocument(after, t),
    number: after.reportNumber || id,
    versionId: version?.id,
    isCopy: false,
  }
  await logSentDocument(sent, mail)
}

/** Notes that a principal has the report of his job, and the bill where one went along. */
export const recordCompletionReports = (
  ids: readonly string[],
  mail: DeliveredMail,
  { completion = { changeNote: '' } }: { completion?: SentCompletion | undefined },
) =>
  recordEach(
    ids.flatMap((id) => [
      () => recordReport(id, mail, completion),
      ...(completion.withInvoice ? [() => recordBill(id, mail)] : []),
    ]),
    (record) => record(),
  )
