/*
 * Closes the unpaid rest of an invoice, and can reverse that. As an expense, the write-off adds to
 * an amount on the invoice itself; by credit note, the note is created first and its id kept on
 * the invoice, and the invoice is then swept against its credit notes. The undo needs that kept id
 * to find the note and cancel it along with reopening the invoice. Each write-off and each undo
 * leaves an audit line.
 */
import { formatMoney } from '../../engine/format'
import { round2 } from '../../engine/money'
import { numberOrZero } from '../../engine/values'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { storeBilling } from '../../jobs/storeBilling'
import type { HistoryLine } from '../../jobs/writeChange'
import { releaseCredit, reopenRest, withoutWriteOff } from '../../records/invoices/creditLinks'
import { computeInvoiceBalance, type InvoiceBalance } from '../../records/invoices/invoiceBalance'
import { sweepInvoice } from '../../records/invoices/sweepInvoice'
import { WRITE_OFF_REASON_LABEL_KEYS } from '../../records/invoices/writeOffReasons'
import type { InvoiceRecord, WriteOffReason } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { formatOfInvoice } from '../formatOfInvoice'
import { refuseCancelled } from '../refuseCancelled'
import { createCreditNote } from '../takingBack/createCreditNote'

/**
 * `amount` is what this one step takes; the invoice adds up its expenses in `writeOffAmount`.
 */
export type WriteOff = {
  amount: number
  reason: WriteOffReason
  treatment: NonNullable<InvoiceRecord['writeOffTreatment']>
  note: string | undefined
}

/** Half a centime more is a matter of rounding. */
export const exceedsRest = (amount: number, { outstanding }: Pick<InvoiceBalance, 'outstanding'>) =>
  amount > outstanding + 0.005

/** Ends the waiting for a rest that nobody will pay, as an expense or by a credit note. */
export async function writeOffRest(id: string, writeOff: WriteOff) {
  const { reason: writeOffReason, treatment: writeOffTreatment, note: writeOffNote } = writeOff
  // Shared by both treatments. A later write-off replaces reason, note and time of the earlier
  // one, while expense amounts add up.
  const facts = {
    writeOffReason,
    writeOffTreatment,
    writeOffNote,
    writeOffAt: new Date().toISOString(),
  }
  const t = currentTexts()
  const isCredit = writeOffTreatment === 'credit_note'
  // Has to come before the credit notes are listed below, so that the new one is among them. If
  // creating it throws, nothing further is stored here.
  if (isCredit) {
    const reason = t[WRITE_OFF_REASON_LABEL_KEYS[writeOffReason]]
    await createCreditNote(id, {
      reason: [`${t.writeOffTitle}: ${reason}`, writeOffNote].filter(Boolean).join(' — '),
      partialGross: writeOff.amount,
      // Puts the id of the new note on the invoice, where `undoWriteOff` looks for it.
      // `writeOffAmount` stays as it is, since the note carries the money.
      change: (invoice, writeOffCreditNoteId) => ({ ...invoice, ...facts, writeOffCreditNoteId }),
    })
  }
  const creditNotes = await estimateRepo.listCreditNotesFor(id)
  const settings = useSettings.getState()
  // Adds to what was written off before: 10.10 and then 5.25 make 15.35. Rounding keeps binary
  // fractions from piling up in the sum.
  const withExpense = (invoice: InvoiceRecord): InvoiceRecord => ({
    ...invoice,
    ...facts,
    writeOffAmount: round2(numberOrZero(invoice.writeOffAmount) + writeOff.amount),
  })
  await changeStoredInvoice(id, {
    right: 'always',
    // Judges the invoice as it is handed in at storing, not as the user saw it. With 20.00
    // outstanding, 20.004 still passes and 20.01 is refused. A credit note is not measured here,
    // because it exists by now and would already have lowered the rest.
    check(invoice) {
      refuseCancelled(invoice)
      const balance = computeInvoiceBalance(invoice, creditNotes, settings.region)
      // Another window may have written it off too, or the customer has paid after all.
      if (!isCredit && exceedsRest(writeOff.amount, balance)) {
        throw new Error(t.writeOffAmountExceedsHint)
      }
    },
    // By credit note the facts are on the invoice already, so only the sweep is left to do; for an
    // expense they are added first, so that the sweep sees the new amount.
    change(invoice) {
      const changed = isCredit ? invoice : withExpense(invoice)
      return { ...changed, ...sweepInvoice(changed, creditNotes, settings) }
    },
    keep: () => undefined,
    event: (_, after) => describeWriteOff(after, writeOff),
  })
}

