/*
 * Edits the periods in days for payment, reminders and unbilled work, each with its default as the
 * placeholder. The payment term is bound by hand because it treats 0 as not set; the other two go
 * through `SettingNumber`, which passes a 0 on as it is.
 */
import {
  DEFAULT_REMINDER_INTERVAL_DAYS,
  DEFAULT_UNBILLED_THRESHOLD_DAYS,
} from '../../engine/documentTypes'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { NumberField } from '../../ui/NumberField'
import { SettingNumber, setSettings } from '../fields/SettingFields'

/**
 * Shared by the three fields: whole days, none below 0.
 */
const DAYS = { min: 0, decimals: 0 }

export function TermsCard() {
  const { t } = useI18n()
  const paymentTermsDays = useSettings((settings) => settings.paymentTermsDays)
  return (
    <Fields isLong>
      <NumberField
        {...DAYS}
        label={t.paymentTermsDays}
        placeholder="30"
        value={paymentTermsDays || undefined}
        // 0 means that none are set: then 30 days count, as the field says.
        onChange={(days) => setSettings({ paymentTermsDays: days || undefined })}
      />
      <SettingNumber
        {...DAYS}
        field="reminderIntervalDays"
        label={t.reminderIntervalDaysLabel}
        hint={t.reminderIntervalDaysHint}
        placeholder={String(DEFAULT_REMINDER_INTERVAL_DAYS)}
      />
      <SettingNumber
        {...DAYS}
        field="unbilledThresholdDays"
        label={t.unbilledThresholdDaysLabel}
        hint={t.unbilledThresholdDaysHint}
        placeholder={String(DEFAULT_UNBILLED_THRESHOLD_DAYS)}
      />
    </Fields>
  )
}
