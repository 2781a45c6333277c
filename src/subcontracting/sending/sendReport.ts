/*
 * Mails the report of a job to the subcontractor as a locked PDF attachment. Open entries are
 * saved first, then the job and its assignment are read, the page is loaded and the mail is
 * written around it. The variant chooses the page, the title and what is recorded with the mail,
 * so these three have to agree.
 */
import { attachReport } from '../../delivery/jobMails/attachReport'
import { proposeMail } from '../../delivery/proposeMail'
import { loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { currentTexts } from '../../storage/stores/currentTexts'
import { joinNameParts } from '../../utils/joinTexts'
import { readDelegation } from '../papers/readDelegation'
import { describeVisit, writeSubMail } from '../papers/writeSubMail'

/** The report as a PDF, for whoever repairs the car. With a discount it has a form for the insurer too. */
export async function sendReport(jobId: string, variant: 'mit' | 'ohne') {
  const t = currentTexts()
  // Has to come before the read below, or the report could lack what was typed last.
  if (!(await saveEntriesOf(jobId))) throw new Error(t.subExportSaveFailed)
  const { job, assignment } = await readDelegation(jobId)
  const { companyName: subName = '', email = '' } = assignment.subcontractorSnapshot ?? {}
  if (!email) throw new Error(t.subNoEmail)
  const withDiscount = variant === 'mit'
  const page = await loadJobPage(jobId, withDiscount)
  // He has been told why there is none.
  if (!page) return
  // Depends on the job, not on the variant asked for. For 'ohne' the title names
  // variantVersicherung if the job has a discount, and is the bare word for the report if it has
  // none. A missing make and model also drops the dash from the subject.
  const hasVariants = hasDiscount(job)
  const { make, model } = job.estimatePayload?.vehicle ?? {}
  const mail = await writeSubMail((words) => {
    const reader = withDiscount ? words.variantKunde : words.variantVersicherung
    const title = hasVariants ? `${words.arbeitsrapport} (${reader})` : words.arbeitsrapport
    return {
      subject: [`${title} ${job.reportNumber ?? ''}`, joinNameParts(make, model)]
        .filter(Boolean)
        .join(' — '),
      text: words.subEmailRapportBody,
      blocks: describeVisit(job, assignment, words),
    }
  })
  await proposeMail({
    to: email,
    availableEmails: [],
    ...mail,
    attachments: [{ ...attachReport(page, { withDiscount }), isLocked: true }],
    documents: {
      kind: 'partnerFiles',
      ids: [jobId],
      partnerFile: {
        subName,
        job: {
          ...{ assignmentId: assignment.id, kind: 'report', variant, hasVariants },
          reportNumber: job.reportNumber,
        },
      },
    },
  })
}
