/*
 * Offers a menu action on invoices by hand and opens the category dialog for the chosen one.
 */
import { Tag } from 'lucide-react'
import type { InvoiceAction } from '../../jobs/invoiceActions'
import type { InvoiceRecord } from '../../records/types/invoice'
import { createTarget } from '../../state/createTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'

/** The invoice by hand whose category and type are asked for. */
export const categoryTarget = createTarget<InvoiceRecord>()

export const categorizeInvoice: InvoiceAction = {
  describe: ({ invoice }, t) =>
    invoice.invoiceType === 'manual'
      ? { icon: Tag, label: t.invoiceCategoryTypeChangeTitle }
      : undefined,
  async run(id) {
    // Read again by id, so that the dialog starts from what is stored now. If the invoice is gone,
    // nothing opens.
    const invoice = await estimateRepo.getInvoice(id)
    if (invoice) categoryTarget.open(invoice)
  },
}
