import { getPauschal } from '../../engine/hail/euroTariff'
import type { JobReportContext, JobReportModel } from './jobReportModel'
import { Work } from './Work'

/** One line in place of the panels, where the labour is a flat figure. */
export function getFlatTable(
  { payload, texts: { t } }: JobReportContext,
  amount: number,
): Pick<JobReportModel, 'columns' | 'rows'> | undefined {
  const pauschal = getPauschal(payload)
  if (!pauschal) return undefined
  const work = pauschal.mode === 'AW' && <Work>{pauschal.aw.toFixed(2)}</Work>
  return {
    columns: [
      { label: t.panel },
      { label: work ? t.ausbeulenAW : '', isFigure: true },
      { label: t.betrag, isFigure: true },
    ],
    rows: [[t.ausbeulenPauschal, work, { amount }]],
  }
}
