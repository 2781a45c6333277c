import { statusDatePatch } from '../../data/jobs/jobDates'
import type { EstimateRecord } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { describeStatus } from '../../jobs/lifecycle/statusHistory'
import type { HistoryLine } from '../../jobs/writeChange'
import { todayIso } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import { nameSentInvoice } from '../invoiceMails/nameSentInvoice'
import { recordSentInvoices } from '../invoiceMails/recordSentInvoice'
import { nameJobDocument } from '../jobMails/nameJobDocument'
import { logSentDocument } from '../logSentDocument'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'
import { asReported } from './asReported'
import { keepChangeNote } from './changeNoteQuestion'
import type { SentCompletion } from './sentCompletion'

const isDone = ({ status, estimatePayload }: EstimateRecord) =>
  status === 'Erledigt' || estimatePayload?.status === 'Erledigt'

/** Whoever bills his work has done it. */
function finish(job: EstimateRecord, day: string): EstimateRecord {
  const { status, estimatePayload: payload } = job
  if (status === 'Erledigt' && payload?.status === 'Erledigt') return job
  const dates = statusDatePatch(payload, 'Erledigt', day)
  return {
    ...job,
    status: 'Erledigt',
    estimatePayload: { ...payload, status: 'Erledigt', ...dates },
  }
}

function describeSending(
  before: EstimateRecord,
  after: EstimateRecord,
  { changeNote, isModified = false }: SentCompletion,
): HistoryLine {
  const t = currentTexts()
  const auftraggeber = after.subJobOrigin?.senderCompany ?? ''
  const resend = Boolean(before.completionReportSentAt)
  const finalText = resend ? t.auditDeviationResent : t.auditDeviationSent
  const text = after.completionSentFinal ? finalText : t.auditAuftraggeberInformed
  const mark = isModified ? ` (${t.auditModified})` : ''
  return {
    eventCategory: 'lifecycle',
    eventName: 'document.completion_sent',
    severity: 'info',
    summary: `${text} ${auftraggeber}${mark}`,
    metadata: {
      ...{ auftraggeber, rapportModified: isModified, resend },
      ...(changeNote && { changeNote }),
    },
  }
}

function markPrincipalTold(id: string, mail: DeliveredMail, completion: SentCompletion) {
  const { sentAt, to, channel } = mail
  const { changeNote, withInvoice = false } = completion
  const day = todayIso()
  return changeStoredJob(id, {
    right: 'always',
    keep: () => ({ trigger: 'pre_send', metadata: { to, channel }, isSnapshot: true }),
    change(stored) {
      const job = withInvoice ? finish(stored, day) : stored
      return patchFields(job, {
        completionReportSentAt: sentAt,
        completionReportSentTo: to.trim(),
        completionSentFinal: isDone(job),
        completionChangeNote: changeNote || undefined,
        ...asReported(job),
      })
    },
    event: (before, after) => [
      describeSending(before, after, completion),
      ...(before.status === after.status ? [] : [describeStatus(before, after)]),
    ],
  })
}

/** The bill had neither id nor name when the mail was written. */
async function recordBill(jobId: string, mail: DeliveredMail) {
  const [invoice] = (await estimateRepo.findInvoicesForJobs([jobId])).filter(
    ({ invoiceNumber }) => invoiceNumber,
  )
  if (!invoice) throw new Error(currentTexts().invoiceNotFound)
  const { id, invoiceNumber } = invoice
  const historyLabel = `${nameSentInvoice(invoice)} ${invoiceNumber}`
  const attachments = mail.attachments.map((attachment) =>
    attachment.ownerId ? attachment : { ...attachment, ownerId: id, historyLabel },
  )
  await recordSentInvoices([id], { ...mail, attachments })
}

async function recordReport(id: string, mail: DeliveredMail, completion: SentCompletion) {
  const { after, version } = await markPrincipalTold(id, mail, completion)
  keepChangeNote(id, undefined)
  // The bill tells of the report too.
  if (completion.withInvoice) return
  const sent = {
    entityType: 'estimate',
    entityId: id,
    docKind: nameJobDocument(after, currentTexts()),
    number: after.reportNumber || id,
    versionId: version?.id,
    isCopy: false,
  } as const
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
