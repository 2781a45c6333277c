import type { LucideIcon } from 'lucide-react'
import { cx } from '../../ui/cx'
import { useCountUp } from '../../ui/useCountUp'

type Props = {
  label: string
  /** Missing until it is known. */
  count: number | undefined
  icon: LucideIcon
  tone: keyof typeof TONES
  /** Leads to what was counted. */
  onClick?: () => void
  /** For the time before it appears, so that the eye takes one after the other. */
  className?: string
}

/** How many there are, and the way to them. On the phone a line, else a column. */
export function DashboardCountCard({ label, count, icon: Icon, tone, onClick, className }: Props) {
  const shown = useCountUp(count ?? 0)
  const { icon, figure } = TONES[tone]
  const Frame = onClick ? 'button' : 'div'
  return (
    <Frame
      {...(onClick && { type: 'button', onClick })}
      className={cx(
        'flex min-h-11 items-center gap-x-2 px-4 text-left transition-opacity duration-500 lg:flex-wrap lg:px-3 lg:py-3 xl:px-4 starting:opacity-0',
        onClick && 'hover:bg-quiet',
        className,
      )}
    >
      <Icon aria-hidden className={cx('size-4 shrink-0', icon)} />
      <span title={label} className="text-ink-soft min-w-0 flex-1 truncate">
        {label}
      </span>
      <span className="sr-only"> {count}</span>
      <span
        aria-hidden
        className={cx(
          'text-right font-semibold text-xl tabular-nums lg:w-full lg:text-left',
          count === 0 ? 'text-ink-soft' : figure,
        )}
      >
        {count === undefined ? '–' : shown}
      </span>
    </Frame>
  )
}

/** Only what somebody has to see to colours its figure. */
const TONES = {
  slate: { icon: 'text-slate-500', figure: undefined },
  blue: { icon: 'text-blue-700', figure: undefined },
  amber: { icon: 'text-amber-600', figure: undefined },
  orange: { icon: 'text-orange-700', figure: 'text-orange-800' },
  red: { icon: 'text-red-700', figure: 'text-red-700' },
}
