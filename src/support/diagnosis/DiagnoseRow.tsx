/*
 * Draws one label and value of the diagnosis as a description list entry, coloured and marked by
 * its tone; it has to sit inside a dl.
 */
import { CircleAlert, CircleCheck, type LucideIcon, TriangleAlert } from 'lucide-react'
import type { ReactNode } from 'react'

type Tone = 'ok' | 'warn' | 'error' | 'info'

/**
 * For ok only the icon is coloured, while warn and error colour the value and the icon inherits
 * it. Info has no icon.
 */
const TONES: { readonly [Name in Tone]: { icon?: LucideIcon; value?: string; sign?: string } } = {
  ok: { icon: CircleCheck, sign: 'text-emerald-700' },
  warn: { icon: TriangleAlert, value: 'text-amber-800' },
  error: { icon: CircleAlert, value: 'text-red-700' },
  info: {},
}

type Props = { label: string; tone?: Tone; children: ReactNode }

/** What is well stays quiet. */
export function DiagnoseRow({ label, tone = 'info', children }: Props) {
  const { icon: Icon, value = '', sign = '' } = TONES[tone]
  return (
    <div className="flex min-h-7 items-center justify-between gap-3">
      <dt className="text-ink-soft min-w-0 wrap-anywhere">{label}</dt>
      <dd className={`flex items-center gap-1.5 text-right wrap-anywhere tabular-nums ${value}`}>
        {children}
        {Icon && <Icon aria-hidden className={`size-3.5 shrink-0 ${sign}`} />}
      </dd>
    </div>
  )
}
