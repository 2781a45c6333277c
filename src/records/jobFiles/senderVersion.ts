import type { PartnerManifest } from './partnerManifest'

export type AppVersion = readonly number[]

/** From then on the terms for parking damage in a file are meant. */
export const PARK_MODEL_ON_WIRE_VERSION: AppVersion = [4, 26, 4]
/** From then on a file decides what its receiver may do. */
export const PERMISSION_ENFORCEMENT_VERSION: AppVersion = [4, 26, 18]
/** From then on a subcontractor bills only his part of the consumables. */
export const CONSUMABLES_SHARE_ON_WIRE_VERSION: AppVersion = [4, 26, 57]

export function parseAppVersion(text: unknown): AppVersion {
  if (typeof text !== 'string') return [0]
  const [release = ''] = text.replace(/^v/, '').split(/[-+]/)
  return release.split('.').map((part) => Number.parseInt(part.match(/^\d+/)?.[0] ?? '0', 10))
}

/** Below 0 where the first is older. */
export function compareAppVersions(a: AppVersion, b: AppVersion) {
  const length = Math.max(a.length, b.length)
  const differences = Array.from({ length }, (_, index) => (a[index] ?? 0) - (b[index] ?? 0))
  return differences.find((difference) => difference !== 0) ?? 0
}

type Sent = Pick<PartnerManifest, 'sender'>

const isFrom =
  (version: AppVersion) =>
  ({ sender: { appVersion } }: Sent) =>
    Boolean(appVersion) && compareAppVersions(parseAppVersion(appVersion), version) >= 0

export const isParkModelOnWireSender = isFrom(PARK_MODEL_ON_WIRE_VERSION)
export const isEnforcementEraSender = isFrom(PERMISSION_ENFORCEMENT_VERSION)
export const isConsumablesShareOnWireSender = isFrom(CONSUMABLES_SHARE_ON_WIRE_VERSION)
