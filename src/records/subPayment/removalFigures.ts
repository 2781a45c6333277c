import { demontageItemsAwSum } from '../../engine/extras'
import { sum } from '../../engine/sum'
import { asList, numberOrZero } from '../../engine/values'
import type { JobPayload } from '../types/estimate'

/** The work units of removing and refitting. A fixed price holds them already. */
export function sumDemontageAw(payload: JobPayload | undefined) {
  if (!payload || payload.pauschalMode) return 0
  const panels = [...asList(payload.panels), ...asList(payload.customPanels)]
  const ofPanels = panels.map((panel) => Math.max(0, numberOrZero(panel?.demontageAW)))
  return sum(ofPanels) + demontageItemsAwSum(payload)
}
