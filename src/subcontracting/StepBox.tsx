import type { ReactNode } from 'react'

type Props = {
  /** Missing where all is done, and something could be done again. */
  title?: string | undefined
  hint?: string | false | undefined
  children: ReactNode
}

/** What comes next, with the buttons for it. */
export const StepBox = ({ title, hint, children }: Props) => (
  <section className="border-rule bg-quiet grid gap-3 rounded-md border p-4">
    {title && (
      <div>
        <h3 className="font-semibold">{title}</h3>
        {hint && <p className="text-ink-soft">{hint}</p>}
      </div>
    )}
    <div className="flex flex-wrap gap-2">{children}</div>
  </section>
)
