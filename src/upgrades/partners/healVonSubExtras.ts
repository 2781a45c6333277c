/*
 * Goes through the stored jobs page by page and renews the subcontractor figures kept in
 * originatedBySub where they are stale and the payout would differ. The same two tests, isToCheck
 * and findNewFigures, first pick the jobs and then decide again at the moment of writing. Each
 * change carries an audit event with the figures before and after.
 */
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { computeVonSubAmount } from '../../jobs/pricing/vonSubAmount'
import { refreshVonSubFigures } from '../../jobs/pricing/vonSubFigures'
import { hasStaleVonSubFigures } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/**
 * A job that is paid or archived keeps its figures, even if they are stale.
 */
const isToCheck = (job: EstimateRecord) =>
  Boolean(job.originatedBySub) &&
  !job.originatedBySub?.paidAt &&
  !job.isArchived &&
  hasStaleVonSubFigures(job)

/** What the subcontractor is owed by the job as it stands. Nothing where it is the same money. */
function findNewFigures(job: EstimateRecord) {
  const fresh = refreshVonSubFigures(job, job, getSubPricing())
  if (!fresh?.jobExtras) return undefined
  const region = job.region || useSettings.getState().region || 'CH'
  const { amount: payoutBefore } = computeVonSubAmount(job, region)
  // Same job and region as above, with only the extras exchanged, so any difference comes from
  // them alone.
  const { amount: payoutAfter } = computeVonSubAmount(job, region, {
    extrasOverride: fresh.jobExtras,
  })
  // Differences below half a cent are rounding: 120.00 against 120.004 is the same money, 120.00
  // against 120.01 is not.
  if (Math.abs(payoutAfter - payoutBefore) < 0.005) return undefined
  return { fresh, payoutBefore, payoutAfter }
}

async function heal({ id }: EstimateRecord) {
  await changeStoredJob(id, {
    right: 'always',
    isAutomatic: true,
    preserveUpdatedAt: true,
    keep: () => undefined,
    change: (job) => {
      // Decides anew on the job it is handed, which may have been paid or changed since the page
      // was read. Then it goes back untouched.
      const news = isToCheck(job) ? findNewFigures(job) : undefined
      return news ? { ...job, originatedBySub: news.fresh } : job
    },
    event: (before, { originatedBySub: after }) => {
      const { originatedBySub: stored, estimatePayload, reportNumber } = before
      const number = estimatePayload?.reportNumber || reportNumber
      // Worked out a second time from the job before the change, because change can return only a
      // job and the two payouts are needed for the metadata.
      const news = findNewFigures(before)
      return {
        eventCategory: 'system',
        eventName: 'sub_job.von_sub_extras_healed',
        actorId: 'system:von-sub-extras-heal',
        actorName: 'Zelvano',
        actorType: 'system',
        severity: 'audit',
        summary: fillPlaceholders(currentTexts().auditVonSubHealed, { nr: number || id }),
        metadata: {
          reportNumber: number,
          subCompany: after?.subCompany,
          totalAWBefore: stored?.jobExtras?.totalAW,
          totalAWAfter: after?.jobExtras?.totalAW,
          parkTotalAWBefore: stored?.jobExtras?.parkTotalAW,
          parkTotalAWAfter: after?.jobExtras?.parkTotalAW,
          payoutBefore: news?.payoutBefore,
          payoutAfter: news?.payoutAfter,
        },
      }
    },
  })
}

/** Earlier releases kept paying a subcontractor by his figures after his report was changed here. */
export async function healVonSubExtras() {
  for await (const page of estimateRepo.iterateChunked()) {
    // Asked before heal, so that a job with nothing to mend does not go through changeStoredJob.
    // The jobs are mended one after another.
    for (const job of page) if (isToCheck(job) && findNewFigures(job)) await heal(job)
  }
}
