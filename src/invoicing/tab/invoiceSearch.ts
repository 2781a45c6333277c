import { showInvoice } from '../../lists/switchDocumentTab'
import { createSearchGroup } from '../../records/search/searchGroup'
import { invoiceRule } from '../../records/search/searchRules'
import { estimateRepo } from '../../storage/repository/estimateRepo'

/** The invoices in the search over everything; a hit stands out in their list. */
export const invoiceSearch = createSearchGroup({
  rule: invoiceRule,
  read: async (show) => show(await estimateRepo.listInvoices()),
  open: ({ id }) => showInvoice(id),
})
