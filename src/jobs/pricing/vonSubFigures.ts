import { withoutPrincipalPrices } from '../../records/jobFiles/principalPrices'
import { sameJobExtras } from '../../records/subWork/jobExtras'
import type { EstimateRecord } from '../../records/types/estimate'
import type { OriginatedBySub } from '../../records/types/partnerWork'
import { patchFields } from '../../utils/patchFields'
import { computeSubManifestJobExtras, type SubPricing } from './subAmountOfJob'

/** As the subcontractor has the job, who never gets to know what this business prices itself. */
function computeFreshExtras(job: EstimateRecord, context: SubPricing) {
  const estimatePayload = withoutPrincipalPrices(job.estimatePayload ?? {})
  return computeSubManifestJobExtras({ ...job, estimatePayload }, context)
}

/**
 * On which figures a subcontractor is paid once his report was changed here. Those by which he was paid
 * stay, and the new ones wait beside them. Nothing where it is all the same.
 */
export function refreshVonSubFigures(
  job: EstimateRecord,
  { totalCHF: totalBefore }: Pick<EstimateRecord, 'totalCHF'>,
  context: SubPricing & { nowIso?: string },
): OriginatedBySub | undefined {
  const { originatedBySub: origin, totalCHF: total } = job
  if (!origin) return undefined
  const { nowIso: figuresChangedAt = new Date().toISOString() } = context
  const isTotalChanged = totalBefore !== undefined && total !== undefined && totalBefore !== total
  const fresh = computeFreshExtras(job, context)
  if (Object.keys(fresh).length === 0) {
    return origin.figuresChangedAt && isTotalChanged ? { ...origin, figuresChangedAt } : undefined
  }
  const areChanged = !sameJobExtras(origin.jobExtras, fresh)
  const { paidAt, postPaymentJobExtras: waiting } = origin
  if (!areChanged && !isTotalChanged) {
    return paidAt && waiting ? patchFields(origin, { postPaymentJobExtras: undefined }) : undefined
  }
  return patchFields(origin, {
    ...(!paidAt && {
      jobExtras: fresh,
      billedJobExtras: origin.billedJobExtras ?? origin.jobExtras,
    }),
    postPaymentJobExtras: paidAt && areChanged ? fresh : undefined,
    figuresChangedAt,
  })
}
