import { findDoubleBilledRentals } from '../records/rentals/doubleBilledRentals'
import { rememberLast } from '../utils/rememberLast'
import { useInvoiceList } from './invoiceList'
import { useReceiptList } from './receiptList'

const find = rememberLast(findDoubleBilledRentals)

const NONE: readonly never[] = []

export const useDoubleBilledRentals = () =>
  find(
    useInvoiceList(({ invoices }) => invoices ?? NONE),
    useReceiptList(({ receipts }) => receipts ?? NONE),
  )
