/*
 * Lists what was paid, what the job would give now and the difference, all in one currency.
 */
import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'
import { useI18n } from '../locales/LocaleProvider'
import { writeDifference } from './writeDifference'

export type PaidDelta = {
  paidAmount: number
  /** What the job would give by now. */
  currentAmount: number
  currencyCode: string
}

/** How far a job has moved since its subcontractor was paid. */
export function PaidDifference({ paidAmount, currentAmount, currencyCode }: PaidDelta) {
  const { t } = useI18n()
  const write = (money: number) => formatMoney(money, getCurrencyFormat(currencyCode))
  // The paid amount is subtracted from the current one, so a positive difference means the job has
  // grown: 500 paid and 560 now give 60, the reverse gives -60.
  const facts = [
    [t.vonSubPaidAmountLabel, write(paidAmount)],
    [t.vonSubPaidDeltaCurrent, write(currentAmount)],
    [t.vonSubPaidDeltaDiff, writeDifference(currentAmount - paidAmount, currencyCode)],
  ] as const
  return (
    <ul className="tabular-nums">
      {facts.map(([label, amount]) => (
        <li key={label}>
          {label}: {amount}
        </li>
      ))}
    </ul>
  )
}
