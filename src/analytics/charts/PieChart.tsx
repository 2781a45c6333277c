import { sum } from '../../engine/sum'
import { SHADES } from '../chartFormat'

export type Slice = { name: string; count: number }

const RADIUS = 16
const CIRCLE = 2 * Math.PI * RADIUS

/** Parts of a whole. Name and number stand beside it, so that nobody has to compare colours. */
export function PieChart({ slices }: { slices: readonly Slice[] }) {
  const total = sum(slices.map(({ count }) => count))
  const shares = slices.map(({ count }) => count / total)
  return (
    <div className="flex items-center gap-6 px-4 py-3">
      <svg aria-hidden viewBox="0 0 64 64" className="size-28 shrink-0 -rotate-90">
        {shares.map((share, index) => (
          <circle
            key={slices[index]?.name}
            cx={32}
            cy={32}
            r={RADIUS}
            fill="none"
            stroke={SHADES[index % SHADES.length]}
            strokeWidth={RADIUS * 2}
            strokeDasharray={`${share * CIRCLE} ${CIRCLE}`}
            strokeDashoffset={-sum(shares.slice(0, index)) * CIRCLE}
          />
        ))}
      </svg>
      <ul className="grid min-w-0 flex-1 gap-1">
        {slices.map(({ name, count }, index) => (
          <li key={name} className="flex items-center gap-2">
            <span
              aria-hidden
              className="size-2.5 shrink-0 rounded-sm"
              style={{ backgroundColor: SHADES[index % SHADES.length] }}
            />
            <span className="min-w-0 flex-1 truncate">{name}</span>
            <span className="font-semibold tabular-nums">{count}</span>
            <span className="text-ink-soft w-12 text-right whitespace-nowrap tabular-nums">
              {Math.round((shares[index] ?? 0) * 100)} %
            </span>
          </li>
        ))}
      </ul>
    </div>
  )
}
