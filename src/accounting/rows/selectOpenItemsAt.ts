import { round2 } from '../../engine/money'
import { withoutWriteOff } from '../../records/invoices/creditLinks'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { getPaymentDay } from '../../records/invoices/paymentDay'
import {
  listCounting,
  listTogether,
  settlePayments,
  sumPayments,
} from '../../records/invoices/payments'
import type { InvoicePayment, InvoiceRecord } from '../../records/types/invoice'
import { toIsoDay } from '../../utils/days'
import { byDayThenNumber } from './byDayThenNumber'
import { linkCreditNotes } from './creditNotes'
import type { InvoiceExportRow } from './exportRow'
import type { Period } from './selectPeriodRowsWithReversals'

type Payments = readonly InvoicePayment[]

/** As it stood that evening: what came in or was written off later was still owed. */
function asOf(invoice: InvoiceRecord, day: string, payments: Payments): InvoiceRecord {
  const isLater = (time: string | undefined) => (toIsoDay(time) ?? '') > day
  const known = isLater(invoice.writeOffAt) ? withoutWriteOff(invoice) : invoice
  if (known.payments) return { ...known, actualPaymentAmount: sumPayments(payments) }
  if (isLater(getPaymentDay(known) ?? undefined)) {
    return { ...known, invoiceStatus: 'Rechnung zugestellt' }
  }
  // It was cancelled later. Older releases noted only the day on which it was paid.
  return isInvoiceCancelled(known)
    ? { ...known, invoiceStatus: known.paymentReceivedAt ? 'Rechnung bezahlt' : undefined }
    : known
}

/** Who has taken over a payment since then did not have it that evening. */
function listPaymentsBy(rows: readonly InvoiceExportRow[], day: string) {
  const counted = new Set<string>()
  const listed = new Set(
    rows.flatMap(({ invoice: { payments = [] } }) => payments.map(({ id }) => id)),
  )
  // It has the day of the payment, though the bill to which it has gone may be of a later one.
  const hasGoneLater = ({ id, amount, recordedAt }: InvoicePayment) =>
    amount < 0 &&
    (toIsoDay(recordedAt) ?? '') > day &&
    listTogether(id).some((half) => !listed.has(half))
  return new Map(
    rows.map(({ id, invoice }): [string, Payments] => {
      const own = listCounting({ ...invoice, paymentsElsewhere: [] }).filter((payment) => {
        const paidOn = payment.day ?? toIsoDay(payment.recordedAt) ?? ''
        return paidOn <= day && !counted.has(payment.id) && !hasGoneLater(payment)
      })
      for (const payment of own) counted.add(payment.id)
      return [id, own]
    }),
  )
}

/** What customers owed on an evening, less what they had paid and been credited by then. */
export function selectOpenItemsAt(
  all: readonly InvoiceExportRow[],
  { from, to: cutoffDay }: Period & { to: string },
): InvoiceExportRow[] {
  const rows = all.map((row) => ({ ...row, invoice: settlePayments(row.invoice) }))
  const { listCreditNotes } = linkCreditNotes(rows)
  const stood = ({ day, cancelledDay }: InvoiceExportRow) =>
    day <= cutoffDay && !(cancelledDay && cancelledDay <= cutoffDay)
  const payments = listPaymentsBy(rows.filter(stood).sort(byDayThenNumber), cutoffDay)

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
    const then = asOf(row.invoice, cutoffDay, payments.get(row.id) ?? [])
    const { invoiced, outstanding: gross } = computeInvoiceBalance(
      { ...then, currency: row.currency },
      creditNotes,
    )
    if (gross <= 0) return []
    const vatAmount = round2((row.vatAmount * gross) / invoiced)
    return [{ ...row, gross, vatAmount, netTotal: round2(gross - vatAmount) }]
  })
}
