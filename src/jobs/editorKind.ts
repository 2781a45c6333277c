import { isManualHailMode } from '../engine/hail/hailPricingModes'
import { getDispatchModel } from '../engine/profiles'
import type { Maybe } from '../engine/types'
import type { JobPayload } from '../records/types/estimate'

/** How the damage of a job is entered; `manual` is Australian hail, which has no tariff table. */
export type EditorKind = 'hail' | 'bvat' | 'upex' | 'manual' | 'parking'

const getTariffKind = (profileId: Maybe<string>): EditorKind => {
  const model = getDispatchModel(profileId)
  return model === 'bvat' || model === 'upex' ? model : 'hail'
}

export function getEditorKind(
  { jobType, hailPricingMode, profileId }: JobPayload,
  region: string | undefined,
): EditorKind {
  if (jobType === 'PARKSCHADEN') return 'parking'
  return isManualHailMode(hailPricingMode) || region === 'AU' ? 'manual' : getTariffKind(profileId)
}

/** Priced by a tariff table, or could be. */
export const hasTariffTable = (kind: EditorKind) => ['hail', 'bvat', 'upex'].includes(kind)
