import { showDocument } from '../../app/state/navigation'
import type { EstimateRecord } from '../../data/records/estimate'
import { currentTexts } from '../../data/state/currentTexts'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { changeStoredJob } from '../changeStoredJob'
import { issueReportNumber } from '../issueReportNumber'
import type { HistoryLine } from '../writeChange'
import { getJobLabel, refuseChangedSince, refusePutAside } from './statusHistory'

export const isEstimate = ({ estimatePayload }: EstimateRecord) =>
  (estimatePayload?.documentType || 'kostenvoranschlag') === 'kostenvoranschlag'

const describeAcceptance = (before: EstimateRecord, after: EstimateRecord): HistoryLine => ({
  eventCategory: 'lifecycle',
  eventName: 'document.converted',
  severity: 'audit',
  summary: `${getJobLabel(before)} → ${after.reportNumber}: ${currentTexts().auditAccepted}`,
  metadata: {
    fromType: 'kostenvoranschlag',
    toType: 'arbeitsrapport',
    fromStatus: before.status,
    toStatus: after.status,
    oldReportNumber: before.reportNumber,
    newReportNumber: after.reportNumber,
  },
})

/** The same job goes on as a work report, under a number of its own. */
function toWorkReport(job: EstimateRecord, reportNumber: string, now: string, today: string) {
  const { abnahmeProtokoll, previousDocumentNumber, estimatePayload, ...rest } = job
  const former = job.reportNumber ? { previousDocumentNumber: job.reportNumber } : {}
  return {
    ...rest,
    ...former,
    reportNumber,
    status: 'Neu',
    createdAt: now,
    subBookedAt: '',
    externBilledAt: '',
    externBilledReason: '',
    estimatePayload: {
      ...estimatePayload,
      ...former,
      reportNumber,
      status: 'Neu',
      documentType: 'arbeitsrapport',
      documentDate: today,
    },
  } satisfies EstimateRecord
}

export async function acceptEstimate({ id, estimatePayload }: EstimateRecord) {
  const now = new Date().toISOString()
  const today = todayIso()
  const { after } = await issueReportNumber(
    'arbeitsrapport',
    estimatePayload?.jobType,
    (reportNumber) =>
      changeStoredJob(id, {
        right: 'always',
        check(job) {
          refusePutAside(job)
          // Another window was quicker.
          if (!isEstimate(job)) refuseChangedSince()
        },
        change: (job) => toWorkReport(job, reportNumber, now, today),
        keep: () => undefined,
        event: describeAcceptance,
      }),
  )
  const { kvConvertedToRapport, show } = currentTexts()
  showToast({
    text: kvConvertedToRapport.replace('{reportNumber}', after.reportNumber ?? ''),
    tone: 'success',
    action: { label: show, onClick: () => showDocument('arbeitsrapport', id) },
  })
}
