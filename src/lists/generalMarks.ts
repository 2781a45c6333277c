import { CarFront, MailCheck, Users } from 'lucide-react'
import { formatDateTime } from '../engine/format'
import { parseTechnicianList } from '../engine/technicians/technicians'
import type { JobMark, JobSign, MarkSource } from '../jobs/jobMarks'
import type { TextTable } from '../locales/types'
import { isChangedAfterApproval } from '../records/jobs/isChangedAfterApproval'
import { isTransferredOut } from '../records/jobs/jobState'
import { isRentalFeatureOn } from '../records/rentals/billRental'
import { isExternBilled } from '../records/subWork/subJobMarks'
import { isAuftraggeberBilledJob } from '../records/subWork/subJobs'
import type { EstimateRecord } from '../records/types/estimate'
import { showJobVersions } from '../state/historyTarget'
import { useSettings } from '../storage/stores/settings'
import { toIsoDay } from '../utils/days'
import { joinSearchDetails } from '../utils/joinTexts'
import { useInvoiceList } from './invoiceList'
import { isReceipted } from './receiptList'
import { useRentalList } from './rentalList'
import { showInvoiceOfJob, showReceiptOfJob, showRentalOfJob } from './switchDocumentTab'

type Mark = MarkSource<JobMark>

export const billedMark: Mark = (job, t) => {
  if (job.invoiceId) {
    const isCredited = useInvoiceList.getState().creditedIds.has(job.invoiceId)
    const title = isCredited ? t.creditedInvoiceKeepsJob : undefined
    return { text: t.verrechnet, open: showInvoiceOfJob, ...(title && { title }) }
  }
  if (isReceipted(job)) {
    return { text: t.quittiertBadge, title: t.quittiertBadgeTooltip, open: showReceiptOfJob }
  }
  if (!isExternBilled(job)) return undefined
  const title = [job.externBilledReason, toIsoDay(job.externBilledAt)].filter(Boolean)
  return { text: t.externBilledBadge, title: title.join(' · ') }
}

export const sharedMark: Mark = (job, t) => {
  const { mode, recipientLabel } = job.transferredTo ?? {}
  if (!isTransferredOut(job) || mode !== 'shared') return undefined
  const who = recipientLabel ? ` (${recipientLabel})` : ''
  const title = t.jobTransferChipSharedTooltip.replace('{who}', () => who)
  return { text: t.jobTransferChipShared, title }
}

export const originMark: Mark = ({ transferOrigin }, t) => {
  if (!transferOrigin) return undefined
  const { mode, senderCompany, originalReportNumber, message } = transferOrigin
  const company = senderCompany || '—'
  const isShared = mode === 'shared'
  const origin = (isShared ? t.jobTransferChipSharedInTooltip : t.jobTransferChipReceivedTooltip)
    .replace('{company}', () => company)
    .replace('{nr}', () => originalReportNumber || '—')
  const sender = t.jobTransferMessageFrom.replace('{company}', () => company)
  return {
    text: isShared ? t.jobTransferChipShared : t.jobTransferChipReceived,
    title: message ? `${origin}\n\n${sender}:\n${message}` : origin,
  }
}

export const versionMark: Mark = ({ currentVersion = 1, ...job }, t) => {
  const isLate = job.changedAfterSend || isChangedAfterApproval(job) || job.changedAfterInvoice
  if (currentVersion < 2 || isLate) return undefined
  return { text: `v${currentVersion}`, title: t.versionInternalEdit, open: showJobVersions }
}

export const repairedMark: Mark = ({ restoreState }, t) =>
  restoreState === 'repaired'
    ? { text: t.restoreStateRepaired, title: t.restoreStateRepairedTooltip }
    : undefined

/** One alone is the rule and needs no mark. */
export const techniciansMark: Mark = ({ estimatePayload }, t) => {
  const names = parseTechnicianList(estimatePayload?.techniker)
  if (names.length < 2) return undefined
  const title = `${t.technikerBadgeTitle}: ${names.join(', ')}`
  return { text: String(names.length), icon: Users, title }
}

export const oldNumberMark: Mark = (job, t) => {
  const number = job.previousDocumentNumber || job.estimatePayload?.previousDocumentNumber
  return number ? { text: t.previouslyKnownAs.replace('{number}', () => number) } : undefined
}

type Mailed = Pick<EstimateRecord, 'emailSentAt' | 'emailSentTo' | 'emailSendCount'>

/** The mails to the customer, and whatever else was told. */
export function describeSent(record: Mailed, t: TextTable, other = ''): JobSign | undefined {
  const { emailSentAt, emailSentTo = '', emailSendCount: count = 1 } = record
  const toCustomer = t.emailSentTooltip
    .replace('{count}', String(count || 1))
    .replace('{Datum}', formatDateTime(emailSentAt))
    .replace('{Email}', () => emailSentTo)
  const told = [emailSentAt && toCustomer, other].filter(Boolean)
  if (told.length === 0) return undefined
  return { icon: MailCheck, text: told.join('\n'), ...(emailSentAt && count > 1 && { count }) }
}

export const sentSign: MarkSource<JobSign> = (job, t) =>
  describeSent(job, t, describeReport(job, t))

/** A principal who sent the job has heard what was done. */
function describeReport(job: EstimateRecord, t: TextTable) {
  const { completionReportSentAt, completionReportSentTo } = job
  if (!completionReportSentAt || !isAuftraggeberBilledJob(job)) return ''
  const time = formatDateTime(completionReportSentAt)
  return joinSearchDetails([`${t.auditAuftraggeberInformed} ${time}`, completionReportSentTo])
}

/** The customer drives another car meanwhile. */
export const rentalSign: MarkSource<JobSign> = {
  useDescribe() {
    const isOn = useSettings(isRentalFeatureOn)
    const lentJobIds = useRentalList((list) => list.lentJobIds)
    return ({ id }, t) =>
      isOn && lentJobIds.has(id)
        ? { icon: CarFront, text: t.rentalRowIndicator, open: showRentalOfJob }
        : undefined
  },
}
