/*
 * Offers the two marks an invoice can get by hand, a free category and a kind of damage. It keeps
 * no state: the values come in as props, and each field reports its own change for the caller to
 * merge.
 */
import type { InvoiceRecord } from '../../data/records/invoice'
import { useSettings } from '../../data/state/settings'
import { useI18n } from '../../locales/LocaleProvider'
import { Select } from '../../ui/Select'
import { SuggestField } from '../../ui/SuggestField'

/**
 * Undefined stands for no choice: the Select shows it as an empty value and turns that back into
 * undefined.
 */
type DamageType = InvoiceRecord['manualDamageType']

type Props = {
  category: string
  damageType: DamageType
  onChange: (changes: { invoiceCategory: string } | { manualDamageType: DamageType }) => void
}

/**
 * Longer text is cut, not refused: of 70 characters the first 60 stay.
 */
const MAX_LENGTH = 60

/** How the list marks an invoice by hand. */
export function CategoryFields({ category, damageType, onChange }: Props) {
  const { t } = useI18n()
  const known = useSettings(({ invoiceCategories }) => invoiceCategories?.list) ?? []
  return (
    <>
      <SuggestField
        label={t.invoiceCategoryLabel}
        placeholder={t.invoiceCategoryPlaceholder}
        value={category}
        onChange={(text) => onChange({ invoiceCategory: text.slice(0, MAX_LENGTH) })}
        suggestions={known.map((label) => ({ key: label, label }))}
      />
      <Select
        label={t.manualInvoiceDamageTypeLabel}
        hint={t.manualInvoiceDamageTypeHint}
        value={damageType ?? ''}
        options={[
          { value: '', label: '—' },
          { value: 'hagel', label: t.invoiceDamageTypeHagel },
          { value: 'park', label: t.invoiceDamageTypePark },
        ]}
        onChange={(type) => onChange({ manualDamageType: type || undefined })}
      />
    </>
  )
}
