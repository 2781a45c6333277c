/*
 * Writes into a stored job that its principal has been told, by which mail and with which note. A
 * bill finishes the job first; otherwise only the day named in the report is kept. The patch and
 * the history lines are built from that result, all within one change of the stored job. The draft
 * of the note is dropped at the end.
 */
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { describeStatus } from '../../jobs/lifecycle/statusHistory'
import type { HistoryLine } from '../../jobs/writeChange'
import { asDone, statusDatePatch } from '../../records/jobs/jobDates'
import { isSentAsDone } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { todayIso, toIsoDay } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import type { DeliveredMail } from '../mailDraft'
import { asReported } from './asReported'
import { keepChangeNote } from './changeNoteQuestion'
import type { SentCompletion } from './sentCompletion'

/**
 * One of the two places is enough here, whereas finish leaves a job alone only when both say so.
 */
const isDone = ({ status, estimatePayload }: EstimateRecord) =>
  status === 'Erledigt' || estimatePayload?.status === 'Erledigt'

/** Whoever bills his work has done it. */
function finish(job: EstimateRecord, day: string): EstimateRecord {
  const { status, estimatePayload: payload } = job
  // A job that is done in both places keeps its dates. If only one says so, both are set and the
  // dates are patched for the day of the mail.
  if (status === 'Erledigt' && payload?.status === 'Erledigt') return job
  const dates = statusDatePatch(payload, 'Erledigt', day)
  return {
    ...job,
    status: 'Erledigt',
    estimatePayload: { ...payload, status: 'Erledigt', ...dates },
  }
}

/** The report that he has names that day as the one of the work, though the job isn't finished yet. */
const keepToldDay = (job: EstimateRecord, day: string) =>
  isSentAsDone(job) ? asDone(job, day) : job

function describeSending(
  before: EstimateRecord,
  after: EstimateRecord,
  { changeNote, isModified = false, viaBatchInvoiceId }: SentCompletion,
): HistoryLine {
  const t = currentTexts()
  const auftraggeber = after.subJobOrigin?.senderCompany ?? ''
  // Read from the job before the change, since afterwards the date of sending is set in any case.
  const resend = Boolean(before.completionReportSentAt)
  const finalText = resend ? t.auditDeviationResent : t.auditDeviationSent
  // Whether it is a repeat shows in the text only for a final report; the metadata holds it for
  // the others too.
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
      ...(viaBatchInvoiceId && { viaBatchInvoiceId }),
    },
  }
}

/** Notes that the principal has the report of a job. */
export async function markPrincipalTold(
  id: string,
  mail: DeliveredMail,
  completion: SentCompletion,
) {
  const { sentAt, to, channel } = mail
  const { changeNote, withInvoice = false } = completion
  // After a window has died with its mail, that may be noted days later.
  const day = toIsoDay(sentAt) ?? todayIso()
  const changed = await changeStoredJob(id, {
    right: 'always',
    keep: () => ({ trigger: 'pre_send', metadata: { to, channel }, isSnapshot: true }),
    change(stored) {
      const job = withInvoice ? finish(stored, day) : keepToldDay(stored, day)
      // Everything below reads the job as finished, not as stored: with a bill completionSentFinal
      // becomes true, and the baseline hash covers the payload that is being saved.
      return patchFields(job, {
        completionReportSentAt: sentAt,
        completionReportSentTo: to.trim(),
        completionSentFinal: isDone(job),
        completionChangeNote: changeNote || undefined,
        ...asReported(job),
      })
    },
    // A second line appears only when the status of the job itself changed, as when a bill
    // finishes an open one.
    event: (before, after) => [
      describeSending(before, after, completion),
      ...(before.status === after.status ? [] : [describeStatus(before, after)]),
    ],
  })
  // Only after the change is stored: if that throws, the typed text is still there.
  keepChangeNote(id, undefined)
  return changed
}
