/*
 * Sets which logo the mails carry, embedded or by its address, and previews it. The preview takes
 * its source from resolveSignatureLogoMode, so it follows the resolved mode and not just the
 * checkbox.
 */
import { resolveSignatureLogoMode } from '../../host/mail/signatureLogo'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Checkbox } from '../../ui/Checkbox'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'
import { SettingText, setSettings } from '../fields/SettingFields'

export function MailLogoCard() {
  const { t } = useI18n()
  const settings = useSettings()
  // The keys are the modes that resolveSignatureLogoMode can return; a new mode needs an entry
  // here.
  const sources = { url: settings.smtpLogoUrl, embed: settings.logo, none: '' }
  // The address may be typed by hand, so it passes sanitizeImageUrl before it reaches the img. An
  // empty result shows no preview.
  const source = sanitizeImageUrl(sources[resolveSignatureLogoMode(settings)])
  return (
    <div className="space-y-3">
      <Checkbox
        label={t.smtpLogoEmbedLabel}
        hint={t.smtpLogoEmbedHint}
        checked={settings.smtpLogoEmbed !== false}
        onChange={(smtpLogoEmbed) => setSettings({ smtpLogoEmbed })}
      />
      {!sanitizeImageUrl(settings.logo) && (
        <p className="text-ink-soft text-xs">{t.smtpLogoEmbedNoLogo}</p>
      )}
      {source && <img src={source} alt="" className="max-h-[50px] max-w-[220px]" />}
      <SettingText
        field="smtpLogoUrl"
        inputMode="url"
        autoCapitalize="none"
        label={t.smtpLogoUrl}
        hint={t.smtpLogoUrlHint}
        placeholder={t.smtpLogoUrlPlaceholder}
      />
    </div>
  )
}
