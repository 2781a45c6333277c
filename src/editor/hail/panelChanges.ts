import { hasManualHours } from '../../engine/hail/austrianEngine'
import { billsNewParts } from '../../engine/hail/hailPanels'
import type { DentSizes } from '../../engine/types'
import { createPanel } from '../../records/jobs/panelFields'
import { normalizeVordrucken, shouldClearImportedAw } from '../../records/jobs/panelRules'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import { changeEstimate } from '../../state/openJob'
import { patchFields } from '../../utils/patchFields'
import { generateUUID } from '../../utils/uuid'
import { demontageTechnicianPatch } from '../shared/demontageTechnician'
import { TRUNK_TWINS, TWIN_PANELS, twinOf } from '../shared/twinPanels'

type PanelPatch = Partial<JobPanel>

const PANEL_LISTS = ['panels', 'customPanels'] as const

export function findPanel(job: JobPayload, panelId: string): JobPanel | undefined {
  for (const list of PANEL_LISTS) {
    const panel = job[list]?.find(({ id }) => id === panelId)
    if (panel) return panel
  }
  return undefined
}

/** Every change of a panel goes through here, so that what depends on its damage follows. */
export function patchPanel(job: JobPayload, panelId: string, patch: PanelPatch): JobPayload {
  const panel = findPanel(job, panelId)
  if (!panel) return job
  const patched = patchFields(panel, patch)
  // The German list keeps the switch for the next dents, and the Belgian one has another.
  const settle = billsNewParts(job.profileId) ? (one: JobPanel) => one : normalizeVordrucken
  const batch = job.docImportBatch
  const importedIds = batch?.manualAwPanels
  if (!shouldClearImportedAw(panelId, patch, hasManualHours(patched), importedIds)) {
    return replacePanel(job, panel, settle(patched))
  }
  const manualAwPanels = importedIds?.filter((id) => id !== panelId) ?? []
  const counted = settle(patchFields(patched, { manualAW: undefined }))
  return {
    ...replacePanel(job, panel, counted),
    ...(batch && { docImportBatch: { ...batch, manualAwPanels } }),
  }
}

function replacePanel(job: JobPayload, old: JobPanel, panel: JobPanel): JobPayload {
  const replaced = { ...job }
  for (const list of PANEL_LISTS) {
    if (job[list]?.includes(old))
      replaced[list] = job[list].map((one) => (one === old ? panel : one))
  }
  return replaced
}

export function updateHailPanel(panelId: string, patch: PanelPatch) {
  changeEstimate((job) => ({
    ...patchPanel(job, panelId, patch),
    ...demontageTechnicianPatch(job, patch),
  }))
}

/** The patch holds all bands, so it is made from the newest counts. */
export function setDentCount(panelId: string, size: keyof DentSizes, count: number) {
  changeEstimate((job) => {
    const dentSizes = { ...findPanel(job, panelId)?.dentSizes, [size]: count }
    return patchPanel(job, panelId, { dentSizes })
  })
}

/** Switching the metal on does so on the other side of the car as well; switching off does not. */
export function toggleAluHfSurcharge(
  job: JobPayload,
  panelId: string,
  flag: 'aluminium' | 'hfSteel',
): JobPayload {
  const isOn = !findPanel(job, panelId)?.[flag]
  const other = flag === 'aluminium' ? 'hfSteel' : 'aluminium'
  const patch = { [flag]: isOn, [other]: false }
  const changed = patchPanel(job, panelId, patch)
  const twin = isOn ? twinOf(TWIN_PANELS, panelId) : undefined
  return twin && !findPanel(job, twin)?.[flag] ? patchPanel(changed, twin, patch) : changed
}

/** Both halves of the boot lid become new parts together. Nobody repairs a new part. */
export function setPanelFlag(
  job: JobPayload,
  panelId: string,
  flag: 'vordrucken' | 'neuTeil',
  value: boolean,
): JobPayload {
  if (flag === 'vordrucken') return patchPanel(job, panelId, { vordrucken: value })
  const patch: PanelPatch = value ? { neuTeil: true, techniker: undefined } : { neuTeil: false }
  const changed = patchPanel(job, panelId, patch)
  const twin = twinOf(TRUNK_TWINS, panelId)
  return twin ? patchPanel(changed, twin, patch) : changed
}

export const isCustomPanel = (panelId: string) => panelId.startsWith('cust-')

export function createCustomPanel(job: JobPayload): JobPayload {
  const panel = { ...createPanel(`cust-${generateUUID()}`, 'customPanel'), customLabel: '' }
  return { ...job, customPanels: [...(job.customPanels ?? []), panel] }
}

export function removeCustomPanel(job: JobPayload, panelId: string): JobPayload {
  return { ...job, customPanels: job.customPanels?.filter(({ id }) => id !== panelId) ?? [] }
}
