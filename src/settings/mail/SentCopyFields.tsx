/*
 * Sets up the copy of sent mails that is put into a mailbox over IMAP. The fields for folder,
 * mailbox and test appear once imapCopyToSent is on. The mailbox can borrow from the outgoing
 * account: host and password come through imapHostOf and imapPasswordOf, and the user falls back
 * to smtpUser, so the advanced fields may stay empty.
 */
import { keepsSentMails } from '../../host/mail/mailAccounts'
import { imapHostOf, imapPasswordOf, smtpPasswordOf } from '../../host/mail/mailPasswords'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { SecretField } from '../../ui/SecretField'
import { TextField } from '../../ui/TextField'
import { SettingSwitch, SettingText, setSettings } from '../fields/SettingFields'
import { ConnectionTest } from './ConnectionTest'
import { testImapConnection } from './testConnections'

/** The copy that a mail program keeps of each sent mail. */
export function SentCopyFields() {
  const { t } = useI18n()
  const settings = useSettings()
  const { imapUser, smtpUser } = settings
  // Either password will do for the test, as the mailbox may share the login of the outgoing
  // server.
  const hasPassword = imapPasswordOf(settings) || smtpPasswordOf(settings)
  // The test needs a host, a user and a password. An own imapUser is not required when smtpUser is
  // there.
  const isReady = imapHostOf(settings) && (imapUser || smtpUser) && hasPassword
  return (
    <div className="space-y-4">
      <SettingSwitch field="imapCopyToSent" label={t.imapCopyToSent} hint={t.imapCopyToSentHint} />
      {settings.imapCopyToSent && (
        <>
          {keepsSentMails(settings) && <Notice tone="warning">{t.imapGmailWarning}</Notice>}
          <SettingText
            field="imapSentFolder"
            label={t.imapSentFolder}
            hint={t.imapSentFolderHint}
            placeholder={t.imapSentFolderPlaceholder}
          />
          <details className="group">
            <summary className="text-accent cursor-pointer font-medium">{t.imapAdvanced}</summary>
            <p className="text-ink-soft my-2 text-xs">{t.imapAdvancedHint}</p>
            <MailboxFields />
          </details>
          <ConnectionTest
            label={t.imapTestConnection}
            disabled={!isReady}
            test={testImapConnection}
          />
        </>
      )}
    </div>
  )
}

/**
 * The two usual IMAP ports with the encryption that belongs to them. Any other port is absent and
 * says nothing about it.
 */
const SECURE_BY_PORT: { readonly [port: string]: boolean } = { 993: true, 143: false }

/** Only where the mailbox has another login than the outgoing server. */
function MailboxFields() {
  const { t } = useI18n()
  const settings = useSettings()
  const changePort = (typed: string) => {
    // Everything but digits is dropped, so "99 3" is stored as "993". An emptied box is stored as
    // '' and stays empty, since the field shows 993 just for a port that is not set.
    const imapPort = typed.replace(/\D/g, '')
    // Port and encryption are stored together. Typing "143" passes through "1" and "14", which
    // leave imapSecure alone, and then sets it to false. It must be ?? and not ||, or the false of
    // port 143 would be taken for a missing entry.
    setSettings({ imapPort, imapSecure: SECURE_BY_PORT[imapPort] ?? settings.imapSecure })
  }
  return (
    <Fields>
      <SettingText
        field="imapHost"
        autoCapitalize="none"
        spellCheck={false}
        label={t.imapHost}
        placeholder={imapHostOf(settings) || t.imapHostPlaceholder}
      />
      <TextField
        inputMode="numeric"
        label={t.imapPort}
        hint={t.imapPortHint}
        value={settings.imapPort ?? '993'}
        onChange={changePort}
      />
      <SettingText
        field="imapUser"
        autoCapitalize="none"
        label={t.imapUser}
        placeholder={settings.smtpUser || t.smtpUserPlaceholder}
      />
      <SecretField
        label={t.imapPass}
        placeholder={t.imapPassPlaceholder}
        value={imapPasswordOf(settings)}
        onChange={(imapPass) => setSettings({ imapPass })}
      />
      <Checkbox
        className="col-span-full"
        label={t.imapSecure}
        hint={t.imapSecureHint}
        checked={settings.imapSecure ?? true}
        onChange={(imapSecure) => setSettings({ imapSecure })}
      />
    </Fields>
  )
}
