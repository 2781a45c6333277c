import { normalizeDunningLevel } from '../../records/invoices/dunningLevels'
import type { InvoiceRecord } from '../../records/types/invoice'
import { ascending } from '../../utils/ascending'
import { byDayThenNumber } from '../rows/byDayThenNumber'
import { linkCreditNotes } from '../rows/creditNotes'
import type { BillRow, InvoiceExportRow } from '../rows/exportRow'
import type { ExportBills } from '../sheets/exportSheet'

const SENT_STATUSES: ReadonlySet<InvoiceRecord['invoiceStatus']> = new Set([
  'Rechnung zugestellt',
  'Rechnung bezahlt',
  'Gutschrift zugestellt',
  'Gutschrift bezahlt',
])

const isSent = ({ invoice: { invoiceStatus } }: InvoiceExportRow) =>
  SENT_STATUSES.has(invoiceStatus) || normalizeDunningLevel(invoiceStatus) !== undefined

/** An earlier file may hold it. */
const wasSent = ({ deliveredAt, emailSentAt, paymentReceivedAt }: InvoiceRecord) =>
  Boolean(deliveredAt || emailSentAt || paymentReceivedAt)

/** Nobody knows the rate of exchange of another currency, and without a day there is no year. */
const isBookable = ({ currency, day }: BillRow) => currency === 'EUR' && day !== ''

/** What is booked, the oldest first and receipts last, and what the adviser must hear of. */
export function selectDatevBills({ invoices, receipts }: ExportBills) {
  const { getCredited } = linkCreditNotes(invoices)
  const isBooked = (row: InvoiceExportRow): boolean => {
    // A credit note takes back what its invoice has booked.
    const credited = getCredited(row)
    return isSent(row) && row.gross > 0 && (!credited || isBooked(credited))
  }
  // The return for the VAT names them all the same.
  const isWaiting = (row: InvoiceExportRow) =>
    row.gross > 0 && !row.cancelledDay && !getCredited(row)?.cancelledDay && !isBooked(row)
  const wanted: BillRow[] = [
    ...invoices.filter(isBooked).sort(byDayThenNumber),
    ...receipts
      .filter(({ cancelledDay, gross }) => !cancelledDay && gross > 0)
      .sort(byDayThenNumber),
  ]
  const cancelled: BillRow[] = [
    ...invoices.filter(({ cancelledDay, invoice }) => cancelledDay && wasSent(invoice)),
    ...receipts.filter(({ cancelledDay }) => cancelledDay),
  ]
  return {
    booked: wanted.filter(isBookable),
    leftOut: wanted.filter((row) => !isBookable(row)),
    unsent: invoices.filter(isWaiting).sort(byDayThenNumber),
    cancelled: cancelled
      .filter(isBookable)
      .sort((a, b) => ascending(b.cancelledDay ?? '', a.cancelledDay ?? '')),
  }
}
