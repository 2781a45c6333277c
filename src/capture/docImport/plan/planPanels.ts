/*
 * Compares each panel of the document with the same panel of the job, by id, and proposes what to
 * do with it. Dents, markers and work units are compared separately and joined into one row. Dents
 * alone decide about a conflict; work units carry an offer of their own, which depends on whether
 * the last import wrote the present ones.
 */
import { countDents, getDentCounts } from '../../../engine/hail/panelAw'
import { isFiniteNumber } from '../../../engine/values'
import { hasDamage } from '../../../records/jobs/panelRules'
import type { JobPanel, JobPayload } from '../../../records/types/estimate'
import { IMPORTED_MARKERS, type ImportedPanel } from '../documentTypes'
import { hasOtherDents, type PanelRow } from './importPlan'

/** Either of them makes the panel dearer, and both together would do so twice. */
const isLightMetal = (panel: JobPanel) => Boolean(panel.aluminium || panel.hfSteel)

function compareMarkers(incoming: ImportedPanel, panel: JobPanel) {
  const isSet = (marker: keyof JobPanel) =>
    marker === 'aluminium' ? isLightMetal(panel) : Boolean(panel[marker])
  // On a panel with hfSteel, an incoming aluminium isn't new, as the surcharge is already there.
  const newFlags = IMPORTED_MARKERS.filter((marker) => incoming[marker] && !isSet(marker))
  // Markers are dropped only if the document brings dents or work units to a panel without damage;
  // a row with neither says nothing about them.
  const bringsDamage = countDents(incoming.dentSizes) > 0 || incoming.manualAW !== undefined
  // A new job has the glue technique on some panels, which the document would have counted.
  const dropped =
    bringsDamage && !hasDamage(panel)
      ? ([...IMPORTED_MARKERS, 'hfSteel'] as const).filter(
          (marker) => panel[marker] && !incoming[marker === 'hfSteel' ? 'aluminium' : marker],
        )
      : []
  return {
    newFlags: Object.fromEntries(newFlags.map((marker) => [marker, true])),
    droppedFlags: dropped,
  }
}

function compareManualAw(
  { manualAW }: ImportedPanel,
  panel: JobPanel,
  isImported: boolean,
): Pick<
  PanelRow,
  'manualAW' | 'currentManualAW' | 'manualFromImport' | 'takeManual' | 'clearManual'
> {
  // A stored value that isn't a finite number counts as no work units.
  const current = isFiniteNumber(panel.manualAW) ? panel.manualAW : undefined
  // If the job has 20 and the document 30, takeManual is false for the user's own 20 and true for
  // imported ones. With equal values the key is absent, which means there is nothing to offer.
  return {
    ...(manualAW !== undefined && { manualAW }),
    ...(current !== undefined && { currentManualAW: current }),
    ...(current !== undefined && isImported && { manualFromImport: true }),
    ...(manualAW !== undefined &&
      manualAW !== current && { takeManual: current === undefined || isImported }),
    ...(manualAW === undefined && current !== undefined && isImported && { clearManual: true }),
  }
}

export function planPanels(
  incoming: readonly ImportedPanel[],
  { panels, docImportBatch }: JobPayload,
): PanelRow[] {
  return incoming.map((row) => {
    const { id, sourceLabel, dentSizes, manualSource, manualReason, computedAW } = row
    // A panel that the job lacks is compared as an empty one and marked as missing below.
    const found = panels?.find((one) => one.id === id)
    const panel = found ?? {}
    const current = getDentCounts(panel)
    const markers = compareMarkers(row, panel)
    const manual = compareManualAw(row, panel, docImportBatch?.manualAwPanels.includes(id) ?? false)
    const differs = hasOtherDents({ document: dentSizes, current })
    const isNewPart = Boolean(panel.neuTeil) && differs
    // With 2 dents in the job and 15 in the document the user is asked. Without dents in the job
    // there is no conflict, unless the panel is to be replaced.
    const conflict = differs && (countDents(current) > 0 || isNewPart)
    // An offer of work units makes the row count as changed even when takeManual is false, since
    // the user may still accept it.
    return {
      id,
      sourceLabel,
      document: dentSizes,
      current,
      ...markers,
      conflict,
      unchanged:
        !differs &&
        Object.keys(markers.newFlags).length + markers.droppedFlags.length === 0 &&
        manual.takeManual === undefined &&
        !manual.clearManual,
      decision: conflict ? 'keep' : 'take',
      ...(!found && { isMissing: true }),
      ...(isNewPart && { isNewPart: true }),
      ...manual,
      ...(manualSource !== undefined && { manualSource }),
      ...(manualReason !== undefined && { manualReason }),
      ...(computedAW !== undefined && { computedAW }),
    }
  })
}
