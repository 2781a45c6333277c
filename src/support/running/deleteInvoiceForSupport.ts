import { enqueueCreation } from '../../invoicing/billingQueue'
import { isShownOutside } from '../../invoicing/takingBack/isShownOutside'
import { reclaimInvoiceTailNumber } from '../../invoicing/takingBack/reclaimInvoiceTailNumber'
import { removeInvoice } from '../../invoicing/takingBack/removeInvoice'
import { hasGoneOut, isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../../storage/database'
import { parseInvoiceNumber, seriesPrefixOf } from '../../storage/numbering/invoiceNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'

/** Its counter in the series, and whether another document has it too. */
async function findCounter(invoice: InvoiceRecord) {
  const prefix = seriesPrefixOf(invoice, useSettings.getState())
  const counter = parseInvoiceNumber(invoice.invoiceNumber, prefix)?.numeric
  const numbers = await db.invoices.toArray()
  const isShared = numbers.some(
    ({ id, invoiceNumber }) =>
      id !== invoice.id &&
      counter !== undefined &&
      parseInvoiceNumber(invoiceNumber, prefix)?.numeric === counter,
  )
  return { counter, isShared }
}

/** Just this one, also where it is half of a split. Only a number that nobody has seen is free again. */
export const deleteInvoiceForSupport = (id: string) =>
  enqueueCreation(async () => {
    const invoice = await estimateRepo.getInvoice(id)
    if (!invoice) return false
    const { counter, isShared: isCopy } = await findCounter(invoice)
    const isOut = hasGoneOut(invoice) || (await isShownOutside([invoice]))
    const isReusable = !isOut && !isCopy && !isCreditNote(invoice)
    await removeInvoice({ halves: [invoice], isCopy, isReusable, leavesGap: false })
    if (isReusable && counter !== undefined) {
      // The invoice is gone; without it the series only goes on one number higher.
      await reclaimInvoiceTailNumber(new Set([counter])).catch(console.warn)
    }
    return true
  })
