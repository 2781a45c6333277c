/*
 * Cancels a rental agreement and confirms it with a toast. The lookup for a bill and the write run
 * in one queued task, and the check that the lookup returns goes on to the write.
 */
import { enqueueCreation } from '../../invoicing/billingQueue'
import { changeStoredRental } from '../../jobs/changeStoredReceipt'
import { tellRental } from '../../jobs/tellRental'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { cancelled, readUnbilledRental } from './unbilledRental'

/** It keeps its number and its PDF. Throws which document bills it. */
export async function cancelRental(id: string, typedReason: string) {
  // A blank reason becomes an empty string, which also drops the dash from the history entry.
  const reason = typedReason.trim()
  const cancelledAt = new Date().toISOString()
  const { after } = await enqueueCreation(async () => {
    const { check } = await readUnbilledRental(id)
    return changeStoredRental(id, {
      right: 'always',
      check,
      change: (rental) => cancelled(rental, { cancelledAt, cancellationReason: reason }),
      event: (rental) =>
        tellRental(
          rental,
          ['mietvertrag_cancelled', 'auditMietvertragCancelled'],
          reason && ` — ${reason}`,
          { reason },
        ),
    })
  })
  const text = currentTexts().rentalStornoSuccess
  // The number goes in through a function, so a `$` in it is not read as a replacement pattern.
  showToast({ text: text.replace('{nummer}', () => after.rentalNumber ?? ''), tone: 'success' })
}
