/*
 * Prepares the mail to the principal of a received job, in steps of which each can end it. The
 * order matters: whether the job can be billed and who gets the mail come first, then the note on
 * changes, the completion file and the report page, and the bill last. What was decided on the way
 * goes along as completion, for the text of the mail and for recordCompletionReports.
 */
import { loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { resolveAuftraggeberRecipients } from '../../records/contacts/emailRecipients'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { isSentAsDone } from '../../records/subWork/subJobs'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { attachReport } from '../jobMails/attachReport'
import { proposeMail } from '../proposeMail'
import { attachCompletionFile } from './attachCompletionFile'
import { describeChange } from './describeChange'
import type { PrincipalBilling } from './principalBilling'
import { readReceivedJob } from './readReceivedJob'
import { writePrincipalMail } from './writePrincipalMail'

export type PrincipalMail = {
  changeNote?: string | undefined
  /** Sends the bill along. */
  billing?: PrincipalBilling | undefined
}

type Step = { step: string; warning?: string | undefined }

/** Proposes the mail with which a principal gets the report, his file and, when wanted, the bill. */
export async function mailPrincipal(
  jobId: string,
  { changeNote: typed, billing }: PrincipalMail,
  { step, warning }: Step,
) {
  if (billing && !(await billing.ensureBillable(jobId))) return
  const t = currentTexts()
  const received = await readReceivedJob(jobId)
  const { job, origin } = received
  const recipients = resolveAuftraggeberRecipients(origin, useMasterLists.getState().auftraggeber, {
    live: t.mainEmail,
    frozen: t.subAuftraggeberEmailFromOrder,
  })
  // The bill doesn't depend on the mail, so it is dealt with before the error tells the user of
  // the lacking address.
  if (!recipients.toPrimary) {
    await billing?.billWithoutMail(jobId)
    throw new Error(t.subNoAuftraggeberEmail)
  }
  const change = await describeChange(job, typed)
  if (!change) return
  const completion = { ...change, withInvoice: billing !== undefined }
  const file = await attachCompletionFile(jobId, completion)
  // Settled once for both the page and the attached report, so the two agree on whether the work
  // is done.
  const isDone = isSentAsDone(job, completion.withInvoice)
  const variant = { withDiscount: hasDiscount(job), isDone }
  // When no file came about, the page isn't loaded, and the check below ends both cases.
  const page = file && (await loadJobPage(jobId, variant.withDiscount, variant))
  if (!page) return
  const bill = await billing?.attachBill(jobId)
  // A missing bill is a stop only when one was wanted; without billing it is undefined as a matter
  // of course.
  if (billing && !bill) return
  const report = { ...attachReport(page, variant), isLocked: true }
  await proposeMail({
    to: recipients.toPrimary,
    availableEmails: recipients.availableEmails,
    ...writePrincipalMail(received, completion),
    // They are made in this order: a bill is issued only once all else is there.
    attachments: [file, report, ...(bill?.files ?? [])],
    badge: `${t.subStepAuftraggeber} · ${step}`,
    ...(warning && { warning }),
    documents: {
      kind: 'completionReports',
      ids: [jobId],
      completion,
      enclosedReports: bill?.enclosedReports,
    },
  })
}
