import type { EstimateRecord } from '../types/estimate'
import type { SubJobOrigin } from '../types/partnerWork'

/**
 * The region under which a job is saved. A job for a principal belongs to the principal's region
 * and stays there; a report of an own subcontractor belongs to this business.
 */
export function resolveSubJobRegion(save: {
  existingRecord?: EstimateRecord | null
  payloadSubJobOrigin?: SubJobOrigin | null
  effectiveRegion?: string
  deviceRegion?: string
}): string {
  const { existingRecord: stored, payloadSubJobOrigin } = save
  const ownRegion = save.deviceRegion || 'CH'
  const isFromOwnSub =
    stored?.originatedBySub && stored.subJobOrigin?.subOriginKind === 'sub_originated'
  if (stored?.subJobOrigin && !isFromOwnSub) return stored.region || ownRegion
  if (payloadSubJobOrigin && !stored?.originatedBySub) return save.effectiveRegion || ownRegion
  return ownRegion
}
