/*
 * Orders bills by calendar day and lets the invoice number decide within one day.
 */
import { compareInvoiceNumbers } from '../../records/invoices/invoiceFacts'
import { ascending } from '../../utils/ascending'
import type { BillRow } from './exportRow'

export const byDayThenNumber = (a: BillRow, b: BillRow) =>
  ascending(a.day, b.day) || compareInvoiceNumbers(a.number, b.number)
