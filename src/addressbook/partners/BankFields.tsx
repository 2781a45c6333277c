import { getRegionConfig, REGIONS } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { Fields } from '../../ui/Fields'
import { useRegion } from '../../ui/region'
import { TextField } from '../../ui/TextField'
import type { SubFormProps } from './subcontractorForm'

/** What the statements for a subcontractor need. */
export function BankFields({ form, onChange }: SubFormProps) {
  const { t } = useI18n()
  const region = useRegion()
  const [registration] = (getRegionConfig(region) ?? REGIONS.CH).businessRegistration
  return (
    <div className="grid gap-2">
      <div>
        <h3 className="font-semibold">{t.subBankDetails}</h3>
        <p className="text-ink-soft text-xs">{t.subBankDetailsHint}</p>
      </div>
      <Fields>
        <TextField
          label={t.iban}
          className="col-span-full"
          value={form.iban}
          onChange={(iban) => onChange({ iban })}
        />
        <TextField
          label={t.bankName}
          value={form.bankName}
          onChange={(bankName) => onChange({ bankName })}
        />
        <TextField label={t.swift} value={form.swift} onChange={(swift) => onChange({ swift })} />
        <TextField
          label={region === 'AU' ? t['field.abn'] : t.vatNumber}
          placeholder={registration?.placeholder}
          className="col-span-full"
          value={form.vatNumber}
          onChange={(vatNumber) => onChange({ vatNumber })}
        />
      </Fields>
    </div>
  )
}
