import { formatMoney } from '../../engine/format'
import { getSubPricing, type SubPricing } from '../../jobs/pricing/subAmountOfJob'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { eachInTurns } from '../../utils/eachInTurns'
import { findMissingRates } from './missingRates'
import { snapshotBackfillModeLabel } from './snapshotBackfillModeLabel'

/** An older job that would cost something else as soon as rates or tariffs change. */
export type BackfillCandidate = {
  id: string
  reportNumber: string
  customerName: string
  modeLabel: string
  totalLabel: string
  /** Set where it already costs something else today: then nobody knows the rates of its total. */
  totalToday?: string
}

export const labelOfJob = ({ estimatePayload, reportNumber, kvaNr, id }: EstimateRecord) =>
  estimatePayload?.reportNumber || reportNumber || kvaNr || id

function describe(job: EstimateRecord, context: SubPricing): BackfillCandidate | undefined {
  const missing = findMissingRates(job, context)
  if (!missing) return undefined
  const writeTotal = (total = 0) => formatMoney(total, getJobCurrencyFormat(job))
  return {
    id: job.id,
    reportNumber: labelOfJob(job),
    customerName: job.customerName || '—',
    modeLabel: snapshotBackfillModeLabel(job.estimatePayload ?? {}),
    totalLabel: writeTotal(job.totalCHF),
    ...(!missing.keepsTotal && { totalToday: writeTotal(missing.total) }),
  }
}

/** One that nobody can price has no price to keep. */
function describeSafely(job: EstimateRecord, context: SubPricing) {
  try {
    return describe(job, context)
  } catch (failure) {
    console.warn('[snapshot-backfill] not priced', job.id, failure)
    return undefined
  }
}

/** The newest first, but before them those that somebody should look at. */
export async function listSnapshotBackfillCandidates(): Promise<BackfillCandidate[]> {
  const context = getSubPricing()
  const [toLookAt, others]: [BackfillCandidate[], BackfillCandidate[]] = [[], []]
  for await (const page of estimateRepo.iterateChunked()) {
    await eachInTurns(page, (job) => {
      const candidate = describeSafely(job, context)
      if (candidate) (candidate.totalToday ? toLookAt : others).push(candidate)
    })
  }
  return [...toLookAt, ...others]
}
