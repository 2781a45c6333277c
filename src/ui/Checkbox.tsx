import type { ChangeEvent, ComponentProps, ReactNode } from 'react'
import { cx } from './cx'

type Props = Omit<ComponentProps<'input'>, 'type' | 'checked' | 'onChange' | 'size'> & {
  /** Stands beside the box; a bare box in a table needs an `aria-label`. */
  label?: ReactNode
  hint?: ReactNode
  checked: boolean | undefined
  onChange: (checked: boolean, event: ChangeEvent<HTMLInputElement>) => void
  /** Some but not all of what the box stands for. */
  indeterminate?: boolean
}

export function Checkbox({
  label,
  hint,
  checked = false,
  onChange,
  indeterminate = false,
  className,
  ...input
}: Props) {
  return (
    <label
      className={cx('inline-flex min-h-6 gap-2 py-0.5 coarse:min-h-control coarse:py-3', className)}
    >
      <input
        {...input}
        type="checkbox"
        checked={checked}
        ref={(box) => {
          if (box) box.indeterminate = indeterminate
        }}
        onChange={(event) => onChange(event.target.checked, event)}
        className="accent-accent mt-0.5 size-4 shrink-0"
      />
      {label !== undefined && (
        <span className={cx('min-w-0', input.disabled && 'text-ink-soft')}>
          {label}
          {hint && <span className="text-ink-soft block text-xs">{hint}</span>}
        </span>
      )}
    </label>
  )
}
