/*
 * Sets a job to 'Erledigt' and offers to undo that. `run` writes through `changeStoredJob`, which
 * hands back the record before and after; the toast's button passes the former one to `takeBack`.
 * Both directions log their event with `describeChange`, so an undo appears in the history as a
 * status change of its own.
 */
import { CircleCheck } from 'lucide-react'
import { statusDatePatch } from '../data/jobs/jobDates'
import type { EstimateRecord } from '../data/records/estimate'
import { currentTexts } from '../data/state/currentTexts'
import { showToast } from '../ui/toasts'
import { todayIso } from '../utils/days'
import { errorText } from '../utils/errorText'
import { changeStoredJob } from './changeStoredJob'
import type { JobAction } from './jobActions'
import type { HistoryLine } from './writeChange'

const describeChange = (before: EstimateRecord, after: EstimateRecord): HistoryLine => ({
  eventCategory: 'status',
  eventName: 'status.changed',
  severity: 'audit',
  summary: `${before.reportNumber ?? ''}: ${before.status} → ${after.status}`,
  metadata: {
    from: before.status,
    to: after.status,
    documentType: before.estimatePayload?.documentType,
  },
})

/** The work on the car is done. How the job stood then is kept, though nobody has it yet. */
export const finishJob: JobAction = {
  describe: ({ status }, t) =>
    status === 'In Arbeit' ? { icon: CircleCheck, label: t.dashErledigt } : undefined,
  async run(id) {
    const day = todayIso()
    const { before, after } = await changeStoredJob(id, {
      right: 'canEdit',
      // The status stands twice, on the record and in the payload, and both have to change
      // together. The date patch is spread last, so its dates win over the stored ones.
      change: ({ estimatePayload, ...job }) => ({
        ...job,
        status: 'Erledigt',
        estimatePayload: {
          ...estimatePayload,
          status: 'Erledigt',
          ...statusDatePatch(estimatePayload, 'Erledigt', day),
        },
      }),
      keep: ({ status: from }) => ({
        trigger: 'status_change',
        metadata: { from, to: 'Erledigt', snapshotReason: 'erledigt' },
        isSnapshot: true,
      }),
      event: describeChange,
    })
    const { dashErledigt, vaultScanUndo } = currentTexts()
    // Reached only once the change is stored: if `changeStoredJob` rejects, `run` rejects too and
    // no undo is offered.
    showToast({
      text: `${after.reportNumber ?? ''} ${dashErledigt}`.trim(),
      action: { label: vaultScanUndo, onClick: () => void takeBack(before) },
    })
  },
}

/** Only what was changed: the job may have been worked on since. */
async function takeBack({ id, status, estimatePayload: payloadBefore }: EstimateRecord) {
  // Here `status` is the payload's own. A date that was missing before is written back as
  // undefined, which clears the one set on finishing; 2026-01-05, replaced by today, becomes
  // 2026-01-05 again.
  const dates = { status: payloadBefore?.status, listDisplayDate: payloadBefore?.listDisplayDate }
  try {
    await changeStoredJob(id, {
      change: ({ estimatePayload, ...job }) => ({
        ...job,
        status,
        estimatePayload: { ...estimatePayload, ...dates },
      }),
      event: describeChange,
    })
  } catch (error) {
    showToast({ text: errorText(error), tone: 'error' })
  }
}
