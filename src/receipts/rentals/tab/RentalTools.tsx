import { History } from 'lucide-react'
import { historyTarget } from '../../../app/state/historyTarget'
import type { RentalAgreementRecord } from '../../../data/records/rental'
import { rentalDisplayState } from '../../../data/rentals/rentalPeriod'
import { readRental } from '../../../delivery/readRental'
import type { RentalAction } from '../../../jobs/jobActions'
import { DocumentTools } from '../../../lists/RowTools'
import { todayIso } from '../../../utils/days'
import {
  cancelRentalStep,
  editRentalStep,
  recordReturnStep,
  reissueRentalStep,
  undoReturnStep,
} from '../rentalSteps'

const isLate = (rental: RentalAgreementRecord) =>
  rentalDisplayState(rental, todayIso()) === 'overdue'

const onlyFor = (
  isMeant: (rental: RentalAgreementRecord) => boolean,
  step: RentalAction,
): RentalAction => ({
  ...step,
  describe: (rental, t) => (isMeant(rental) ? step.describe(rental, t) : undefined),
})

/** Its job tells what happened to it. */
const openRentalHistory: RentalAction = {
  describe: ({ rapportId }, t) => (rapportId ? { icon: History, label: t.historie } : undefined),
  async run(rentalId) {
    const { rapportId: id = '', rapportNumber, rentalNumber = '' } = await readRental(rentalId)
    historyTarget.open({ id, entityType: 'estimate', label: rapportNumber || rentalNumber })
  },
}

/** What a click on the row does. */
export const openRentalAction = editRentalStep

/** The next step comes first: a late car has to come back. */
const BUTTONS = [onlyFor(isLate, recordReturnStep), editRentalStep]

const MENU = [
  openRentalHistory,
  'separator',
  onlyFor((rental) => !isLate(rental), recordReturnStep),
  undoReturnStep,
  reissueRentalStep,
  'separator',
  cancelRentalStep,
] as const

export const RentalTools = ({ rental }: { rental: RentalAgreementRecord }) => (
  <span className="inline-flex gap-1">
    <DocumentTools shown={rental} buttons={BUTTONS} menu={MENU} />
  </span>
)
