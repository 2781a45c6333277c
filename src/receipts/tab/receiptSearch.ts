import { loadReceiptList, useReceiptList } from '../../lists/receiptList'
import { showReceipt } from '../../lists/switchDocumentTab'
import { createSearchGroup } from '../../records/search/searchGroup'
import { receiptRule } from '../../records/search/searchRules'

/** The receipts in the search over everything; a hit stands out in their list. */
export const receiptSearch = createSearchGroup({
  rule: receiptRule,
  async read(show) {
    await loadReceiptList()
    show(useReceiptList.getState().receipts ?? [])
  },
  open: showReceipt,
})
