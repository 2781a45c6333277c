/*
 * Lets the user set a number of dents by typing or by stepping up and down. The caller owns the
 * count, and both ways report through onChange.
 */
import { Minus, Plus } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { MAX_DENT_COUNT } from '../../records/jobs/panelRules'
import { IconButton } from '../../ui/IconButton'
import { gridCell } from '../shared/gridKeys'
import { TypedNumberField } from '../shared/TypedNumberField'

type Props = {
  label: string
  count: number
  /**
   * Gets the new count itself, not the step: pressing minus at 3 reports 2. At 1 the minus button
   * is disabled. A field that is cleared or set to 0 reports nothing, so the count stays as it
   * was.
   */
  onChange: (count: number) => void
  /** Enter stops here on its way through the damages. */
  isValue?: boolean
}

/** Typed in the office, pressed with a glove in the hall. */
export function DentCount({ label, count, onChange, isValue = true }: Props) {
  const { t } = useI18n()
  // Just the word changes with the number: 1 takes the singular, 2 the plural.
  const word = count === 1 ? t.dentSingular : t.parkDentCount
  return (
    <div className="coarse:gap-2 flex items-center gap-1">
      <IconButton
        icon={Minus}
        label={`${label}: −1`}
        disabled={count <= 1}
        onClick={() => onChange(count - 1)}
        className="border-rule border"
      />
      <TypedNumberField
        {...(isValue && gridCell(0))}
        className="w-12"
        aria-label={`${label}: ${t.parkDentCount}`}
        decimals={0}
        min={1}
        max={MAX_DENT_COUNT}
        value={count}
        onChange={(next) => next && onChange(next)}
      />
      <IconButton
        icon={Plus}
        label={`${label}: +1`}
        onClick={() => onChange(count + 1)}
        className="border-rule border"
      />
      <span className="text-ink-soft w-12">{word}</span>
    </div>
  )
}
