import { CircleAlert, CircleCheck, Info, TriangleAlert } from 'lucide-react'
import type { ReactNode } from 'react'
import { cx } from './cx'

const TONES = {
  info: { icon: Info, look: 'border-sky-200 bg-sky-50 text-sky-900' },
  success: { icon: CircleCheck, look: 'border-emerald-200 bg-emerald-50 text-emerald-900' },
  warning: { icon: TriangleAlert, look: 'border-amber-200 bg-amber-50 text-amber-900' },
  error: { icon: CircleAlert, look: 'border-red-200 bg-red-50 text-red-800' },
}

type Props = {
  tone?: keyof typeof TONES
  title?: ReactNode
  /** What the user can do about it. */
  action?: ReactNode
  /** Reaches the edges of the sheet, with a line above. */
  band?: boolean
  className?: string
  children?: ReactNode
}

/** Says what matters where it matters. Errors are read aloud as soon as they appear. */
export function Notice({ tone = 'info', title, action, band, className, children }: Props) {
  const { icon: Icon, look } = TONES[tone]
  return (
    <div
      role={tone === 'error' ? 'alert' : undefined}
      className={cx(
        'flex items-start gap-2 py-2',
        // Beside a button, a text keeps room enough to be read.
        Boolean(action) && 'flex-wrap',
        band ? 'border-t px-4' : 'rounded-md border px-3',
        look,
        className,
      )}
    >
      <Icon aria-hidden className="mt-0.5 size-4 shrink-0" />
      <div className="min-w-0 flex-1 basis-48">
        {title && <p className="font-semibold">{title}</p>}
        {children}
      </div>
      {action}
    </div>
  )
}
