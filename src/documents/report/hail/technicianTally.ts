/*
 * Finds out who did which part of a hail job and writes a line for each technician.
 * tallyTechnicians turns names into indexes of one parsed list, and names, initials and units all
 * follow its order. listTechnicians reads them by the same index, so none of the three may be
 * sorted alone.
 */
import { buildTechnicianInitials } from '../../../engine/technicians/technicianInitials'
import { sumAmountsByTechnician } from '../../../engine/technicians/technicianShares'
import { findTechnicianIndex, parseTechnicianList } from '../../../engine/technicians/technicians'
import type { JobPayload } from '../../../records/types/estimate'
import type { JobReportContext } from '../jobReportModel'
import { writeUnits } from '../writeUnits'
import type { HailFigures } from './hailFigures'

export type TechnicianTally = {
  names: readonly string[]
  initials: readonly string[]
  /** Work units of the panels by name. */
  units: readonly number[]
  /** Nobody means all of them. */
  preparationBy: number | null
  materialBy: number | null
}

/** Who did which share of a work report. Nothing as long as nobody is assigned to a part of it. */
export function tallyTechnicians(
  payload: JobPayload,
  { rows }: HailFigures,
): TechnicianTally | undefined {
  const { documentType = '', techniker, vorbereitungTechniker, materialTechniker } = payload
  const names = parseTechnicianList(techniker)
  // With a single name there is nothing to split, and other kinds of document do not get a tally.
  if (names.length < 2 || !['arbeitsrapport', 'sub_arbeitsrapport'].includes(documentType)) return
  // Units without an assignee are shared out: with two technicians, 3 units of a panel nobody is
  // named for add 1.50 to each.
  const items = rows.map(({ units, panel }) => ({
    amount: units,
    assignee: panel.neuTeil ? null : findTechnicianIndex(panel.techniker, names),
  }))
  const preparationBy = findTechnicianIndex(vorbereitungTechniker, names)
  const materialBy = findTechnicianIndex(materialTechniker, names)
  const assignees = [...items.map(({ assignee }) => assignee), preparationBy, materialBy]
  if (assignees.every((assignee) => assignee === null)) return
  return {
    names,
    initials: buildTechnicianInitials(names),
    units: sumAmountsByTechnician(names, items),
    preparationBy,
    materialBy,
  }
}

/** A line for each, with his share of the panels and what else he did. */
export function listTechnicians(
  context: JobReportContext,
  tally: TechnicianTally,
  { preparation, consumables }: HailFigures,
  isAustrian: boolean,
): string[] {
  const { t } = context.texts
  // Without an assignee the index is compared with itself, so everyone did it. The fallback must
  // not catch 0, which is the first technician.
  const didIt = (index: number, assignee: number | null) => (assignee ?? index) === index
  return tally.names.map((name, index) => {
    const units = `${writeUnits(tally.units[index] ?? 0, context)} ${isAustrian ? t.stdUnit : t.aw}`
    // What does not apply is false and is filtered out before the rest is joined with a plus.
    return [
      `${name} (${units})`,
      preparation.units > 0 &&
        didIt(index, tally.preparationBy) &&
        (isAustrian ? t.vorrichten : t.preparation),
      consumables > 0 &&
        didIt(index, tally.materialBy) &&
        (isAustrian ? t.kleinmaterial : t.consumables),
    ]
      .filter(Boolean)
      .join(' + ')
  })
}
