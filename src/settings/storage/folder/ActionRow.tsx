import type { ReactNode } from 'react'

type Props = { title: string; hint: string; children: ReactNode }

/** Something that is done by hand now and then, with what it is good for. */
export const ActionRow = ({ title, hint, children }: Props) => (
  <div className="border-rule flex flex-wrap items-center gap-3 border-t pt-3">
    <div className="min-w-0 flex-1 basis-64">
      <p>{title}</p>
      <p className="text-ink-soft text-xs">{hint}</p>
    </div>
    {children}
  </div>
)
