import type { ReactNode } from 'react'

/**
 * The names in a column that has what the others leave. They ask for no room of their own, which would
 * push the last column off the screen: what has no room beside the first name stands below it.
 */
export const RowNames = ({ children }: { children: ReactNode }) => (
  <span className="flex w-0 min-w-full flex-wrap items-center gap-x-3">{children}</span>
)
