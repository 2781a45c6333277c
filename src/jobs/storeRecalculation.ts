import { isInvoiceDelivered } from '../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../records/types/invoice'
import { patchFields } from '../utils/patchFields'
import { changeStoredInvoice } from './changeStoredInvoice'

/** An invoice takes over what its jobs come to by now. The version before is kept. */
export function storeRecalculation(invoice: InvoiceRecord, fresh: Partial<InvoiceRecord>) {
  const oldAmount = invoice.totals?.gross ?? 0
  const newAmount = fresh.totals?.gross ?? 0
  const amountsChanged = Math.abs(oldAmount - newAmount) > 0.001
  return changeStoredInvoice(invoice.id, {
    right: 'always',
    isAutomatic: true,
    change: ({ vatExemptionType, ...newest }) => ({
      ...patchFields<InvoiceRecord>(newest, fresh),
      // The customer has other figures on paper.
      ...(isInvoiceDelivered(newest) && { changedAfterSend: true }),
    }),
    keep: () => ({
      trigger: 'pre_recalc',
      metadata: { oldGross: oldAmount, newGross: newAmount, amountsChanged },
    }),
    event: (_, { id: invoiceId, invoiceNumber }) => ({
      eventCategory: 'document',
      eventName: 'invoice.recalculated',
      severity: 'audit',
      summary: amountsChanged
        ? `${invoiceNumber} neuberechnet: ${oldAmount.toFixed(2)} → ${newAmount.toFixed(2)}`
        : `${invoiceNumber} aktualisiert (Betrag unverändert)`,
      metadata: { invoiceId, invoiceNumber, oldAmount, newAmount, amountsChanged },
    }),
  })
}
