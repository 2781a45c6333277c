/*
 * Records the day on which a car came back, or takes it away again. The change is stored first;
 * the remarks on a delay and on an unbilled rest are then worked out from the stored result. They
 * share one toast with the confirmation, which also offers the undo.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatMoney } from '../../engine/format'
import { changeStoredRental } from '../../jobs/changeStoredReceipt'
import { refuseChangedSince } from '../../jobs/lifecycle/statusHistory'
import { tellRental } from '../../jobs/tellRental'
import { writeDays } from '../../locales/writeDays'
import { findUnbilledRest } from '../../records/rentals/billedPrice'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { readLinkedBills } from '../../storage/repository/rentalBills'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { daysBetween } from '../../utils/days'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

type Rental = RentalAgreementRecord

/**
 * Compares calendar days only, so a car due on 3 March and back on 5 March is 2 days late,
 * whatever the hour. Without an agreed end there is no delay, and the list stays empty.
 */
function tellDelay({ endDate, returnedAt }: Rental) {
  const t = currentTexts()
  const days = endDate ? (daysBetween(endDate.slice(0, 10), returnedAt) ?? 0) : 0
  return days > 0 ? [t.rentalReturnedLate.replace('{tage}', writeDays(t, days))] : []
}

/** It was billed before anybody knew how long it would be away. */
async function tellUnbilledRest(rental: Rental) {
  // The linked bills are read after the return is stored, since the rest depends on how long the
  // car was really away.
  const rest = findUnbilledRest(rental, await readLinkedBills(rental))
  if (!rest) return []
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(rental.currency))
  const amounts = { verrechnet: write(rest.billed), summe: write(rest.due) }
  return [fillPlaceholders(currentTexts().rentalReturnUnbilled, amounts)]
}

/** The day changes nothing of what was agreed: a late car is billed by hand. */
export async function recordReturn(id: string, returnedAt: string) {
  const { after } = await changeStoredRental(id, {
    right: 'always',
    // Yields `false` for an agreement that stands, and refuses one that was cancelled in the
    // meantime.
    check: ({ status }) => status === 'cancelled' && refuseChangedSince(),
    change: (rental) => ({ ...rental, returnedAt }),
    event: (rental) =>
      tellRental(
        rental,
        ['mietvertrag_returned', 'auditMietvertragReturned'],
        ` (${formatDate(returnedAt)})`,
        { returnedAt },
      ),
  })
  const { rentalReturnSuccess, vaultScanUndo } = currentTexts()
  const done = rentalReturnSuccess.replace('{nummer}', () => after.rentalNumber ?? '')
  // Both helpers return a list with one sentence or none, so any remark at all turns the toast
  // into a warning.
  const remarks = [...tellDelay(after), ...(await tellUnbilledRest(after))]
  showToast({
    text: [done, ...remarks].join('. '),
    tone: remarks.length > 0 ? 'warning' : 'success',
    action: { label: vaultScanUndo, onClick: () => void undoReturn(id) },
  })
}

export const undoReturn = (id: string) =>
  changeStoredRental(id, {
    right: 'always',
    // Takes the field out of the record instead of setting it to undefined; the agreed period was
    // never touched, so nothing else has to be restored.
    change: ({ returnedAt, ...rental }) => rental,
    // A rental handed in without a return day leaves no entry in the history.
    event: (rental) =>
      rental.returnedAt
        ? tellRental(rental, ['mietvertrag_return_undone', 'auditMietvertragReturnUndone'])
        : undefined,
  })
