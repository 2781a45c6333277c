/*
 * Shows the settings for subcontracting, in steps that depend on each other. The main switch
 * reveals the default rate and the marker switch, and the marker switch in turn reveals the text
 * of the marker. The fields are bound to the settings by name, so the card keeps no values of its
 * own.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { SUB_BOOKED_LABEL_MAX_LENGTH } from '../../records/subWork/subJobMarks'
import {
  SettingNumber,
  SettingSwitch,
  SettingText,
  setSettings,
} from '../../settings/fields/SettingFields'
import { useSettings } from '../../storage/stores/settings'
import { collapseWhitespace } from '../../utils/texts'

/** Without it nobody sees anything of subcontracting. What it was set to stays for the next time. */
export function SubcontractingCard() {
  const { t } = useI18n()
  const { subcontractorEnabled, subBookedMarkerEnabled } = useSettings()
  // Hiding a field doesn't clear it: with the main switch off, a marker switched on earlier stays
  // on and its text is back as soon as subcontracting is. The marker text is tidied on leaving the
  // field rather than while typing, so that a space between two words can be entered.
  return (
    <div className="space-y-3">
      <SettingSwitch
        field="subcontractorEnabled"
        label={t.subcontractorEnabledLabel}
        hint={t.subcontractorEnabledHint}
      />
      {subcontractorEnabled && (
        <>
          <SettingNumber
            field="subDefaultAwRate"
            min={0}
            label={t.subDefaultAwRateLabel}
            hint={t.subDefaultAwRateHint}
            placeholder="90.00"
          />
          <SettingSwitch
            field="subBookedMarkerEnabled"
            label={t.subBookedMarkerSettingLabel}
            hint={t.subBookedMarkerSettingHint}
          />
          {subBookedMarkerEnabled && (
            <SettingText
              field="subBookedMarkerLabel"
              label={t.subBookedMarkerTextLabel}
              placeholder={t.subBookedDefaultLabel}
              maxLength={SUB_BOOKED_LABEL_MAX_LENGTH}
              onBlur={({ target }) =>
                setSettings({ subBookedMarkerLabel: collapseWhitespace(target.value) })
              }
            />
          )}
        </>
      )}
    </div>
  )
}
