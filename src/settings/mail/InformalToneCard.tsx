/*
 * Switches the informal salutation in mails on or off and lets the business word its own. Changes
 * go to the settings at once, and the preview is built from those settings, so it follows them.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { buildEmailSalutation, greetAsIn } from '../../records/mailTexts/mailSalutation'
import { useSettings } from '../../storage/stores/settings'
import { Switch } from '../../ui/Switch'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { DefaultedText } from '../fields/DefaultedText'
import { setSettings } from '../fields/SettingFields'
import { OwnTexts } from './OwnTexts'

/**
 * In characters.
 */
const LONGEST_SALUTATION = 80

export function InformalToneCard() {
  const { t } = useI18n()
  const settings = useSettings()
  // On unless it was switched off: an unset value counts as on.
  const isOn = settings.emailPerDuEnabled !== false
  // Uses the function that builds salutations rather than a copy of its rules. It is called with a
  // sample name and with an empty one, to show the greeting for a contact whose first name is
  // missing too.
  const greet = (firstName: string) => buildEmailSalutation({ firstName }, 'informal', t, settings)
  return (
    <OwnTexts>
      <Switch
        label={isOn ? t.emailPerDuEnabledHint : t.emailPerDuDisabledHint}
        checked={isOn}
        onChange={(emailPerDuEnabled) => setSettings({ emailPerDuEnabled })}
      />
      {isOn && (
        <div>
          <DefaultedText
            field="emailAnredeDu"
            label={t.emailAnredeDuLabel}
            hint={t.emailAnredeDuHint}
            usual={greetAsIn(settings.region, t.emailAnredeInformal)}
            maxLength={LONGEST_SALUTATION}
          />
          <p className="mt-2">
            {fillPlaceholders(t.emailAnredeDuPreview, {
              withName: greet(t.emailAnredeDuSampleName),
              noName: greet(''),
            })}
          </p>
        </div>
      )}
    </OwnTexts>
  )
}
