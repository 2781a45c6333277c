import { formatDate } from '../../engine/format'
import { changeStoredRental } from '../../jobs/changeStoredReceipt'
import { refuseChangedSince } from '../../jobs/lifecycle/statusHistory'
import { tellRental } from '../../jobs/tellRental'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** The day changes nothing of what was agreed: a late car is billed by hand. */
export async function recordReturn(id: string, returnedAt: string) {
  const { after } = await changeStoredRental(id, {
    right: 'always',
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
  showToast({
    text: rentalReturnSuccess.replace('{nummer}', () => after.rentalNumber ?? ''),
    tone: 'success',
    action: { label: vaultScanUndo, onClick: () => void undoReturn(id) },
  })
}

export const undoReturn = (id: string) =>
  changeStoredRental(id, {
    right: 'always',
    change: ({ returnedAt, ...rental }) => rental,
    event: (rental) =>
      rental.returnedAt
        ? tellRental(rental, ['mietvertrag_return_undone', 'auditMietvertragReturnUndone'])
        : undefined,
  })
