/*
 * Shows pairs of label and value in two columns. The label is the React key too, so it must be
 * unique in a list. A falsy value, even 0, shows as a dash.
 */
import type { ReactNode } from 'react'

type Fact = readonly [label: string, value: ReactNode]

/** What a file is about, at a glance. */
export function FactList({ facts }: { facts: readonly Fact[] }) {
  return (
    <dl className="grid grid-cols-[auto_1fr] gap-x-6 gap-y-1">
      {facts.map(([label, value]) => (
        <div key={label} className="contents">
          <dt className="text-ink-soft">{label}</dt>
          <dd className="min-w-0 wrap-break-word tabular-nums">{value || '—'}</dd>
        </div>
      ))}
    </dl>
  )
}
