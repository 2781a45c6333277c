import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import { cx } from '../ui/cx'

type Props = {
  icon: LucideIcon
  colour: string
  isHighlighted?: boolean
  /** What happened. */
  children: ReactNode
  /** When and how, small below. */
  facts: ReactNode
}

/** A line of the log, of the mails or of the versions. */
export function HistoryRow({ icon: Icon, colour, isHighlighted, children, facts }: Props) {
  return (
    <li
      className={cx(
        '-mx-2 flex gap-2 border-rule px-2 py-2 not-first:border-t',
        isHighlighted && 'bg-emerald-50',
      )}
    >
      <Icon aria-hidden className={cx('mt-0.5 size-4 shrink-0', colour)} />
      <div className="min-w-0 flex-1 wrap-break-word">
        {children}
        <div className="text-ink-soft mt-1 flex flex-wrap items-center gap-x-2 gap-y-1 text-xs tabular-nums">
          {facts}
        </div>
      </div>
    </li>
  )
}
