/*
 * Two controlled fields for the category and the damage type of an invoice. They hold no state:
 * each edit is reported as a partial change, which the owner of the marks merges.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Select } from '../../ui/Select'
import { SuggestField } from '../../ui/SuggestField'
import type { Marks } from './categories'

type Props = { marks: Marks; onChange: (changes: Partial<Marks>) => void }

/**
 * The field where categories are renamed and added uses it too, so that a name typed here also
 * fits there.
 */
export const MAX_CATEGORY_LENGTH = 60

/** How the list marks an invoice by hand. */
export function CategoryFields({ marks, onChange }: Props) {
  const { t } = useI18n()
  // Without stored categories there is nothing to suggest, but any text can still be typed.
  const known = useSettings(({ invoiceCategories }) => invoiceCategories?.list) ?? []
  return (
    <>
      <SuggestField
        label={t.invoiceCategoryLabel}
        hint={t.invoiceCategoryChangeHint}
        placeholder={t.invoiceCategoryPlaceholder}
        value={marks.invoiceCategory}
        onChange={(text) => onChange({ invoiceCategory: text.slice(0, MAX_CATEGORY_LENGTH) })}
        suggestions={known.map((label) => ({ key: label, label }))}
      />
      <Select
        label={t.manualInvoiceDamageTypeLabel}
        hint={t.manualInvoiceDamageTypeHint}
        value={marks.manualDamageType ?? ''}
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