const HISTORY = { eventCategory: 'lifecycle', severity: 'audit' } as const

function describeWriteOff(invoice: InvoiceRecord, writeOff: WriteOff): HistoryLine {
  const t = currentTexts()
  // The amount comes from the request, as the invoice may hold the sum of several write-offs.
  const { amount, reason, treatment, note } = writeOff
  const { id, invoiceNumber, writeOffCreditNoteId } = invoice
  const kind = treatment === 'expense' ? t.writeOffTreatmentExpense : t.writeOffTreatmentCredit
  const why = `${t[WRITE_OFF_REASON_LABEL_KEYS[reason]]}, ${kind}`
  const money = formatMoney(amount, formatOfInvoice(invoice))
  return {
    ...HISTORY,
    eventName: 'invoice.shortfall_written_off',
    summary: `${invoiceNumber}: ${t.auditShortfallWrittenOff} ${money} (${why})`,
    metadata: {
      invoiceId: id,
      invoiceNumber,
      amount,
      reason,
      treatment,
      note,
      writeOffCreditNoteId,
    },
  }
}

/** The rest is owed again; a credit note that has written it off is cancelled with it. */
export async function undoWriteOff(id: string) {
  const t = currentTexts()
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice) throw new Error(t.invoiceNotFound)
  const creditNoteId = invoice.writeOffCreditNoteId
  // Stays empty for an expense. Where an id is kept but no note is found, the invoice is still
  // released and no note gets cancelled.
  const creditNote = creditNoteId && (await estimateRepo.getInvoice(creditNoteId))
  const cancelledAt = new Date().toISOString()
  const release = (newest: InvoiceRecord) =>
    withoutWriteOff(creditNoteId ? releaseCredit(newest, creditNoteId) : newest)
  await storeBilling({
    invoices: [
      {
        id,
        check: refuseCancelled,
        // Needs the invoice both as it was and as released, to compare the two; the note is passed
        // as read above, before its cancellation.
        change: (newest) => reopenRest(newest, release(newest), creditNote ? [creditNote] : []),
        keep: () => undefined,
        event: describeUndo,
      },
      ...(creditNote && creditNote.invoiceStatus !== 'Storniert'
        ? [
            {
              id: creditNote.id,
              // Reached only by a note that is not cancelled yet, so an earlier cancellation keeps
              // its own time and reason.
              change: (newest: InvoiceRecord): InvoiceRecord => ({
                ...newest,
                invoiceStatus: 'Storniert',
                cancelledAt,
                cancellationReason: t.writeOffReversed,
              }),
              event: describeCancellation,
            },
          ]
        : []),
    ],
  })
}

/**
 * Takes the first argument of the event, the invoice before the change: afterwards treatment and
 * note id would be gone from it.
 */
const describeUndo = (invoice: InvoiceRecord): HistoryLine => ({
  ...HISTORY,
  eventName: 'invoice.write_off_reversed',
  summary: `${invoice.invoiceNumber}: ${currentTexts().writeOffReversed}`,
  metadata: {
    invoiceId: invoice.id,
    invoiceNumber: invoice.invoiceNumber,
    treatment: invoice.writeOffTreatment,
    writeOffCreditNoteId: invoice.writeOffCreditNoteId,
  },
})

/**
 * Names the credited invoice too, so that the entry of the note leads back to it.
 */
function describeCancellation(creditNote: InvoiceRecord): HistoryLine {
  const { auditCancelled, writeOffReversed: reason } = currentTexts()
  return {
    ...HISTORY,
    eventName: 'document.cancelled',
    summary: `${creditNote.invoiceNumber} ${auditCancelled}: ${reason}`,
    metadata: {
      reason,
      originalInvoiceId: creditNote.creditNoteForInvoiceId,
      originalInvoiceNumber: creditNote.creditNoteForInvoiceNumber,
    },
  }
}
