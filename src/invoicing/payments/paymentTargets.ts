import { useInvoiceList } from '../../lists/invoiceList'
import { computeInvoiceBalance, type InvoiceBalance } from '../../records/invoices/invoiceBalance'
import type { InvoiceRecord } from '../../records/types/invoice'
import { createTarget } from '../../state/createTarget'
import { useSettings } from '../../storage/stores/settings'

export type OwedInvoice = { id: string; invoice: InvoiceRecord; balance: InvoiceBalance }

/** What came in for an invoice. */
export const paymentTarget = createTarget<OwedInvoice>()

/** What came in for one in another currency, as the bank has booked it. */
export const homeAmountTarget = createTarget<OwedInvoice>()

/** The rest that nobody will pay. */
export const writeOffTarget = createTarget<OwedInvoice>()

/** The dialog shows the invoice as the list has it; what it stores is decided on the newest row. */
export function openWithInvoice(target: { open: (owed: OwedInvoice) => void }) {
  return (id: string) => {
    const { invoices = [] } = useInvoiceList.getState()
    const invoice = invoices.find((one) => one.id === id)
    const { region } = useSettings.getState()
    if (invoice)
      target.open({ id, invoice, balance: computeInvoiceBalance(invoice, invoices, region) })
  }
}
