/*
 * Warns of archived jobs that no bill covers any more and offers to restore them all at once.
 */
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { offerRestoring } from './restoreJob'
import { getLoggedLabel } from './statusHistory'

/**
 * An id without a stored job gives undefined, which fails the first condition and drops out here.
 */
const isForgotten = (job: EstimateRecord | undefined): job is EstimateRecord =>
  Boolean(job?.isArchived) &&
  job?.status !== 'Storniert' &&
  !job?.invoiceId &&
  !job?.quittungId &&
  !job?.externBilledAt

/** Their bill is gone. In the archive nobody would be reminded of their money. */
export async function tellFreedJobs(jobIds: readonly string[]) {
  // The jobs are read afresh, so their links to the bill must be cleared before this is called.
  const jobs = (await Promise.all(jobIds.map(estimateRepo.get))).filter(isForgotten)
  if (jobs.length === 0) return
  const { unbilledRowBadge, archiviert } = currentTexts()
  const names = jobs.map(getLoggedLabel).join(', ')
  showToast({
    text: `${unbilledRowBadge} · ${archiviert}: ${names}`,
    tone: 'warning',
    action: offerRestoring(jobs.map(({ id }) => id)),
  })
}
