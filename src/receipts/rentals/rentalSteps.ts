/*
 * Defines what can be done with a rental agreement from a menu. Each action pairs `describe`,
 * which gives icon and label or undefined where the action doesn't apply, with `run`, which
 * receives only the id. The code behind editing, reissuing, cancelling and undoing a return is
 * imported when the action runs, so describing the actions doesn't load it.
 */
import { Ban, CarFront, FilePlus2, PenLine, Undo2 } from 'lucide-react'
import { readPaper } from '../../delivery/counterPapers/counterPaper'
import { RENTAL } from '../../delivery/counterPapers/rental'
import type { RentalAction } from '../../jobs/jobActions'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { rentalReturnTarget } from './rentalTarget'

const load = () => import('./openRental')

/**
 * Anything but 'cancelled' counts as standing, a missing status included.
 */
const isStanding = ({ status }: RentalAgreementRecord) => status !== 'cancelled'

export const editRentalStep: RentalAction = {
  describe: (rental, t) =>
    isStanding(rental) ? { icon: PenLine, label: t.rentalEditSubmenuLabel } : undefined,
  run: async (id) => (await load()).editRental(id),
}

export const reissueRentalStep: RentalAction = {
  describe: (rental, t) =>
    isStanding(rental) ? { icon: FilePlus2, label: t.rentalReissueAction } : undefined,
  run: async (id) => (await load()).reissueRental(id),
}

export const cancelRentalStep: RentalAction = {
  describe: (rental, t) =>
    isStanding(rental) ? { icon: Ban, label: t.stornieren, tone: 'danger' } : undefined,
  run: async (id) => (await load()).askWhyCancelled(id),
}

export const recordReturnStep: RentalAction = {
  // `returnedAt` decides between this step and `undoReturnStep`, so the two are never offered
  // together.
  describe: (rental, t) =>
    isStanding(rental) && !rental.returnedAt
      ? { icon: CarFront, label: t.rentalRecordReturn }
      : undefined,
  // Only the id is known here, so the agreement is read first and then handed to the target.
  run: async (id) => rentalReturnTarget.open(await readPaper(RENTAL, id)),
}

export const undoReturnStep: RentalAction = {
  describe: (rental, t) =>
    isStanding(rental) && rental.returnedAt
      ? { icon: Undo2, label: t.rentalUndoReturn }
      : undefined,
  run: async (id) => (await import('./recordReturn')).undoReturn(id),
}
