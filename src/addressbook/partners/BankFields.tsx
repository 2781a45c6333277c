/*
 * Edits the bank and tax details on a subcontractor form that the parent owns. Each input sends a
 * small patch through onChange and keeps no state of its own. The region decides how the tax
 * number is labelled, which example it shows and how VAT is named.
 */
import { getRegionConfig, REGIONS } from '../../engine/regions/regions'
import { nameVat } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { Fields } from '../../ui/Fields'
import { useRegion } from '../../ui/region'
import { Select } from '../../ui/Select'
import { TextField } from '../../ui/TextField'
import { patchFields } from '../../utils/patchFields'
import type { SubFormProps } from './subcontractorForm'

/** What the statements for a subcontractor need. */
export function BankFields({ form, onChange }: SubFormProps) {
  const { t } = useI18n()
  const region = useRegion()
  // An unknown region falls back to the Swiss settings. Only the first registration is used, for
  // its placeholder, and it may be missing if the list is empty.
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
        <Select
          label={nameVat(t.subChargesVat, t, region)}
          className="col-span-full"
          value={String(form.senderTax?.mwstPflichtig ?? '')}
          options={[
            { value: '', label: t.subChargesVatUnknown },
            { value: 'true', label: t.yes },
            { value: 'false', label: t.no },
          ]}
          onChange={(answer) => {
            // The select knows only strings, so three answers are mapped back: '' to undefined,
            // 'true' to true, 'false' to false. Without the first test, "unknown" would be stored
            // as a plain no.
            const mwstPflichtig = answer ? answer === 'true' : undefined
            // The patch replaces senderTax as a whole, so the other tax values are copied along.
            // Spreading also turns a missing senderTax into an empty object.
            onChange({ senderTax: patchFields({ ...form.senderTax }, { mwstPflichtig }) })
          }}
        />
      </Fields>
    </div>
  )
}
