/*
 * Lets the user choose a salutation or none. Null and undefined both show as the dash, whose value
 * is ''.
 */
import { useI18n } from '../locales/LocaleProvider'
import type { Salutation } from '../records/types/customer'
import { Select } from '../ui/Select'

type Props = {
  value: string | null | undefined
  onChange: (salutation: Salutation | undefined) => void
  className?: string
}

/** Nobody is taken for a man because nothing is known. */
export function SalutationField({ value, onChange, className }: Props) {
  const { t } = useI18n()
  return (
    <Select
      label={t.salutation}
      value={value ?? ''}
      options={[
        { value: '', label: '—' },
        { value: 'mr', label: t.mr },
        { value: 'mrs', label: t.mrs },
      ]}
      onChange={(salutation) => onChange(isSalutation(salutation) ? salutation : undefined)}
      className={className}
    />
  )
}

/**
 * The select hands back plain text. The '' of the dash fails both comparisons, so choosing it
 * reports undefined and not an empty string.
 */
const isSalutation = (text: string): text is Salutation => text === 'mr' || text === 'mrs'
