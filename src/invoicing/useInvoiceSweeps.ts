import { useEffect } from 'react'
import { sweepStoredInvoice } from '../jobs/sweepStoredInvoice'
import { useInvoiceList } from '../lists/invoiceList'
import { isCreditNote } from '../records/invoices/invoiceFacts'
import { sweepInvoice } from '../records/invoices/sweepInvoice'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { readStoredSettings } from '../storage/stores/settings'
import { joinRun } from '../utils/joinedRuns'
import { useIsFolderRead } from '../vault/running/folderRead'

/** Whoever owes money after the time to pay is found without anybody looking for him. */
export function useInvoiceSweeps() {
  const invoices = useInvoiceList((list) => list.invoices)
  // A payment may have been recorded on another device.
  const isFolderRead = useIsFolderRead()
  useEffect(() => {
    if (invoices && isFolderRead) sweepSoon()
  }, [invoices, isFolderRead])
}

/** Outside of the hook: a waiting sweep would keep each list in memory that has asked for it. */
const sweepSoon = () =>
  void joinRun('invoice sweep', sweepInvoices).catch((failure) =>
    console.warn('[invoicing] invoices not swept', failure),
  )

async function sweepInvoices() {
  const { invoices = [] } = useInvoiceList.getState()
  const creditNotes = invoices.filter(isCreditNote)
  const settings = readStoredSettings()
  const undated: string[] = []
  for (const invoice of invoices) {
    const changed = Object.keys(sweepInvoice(invoice, creditNotes, settings))
    if (changed.join() === 'deliveredAt') undated.push(invoice.id)
    else if (changed.length > 0) await sweepStoredInvoice(invoice, creditNotes)
  }
  await estimateRepo.dateDeliveries(undated)
}
