/*
 * Counts what a plan will write, once the choices are laid over it. It uses the same predicates as
 * the plan's own check for an empty import, so that rows which change nothing aren't counted.
 */
import { sum } from '../../../engine/sum'
import type { DocKindId } from '../documentTypes'
import {
  type DocumentImportPlan,
  isNew,
  isPanelWritten,
  isVehicleRowTaken,
  listNewPaint,
} from './importPlan'

export type ImportSummary = {
  kindId: DocKindId
  panelsWritten: number
  conflictsKept: number
  flagsSet: number
  vehicleFieldsWritten: number
  demontageItemsWritten: number
  nebenkostenRowsWritten: number
  lackierungRowsWritten: number
  manualAwWritten: number
  manualAwCleared: number
  /**
   * The rate itself, such as 150, and not a count; absent when it isn't taken.
   */
  hourlyRateWritten?: number
  legacyFremdRowsRemoved: number
  /**
   * Counts the part lines even if their prices stay out.
   */
  teileLinesWritten: number
}

export function summarizeImportPlan(plan: DocumentImportPlan): ImportSummary {
  // Markers and work units are counted within these rows alone, so a kept or missing panel adds
  // nothing to them.
  const written = plan.rows.filter(isPanelWritten)
  // Panels and vehicle fields count together; a conflict that was decided as 'take' drops out
  // below.
  const conflicts = [...plan.rows, ...plan.vehicleRows].filter(({ conflict }) => conflict)
  return {
    kindId: plan.kindId,
    panelsWritten: written.length,
    conflictsKept: conflicts.filter(({ decision }) => decision === 'keep').length,
    flagsSet: sum(written.map(({ newFlags }) => Object.keys(newFlags).length)),
    vehicleFieldsWritten: plan.vehicleRows.filter(isVehicleRowTaken).length,
    demontageItemsWritten: plan.demontageRows.filter(isNew).length,
    nebenkostenRowsWritten: plan.nebenkostenRows.filter(isNew).length,
    lackierungRowsWritten: listNewPaint(plan).length,
    manualAwWritten: written.filter((row) => row.takeManual && row.manualAW !== undefined).length,
    manualAwCleared: written.filter(({ clearManual }) => clearManual).length,
    ...(plan.hourlyRate?.take && { hourlyRateWritten: plan.hourlyRate.document }),
    legacyFremdRowsRemoved: plan.legacyFremdRows.length,
    teileLinesWritten: plan.teile?.incoming.length ?? 0,
  }
}
