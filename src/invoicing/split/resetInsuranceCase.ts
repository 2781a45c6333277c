import { showConfirm } from '../../dialogs/confirm'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { storeBilling } from '../../jobs/storeBilling'
import { logHistory } from '../../jobs/writeChange'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { enqueueCreation } from '../billingQueue'
import { askToCancelInvoice } from '../takingBack/cancelInvoice'
import { discardSplitDrafts } from './discardSplitDrafts'
import { readSplitFacts, type SplitFacts } from './readSplitFacts'
import { writePercent } from './splitDiscount'

/** Its bills have to go first. */
async function leadToBills({ job, billing }: SplitFacts) {
  if (billing.state === 'drafts') return void (await discardSplitDrafts(job.id))
  const t = currentTexts()
  const isWanted = await showConfirm({
    title: t.hinweis,
    message: t.resetWorkflowBlockedInvoices,
    confirmLabel: t.stornieren,
    cancelLabel: t.schliessen,
    variant: 'warning',
  })
  const { insuranceInvoice, customerInvoice } = billing
  const id = (insuranceInvoice ?? customerInvoice)?.id
  if (isWanted && id) await askToCancelInvoice(id, 'nothing')
}

/**
 * Begins anew with the insurance of a job: its case and its deductible go, the assignment stays. Tells
 * whether it was done; while a bill stands, it leads there instead.
 */
export async function resetInsuranceCase(jobId: string): Promise<boolean> {
  const facts = await readSplitFacts(jobId)
  if (facts.billing.state !== 'open') {
    await leadToBills(facts)
    return false
  }
  const t = currentTexts()
  const isSure = await showConfirm({
    title: t.resetWorkflowConfirmTitle,
    message: t.resetWorkflowConfirmBody,
    confirmLabel: t.zuruecksetzen,
    variant: 'danger',
  })
  if (!isSure) return false
  const { job, insuranceCase } = await enqueueCreation(async () => {
    // It may have been billed while the user was asked.
    const now = await readSplitFacts(jobId)
    if (now.billing.state !== 'open') throw new Error(t.resetWorkflowBlockedInvoices)
    await storeBilling({
      removed: { cases: [jobId] },
      jobs: [{ id: jobId, change: ({ selbstbehalt, ...rest }) => rest, keep: () => undefined }],
    })
    return now
  })
  const { reportNumber } = job
  logHistory(STORED_JOBS, jobId, (texts) => ({
    eventCategory: 'lifecycle',
    eventName: 'insuranceworkflow.reset',
    severity: 'warning',
    summary: `${reportNumber || jobId}: ${texts.resetWorkflowDone}`,
    metadata: { reportNumber, estimateId: jobId },
  }))
  const { removedDiscount = 0 } = insuranceCase ?? {}
  if (removedDiscount > 0 && !hasDiscount(job)) {
    // The customer may have been promised it, and is billed next.
    const pct = writePercent(removedDiscount)
    const text = `${t.resetWorkflowDone}\n${fillPlaceholders(t.resetWorkflowDiscount, { pct })}`
    showToast({ text, tone: 'warning' })
  } else showToast({ text: t.resetWorkflowDone, tone: 'success' })
  return true
}
