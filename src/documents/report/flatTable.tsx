/*
 * Gives a job with a flat price a table of one row, with work units beside the amount in AW mode;
 * undefined tells the caller to build the panel table.
 */
import { getPauschal } from '../../engine/hail/euroTariff'
import type { JobReportContext, JobReportModel } from './jobReportModel'
import { Work } from './Work'
import { writeUnits } from './writeUnits'

/** One line in place of the panels, where the labour is a flat figure. */
export function getFlatTable(
  context: JobReportContext,
  amount: number,
): Pick<JobReportModel, 'columns' | 'rows'> | undefined {
  const { t } = context.texts
  const pauschal = getPauschal(context.payload)
  if (!pauschal) return undefined
  // In another mode this is false, which leaves the heading of the column empty too.
  const work = pauschal.mode === 'AW' && <Work>{writeUnits(pauschal.aw, context)}</Work>
  return {
    columns: [
      { label: t.panel },
      { label: work ? t.ausbeulenAW : '', isFigure: true },
      { label: t.betrag, isFigure: true },
    ],
    rows: [[t.ausbeulenPauschal, work, { amount }]],
  }
}
