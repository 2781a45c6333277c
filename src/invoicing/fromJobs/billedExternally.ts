/*
 * Marks a work report as billed outside this application, and takes that mark back. Setting takes
 * two steps: the menu action only opens externBilledTarget with the job's id and report number,
 * and markExternBilled stores the mark once there is a reason. Clearing needs a confirmation alone
 * and is then written at once. Both writes go through changeStoredJob, together with an event that
 * names the report number.
 */
import { CircleCheck, CircleMinus } from 'lucide-react'
import { showConfirm } from '../../dialogs/confirm'
import { isWorkReport } from '../../engine/documentTypes'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import type { JobAction } from '../../jobs/jobActions'
import { isReceipted } from '../../lists/receiptList'
import { isExternBilled, sanitizeExternBilledReason } from '../../records/subWork/subJobMarks'
import type { EstimateRecord } from '../../records/types/estimate'
import { createTarget } from '../../state/createTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/** The dialog asks why. */
export const externBilledTarget = createTarget<Pick<EstimateRecord, 'id' | 'reportNumber'>>()

/**
 * A single one of these facts is enough to withhold the offer to set the mark. Taking back a mark
 * that is there doesn't depend on them.
 */
const isUnbilled = (job: EstimateRecord) =>
  !(job.invoiceId || isReceipted(job) || job.isArchived) &&
  job.status !== 'Storniert' &&
  job.status !== 'Übergeben'

/** For work that is paid without an invoice of this application. */
export const toggleExternBilled: JobAction = {
  describe(job, t) {
    if (!isWorkReport(job.estimatePayload?.documentType)) return undefined
    if (isExternBilled(job)) return { icon: CircleMinus, label: t.externBilledMenuClear }
    return isUnbilled(job) ? { icon: CircleCheck, label: t.externBilledMenuSet } : undefined
  },
  async run(id) {
    // Read afresh, so the stored job decides between setting and clearing, whatever label the menu
    // showed.
    const job = await estimateRepo.get(id)
    if (!job) return
    const { externBilledMenuClear: title, externBilledClearConfirm: message } = currentTexts()
    if (!isExternBilled(job)) externBilledTarget.open({ id, reportNumber: job.reportNumber })
    else if (await showConfirm({ title, message, variant: 'warning' })) await clearMark(id)
  },
}

const clearMark = (id: string) =>
  changeStoredJob(id, {
    right: 'always',
    // Date and reason go together, just as markExternBilled sets them together.
    change: (job) => ({ ...job, externBilledAt: '', externBilledReason: '' }),
    event: ({ reportNumber }) => ({
      eventCategory: 'status',
      eventName: 'estimate.extern_billed_cleared',
      severity: 'info',
      summary: currentTexts().auditExternBilledCleared,
      metadata: { reportNumber },
    }),
  })

export async function markExternBilled(id: string, typedReason: string) {
  const reason = sanitizeExternBilledReason(typedReason)
  // When cleaning leaves nothing of the reason, the job stays unmarked and no event is passed on.
  if (!reason) return
  const externBilledAt = new Date().toISOString()
  await changeStoredJob(id, {
    right: 'always',
    change: (job) => ({ ...job, externBilledAt, externBilledReason: reason }),
    event: ({ reportNumber }) => ({
      eventCategory: 'status',
      eventName: 'estimate.extern_billed_marked',
      severity: 'info',
      summary: fillPlaceholders(currentTexts().auditExternBilled, { reason }),
      metadata: { reason, reportNumber },
    }),
  })
}
