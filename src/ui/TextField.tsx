import type { LucideIcon } from 'lucide-react'
import type { ComponentProps } from 'react'
import { type FieldProps, inField } from './Field'
import { type BoxLook, TextBox } from './TextBox'

type Props = FieldProps &
  Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'size' | 'className'> & {
    value: string | undefined
    onChange: (value: string) => void
    look?: BoxLook
    icon?: LucideIcon
    /** Stands behind the text, such as a unit. */
    unit?: string
  }

export function TextField({
  label,
  hint,
  error,
  warning,
  hideLabel,
  required,
  className,
  value,
  onChange,
  unit,
  ...input
}: Props) {
  return inField(
    { label, hint, error, warning, hideLabel, required, className },
    <TextBox
      {...input}
      value={value ?? ''}
      isInvalid={Boolean(error)}
      onChange={(event) => onChange(event.target.value)}
      after={unit && <Unit text={unit} />}
      className={label === undefined ? className : undefined}
    />,
  )
}

/** Where labels stand beside their fields, all figures end in one line, whatever their unit. */
export function Unit({ text }: { text: string }) {
  return <span className="text-ink-soft shrink-0 pr-2 in-data-beside:w-15">{text}</span>
}
