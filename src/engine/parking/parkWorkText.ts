import { getRegionConfig } from '../regions/regions'
import type { Maybe } from '../types'

/** Jobs store work units everywhere; Austria reads them as hours. */
export const readsParkHours = (region: Maybe<string>) =>
  getRegionConfig(region)?.parkingLabour.unit === 'hours'

/** The work of a line, a panel or a whole parking job, as screens and reports write it. */
export function formatParkWork(aw: number, region: Maybe<string>): string {
  return readsParkHours(region) ? (aw / 10).toFixed(2) : aw.toFixed(1)
}

export function getParkWorkUnit(region: Maybe<string>): string {
  if (region === 'AU') return 'Units'
  return readsParkHours(region) ? 'Std' : 'AW'
}
