import { useMemo } from 'react'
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

function findOwed(id: string, invoices: readonly InvoiceRecord[] = []): OwedInvoice | undefined {
  const invoice = invoices.find((one) => one.id === id)
  const { region } = useSettings.getState()
  return invoice && { id, invoice, balance: computeInvoiceBalance(invoice, invoices, region) }
}

/** The dialog shows the invoice as the list has it; what it stores is decided on the newest row. */
export function openWithInvoice(target: { open: (owed: OwedInvoice) => void }) {
  return (id: string) => {
    const owed = findOwed(id, useInvoiceList.getState().invoices)
    if (owed) target.open(owed)
  }
}

/** As the list has it by now. */
export function useNewestOwed(opened: OwedInvoice) {
  const invoices = useInvoiceList((list) => list.invoices)
  return useMemo(() => findOwed(opened.id, invoices) ?? opened, [opened, invoices])
}
