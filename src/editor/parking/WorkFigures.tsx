import { formatMoney } from '../../engine/format'
import { awToMoney } from '../../engine/regions/regions'
import type { CurrencyFormat } from '../../engine/types'
import { useParkWork } from './useParkWork'

type Props = {
  aw: number
  /** Before paint, repair result and further dents reduce it. */
  rawAw?: number
  ansatz: number
  currency: CurrencyFormat
}

/** The work of a dent or a panel, and what it costs. */
export function WorkFigures({ aw, rawAw = aw, ansatz, currency }: Props) {
  const { unit, write } = useParkWork()
  const isReduced = rawAw > 0 && Math.abs(rawAw - aw) > 0.001
  return (
    <span className="flex items-baseline gap-3 whitespace-nowrap tabular-nums">
      {isReduced && <s className="text-ink-soft font-normal">{write(rawAw)}</s>}
      {aw > 0 && ansatz > 0 && (
        <span className="text-ink-soft font-normal max-sm:hidden">
          {formatMoney(awToMoney(aw, ansatz), currency)}
        </span>
      )}
      <span className="min-w-16 text-right">
        {write(aw)} {unit}
      </span>
    </span>
  )
}
