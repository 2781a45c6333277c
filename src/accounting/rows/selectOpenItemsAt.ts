import { round2 } from '../../engine/money'
import { withoutWriteOff } from '../../records/invoices/creditLinks'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { getPaymentDay } from '../../records/invoices/paymentDay'
import type { InvoiceRecord } from '../../records/types/invoice'
import { toIsoDay } from '../../utils/days'
import { linkCreditNotes } from './creditNotes'
import type { InvoiceExportRow } from './exportRow'
import type { Period } from './selectPeriodRowsWithReversals'

/** As it stood that evening: what came in or was written off later was still owed. */
function asOf(invoice: InvoiceRecord, day: string): InvoiceRecord {
  const isLater = (time: string | undefined) => (toIsoDay(time) ?? '') > day
  const known = isLater(invoice.writeOffAt) ? withoutWriteOff(invoice) : invoice
  const { actualPaymentAmount, ...unpaid } = known
  if (isLater(getPaymentDay(known) ?? undefined)) {
    return { ...unpaid, invoiceStatus: 'Rechnung zugestellt' }
  }
  // It was cancelled later. Older releases noted only the day on which it was paid.
  return isInvoiceCancelled(known)
    ? { ...known, invoiceStatus: known.paymentReceivedAt ? 'Rechnung bezahlt' : undefined }
    : known
}

/** What customers owed on an evening, less what they had paid and been credited by then. */
export function selectOpenItemsAt(
  rows: readonly InvoiceExportRow[],
  { from, to: cutoffDay }: Period & { to: string },
): InvoiceExportRow[] {
  const { listCreditNotes } = linkCreditNotes(rows)
  const stood = ({ day, cancelledDay }: InvoiceExportRow) =>
    day <= cutoffDay && !(cancelledDay && cancelledDay <= cutoffDay)

  return rows.flatMap((row) => {
    if (row.kind !== 'invoice' || !stood(row) || (from && row.day < from)) return []
    const creditNotes = listCreditNotes(row)
      .filter(stood)
      .map(({ invoice }): InvoiceRecord => {
        return {
          ...invoice,
          creditNoteForInvoiceId: row.id,
          invoiceStatus: 'Gutschrift zugestellt',
        }
      })
    const invoice = { ...asOf(row.invoice, cutoffDay), currency: row.currency }
    const { invoiced, outstanding: gross } = computeInvoiceBalance(invoice, creditNotes)
    if (gross <= 0) return []
    const vatAmount = round2((row.vatAmount * gross) / invoiced)
    return [{ ...row, gross, vatAmount, netTotal: round2(gross - vatAmount) }]
  })
}
