import { round2 } from '../../engine/money'
import { getDispatchModel } from '../../engine/profiles'
import { readNumber } from '../../engine/values'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'

/** The Austrian list counts removal and refitting in hours, all others in work units. */
export function unitsPerHour(
  { profileId, divider }: JobPayload,
  defaultDivider: number | undefined,
): number {
  const model = getDispatchModel(profileId)
  if (model === 'austrian') return 1
  return model === 'bvat' && (divider ?? defaultDivider) === 12 ? 12 : 10
}

/** The same time in the units of another tariff. */
function convertUnits<Units>(units: Units, factor: number): Units | number {
  const number = readNumber(units)
  return number === undefined || factor === 1 ? units : round2(number * factor)
}

/** All work that was entered in units, as the same time in others. The patch goes over each panel. */
export function convertWork(job: JobPayload, factor: number, patch: Partial<JobPanel> = {}) {
  const convertPanel = (panel: JobPanel) =>
    patchFields(panel, {
      manualAW: convertUnits(panel.manualAW, factor),
      demontageAW: convertUnits(panel.demontageAW, factor),
      ...patch,
    })
  return {
    panels: job.panels?.map(convertPanel),
    customPanels: job.customPanels?.map(convertPanel),
    demontageItems: job.demontageItems?.map((item) =>
      patchFields(item, { aw: convertUnits(item.aw, factor) }),
    ),
  }
}
