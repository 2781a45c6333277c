/*
 * Turns the dent rows of a printout into panels of the hail editor, with notes for the user and
 * the names of rows that couldn't be placed. Each row is checked, given its manual work units
 * where the tariff doesn't explain its time, and then stored under its panel. The boot lid takes a
 * longer way, since its dents are divided between an upper and a lower half by the tailgate
 * choice.
 */
import { countDents, DENT_SIZES } from '../../../engine/hail/panelAw'
import { sanitizeDentCount } from '../../../records/jobs/panelRules'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import type { AnalysisContext, DocumentTailgate, ImportedPanel } from '../documentTypes'
import { countLower, countUpper } from '../tailgate'
import { TRUNK_CHOICE } from './dvnTable'
import { writeTime } from './printedFigures'
import { type ExtrasOfRow, type ProbeResult, totalTime } from './probeAw'
import type { DentRow, SilverdatPrintout } from './silverdatPrintout'

const MOST_AW = 9999

type ManualFields = Pick<ImportedPanel, 'manualAW' | 'manualSource' | 'manualReason' | 'computedAW'>

/** Work units that the tariff wouldn't give: typed by hand, or by another weight of the sizes. */
function readManualAw(
  row: DentRow,
  time: number,
  unit: SilverdatPrintout['unit'],
  probe: ProbeResult | undefined,
): ManualFields {
  // A row without a time of its own gets no manual value, and neither does an unmarked row that
  // the probe didn't find to be weighted differently.
  const isMixed = probe?.verdict === 'mixed-size'
  if (row.ze === undefined || !(row.manual || isMixed)) return {}
  // Ten time units make one work unit: 125 gives 12.5. Zero and values above the limit are
  // refused; importPanels then adds a note if the row was marked as manual.
  const manualAW = Math.round(time) / 10
  if (!(manualAW > 0 && manualAW <= MOST_AW)) return {}
  return {
    manualAW,
    manualSource: writeTime(time, unit),
    manualReason: row.manual ? 'document-manual' : 'mixed-size',
    ...(!row.manual && probe?.appPanelAw !== undefined && { computedAW: probe.appPanelAw }),
  }
}

/** The dents of every panel. `leftOut` names rows that have a time and no dents. */
export function importPanels(
  printout: SilverdatPrintout,
  { t, tailgate: choice = { choice: 'upper' } }: Pick<AnalysisContext, 't' | 'tailgate'>,
  probe: readonly ProbeResult[],
  extras: ExtrasOfRow,
) {
  // Keyed by object identity, as `extras` is: both must have been built from the very row objects
  // in `printout.lsfr`, or the lookups find nothing.
  const probed = new Map(probe.map((result) => [result.row, result]))
  const panels: ImportedPanel[] = []
  const notes: string[] = []
  const leftOut: string[] = []
  let tailgate: DocumentTailgate | undefined

  for (const row of printout.lsfr) {
    const { entry, counts, benennung, ze, manual, printedQty, dvn } = row
    const name = benennung || dvn
    // Rows without a table entry, or with a count that sanitizeDentCount refuses, are passed over
    // without a note.
    if (!entry || DENT_SIZES.some((size) => sanitizeDentCount(counts[size]) === undefined)) continue
    if (countDents(counts) === 0) {
      if (ze) leftOut.push(`${name} ${writeTime(ze, printout.unit)}`)
      continue
    }
    // The time includes the surcharges below the row, so a row of 100 with a surcharge of 25 gives
    // 12.5 work units.
    const manualFields = readManualAw(row, totalTime(row, extras), printout.unit, probed.get(row))
    if (manual && manualFields.manualAW === undefined)
      notes.push(
        fillPlaceholders(t.docImportNoteManualOutOfRange, { panel: name, source: printedQty }),
      )
    const kinds = extras.get(row)?.map(({ kind }) => kind) ?? []
    const panel = {
      sourceLabel: benennung,
      ...(kinds.includes('aluminium') && { aluminium: true as const }),
      ...(kinds.includes('glueTech') && { glueTech: true as const }),
    }
    if (entry.target !== TRUNK_CHOICE) {
      panels.push({ id: entry.target, dentSizes: counts, ...panel, ...manualFields })
      continue
    }
    // The lower half is worked out from the upper one, so this order matters.
    const upper = countUpper(counts, choice)
    const lower = countLower(counts, upper)
    tailgate = { counts, sourceLabel: benennung, choice: choice.choice, upper }
    const isSplit = choice.choice === 'split'
    // One printed time covers the whole lid and can't be assigned to either half, so a split lid
    // gets a note in its place. Halves without dents create no panel.
    if (isSplit && manualFields.manualAW !== undefined)
      notes.push(fillPlaceholders(t.docImportNoteManualSplit, { source: printedQty }))
    for (const [id, dentSizes] of [
      ['trunkUpper', upper],
      ['trunkLower', lower],
    ] as const)
      if (countDents(dentSizes) > 0)
        panels.push({ id, dentSizes, ...panel, ...(!isSplit && manualFields) })
  }
  return { panels, notes, leftOut, tailgate }
}
