import { getScanProvider, isScanReady } from '../../host/scan/scanAccess'
import { DOC_SCAN_PROVIDERS } from '../../host/scan/scanProviders'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import type { ScanConsent } from '../../records/types/settings'
import { setSettings } from '../../settings/fields/SettingFields'
import { useSettings } from '../../storage/stores/settings'
import { Checkbox } from '../../ui/Checkbox'
import { Notice } from '../../ui/Notice'

const ITEMS: { [Item in keyof Required<ScanConsent>]: TextKey } = {
  dpa: 'settingsScanAckDpa',
  training: 'settingsScanAckTraining',
  retention: 'settingsScanAckRetention',
  transfer: 'settingsScanAckTransfer',
}

/** What the law asks of a business before it sends such a photo, for each provider anew. */
export function ComplianceList() {
  const { t } = useI18n()
  const settings = useSettings()
  const provider = getScanProvider(settings)
  const { region, dpaUrl } = DOC_SCAN_PROVIDERS.find(({ id }) => id === provider) ?? {}
  const consents = settings.docScanComplianceAck ?? {}
  const items = Object.keys(ITEMS) as (keyof ScanConsent)[]
  const isReady = isScanReady(settings)
  return (
    <fieldset className="min-w-0 space-y-1">
      <legend className="font-semibold">{t.settingsScanComplianceTitle}</legend>
      <p className="text-ink-soft text-sm">{t.settingsScanComplianceIntro}</p>
      {items
        .filter((item) => item !== 'transfer' || region === 'US')
        .map((item) => (
          <div key={item} className="flex flex-wrap items-center gap-x-2">
            <Checkbox
              label={t[ITEMS[item]]}
              checked={consents[provider]?.[item]}
              onChange={(isConfirmed) =>
                setSettings({
                  docScanComplianceAck: {
                    ...consents,
                    [provider]: { ...consents[provider], [item]: isConfirmed },
                  },
                })
              }
            />
            {item === 'dpa' && (
              <a
                href={dpaUrl}
                target="_blank"
                rel="noreferrer"
                className="text-accent font-medium underline"
              >
                {t.settingsScanAckDpaLink}
              </a>
            )}
          </div>
        ))}
      <Notice tone={isReady ? 'success' : 'warning'} className="mt-2">
        {isReady ? t.settingsScanActive : t.settingsScanInactive}
      </Notice>
    </fieldset>
  )
}
