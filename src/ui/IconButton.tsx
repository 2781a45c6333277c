import type { LucideIcon } from 'lucide-react'
import type { ComponentProps } from 'react'
import { cx } from './cx'
import { Spinner } from './Spinner'

type Props = Omit<ComponentProps<'button'>, 'children' | 'aria-label'> & {
  icon: LucideIcon
  /** What the button does: read aloud and shown under the pointer. */
  label: string
  size?: 'sm' | 'md'
  tone?: keyof typeof TONES
  /** For a button that switches something on and off. */
  pressed?: boolean
  /** Its work is under way. */
  busy?: boolean | undefined
}

export function IconButton({
  icon: Icon,
  label,
  size = 'md',
  tone = 'quiet',
  pressed,
  busy,
  className,
  ...button
}: Props) {
  return (
    <button
      type="button"
      title={label}
      {...button}
      data-bare
      aria-label={label}
      aria-pressed={pressed}
      className={cx(
        'inline-flex shrink-0 items-center justify-center rounded-md transition-colors disabled:cursor-not-allowed disabled:opacity-40',
        size === 'sm' ? 'coarse:reach size-7 coarse:size-9' : 'size-control',
        pressed ? 'bg-accent-soft text-accent' : TONES[tone],
        className,
      )}
    >
      {busy ? (
        <Spinner />
      ) : (
        <Icon aria-hidden className={size === 'sm' ? 'size-4' : 'size-[1.125rem]'} />
      )}
    </button>
  )
}

const TONES = {
  quiet: 'text-ink-soft enabled:hover:bg-desk enabled:hover:text-ink',
  danger: 'text-red-700 enabled:hover:bg-red-50',
  /** On a dark bar. */
  light: 'text-white enabled:hover:bg-white/10',
}
