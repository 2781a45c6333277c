import { getRegionConfig } from '../regions/regions'
import type { Maybe } from '../types'

/** Jobs store work units everywhere; Austria reads them as hours. */
const readsHours = (region: Maybe<string>) =>
  getRegionConfig(region)?.parkingLabour.unit === 'hours'

/** The work of a line, a panel or a whole parking job, as screens and reports write it. */
export function formatParkWork(aw: number, region: Maybe<string>): string {
  return readsHours(region) ? (aw / 10).toFixed(2) : aw.toFixed(1)
}

export function getParkWorkUnit(region: Maybe<string>): string {
  if (region === 'AU') return 'Units'
  return readsHours(region) ? 'Std' : 'AW'
}
