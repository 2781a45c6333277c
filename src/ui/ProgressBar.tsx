import { type ReactNode, useId } from 'react'
import { cx } from './cx'

type Props = {
  label: string
  /** Done so far; without it the bar only shows that work is going on. */
  value?: number | undefined
  max?: number
  /** Stands at the right of the label, such as "12 / 80" or a button that stops the work. */
  detail?: ReactNode
  /** For what must not become full. */
  tone?: keyof typeof TONES | undefined
}

const TONES = {
  warning: '[--color-accent:var(--color-amber-600)]',
  error: '[--color-accent:var(--color-red-700)]',
}

export function ProgressBar({ label, value, max = 100, detail, tone }: Props) {
  const id = useId()
  return (
    <div className="grid gap-1">
      <div className="text-ink-soft flex items-center justify-between gap-3 text-xs">
        <label htmlFor={id} className="min-w-0 truncate">
          {label}
        </label>
        {detail}
      </div>
      <progress id={id} value={value} max={max} className={cx('progress', tone && TONES[tone])} />
    </div>
  )
}
