/*
 * Notes that customers got their notice: first the sent jobs are recorded, then each job gets the
 * time, the address and a history line. Without a completion the note counts as empty, so the job
 * isn't noted as modified.
 */
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { recordSentJobs } from '../jobMails/recordSentJobs'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'
import type { SentCompletion } from './sentCompletion'

function describeReports({ reports, attachSource }: SentCompletion, mail: DeliveredMail) {
  if (!reports) return {}
  const names = mail.attachments.map(({ file }) => file.name)
  // Matched by file name against what the mail really carried: with reports for kunde and
  // versicherung but only the file of kunde attached, the list is just "kunde".
  const variants = Object.keys(reports).filter((variant) => names.includes(reports[variant] ?? ''))
  return { variants, attachSource }
}

const markCustomerTold = (id: string, mail: DeliveredMail, completion: SentCompletion) =>
  changeStoredJob(id, {
    right: 'always',
    change: (job) => ({
      ...job,
      customerNotifiedAt: mail.sentAt,
      customerNotifiedTo: mail.to.trim(),
    }),
    event: () => ({
      eventCategory: 'lifecycle',
      eventName: 'document.customer_notified',
      severity: 'info',
      summary: `${currentTexts().auditCustomerNotified} ${mail.to}`,
      metadata: {
        customerEmail: mail.to,
        rapportModified: completion.changeNote !== '',
        ...describeReports(completion, mail),
      },
    }),
  })

export async function recordCustomerNotices(
  ids: readonly string[],
  mail: DeliveredMail,
  { completion = { changeNote: '' } }: { completion?: SentCompletion | undefined },
) {
  await recordSentJobs(ids, mail)
  await recordEach(ids, (id) => markCustomerTold(id, mail, completion))
}
