import type { ReactNode } from 'react'
import { Notice } from '../ui/Notice'

type Props = {
  /** Missing where all is done, and something could be done again. */
  title?: string | undefined
  hint?: string | false | undefined
  /** Why the last click did nothing. */
  problem?: string | undefined
  children: ReactNode
}

/** What comes next, with the buttons for it. */
export const StepBox = ({ title, hint, problem, children }: Props) => (
  <section className="border-rule bg-quiet grid gap-3 rounded-md border p-4">
    {title && (
      <div>
        <h3 className="font-semibold">{title}</h3>
        {hint && <p className="text-ink-soft">{hint}</p>}
      </div>
    )}
    <div className="flex flex-wrap gap-2">
      {children}
      {problem && (
        <Notice tone="error" className="w-full">
          {problem}
        </Notice>
      )}
    </div>
  </section>
)
