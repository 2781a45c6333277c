import { isEuCountry, isSwissOrEmpty } from '../../engine/regions/countries'
import type { ScanKind } from '../../host/scan/buildScanRequest'

/** The two layouts of registration documents: where the holder stands differs. */
export type ScanDocumentKind = 'ch-fz' | 'eu-zb'

export type ScanOrigin = 'ch' | 'eu'

type Region = string | undefined

export const getScanDocumentKind = (region: Region): ScanDocumentKind =>
  isSwissOrEmpty(region) ? 'ch-fz' : 'eu-zb'

/** Cars cross the border, so whoever is near it chooses by the document. */
export function getScanOriginOptions(region: Region, mode: ScanKind) {
  const isSwiss = isSwissOrEmpty(region)
  const origin: ScanOrigin = isSwiss ? 'ch' : 'eu'
  return { origin, showToggle: mode !== 'vin' && (isSwiss || isEuCountry(region)) }
}

/** The region whose documents the photo is read by. */
export function resolveScanRegion(origin: ScanOrigin, region: Region, isToggleShown: boolean) {
  if (!isToggleShown) return region
  const isSwiss = isSwissOrEmpty(region)
  if (origin === 'ch') return isSwiss ? region : 'CH'
  return isSwiss ? 'EU' : region
}
