import type { LucideIcon } from 'lucide-react'
import { type ComponentProps, type MouseEvent, useContext } from 'react'
import { cx } from './cx'
import { DialogBusyContext } from './dialogBusy'
import { Spinner } from './Spinner'

type Variant = 'primary' | 'secondary' | 'ghost' | 'danger' | 'light'
type Size = 'sm' | 'md' | 'lg'

type Props = ComponentProps<'button'> & {
  /** `primary` marks the one next step of a screen or dialog. */
  variant?: Variant
  size?: Size
  icon?: LucideIcon
  /** Work is going on: the button shows it, keeps its width and focus, and takes no clicks. */
  busy?: boolean
  /** Stays usable while its dialog is busy, to stop the work. */
  stopsWork?: boolean
}

export function Button({
  variant = 'secondary',
  size = 'md',
  icon: Icon,
  busy,
  stopsWork = false,
  disabled,
  type = 'button',
  className,
  onClick,
  children,
  ...button
}: Props) {
  const isDialogBusy = useContext(DialogBusyContext)
  const isBusy = busy ?? (isDialogBusy && type === 'submit')
  const click = (event: MouseEvent<HTMLButtonElement>) =>
    isBusy ? event.preventDefault() : onClick?.(event)
  return (
    <button
      {...button}
      type={type}
      disabled={disabled || (isDialogBusy && !isBusy && !stopsWork)}
      // Without a frame its text lines up with the edge of a sheet.
      data-bare={variant === 'ghost' || undefined}
      aria-disabled={isBusy || undefined}
      aria-busy={isBusy || undefined}
      onClick={click}
      className={cx(BASE, VARIANTS[variant], SIZES[size], className)}
    >
      {isBusy && <Spinner className="absolute size-4" />}
      <span className={cx('contents', isBusy && '[&>*]:opacity-0')}>
        {Icon && <Icon aria-hidden className="-ml-0.5 size-4 shrink-0" />}
        {children !== undefined && <span className="truncate">{children}</span>}
      </span>
    </button>
  )
}

const BASE =
  'relative inline-flex shrink-0 select-none items-center justify-center gap-2 rounded-md border font-medium transition-colors disabled:cursor-not-allowed disabled:opacity-50'

const VARIANTS: Record<Variant, string> = {
  primary: 'border-accent bg-accent text-white enabled:hover:bg-accent-strong',
  secondary:
    'border-rule bg-sheet text-ink enabled:hover:bg-quiet enabled:hover:border-rule-strong',
  ghost: 'border-transparent text-accent enabled:hover:bg-accent-soft',
  /** On a dark bar. */
  light: 'border-transparent text-white enabled:hover:bg-white/10',
  danger: 'border-red-700 bg-red-700 text-white enabled:hover:bg-red-800',
}

const SIZES: Record<Size, string> = {
  sm: 'coarse:reach h-7 px-2 coarse:h-9 coarse:px-3',
  md: 'h-control px-3',
  lg: 'h-10 px-5 text-[0.9375rem] coarse:h-12',
}
