/*
 * Lets the business switch the footer of its mails on or off and write its own text for it. The
 * language and region from useMailLanguage pick the usual footer, which DefaultedText gets beside
 * the stored field. OwnTexts wraps the whole card, so the switch rests together with the text
 * while the mail language is not editable.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { getEmailTemplates } from '../../records/mailTexts/emailTemplates'
import { useSettings } from '../../storage/stores/settings'
import { Switch } from '../../ui/Switch'
import { localizeTemplatePlaceholders } from '../../utils/templateVariables'
import { DefaultedText } from '../fields/DefaultedText'
import { Placeholders } from '../fields/Placeholders'
import { setSettings } from '../fields/SettingFields'
import { OwnTexts } from './OwnTexts'
import { useMailLanguage } from './useMailLanguage'

/**
 * Names parted by single spaces. AUSTRALIAN is cut from this string by its first "Ort", which
 * gives "PLZ Ort Bundesstaat Telefon", so a name containing "Ort" must not be put before it.
 */
const PLACEHOLDERS = 'Vorname Nachname FirmaName Strasse PLZ Ort Telefon FirmaEmail Website'

/** In Australia an address has a state. */
const AUSTRALIAN = PLACEHOLDERS.replace('Ort', 'Ort Bundesstaat')

export function MailFooterCard() {
  const { t, locale } = useI18n()
  const { region, language } = useMailLanguage()
  // A setting that was never stored counts as on; it takes an explicit false to hide the text.
  const isOn = useSettings((settings) => settings.emailFooterEnabled !== false)
  // The footer has no tone of its own here, so the formal set is read whatever tone the mails use.
  const { footer } = getEmailTemplates(region, 'formal', language)
  return (
    <OwnTexts>
      <Switch
        label={isOn ? t.emailFooterEnabledHint : t.emailFooterDisabledHint}
        checked={isOn}
        onChange={(emailFooterEnabled) => setSettings({ emailFooterEnabled })}
      />
      {isOn && (
        <>
          <DefaultedText
            field="emailFooter"
            label={t.emailBodyLabel}
            hint={t.emailFooterHint}
            usual={localizeTemplatePlaceholders(footer, locale)}
            rows={6}
          />
          <Placeholders
            label={t.emailFooterPlatzhalter}
            names={region === 'AU' ? AUSTRALIAN : PLACEHOLDERS}
          />
        </>
      )}
    </OwnTexts>
  )
}
