import { useEffect } from 'react'
import { sweepStoredInvoice } from '../jobs/sweepStoredInvoice'
import { useInvoiceList } from '../lists/invoiceList'
import { isCreditNote } from '../records/invoices/invoiceFacts'
import { joinRun } from '../utils/joinedRuns'
import { useIsFolderRead } from '../vault/running/folderRead'

/** Whoever owes money after the time to pay is found without anybody looking for him. */
export function useInvoiceSweeps() {
  const invoices = useInvoiceList((list) => list.invoices)
  // A payment may have been recorded on another device.
  const isFolderRead = useIsFolderRead()
  useEffect(() => {
    if (!invoices || !isFolderRead) return
    joinRun('invoice sweep', sweepInvoices).catch((failure) =>
      console.warn('[invoicing] invoices not swept', failure),
    )
  }, [invoices, isFolderRead])
}

async function sweepInvoices() {
  const { invoices = [] } = useInvoiceList.getState()
  const creditNotes = invoices.filter(isCreditNote)
  for (const invoice of invoices) await sweepStoredInvoice(invoice, creditNotes)
}
