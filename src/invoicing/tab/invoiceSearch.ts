import { estimateRepo } from '../../data/repository/estimateRepo'
import { createSearchGroup } from '../../data/search/searchGroup'
import { invoiceRule } from '../../data/search/searchRules'
import { showInvoice } from '../../lists/switchDocumentTab'

/** The invoices in the search over everything; a hit stands out in their list. */
export const invoiceSearch = createSearchGroup({
  rule: invoiceRule,
  read: async (show) => show(await estimateRepo.listInvoices()),
  open: ({ id }) => showInvoice(id),
})
