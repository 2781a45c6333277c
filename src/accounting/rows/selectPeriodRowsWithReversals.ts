import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import { linkCreditNotes } from './creditNotes'
import type { BillRow } from './exportRow'

/** Calendar days; one that is missing sets no bound. */
export type Period = { from?: string | undefined; to?: string | undefined }

const isIn = ({ from, to }: Period, day: string) =>
  day !== '' && (!from || day >= from) && (!to || day <= to)

/** Below half a cent. */
const isNothing = (amount: number) => Math.abs(amount) < 0.005

/**
 * The bills of a period, and what was cancelled in it: that is taken back on the day of the
 * cancellation, for its own period may have been declared long ago.
 */
export function selectPeriodRowsWithReversals<Row extends BillRow>(
  rows: readonly Row[],
  period: Period,
): Row[] {
  const { getCredited, listCreditNotes } = linkCreditNotes(rows)

  /** Nothing where the bill stands, or had been credited as a whole. */
  function reverse(row: Row): Row | undefined {
    const { cancelledDay: day } = row
    if (!day) return undefined
    // An invoice that was cancelled earlier has left out what this credit note had taken back.
    const creditedGone = getCredited(row)?.cancelledDay
    if (creditedGone && creditedGone < day) return undefined
    const standing = listCreditNotes(row).filter(
      ({ cancelledDay }) => !cancelledDay || cancelledDay > day,
    )
    const takeBack = (amount: 'netTotal' | 'vatAmount' | 'gross') =>
      round2(sum(standing.map((credit) => credit[amount])) - row[amount])
    const gross = takeBack('gross')
    if (isNothing(gross)) return undefined
    return {
      ...row,
      day,
      netTotal: takeBack('netTotal'),
      vatAmount: takeBack('vatAmount'),
      gross,
      isCancellationReversal: true,
    }
  }

  return rows.flatMap((row) =>
    [row, reverse(row)].filter((one): one is Row => one !== undefined && isIn(period, one.day)),
  )
}
