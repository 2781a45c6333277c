import { isInvoiceDelivered } from '../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../records/types/invoice'
import type { WrittenFiles } from '../records/types/stamp'
import { currentTexts } from '../storage/stores/currentTexts'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { patchFields } from '../utils/patchFields'
import { changeStoredInvoice } from './changeStoredInvoice'

/** Its page may say something else by now, also where the amounts are the same. */
export const printAnew = (
  { change, files }: WrittenFiles = { change: 0, files: {} },
): WrittenFiles => ({
  change: change + 1,
  files: Object.fromEntries(Object.keys(files).map((name) => [name, ''])),
})

/** An invoice takes over what its jobs come to by now, and their names. The version before is kept. */
export function storeRecalculation(invoice: InvoiceRecord, fresh: Partial<InvoiceRecord>) {
  const oldAmount = invoice.totals?.gross ?? 0
  const newAmount = fresh.totals?.gross ?? 0
  const amountsChanged = Math.abs(oldAmount - newAmount) > 0.001
  return changeStoredInvoice(invoice.id, {
    right: 'always',
    isAutomatic: true,
    change: ({ vatExemptionType, fixedNames, writtenFiles, ...newest }) => ({
      ...patchFields<InvoiceRecord>(newest, fresh),
      writtenFiles: printAnew(writtenFiles),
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
      summary: fillPlaceholders(
        amountsChanged ? currentTexts().auditRecalculated : currentTexts().auditRefreshed,
        { nr: invoiceNumber, old: oldAmount.toFixed(2), new: newAmount.toFixed(2) },
      ),
      metadata: { invoiceId, invoiceNumber, oldAmount, newAmount, amountsChanged },
    }),
  })
}
