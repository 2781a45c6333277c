import { getScanProvider, isKeyOfOther } from '../../host/scan/scanAccess'
import { DOC_SCAN_PROVIDERS, type ScanProvider } from '../../host/scan/scanProviders'
import { useI18n } from '../../locales/LocaleProvider'
import { SettingText, setSettings } from '../../settings/fields/SettingFields'
import { useSettings } from '../../storage/stores/settings'
import { SecretField } from '../../ui/SecretField'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/** How a key of them begins. */
const KEY_FORMATS: { [Provider in ScanProvider]?: string } = {
  anthropic: 'sk-ant-…',
  openai: 'sk-…',
}

const findProvider = (wanted: string | undefined) =>
  DOC_SCAN_PROVIDERS.find(({ id }) => id === wanted)

/** What the provider knows its customer by. */
export function AccessFields() {
  const { t } = useI18n()
  const settings = useSettings()
  const provider = getScanProvider(settings)
  const isOther = isKeyOfOther(settings)
  const chosen = findProvider(provider)
  const owner = findProvider(settings.docScanKeyProvider)
  return (
    <>
      {chosen?.requiresAccountId && (
        <SettingText
          field="docScanProviderAccountId"
          label={t.settingsScanAccountId}
          hint={t.settingsScanAccountIdHelp}
          inputMode="numeric"
          autoComplete="off"
          spellCheck={false}
          placeholder="z. B. 49130"
        />
      )}
      <div className="space-y-1">
        <SecretField
          label={t.settingsScanApiKey}
          placeholder={KEY_FORMATS[provider] ?? '…'}
          value={isOther ? '' : settings.docScanApiKey}
          error={
            isOther &&
            fillPlaceholders(t.settingsScanKeyOther, {
              provider: owner?.label,
              chosen: chosen?.label,
            })
          }
          hint={t.settingsScanKeyStored}
          onChange={(docScanApiKey) => setSettings({ docScanApiKey, docScanKeyProvider: provider })}
        />
        <p className="text-ink-soft text-xs">{t.settingsScanCommercialWarning}</p>
      </div>
    </>
  )
}
