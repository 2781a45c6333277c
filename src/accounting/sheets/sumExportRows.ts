import { groupBy } from '../../engine/groupBy'
import { round2 } from '../../engine/money'
import type { BillRow } from '../rows/exportRow'

/** In the order in which the currencies first occur. */
export const groupByCurrency = <Row extends BillRow>(rows: readonly Row[]) =>
  groupBy(rows, ({ currency }) => currency)

/** What was cancelled is no document of its own. */
const countBills = (rows: readonly BillRow[]) =>
  rows.filter(({ isCancellationReversal }) => !isCancellationReversal).length

/** A credit note takes away what an invoice has brought. */
export function getSignedAmounts({ kind, netTotal, vatAmount, gross }: BillRow) {
  const sign = kind === 'credit_note' ? -1 : 1
  // Adding 0 turns -0 into 0.
  const amountOf = (amount: number) => round2(sign * amount) + 0
  return {
    netTotal: amountOf(netTotal),
    vatAmount: amountOf(vatAmount),
    gross: amountOf(gross),
  }
}

export function sumExportRows(rows: readonly BillRow[]) {
  const total = { netTotal: 0, vatAmount: 0, gross: 0 }
  for (const row of rows) {
    const amounts = getSignedAmounts(row)
    total.netTotal += amounts.netTotal
    total.vatAmount += amounts.vatAmount
    total.gross += amounts.gross
  }
  return {
    count: countBills(rows),
    netTotal: round2(total.netTotal) + 0,
    vatAmount: round2(total.vatAmount) + 0,
    gross: round2(total.gross) + 0,
  }
}

/** 8.1%; the same in every language, as on the printed bills. */
export const writeRate = (rate: number) => `${Math.max(0, rate)}%`
