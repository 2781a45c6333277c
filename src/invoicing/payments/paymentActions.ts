/*
 * Decides which payment actions an invoice offers and what each one starts. A describe returns the
 * icon and label, or undefined where the action makes no sense for that row. Entering a payment, a
 * home amount or a write-off opens a dialog through its target; paying in full and undoing a
 * write-off run directly. Their modules are imported when they are first needed.
 */
import { BadgeCheck, Banknote, Eraser, Landmark, Undo2 } from 'lucide-react'
import { showConfirm } from '../../dialogs/confirm'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import type { InvoiceAction, InvoiceRow } from '../../jobs/invoiceActions'
import type { BatchAction } from '../../jobs/jobActions'
import { clearSelection } from '../../lists/selection'
import { getWaitingAmount } from '../../records/invoices/invoiceBalance'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { homeAmountTarget, openWithInvoice, paymentTarget, writeOffTarget } from './paymentTargets'

/** Somebody owes money by it, or has paid it. */
const isBill = ({ invoice }: InvoiceRow) =>
  !isCreditNote(invoice) &&
  !invoice.isArchived &&
  invoice.invoiceStatus !== 'Storniert' &&
  Boolean(invoice.invoiceNumber)

/** Also where more came in than the rest that was written off. */
const isWrittenOff = ({
  writeOffAmount,
  writeOffCreditNoteId,
  writeOffAt,
}: InvoiceRow['invoice']) => Boolean(writeOffAmount || writeOffCreditNoteId || writeOffAt)

const isUnpaid = (row: InvoiceRow) => isBill(row) && row.balance.outstanding > 0

const pay = async (ids: readonly string[]) => (await import('./payInFull')).payInFull(ids)

/** The next step once the customer has the invoice. */
export const payInvoice: InvoiceAction = {
  describe(row, t) {
    // An invoice that is merely created has no one-click payment. Entering one by hand is still
    // offered, as enterPayment does not ask for this status.
    const isSent = row.invoice.invoiceStatus !== 'Rechnung erstellt'
    return isSent && isUnpaid(row)
      ? {
          icon: BadgeCheck,
          label: t.techJobsMarkPaid,
          short: t.markPaidShort,
          note: t.payInFullTooltip,
        }
      : undefined
  },
  run: (id) => pay([id]),
}

/** What a statement of the bank lists. */
export const payInvoices: BatchAction<InvoiceRow> = {
  // Stays visible but disabled as soon as one chosen row has nothing open, with the note to say
  // why.
  describe: (rows, t) => ({
    icon: BadgeCheck,
    label: t.techJobsMarkPaid,
    note: t.payInvoicesNotOpen,
    disabled: !rows.every(isUnpaid),
  }),
  async run(ids) {
    // Whoever declines the question keeps the selection; so does a run that fails, since the error
    // leaves before this.
    if (await pay(ids)) clearSelection()
  },
}

export const enterPayment: InvoiceAction = {
  describe(row, t) {
    const { paymentState, outstanding, received } = row.balance
    // What came in can be a mistake, or come in twice.
    const hasPaid = received !== 0 || Boolean(row.invoice.actualPaymentAmount)
    // Settled means nothing came in and nothing is owed. A bill of 1081 credited in full is not
    // offered; one credited by 81 with 1000 received is, though its rest is also 0, because that
    // payment may have to be taken out.
    const isSettled =
      !hasPaid &&
      (paymentState === 'written_off' || (row.invoice.creditedByInvoiceId && outstanding <= 0))
    // A cancelled bill fails isBill, so money still waiting is what brings the action up for it.
    const isWaiting = getWaitingAmount(row.invoice, row.balance) !== 0
    return isWaiting || (isBill(row) && !isSettled)
      ? { icon: Banknote, label: t.paymentReceivedAction }
      : undefined
  },
  open: openWithInvoice(paymentTarget),
}

export const enterHomeAmount: InvoiceAction = {
  describe(row, t) {
    const home = getDefaultCurrencyCode(useSettings.getState().region)
    // In the home currency the amount of the invoice is already the one the bank books.
    const isForeign = isBill(row) && row.balance.currency !== home
    const label = t.manualLocalAmountAction.replaceAll('{currency}', home)
    return isForeign ? { icon: Landmark, label } : undefined
  },
  open: openWithInvoice(homeAmountTarget),
}

export const writeOffInvoice: InvoiceAction = {
  // Needs a bill that is paid in part. One that nothing came in for is not offered a write-off
  // here.
  describe: (row, t) =>
    isBill(row) && row.balance.paymentState === 'partial'
      ? { icon: Eraser, label: t.writeOffShortfallAction }
      : undefined,
  open: openWithInvoice(writeOffTarget),
}

export const takeBackWriteOff: InvoiceAction = {
  // Any trace of a write-off is enough, whichever way it was made.
  describe: (row, t) =>
    isBill(row) && isWrittenOff(row.invoice)
      ? { icon: Undo2, label: t.writeOffUndoAction }
      : undefined,
  async run(id) {
    const t = currentTexts()
    const isMeant = await showConfirm({
      title: t.undoWriteOffConfirmTitle,
      message: t.undoWriteOffConfirmMessage,
      confirmLabel: t.writeOffUndoAction,
    })
    // Nothing is loaded or changed unless the question is confirmed.
    if (isMeant) await (await import('./writeOff')).undoWriteOff(id)
  },
}
