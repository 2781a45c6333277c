/*
 * Turns a stored estimate into a work report in place: the id stays, the number, status and dates
 * are new. The change runs inside the issuing of the number, and the toast that follows offers to
 * undo it. The undo writes the old values back as long as the report is untouched since. Both
 * directions leave a history line with the types, statuses and numbers before and after.
 */
import type { EstimateRecord } from '../../records/types/estimate'
import { showDocument } from '../../state/navigation'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { errorText } from '../../utils/errorText'
import { changeStoredJob } from '../changeStoredJob'
import { issueReportNumber } from '../issueReportNumber'
import type { HistoryLine } from '../writeChange'
import { getJobLabel, refuseChangedSince, refusePutAside } from './statusHistory'
import { withOwner } from './withOwner'

/**
 * A missing or empty type counts as an estimate, so such a job can be accepted too.
 */
const getType = ({ estimatePayload }: EstimateRecord) =>
  estimatePayload?.documentType || 'kostenvoranschlag'

export const isEstimate = (job: EstimateRecord) => getType(job) === 'kostenvoranschlag'

const describe = (before: EstimateRecord, after: EstimateRecord, what: string): HistoryLine => ({
  eventCategory: 'lifecycle',
  eventName: 'document.converted',
  severity: 'audit',
  summary: `${getJobLabel(before)} → ${getJobLabel(after)}: ${what}`,
  metadata: {
    fromType: getType(before),
    toType: getType(after),
    fromStatus: before.status,
    toStatus: after.status,
    oldReportNumber: before.reportNumber,
    newReportNumber: after.reportNumber,
  },
})

/** The same job goes on as a work report, under a number of its own. */
function toWorkReport(job: EstimateRecord, reportNumber: string, now: string, today: string) {
  // Taken out so that the record doesn't carry them into the report. An estimate KOST-1 that
  // itself had followed X gets KOST-1 as its previous number, in the record and in the entries; X
  // comes back through `toEstimate` alone.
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

/** All that `toWorkReport` has changed; what was typed since stays in the editor. */
function toEstimate(job: EstimateRecord, before: EstimateRecord): EstimateRecord {
  // Whatever `toWorkReport` sets or drops has to be named here too, else the undo leaves the
  // report's value standing. A field that was undefined before is written as undefined, which
  // clears what the report had put there.
  const { reportNumber, previousDocumentNumber, status, createdAt, abnahmeProtokoll } = before
  const { subBookedAt, externBilledAt, externBilledReason, estimatePayload: entries } = before
  return {
    ...job,
    ...{ reportNumber, previousDocumentNumber, status, createdAt, abnahmeProtokoll },
    ...{ subBookedAt, externBilledAt, externBilledReason },
    estimatePayload: {
      ...job.estimatePayload,
      reportNumber: entries?.reportNumber,
      previousDocumentNumber: entries?.previousDocumentNumber,
      status: entries?.status,
      documentType: entries?.documentType,
      documentDate: entries?.documentDate,
    },
  }
}

/**
 * The customer holds the estimate under its old number. The new one is not given out again: whoever
 * shares the work folder may have seen it.
 */
async function takeBack(before: EstimateRecord, accepted: EstimateRecord) {
  // Started by a click that nobody waits for, so a refusal has to end here as a toast.
  try {
    await changeStoredJob(before.id, {
      right: 'always',
      // Changed, billed or mailed since, it is known under its new number.
      check: ({ updatedAt }) => updatedAt === accepted.updatedAt || refuseChangedSince(),
      change: (job) => toEstimate(job, before),
      keep: () => undefined,
      event: (job, estimate) => describe(job, estimate, currentTexts().vaultScanUndo),
    })
  } catch (error) {
    showToast({ text: errorText(error), tone: 'error' })
  }
}

export async function acceptEstimate({ id, estimatePayload }: EstimateRecord) {
  const now = new Date().toISOString()
  const today = todayIso()
  // The new number is known inside the callback alone, so the job is changed there. A check that
  // throws rejects the whole acceptance, and no toast appears.
  const { before, after } = await issueReportNumber(
    'arbeitsrapport',
    estimatePayload?.jobType,
    (reportNumber) =>
      changeStoredJob(id, {
        right: 'always',
        // Looks at the job as it is stored by then, not at the one that was passed in. Of two
        // acceptances of the same estimate, the second finds 'arbeitsrapport' and is refused.
        check(job) {
          refusePutAside(job)
          // Another window was quicker.
          if (!isEstimate(job)) refuseChangedSince()
        },
        change: (job) => toWorkReport(job, reportNumber, now, today),
        keep: () => undefined,
        event: (job, report) => describe(job, report, currentTexts().auditAccepted),
      }),
  )
  // The toast holds on to both records for the undo: `before` has the old values, `after` the
  // `updatedAt` by which a later change is noticed.
  const { kvConvertedToRapport, show, vaultScanUndo } = currentTexts()
  showToast({
    text: withOwner(
      kvConvertedToRapport.replace('{reportNumber}', after.reportNumber ?? ''),
      after,
    ),
    tone: 'success',
    link: { label: show, onClick: () => showDocument('arbeitsrapport', id) },
    action: { label: vaultScanUndo, onClick: () => void takeBack(before, after) },
  })
}
