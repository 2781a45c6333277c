/*
 * Puts together the mail for the customer of a received job: the reports, photos, stored files and
 * text. Who gets which report is chosen first, because the page is loaded for the mandatory one
 * and the attachments follow the same choice. The draft carries the note and the file names as
 * data, from which recordCustomerNotices later writes the history. A given next step travels in
 * the draft too.
 */
import { type JobPage, loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { trimmedText } from '../../engine/values'
import { findAuftraggeberCustomerForJob } from '../../records/contacts/auftraggeberCustomers'
import {
  resolveAttachVariants,
  resolveSubAttachPrefs,
} from '../../records/contacts/customerReports'
import { emailKindLabels, resolveRecipientEmails } from '../../records/contacts/emailRecipients'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { attachReport } from '../jobMails/attachReport'
import { resolveJobCustomer } from '../jobMails/jobRecipients'
import { offerPhotos } from '../jobMails/offerPhotos'
import { offerReport } from '../jobMails/offerReport'
import { offerStored } from '../jobMails/offerStored'
import type { MailDraft } from '../mailDraft'
import { proposeMail } from '../proposeMail'
import { readReceivedJob } from './readReceivedJob'
import { writeCustomerNotice } from './writeCustomerNotice'

type Notice = { changeNote?: string | undefined; step: string; next?: MailDraft['next'] }

/**
 * The customer's row in the master list may be missing; then customerId is undefined and the
 * snapshot in the job is what the preferences can still go by.
 */
function chooseReports(job: EstimateRecord) {
  const { auftraggeberCustomers } = useMasterLists.getState()
  const row = findAuftraggeberCustomerForJob(auftraggeberCustomers, job)
  const wanted = resolveSubAttachPrefs(row, job.customerSnapshot)
  const variants = resolveAttachVariants(hasDiscount(job), wanted)
  return { ...variants, attachSource: wanted.source, customerId: row?.id }
}

type Reports = ReturnType<typeof chooseReports>

/** With a discount there is a report for him and one for his insurer. */
function attachReports(page: JobPage, isDone: boolean, reports: Reports) {
  const { job } = page
  const { mandatoryWithDiscount, mandatoryVariant, optional, customerId, attachSource } = reports
  // The page must have been loaded for this same variant, as mailCustomer does.
  const main = attachReport(page, { withDiscount: mandatoryWithDiscount, isDone })
  const others = optional.map(({ variant, preTicked }) => ({
    variant,
    attachment: {
      ...offerReport(job, job.customerSnapshot ?? null, variant === 'kunde', isDone),
      isTicked: preTicked,
    },
  }))
  const attachments = [main, ...others.map(({ attachment }) => attachment)]
  const [other] = others
  // With a single report there is nothing to choose, and the history gets no list of variants.
  if (!other) return { attachments }
  // Both names start with the main report, then the other one takes its own: with "kunde"
  // mandatory and "versicherung" optional, kunde keeps main.id and versicherung gets the id of the
  // other attachment.
  const ids = { kunde: main.id, versicherung: main.id, [other.variant]: other.attachment.id }
  // A choice belongs to a customer's row, so it is left out when none was found. The file names
  // are noted either way.
  return {
    attachments,
    reportChoice: customerId === undefined ? undefined : { customerId, ...ids },
    sent: {
      reports: {
        [mandatoryVariant]: main.filename,
        [other.variant]: other.attachment.filename,
      },
      attachSource,
    },
  }
}

/** Proposes the mail by which a principal's customer learns that his car is done. */
export async function mailCustomer(jobId: string, { changeNote: typed, step, next }: Notice) {
  const t = currentTexts()
  const received = await readReceivedJob(jobId)
  const { job } = received
  const reports = chooseReports(job)
  // Alone, the report can also tell him of an appointment.
  const isDone = next !== undefined
  const page = await loadJobPage(jobId, reports.mandatoryWithDiscount, { isDone })
  // Without a page no mail is proposed, and the step in next isn't reached from here either.
  if (!page) return
  // What was typed now goes before the note stored with the job. Blanks count as nothing typed.
  const changeNote = typed?.trim() || job.completionChangeNote || ''
  const { attachments, reportChoice, sent } = attachReports(page, isDone, reports)
  const offer = await offerStored([job], { kind: 'jobs', ids: [jobId] })
  const { availableEmails } = resolveRecipientEmails({
    resolved: resolveJobCustomer(job),
    labels: emailKindLabels(t),
  })
  // Optional parts are spread in only when they exist, so the draft has no such keys with
  // undefined in them.
  await proposeMail({
    to: trimmedText(job.customerSnapshot?.email),
    availableEmails,
    ...writeCustomerNotice(received, changeNote),
    attachments: [...attachments, ...offerPhotos(page), ...offer.attachments],
    suppressSignatureLogo: true,
    badge: `${t.subStepCustomer} · ${step}`,
    ...(offer.warning && { warning: offer.warning }),
    ...(reportChoice && { reportChoice }),
    ...(next && { next }),
    documents: { kind: 'customerNotices', ids: [jobId], completion: { changeNote, ...sent } },
  })
}
