import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'

type Props = {
  icon?: LucideIcon
  title: ReactNode
  /** What to do first. */
  children?: ReactNode
  action?: ReactNode
}

export function EmptyState({ icon: Icon, title, children, action }: Props) {
  return (
    <div className="grid grid-cols-1 justify-items-center gap-2 px-4 py-10 text-center">
      {Icon && <Icon aria-hidden strokeWidth={1.5} className="text-ink-soft size-8" />}
      <p className="font-semibold">{title}</p>
      {children && <p className="text-ink-soft max-w-sm">{children}</p>}
      {action && (
        <div className="mt-2 flex max-w-full flex-wrap justify-center gap-2 *:max-w-full">
          {action}
        </div>
      )}
    </div>
  )
}
