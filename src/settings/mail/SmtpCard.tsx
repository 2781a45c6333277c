/*
 * Sets up the account that mails are sent from, its reply address and the copy of sent mails.
 * AccountFields gets the whole settings and hands back a changed set, which enter writes to the
 * store. The connection test reads the store itself, so it tries what was last written.
 */
import { AccountChangedNotice } from '../../delivery/setup/AccountChangedNotice'
import { AccountFields } from '../../delivery/setup/AccountFields'
import { smtpPasswordOf } from '../../host/mail/mailPasswords'
import { useI18n } from '../../locales/LocaleProvider'
import type { AppSettings } from '../../records/types/settings'
import { useSettings } from '../../storage/stores/settings'
import { SettingSwitch, SettingText, setSettings } from '../fields/SettingFields'
import { ConnectionTest } from './ConnectionTest'
import { SentCopyFields } from './SentCopyFields'
import { testSmtpConnection } from './testConnections'

export function SmtpCard() {
  const { t } = useI18n()
  const settings = useSettings()
  const { smtpEnabled, smtpHost, smtpUser } = settings
  // What smtpPasswordOf returns can differ from the stored smtpPass, so the fields and the test
  // button go by it. When just the host is edited, the same password comes back, enter leaves it
  // out of the write, and the stored one survives. A password that was really changed, even to
  // nothing, is written.
  const smtpPass = smtpPasswordOf(settings)
  // One that the server may not have is not shown, but not lost either.
  const enter = ({ smtpPass: typed, ...account }: AppSettings) =>
    setSettings(typed === smtpPass ? account : { ...account, smtpPass: typed ?? '' })
  return (
    <div className="space-y-4">
      <SettingSwitch field="smtpEnabled" label={t.smtpEnabled} hint={t.smtpEnabledHint} />
      {smtpEnabled && (
        <>
          <AccountChangedNotice />
          <AccountFields account={{ ...settings, smtpPass }} onChange={enter} offersInsecure />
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
