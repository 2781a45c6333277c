import type { ReactNode } from 'react'
import { cx } from '../../ui/cx'

type Props = {
  title: string
  /** What the amounts below mean. */
  note?: string
  className?: string
  children: ReactNode
}

/** One table or chart of a section, under its name. */
export const Part = ({ title, note, className, children }: Props) => (
  <section
    className={cx(
      'min-w-0 border-rule not-first:border-t last:[&_tbody_tr:last-child_td]:border-b-0',
      className,
    )}
  >
    <h3 className="flex flex-wrap items-baseline gap-x-2 px-4 pt-3 pb-2 font-semibold">
      {title}
      {note && <span className="text-ink-soft text-xs font-normal">{note}</span>}
    </h3>
    {children}
  </section>
)

/** Two beside each other, where there is room. */
export const Pair = ({ children }: { children: ReactNode }) => (
  <div className="not-first:border-rule lg:*:first:border-rule not-first:border-t lg:grid lg:grid-cols-2 lg:*:first:border-r lg:*:last:border-t-0 lg:*:first:[&_tbody_tr:last-child_td]:border-b-0">
    {children}
  </div>
)
