/*
 * Asks whether mails go out through the phone's mail app or by SMTP, and stores the answer as
 * androidEmailMode. The choice is written at once, and the new value comes back through the store.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { RadioGroup } from '../../ui/RadioGroup'
import { setSettings } from '../fields/SettingFields'

/** A phone can hand its mails to a mail app or send them itself. */
export function MailModeCard() {
  const { t } = useI18n()
  // While nothing is stored the mail app counts as chosen. The same value decides whether the
  // signature hint is added below that option, so the hint never stands under a choice that is not
  // active.
  const mode = useSettings((settings) => settings.androidEmailMode ?? 'native')
  return (
    <RadioGroup
      label={t.androidEmailModeHint}
      value={mode}
      onChange={(androidEmailMode) => setSettings({ androidEmailMode })}
      options={[
        { value: 'smtp', label: t.androidEmailModeSmtp, hint: t.androidEmailModeSmtpHint },
        {
          value: 'native',
          label: t.androidEmailModeNative,
          hint: (
            <>
              {t.androidEmailInfoBody}
              <span className="mt-1 block text-amber-800">{t.androidEmailNativeWarning}</span>
              {mode === 'native' && (
                <span className="mt-1 block">{t.androidEmailSignatureHint}</span>
              )}
            </>
          ),
        },
      ]}
    />
  )
}
