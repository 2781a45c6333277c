import { getPolicyOfInvoice } from '../../jobs/changeStoredInvoice'
import { useInvoiceList } from '../../lists/invoiceList'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { useJobAsStored } from './jobAsStored'

/** The invoice that asks for the price of the open job. */
export function useLinkedInvoice() {
  const id = useJobAsStored().job?.invoiceId
  const invoice = useInvoiceList((list) => id && list.invoices?.find((one) => one.id === id))
  return invoice && !isInvoiceCancelled(invoice) ? invoice : undefined
}

/** Nothing that makes the price can be changed any more. */
export function useIsPriceLocked() {
  const invoice = useLinkedInvoice()
  return invoice !== undefined && !getPolicyOfInvoice(invoice).canEdit
}
