import type { ComponentProps } from 'react'
import { cx } from './cx'

type Props = Omit<ComponentProps<'button'>, 'onChange'> & {
  pressed: boolean
  onChange: (pressed: boolean) => void
  /** `red` for a choice that costs or replaces something, `outline` for one without effect yet. */
  tone?: keyof typeof PRESSED
  /** `cell` shows the frame of what is off only in the row in use, so that what is on stands out. */
  look?: keyof typeof LOOKS
  /** Off, though something speaks for it. */
  isDoubtful?: boolean
}

/** A small switch among others, for what a row of a table can be or have. */
export function ToggleChip({
  pressed,
  onChange,
  tone = 'green',
  look = 'box',
  isDoubtful = false,
  className,
  ...button
}: Props) {
  return (
    <button
      type="button"
      {...button}
      aria-pressed={pressed}
      onClick={() => onChange(!pressed)}
      className={cx(
        'h-6 whitespace-nowrap rounded-sm border px-1.5 font-medium text-xs transition-colors disabled:cursor-not-allowed disabled:opacity-50',
        LOOKS[look].size,
        pressed ? PRESSED[tone] : isDoubtful ? DOUBTFUL : LOOKS[look].off,
        className,
      )}
    />
  )
}

const PRESSED = {
  green: 'border-emerald-400 bg-emerald-50 text-emerald-800',
  red: 'border-rose-400 bg-rose-50 text-rose-700',
  accent: 'border-accent bg-accent-soft text-accent',
  outline: 'border-emerald-400 text-emerald-800',
}

const DOUBTFUL = 'border-amber-600 border-dashed text-amber-800'

const LOOKS = {
  box: {
    size: 'coarse:h-11 coarse:px-3',
    off: 'border-rule bg-sheet text-ink-soft enabled:hover:border-rule-strong enabled:hover:text-ink',
  },
  cell: {
    size: 'coarse:reach coarse:h-9 coarse:px-2',
    off: 'border-transparent text-ink-soft enabled:hover:border-rule-strong enabled:hover:text-ink group-hover/row:border-rule group-hover/row:bg-sheet group-focus-within/row:border-rule group-focus-within/row:bg-sheet coarse:border-rule',
  },
}
