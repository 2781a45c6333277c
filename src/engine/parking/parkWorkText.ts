import { formatNumber } from '../format'
import { getRegionConfig, getRegionCurrency } from '../regions/regions'
import type { Maybe, Texts } from '../types'

/** Jobs store work units everywhere; Austria reads them as hours. */
export const readsParkHours = (region: Maybe<string>) =>
  getRegionConfig(region)?.parkingLabour.unit === 'hours'

/** The work of a line, a panel or a whole parking job, as screens and reports write it. */
export function formatParkWork(aw: number, region: Maybe<string>): string {
  const format = getRegionCurrency(region)
  return readsParkHours(region) ? formatNumber(aw / 10, format) : formatNumber(aw, format, 1)
}

export function getParkWorkUnit(region: Maybe<string>): string {
  if (region === 'AU') return 'Units'
  return readsParkHours(region) ? 'Std' : 'AW'
}

/** For the figures of a table, which are whole but for hours. */
export const formatShortParkWork = (aw: number, region: Maybe<string>) =>
  formatParkWork(aw, region).replace(/[.,]0$/, '')

/** What the sum of the work is called; `awLabel` where it is counted in AW. */
export function getTotalWorkLabel(
  aw: number,
  region: Maybe<string>,
  texts: Texts,
  awLabel = texts.gesamtAW,
): string {
  if (region === 'AU') return `${texts.gesamtUnits} (${(aw / 10).toFixed(1)} hrs)`
  return (readsParkHours(region) ? texts.gesamtStunden : awLabel) ?? ''
}
