import type { ReactNode } from 'react'

type Props = { number: ReactNode; children: ReactNode }

/** Of a dialog about one document. Where both have no room, the number stands whole below. */
export const NumberedTitle = ({ number, children }: Props) => (
  <span className="flex flex-wrap items-baseline gap-x-2">
    {children} <span className="text-ink-soft text-base font-normal empty:hidden">{number}</span>
  </span>
)
