import type { ReactNode } from 'react'

export type BarLine = {
  key: string
  name: string
  count: number
  /** Stands at the end of the line. */
  detail?: ReactNode
  onOpen?: () => void
}

/** Counts below each other, each as long as its share of the first. */
export function BarList({ label, lines }: { label: string; lines: readonly BarLine[] }) {
  const most = lines[0]?.count || 1
  return (
    <ul aria-label={label} className="py-1">
      {lines.map((line) => (
        <li key={line.key}>
          <Line {...line} share={Math.max(2, (line.count / most) * 100)} />
        </li>
      ))}
    </ul>
  )
}

function Line({ name, count, detail, onOpen, share }: BarLine & { share: number }) {
  const Frame = onOpen ? 'button' : 'div'
  return (
    <Frame
      {...(onOpen && { type: 'button', onClick: onOpen })}
      className="enabled:hover:bg-quiet coarse:min-h-11 flex min-h-7 w-full items-center gap-3 px-4 text-left -outline-offset-2"
    >
      <span title={name} className="w-[45%] max-w-44 shrink-0 truncate">
        {name}
      </span>
      <span aria-hidden className="h-3 min-w-0 flex-1">
        <span className="bg-rule-strong block h-full rounded-sm" style={{ width: `${share}%` }} />
      </span>
      <span className="w-10 text-right font-semibold tabular-nums">{count}</span>
      {detail !== undefined && (
        <span className="text-ink-soft w-12 text-right tabular-nums">{detail}</span>
      )}
    </Frame>
  )
}
