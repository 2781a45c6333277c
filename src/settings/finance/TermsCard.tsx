import {
  DEFAULT_REMINDER_INTERVAL_DAYS,
  DEFAULT_UNBILLED_THRESHOLD_DAYS,
} from '../../engine/documentTypes'
import { useI18n } from '../../locales/LocaleProvider'
import { Fields } from '../../ui/Fields'
import { SettingNumber } from '../fields/SettingFields'

const DAYS = { min: 0, decimals: 0 }

export function TermsCard() {
  const { t } = useI18n()
  return (
    <Fields>
      <SettingNumber
        {...DAYS}
        field="paymentTermsDays"
        label={t.paymentTermsDays}
        placeholder="30"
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
