/*
 * Frames a part of the review with a heading, an optional count and a body, in amber where a
 * decision is due.
 */
import type { ReactNode } from 'react'
import { cx } from '../../../ui/cx'

type Props = {
  title: ReactNode
  /**
   * A count of zero is shown as well; only undefined leaves the figure out.
   */
  count?: number
  /** Something in it asks for a decision. */
  isAmber?: boolean
  children: ReactNode
}

/** A part of the review. */
export function Sheet({ title, count, isAmber, children }: Props) {
  // The min-w-0 lets the section become narrower than its content within a grid, so that a wide
  // table doesn't stretch the dialog.
  return (
    <section
      className={cx(
        'min-w-0 overflow-clip rounded-md border',
        isAmber ? 'border-amber-300' : 'border-rule',
      )}
    >
      <h3
        className={cx(
          'flex min-h-9 items-center gap-2 border-b px-3 py-1 font-semibold',
          isAmber ? 'border-amber-200 bg-amber-50 text-amber-900' : 'border-rule bg-quiet',
        )}
      >
        <span className="min-w-0">{title}</span>
        {count !== undefined && <span className="font-normal tabular-nums">{count}</span>}
      </h3>
      {children}
    </section>
  )
}
