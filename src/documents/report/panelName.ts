import { getPanelLabel } from '../../engine/format'
import { PARK_PANELS } from '../../engine/parking/parkCatalogue'
import { getFullLabel } from '../../locales/getFullLabel'
import type { TextTable, TranslationSet } from '../../locales/types'
import type { JobPanel } from '../../records/types/estimate'
import type { ReportColumn } from './jobReportModel'

/** In full: a customer doesn't know the short names of the editor. */
export function getPanelName(panel: JobPanel, { t, pdfFullLabels }: TranslationSet): string {
  const known = PARK_PANELS.find(({ id }) => id === panel.id)
  if (known && !panel.customLabel) return getFullLabel(pdfFullLabels, known.label)
  return getPanelLabel(panel, t) || panel.id || ''
}

/**
 * Has room for the longest name on one line, as far as the other columns leave it. Letters are half
 * as wide as high.
 */
export function getPanelColumn(names: readonly string[], t: TextTable): ReportColumn {
  const width = Math.max(...names.map(({ length }) => length / 2 + 0.8), 10)
  return { label: t.panel, width: `${Math.min(width, 14.5)}em` }
}
