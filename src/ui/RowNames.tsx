import type { ReactNode } from 'react'

type Props = {
  name: ReactNode
  /** What else tells the row apart, in a second line: side by side they would fit in some rows only. */
  children: ReactNode
}

/**
 * The names in a column that has what the others leave. They ask for no room of their own, which would
 * push the last column off the screen.
 */
export const RowNames = ({ name, children }: Props) => (
  <span className="flex min-h-11 w-0 min-w-full flex-col justify-center">
    {name}
    <span className="flex items-center gap-x-3 empty:hidden">{children}</span>
  </span>
)
