import { Tag } from 'lucide-react'
import { createTarget } from '../../app/state/createTarget'
import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import type { InvoiceAction } from '../../jobs/invoiceActions'

/** The invoice by hand whose category and type are asked for. */
export const categoryTarget = createTarget<InvoiceRecord>()

export const categorizeInvoice: InvoiceAction = {
  describe: ({ invoice }, t) =>
    invoice.invoiceType === 'manual'
      ? { icon: Tag, label: t.invoiceCategoryTypeChangeTitle }
      : undefined,
  async run(id) {
    const invoice = await estimateRepo.getInvoice(id)
    if (invoice) categoryTarget.open(invoice)
  },
}
