/*
 * Puts together the tools of one rental row: a few buttons and a menu, both handed to
 * DocumentTools. Steps made elsewhere are wrapped here so that their describe depends on the state
 * of the rental. Recording the return and billing stand in both lists under opposite conditions,
 * so each rental gets them described in one place only.
 */
import { History } from 'lucide-react'
import { readPaper } from '../../../delivery/counterPapers/counterPaper'
import { offerPaper } from '../../../delivery/counterPapers/offerPaper'
import { RENTAL } from '../../../delivery/counterPapers/rental'
import type { RentalAction } from '../../../jobs/jobActions'
import { DocumentTools } from '../../../lists/RowTools'
import { rentalDisplayState } from '../../../records/rentals/rentalPeriod'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { historyTarget } from '../../../state/historyTarget'
import { todayIso } from '../../../utils/days'
import { billRental } from '../billing/billRental'
import {
  cancelRentalStep,
  editRentalStep,
  recordReturnStep,
  reissueRentalStep,
  undoReturnStep,
} from '../rentalSteps'
import { waitsForBill } from './rentalRules'

const isLate = (rental: RentalAgreementRecord) =>
  rentalDisplayState(rental, todayIso()) === 'overdue'

/**
 * Replaces describe alone; run and the rest of the step are copied as they are, so run does not
 * ask isMeant again.
 */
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
    const {
      rapportId: id = '',
      rapportNumber,
      rentalNumber = '',
    } = await readPaper(RENTAL, rentalId)
    // The history is that of the job, hence its id. The rental number is only the label when the
    // job's number is missing or empty.
    historyTarget.open({ id, entityType: 'estimate', label: rapportNumber || rentalNumber })
  },
}

/** With the reason why some of it can't be changed. */
const editLocked: RentalAction = {
  ...editRentalStep,
  describe(rental, t) {
    const look = editRentalStep.describe(rental, t)
    // No receipt number is at hand here, so the placeholder goes, together with the space before
    // it: "Receipt {nummer} exists" becomes "Receipt exists".
    const receiptLock = t.rentalEditBlockedReceipted.replace(/\s*\{nummer\}/, '')
    // An invoice wins over a receipt. With neither, or with an empty receipt text, note is falsy
    // and the key is left out below.
    const note = rental.invoiceId
      ? t.rentalInvoicedFieldsLockedHint
      : rental.receiptId && receiptLock
    return look && { ...look, ...(note && { note }) }
  },
}

const { mail, print, reveal, download } = offerPaper(RENTAL)

/** The next step comes first: a late car has to come back, then it is billed. */
const BUTTONS = [
  onlyFor(isLate, recordReturnStep),
  onlyFor(waitsForBill, billRental),
  mail,
  print,
  reveal,
]

/**
 * A rental that is still running has its return and its bill here; once late, the return moves to
 * the buttons.
 */
const MENU = [
  download,
  openRentalHistory,
  'separator',
  onlyFor((rental) => !isLate(rental), recordReturnStep),
  undoReturnStep,
  onlyFor((rental) => !waitsForBill(rental), billRental),
  'separator',
  editLocked,
  reissueRentalStep,
  cancelRentalStep,
] as const

/** The row itself opens the preview. */
export const RentalTools = ({ rental }: { rental: RentalAgreementRecord }) => (
  <span className="inline-flex gap-1">
    <DocumentTools shown={rental} buttons={BUTTONS} menu={MENU} />
  </span>
)
