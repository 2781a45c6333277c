import { useState } from 'react'
import { getScanProvider } from '../../host/scan/scanAccess'
import { DOC_SCAN_PROVIDERS } from '../../host/scan/scanProviders'
import { useI18n } from '../../locales/LocaleProvider'
import { setSettings } from '../../settings/fields/SettingFields'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Switch } from '../../ui/Switch'
import { AccessFields } from './AccessFields'
import { ComplianceList } from './ComplianceList'
import { KeyHelp } from './KeyHelp'
import { ProviderField } from './ProviderField'
import { RedBoxPlace } from './RedBoxPlace'
import { ScanKeyTest } from './ScanKeyTest'

/** Photos of documents leave the house here, so every step of it is agreed to first. */
export function ScannerCard() {
  const { t } = useI18n()
  const settings = useSettings()
  const [isAsking, setAsking] = useState(false)
  const provider = getScanProvider(settings)
  const switchOn = () => setSettings({ docScanEnabled: true, docScanProvider: provider })
  function toggle(isOn: boolean) {
    if (isOn && settings.docScanDisclaimerAccepted) return switchOn()
    setAsking(isOn)
    if (!isOn) setSettings({ docScanEnabled: false, docScanDisclaimerAccepted: false })
  }
  function accept() {
    switchOn()
    setSettings({ docScanDisclaimerAccepted: true })
    setAsking(false)
  }
  return (
    <div className="space-y-4">
      <div className="text-ink-soft space-y-1 text-sm">
        <p>{t.settingsScanHint}</p>
        <p>{t.scanNoOwnerData}</p>
      </div>
      <Switch
        label={t.settingsScanEnable}
        hint={t.settingsScanEnableHint}
        checked={settings.docScanEnabled}
        onChange={toggle}
      />
      {isAsking && <Disclaimer onCancel={() => setAsking(false)} onAccept={accept} />}
      {settings.docScanEnabled && (
        <>
          <ProviderField onChoose={() => setAsking(true)} />
          <AccessFields />
          <ScanKeyTest key={provider} />
          <ComplianceList />
          <hr className="border-rule" />
          <RedBoxPlace />
          <KeyHelp />
        </>
      )}
    </div>
  )
}

type DisclaimerProps = { onCancel: () => void; onAccept: () => void }

function Disclaimer({ onCancel, onAccept }: DisclaimerProps) {
  const { t } = useI18n()
  const provider = useSettings(getScanProvider)
  const { label = '', region } = DOC_SCAN_PROVIDERS.find(({ id }) => id === provider) ?? {}
  const regions = { CH: t.scanRegionCH, EU: t.scanRegionEU, US: t.scanRegionUS }
  return (
    <section className="space-y-3 rounded-md border border-amber-200 bg-amber-50 p-4 text-amber-950">
      <h3 className="font-semibold">{t.scanDisclaimerTitle}</h3>
      <p>
        {t.scanDisclaimerProviderLabel}: <b>{label}</b>
        {region && ` (${regions[region]})`}
      </p>
      <p className="whitespace-pre-line">{t.scanDisclaimerBody}</p>
      {region === 'US' && <p className="whitespace-pre-line">{t.scanDisclaimerUsSuffix}</p>}
      {provider === 'infomaniak' && (
        <p className="whitespace-pre-line">{t.scanDisclaimerInfomaniakSuffix}</p>
      )}
      <div className="flex flex-wrap justify-end gap-2">
        <Button onClick={onCancel}>{t.cancel}</Button>
        <Button variant="primary" onClick={onAccept}>
          {t.scanDisclaimerAccept}
        </Button>
      </div>
    </section>
  )
}
