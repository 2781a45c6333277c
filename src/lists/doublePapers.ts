import { findReceiptedTwice } from '../records/receipts/doublePapers'
import { rememberLast } from '../utils/rememberLast'
import { useInvoiceList } from './invoiceList'
import { useReceiptList } from './receiptList'

const find = rememberLast(findReceiptedTwice)

const NONE: readonly never[] = []

export const useReceiptedTwice = () =>
  find(
    useInvoiceList(({ invoices }) => invoices ?? NONE),
    useReceiptList(({ receipts }) => receipts ?? NONE),
  )
