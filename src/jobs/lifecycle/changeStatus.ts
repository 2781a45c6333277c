import {
  type DocumentStatus,
  getStatusLabel,
  isOwnWorkReport,
  isWorkReport,
} from '../../engine/documentTypes'
import { statusDatePatch } from '../../records/jobs/jobDates'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { errorText } from '../../utils/errorText'
import { changeStoredJob } from '../changeStoredJob'
import { needsVersionOnStatusChange } from '../documentPolicy'
import type { KeptState } from '../writeChange'
import { acceptEstimate, isEstimate } from './acceptEstimate'
import { askToCancel } from './cancelJob'
import { findBlockerText, refuseBilledSince } from './findBlockerText'
import { keepFinishedPdf } from './finishedPdf'
import { describeStatus, getJobLabel, refuseChangedSince, refusePutAside } from './statusHistory'
import { withOwner } from './withOwner'

type Options = {
  /** More than the status has changed: taking back that alone would leave the rest as it is. */
  isPartOfMore?: boolean
  /** Another workshop has the order by now, and nobody knows yet when it repairs the car. */
  isOnlyOrdered?: boolean
}

/** Does all that goes with the status that the user has chosen. */
export async function updateEstimateStatus(
  id: string,
  status: DocumentStatus,
  options: Options = {},
) {
  const job = await estimateRepo.get(id)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  if (status === 'Storniert') await askToCancel(job)
  else if (status === 'Akzeptiert' && isEstimate(job)) await acceptEstimate(job)
  else await setStatus(job, status, options)
}

const isFinished = (before: EstimateRecord, { status, estimatePayload }: EstimateRecord) =>
  status === 'Erledigt' &&
  before.status !== 'Erledigt' &&
  isWorkReport(estimatePayload?.documentType)

/** How a job stood when its work was done is kept, though nobody has it yet. */
function keepBefore(before: EstimateRecord, after: EstimateRecord): KeptState | undefined {
  const change = { from: before.status, to: after.status }
  if (needsVersionOnStatusChange(before.status, after.status)) {
    return { trigger: 'status_change', metadata: change }
  }
  if (!isFinished(before, after)) return undefined
  const metadata = { ...change, snapshotReason: 'erledigt' }
  return { trigger: 'status_change', metadata, isSnapshot: true }
}

/**
 * Billing finishes an own report, whatever else is stored: it would still be shown as done, and once
 * its bill is cancelled it could be deleted like one that nobody has begun.
 */
async function refuseBilled(job: EstimateRecord, status: DocumentStatus | undefined) {
  if (status === 'Erledigt' || !isOwnWorkReport(job.estimatePayload?.documentType)) return
  const blocked = await findBlockerText(job)
  if (blocked) throw new Error(blocked)
}

async function setStatus(
  asked: EstimateRecord,
  status: DocumentStatus,
  { isPartOfMore, isOnlyOrdered }: Options,
) {
  const { id } = asked
  const day = todayIso()
  await refuseBilled(asked, status)
  const { before, after, version } = await changeStoredJob(id, {
    right: 'always',
    check(job) {
      refusePutAside(job)
      refuseBilledSince(asked, job)
    },
    change: ({ estimatePayload, ...job }) => ({
      ...job,
      status,
      estimatePayload: {
        ...estimatePayload,
        status,
        ...statusDatePatch(estimatePayload, status, day),
        ...(isOnlyOrdered && { repairDate: estimatePayload?.repairDate }),
      },
    }),
    keep: keepBefore,
    event: describeStatus,
  })
  if (isFinished(before, after)) void keepFinishedPdf(id, version?.id)
  const texts = currentTexts()
  showToast({
    text: withOwner(`${getJobLabel(after)} ${getStatusLabel(status, texts)}`.trim(), after),
    ...(!isPartOfMore && {
      action: { label: texts.vaultScanUndo, onClick: () => void takeBack(before, after) },
    }),
  })
}

/** Only what was changed: the job may have been worked on since. */
async function takeBack(before: EstimateRecord, after: EstimateRecord) {
  const { status, repairDate, listDisplayDate } = before.estimatePayload ?? {}
  const givenDay = after.estimatePayload?.repairDate
  try {
    const asked = await estimateRepo.get(before.id)
    if (asked) await refuseBilled(asked, before.status)
    await changeStoredJob(before.id, {
      right: 'always',
      check: (job) => job.status === after.status || refuseChangedSince(),
      change: ({ estimatePayload, ...job }) => ({
        ...job,
        status: before.status,
        estimatePayload: {
          ...estimatePayload,
          status,
          listDisplayDate,
          ...(estimatePayload?.repairDate === givenDay && { repairDate }),
        },
      }),
      event: describeStatus,
    })
  } catch (error) {
    showToast({ text: errorText(error), tone: 'error' })
  }
}
