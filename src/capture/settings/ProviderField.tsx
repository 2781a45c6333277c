import { getScanProvider, markScanKey } from '../../host/scan/scanAccess'
import {
  DEFAULT_SCAN_MODELS,
  DOC_SCAN_PROVIDERS,
  type ScanProvider,
} from '../../host/scan/scanProviders'
import { useI18n } from '../../locales/LocaleProvider'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { Notice } from '../../ui/Notice'
import { Select } from '../../ui/Select'

/** The key of the one before stays with it; the new one's terms have to be agreed to. */
const chooseProvider = (docScanProvider: ScanProvider) =>
  editSettings((now) => ({
    ...markScanKey(now),
    docScanProvider,
    docScanDisclaimerAccepted: false,
  }))

export function ProviderField({ onChoose }: { onChoose: () => void }) {
  const { t } = useI18n()
  const provider = useSettings(getScanProvider)
  const groups = { CH: t.scanGroupCH, EU: t.scanGroupEU, US: t.scanGroupUS }
  const isInUs = DOC_SCAN_PROVIDERS.some(({ id, region }) => id === provider && region === 'US')
  return (
    <div className="space-y-2">
      <Select
        label={t.settingsScanProvider}
        hint={`${t.settingsScanModelLabel}: ${DEFAULT_SCAN_MODELS[provider]}`}
        value={provider}
        options={DOC_SCAN_PROVIDERS.map(({ id, label, region }) => ({
          value: id,
          label,
          group: groups[region],
        }))}
        onChange={(chosen) => {
          chooseProvider(chosen)
          onChoose()
        }}
      />
      {isInUs && <Notice tone="warning">{t.scanUsTransferWarning}</Notice>}
    </div>
  )
}
