import type { AssignedPanel } from '../../engine/technicians/technicianFields'
import { sumAmountsByTechnician } from '../../engine/technicians/technicianShares'
import { findTechnicianIndex } from '../../engine/technicians/technicians'
import type { JobPayload } from '../../records/types/estimate'

/** What the tally reads of a calculation. The Austrian one names its panels by their ids. */
type Totals = {
  calc?: { breakdown: readonly { aw: number; panelData: AssignedPanel }[] }
  austrian?: { panels: readonly { panelId: string | undefined; totalAW: number }[] }
}

/**
 * Work units by technician, in the order of the names, and how many panels they share because none
 * of them has it. Nothing until somebody is assigned.
 */
export function tallyTechnicians(
  job: JobPayload,
  { calc, austrian }: Totals,
  names: readonly string[],
): { sums: number[]; sharedPanels: number } | undefined {
  const panels = [...(job.panels ?? []), ...(job.customPanels ?? [])]
  const assigned = [
    ...panels.map((panel) => (panel.neuTeil ? undefined : panel.techniker)),
    job.vorbereitungTechniker,
    job.materialTechniker,
  ]
  if (!assigned.some((name) => name?.trim())) return undefined

  const assignee = (panel: AssignedPanel | undefined) =>
    panel?.neuTeil ? null : findTechnicianIndex(panel?.techniker, names)
  const items = austrian
    ? austrian.panels.map(({ panelId, totalAW }) => ({
        amount: totalAW,
        assignee: assignee(job.panels?.find(({ id }) => id === panelId)),
      }))
    : (calc?.breakdown ?? []).map(({ aw, panelData }) => ({
        amount: aw,
        assignee: assignee(panelData),
      }))
  return {
    sums: sumAmountsByTechnician(names, items),
    sharedPanels: items.filter((item) => item.amount > 0 && item.assignee === null).length,
  }
}
