import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import { cx } from './cx'

type Props = {
  label: string
  value: ReactNode
  /** A remark below the value. */
  sub?: ReactNode
  icon: LucideIcon
  /** The eye meets it first. */
  isMain?: boolean
}

/** One figure that tells how the business goes. Several stand in a flush `Card`. */
export const KpiCard = ({ label, value, sub, icon: Icon, isMain }: Props) => (
  <div
    className={cx(
      'flex min-w-0 gap-x-3 px-4 max-sm:items-baseline max-sm:justify-between sm:flex-col',
      isMain ? 'py-4' : 'py-3 max-sm:py-2',
    )}
  >
    <div className="text-ink-soft flex min-w-0 items-center gap-1.5 font-medium sm:text-xs">
      <Icon aria-hidden className="size-4 shrink-0" strokeWidth={1.75} />
      <span title={label} className="truncate">
        {label}
      </span>
    </div>
    <div className="max-sm:text-right sm:mt-1">
      <div className={cx('font-semibold tabular-nums', isMain ? 'text-xl' : 'text-lg')}>
        {value}
      </div>
      {sub && <div className="text-ink-soft text-xs">{sub}</div>}
    </div>
  </div>
)
