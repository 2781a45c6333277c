/*
 * Asks for a reason before a rental agreement is cancelled, and shows nothing while no rental is
 * set as the one to cancel.
 */
import { ReasonDialog } from '../../jobs/lifecycle/ReasonDialog'
import { useI18n } from '../../locales/LocaleProvider'
import { cancelRental } from './cancelRental'
import { rentalCancellation } from './rentalTarget'

export function CancelRentalDialog() {
  const { t } = useI18n()
  const rental = rentalCancellation.use()
  if (!rental) return null
  // The number is put into the message through a function, so a `$` in it isn't read as a
  // replacement pattern.
  const { id, rentalNumber = '' } = rental
  return (
    <ReasonDialog
      key={id}
      title={t.rentalStornieren}
      message={t.stornoBestaetigungRental.replace('{nummer}', () => rentalNumber)}
      onClose={rentalCancellation.close}
      onCancelDocument={(reason) => cancelRental(id, reason)}
    />
  )
}
