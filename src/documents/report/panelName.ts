import type { JobPanel } from '../../data/records/estimate'
import { getPanelLabel } from '../../engine/format'
import { PARK_PANELS } from '../../engine/parking/parkCatalogue'
import { getFullLabel } from '../../locales/getFullLabel'
import type { TranslationSet } from '../../locales/types'

/** In full: a customer doesn't know the short names of the editor. */
export function getPanelName(panel: JobPanel, { t, pdfFullLabels }: TranslationSet): string {
  const known = PARK_PANELS.find(({ id }) => id === panel.id)
  if (known && !panel.customLabel) return getFullLabel(pdfFullLabels, known.label)
  return getPanelLabel(panel, t) || panel.id || ''
}
