import { FilePlus2, Pencil } from 'lucide-react'
import type { InvoiceAction } from '../../jobs/invoiceActions'
import { getWaitingAmount } from '../../records/invoices/invoiceBalance'
import type { InvoiceRecord } from '../../records/types/invoice'
import { createTarget } from '../../state/createTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { VatStatus } from '../fromJobs/chooseVatStatus'
import type { ManualInvoiceInput } from './manualInvoice'

export type ManualEntry = {
  /** Missing for a new one. */
  invoice?: InvoiceRecord
  /** What a new one begins with. */
  start?: Partial<ManualInvoiceInput>
  /** The agreement on the replacement car that a new one bills. */
  rentalAgreementId?: string
  /** The cancelled one that a new one replaces: it begins with the same lines. */
  replaced?: InvoiceRecord
  /** Whether a new one charges VAT, where the business has changed it since its customer was told a price. */
  status?: VatStatus
  /** To be thought of before it is issued. */
  notice?: string
}

/** The invoice by hand that is being written. */
export const manualInvoiceTarget = createTarget<ManualEntry>()

/** As long as its customer has not got it. */
export const editManualInvoice: InvoiceAction = {
  describe: ({ invoice }, t) =>
    invoice.invoiceType === 'manual' &&
    invoice.invoiceStatus === 'Rechnung erstellt' &&
    !invoice.isArchived
      ? { icon: Pencil, label: t.bearbeiten }
      : undefined,
  async run(id) {
    const invoice = await estimateRepo.getInvoice(id)
    if (invoice) manualInvoiceTarget.open({ invoice })
  },
}

/** No job leads to another bill for what was paid on the cancelled one. */
export const replaceManualInvoice: InvoiceAction = {
  describe: ({ invoice, balance }, t) =>
    invoice.invoiceType === 'manual' && getWaitingAmount(invoice, balance) > 0
      ? { icon: FilePlus2, label: t.ersatzrechnungErstellen }
      : undefined,
  run: async (id) => (await import('./openReplacement')).openReplacement(id),
}
