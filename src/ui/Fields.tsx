import type { ReactNode } from 'react'
import { cx } from './cx'

type Props = {
  /** Columns on a wide place; two columns stay two on the phone, more become two. */
  columns?: 1 | 2 | 3 | 4
  /** For a list of prices, with all figures in one column. */
  labels?: 'above' | 'beside'
  /** Texts or hints that would be cut off or run down the phone in two columns. */
  isLong?: boolean
  className?: string
  children: ReactNode
}

/** Fields in even columns. A field that needs the whole width gets `className="col-span-full"`. */
export function Fields({ columns = 2, labels = 'above', isLong, className, children }: Props) {
  const isBeside = labels === 'beside'
  return (
    <div
      data-beside={isBeside || undefined}
      className={cx(
        'grid',
        isBeside ? 'content-start gap-1.5 [--field-width:9rem]' : 'gap-3',
        COLUMNS[columns],
        isLong && 'max-sm:grid-cols-1',
        className,
      )}
    >
      {children}
    </div>
  )
}

const COLUMNS = {
  1: 'grid-cols-1',
  2: 'grid-cols-2',
  3: 'grid-cols-2 sm:grid-cols-3',
  4: 'grid-cols-2 sm:grid-cols-4',
}
