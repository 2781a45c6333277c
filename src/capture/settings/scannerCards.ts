import { isScanHost } from '../../host/scan/scanAccess'
import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const scannerCards: readonly SettingsCard[] = [
  {
    tab: 'anwendung',
    section: 'scanner',
    title: 'settingsScanSection',
    settings: [
      { label: 'settingsScanEnable', field: 'docScanEnabled' },
      { label: 'settingsScanProvider', field: 'docScanProvider' },
      { label: 'settingsScanAccountId', field: 'docScanProviderAccountId' },
      { label: 'settingsScanApiKey', field: 'docScanApiKey' },
      { label: 'settingsScanComplianceTitle', field: 'docScanComplianceAck' },
      { label: 'settingsScanRedactPositionTitle' },
    ],
    isShown: isScanHost,
    part: lazyPart(async () => (await import('./ScannerCard')).ScannerCard),
  },
]
