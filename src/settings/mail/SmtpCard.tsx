import { AccountFields } from '../../delivery/setup/AccountFields'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { SettingSwitch, SettingText, setSettings } from '../fields/SettingFields'
import { ConnectionTest } from './ConnectionTest'
import { SentCopyFields } from './SentCopyFields'
import { testSmtpConnection } from './testConnections'

export function SmtpCard() {
  const { t } = useI18n()
  const settings = useSettings()
  const { smtpEnabled, smtpHost, smtpUser, smtpPass } = settings
  return (
    <div className="space-y-4">
      <SettingSwitch field="smtpEnabled" label={t.smtpEnabled} hint={t.smtpEnabledHint} />
      {smtpEnabled && (
        <>
          <AccountFields account={settings} onChange={setSettings} offersInsecure />
          <SettingText
            field="smtpReplyTo"
            inputMode="email"
            autoCapitalize="none"
            label={t.smtpReplyToLabel}
            hint={t.smtpReplyToHint}
            placeholder={t.smtpReplyToPlaceholder}
          />
          <ConnectionTest
            label={t.smtpTestConnection}
            disabled={!smtpHost || !smtpUser || !smtpPass}
            test={testSmtpConnection}
          />
          <hr className="border-rule" />
          <SentCopyFields />
        </>
      )}
    </div>
  )
}
