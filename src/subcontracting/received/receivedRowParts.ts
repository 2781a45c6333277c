import { Handshake } from 'lucide-react'
import type { JobAction } from '../../jobs/jobActions'
import type { JobMark, JobTask, MarkSource } from '../../jobs/jobMarks'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import { openReceivedJob } from './receivedJobTarget'

/** From the row of a principal's job to all that is between him and this business. */
export const manageReceivedJob: JobAction = {
  describe: (job, t) =>
    isAuftraggeberBilledJob(job) && job.subJobOrigin
      ? { icon: Handshake, label: t.subAuftragModalTitle }
      : undefined,
  open: openReceivedJob,
}

/** The business works here for another one. */
export const principalMark: MarkSource<JobMark> = (job, t) => {
  if (!isAuftraggeberBilledJob(job)) return undefined
  const { forwardedTo, subOriginKind, senderCompany = '' } = job.subJobOrigin ?? {}
  if (forwardedTo) {
    const title = `${t.subForwardedToTooltip}: ${forwardedTo.subCompany ?? ''}`
    return { text: `SUB ${t.subStateWeitergegeben}`, title, open: openReceivedJob }
  }
  const isOwnReport = subOriginKind === 'sub_originated'
  return {
    text: isOwnReport ? 'SUB →' : 'SUB-IN ←',
    ...(job.subJobOrigin && {
      title: `${isOwnReport ? t.subOwnRapportFor : t.subJobFrom}: ${senderCompany}`,
      open: openReceivedJob,
    }),
  }
}

/** The principal has not been told of a change. */
export const untoldChangeTask: MarkSource<JobTask> = (job, t) =>
  isAuftraggeberBilledJob(job) && job.subRapportEdited && !job.completionReportSentAt
    ? { text: '!!', tone: 'red', title: t.subRapportEditedHint, open: openReceivedJob }
    : undefined
