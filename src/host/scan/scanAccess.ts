import type { AppSettings } from '../../records/types/settings'
import { isAndroid, isDesktopHost } from '../detect'
import {
  DOC_SCAN_PROVIDERS,
  defaultScanProviderForCountry,
  hasScanProviderConsent,
  normalizeScanProvider,
} from './scanProviders'

/** The chosen provider, else the one that is usual in the region. */
export const getScanProvider = ({ docScanProvider, region }: AppSettings) =>
  docScanProvider ? normalizeScanProvider(docScanProvider) : defaultScanProviderForCountry(region)

/**
 * The provider can be chosen on another device, while each keeps its own key. So a key counts only
 * for the one that it was entered for; one from before that was noted belongs to the present choice.
 */
export function isKeyOfOther(settings: AppSettings) {
  const { docScanApiKey, docScanKeyProvider } = settings
  const isMarked = Boolean(docScanApiKey && docScanKeyProvider)
  return isMarked && docScanKeyProvider !== getScanProvider(settings)
}

const getScanKey = (settings: AppSettings) =>
  isKeyOfOther(settings) ? '' : (settings.docScanApiKey ?? '').trim()

/** Notes whose key it is, before somebody chooses another provider. */
export const markScanKey = (settings: AppSettings): AppSettings =>
  settings.docScanApiKey && !settings.docScanKeyProvider
    ? { ...settings, docScanKeyProvider: getScanProvider(settings) }
    : settings

/** A plain browser has no way to the providers. */
export const isScanHost = () => isDesktopHost() || isAndroid()

/** What a request needs. */
export function getScanAccess(settings: AppSettings) {
  const provider = getScanProvider(settings)
  const accountId = settings.docScanProviderAccountId?.trim() ?? ''
  const apiKey = getScanKey(settings)
  const entry = DOC_SCAN_PROVIDERS.find(({ id }) => id === provider)
  return {
    provider,
    apiKey,
    accountId,
    canAsk: Boolean(apiKey && (accountId || !entry?.requiresAccountId)),
  }
}

/** Everything is there, also what the user has to confirm by law. */
export function isScanReady(settings: AppSettings) {
  const { provider, canAsk } = getScanAccess(settings)
  return (
    settings.docScanEnabled === true &&
    canAsk &&
    hasScanProviderConsent(provider, settings.docScanComplianceAck)
  )
}
