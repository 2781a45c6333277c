/*
 * Offers the Australian states in a select, with an empty first option that stands for no choice.
 * It shows nothing in other regions, so a form can include it without asking for the region
 * itself.
 */
import { AU_STATES } from '../engine/regions/regions'
import { useI18n } from '../locales/LocaleProvider'
import { useRegion } from '../ui/region'
import { Select } from '../ui/Select'

type Props = { value: string | undefined; onChange: (state: string) => void }

/** Part of every address in Australia, and of none elsewhere. */
export function StateField({ value = '', onChange }: Props) {
  const { t } = useI18n()
  // `useI18n` and `useRegion` both run before this return, so the order of hooks stays the same
  // when the region changes.
  if (useRegion() !== 'AU') return null
  return (
    <Select
      label={t.stateLabel}
      value={value}
      options={[
        { value: '', label: t.selectState },
        ...AU_STATES.map((state) => ({ value: state, label: state })),
      ]}
      onChange={onChange}
    />
  )
}
