import { countDents, DENT_SIZES, type DentCounts } from '../../../engine/hail/panelAw'
import { sum } from '../../../engine/sum'
import type { AnalysisContext } from '../documentTypes'
import { matchesTime } from './printedFigures'
import type { DentExtra, DentRow, SilverdatPrintout } from './silverdatPrintout'

export type ProbeResult = {
  row: DentRow
  /** What the job's tariff makes of the dents. */
  appAw?: number
  /** The same dents with the sizes weighted as the document does it. */
  docAw?: number
  /** Both with the row's surcharges. */
  appPanelAw?: number
  docPanelAw?: number
  verdict: 'exact' | 'mixed-size' | 'off'
}

const round1 = (aw: number) => Math.round(aw * 10) / 10

export type ExtrasOfRow = ReadonlyMap<DentRow, readonly DentExtra[]>

/** The surcharges of each row, which stand below it. */
export function groupExtras({ lsfr, lsfrExtras }: SilverdatPrintout): ExtrasOfRow {
  const groups = new Map<DentRow, DentExtra[]>(lsfr.map((row) => [row, []]))
  for (const extra of lsfrExtras) {
    const row = lsfr[extra.parentIndex]
    if (row) groups.get(row)?.push(extra)
  }
  return groups
}

/** The time of a row with its surcharges. */
export const totalTime = (row: DentRow, extras: ExtrasOfRow) =>
  (row.ze ?? 0) + sum((extras.get(row) ?? []).map(({ ze }) => ze))

/** The most frequent size counts in full, the others in part; large dents always count. */
function weighByNumber(
  counts: DentCounts,
  { baseAwFor, mixedSecondaryFactor }: AnalysisContext,
): number | undefined {
  const sizes = DENT_SIZES.filter((size) => counts[size] > 0).sort((a, b) => counts[b] - counts[a])
  if (sizes.length < 2 || mixedSecondaryFactor === undefined) return undefined
  const none = { small: 0, medium: 0, large: 0 }
  const parts = sizes.map((size, index) => {
    const aw = baseAwFor?.({ ...none, [size]: counts[size] })
    return aw === undefined || index === 0 || size === 'large' ? aw : aw * mixedSecondaryFactor
  })
  return parts.reduce((all, aw) => (all === undefined || aw === undefined ? undefined : all + aw))
}

function probeRow(
  row: DentRow & { ze: number },
  extras: ExtrasOfRow,
  context: AnalysisContext,
): ProbeResult {
  const appAw = context.baseAwFor?.(row.counts)
  if (appAw === undefined) return { row, verdict: 'off' }
  const factor = row.ze > 0 ? totalTime(row, extras) / row.ze : 1
  const result = { row, appAw, appPanelAw: round1(appAw * factor) }
  if (matchesTime(appAw, row.ze)) return { ...result, verdict: 'exact' }
  const docAw = weighByNumber(row.counts, context)
  if (docAw === undefined) return { ...result, verdict: 'off' }
  return {
    ...result,
    docAw,
    docPanelAw: round1((row.ze * factor) / 10),
    verdict: matchesTime(docAw, row.ze) ? 'mixed-size' : 'off',
  }
}

export const isTimed = (row: DentRow): row is DentRow & { ze: number } =>
  row.ze !== undefined && countDents(row.counts) > 0

/** Values every row of dents by the job's own tariff. */
export const probeAw = (
  printout: SilverdatPrintout,
  extras: ExtrasOfRow,
  context: AnalysisContext,
): ProbeResult[] =>
  context.baseAwFor
    ? printout.lsfr
        .filter(isTimed)
        .filter(({ manual }) => !manual)
        .map((row) => probeRow(row, extras, context))
    : []
