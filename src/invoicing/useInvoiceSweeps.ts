import { useEffect } from 'react'
import { changeStoredInvoice } from '../jobs/changeStoredInvoice'
import type { HistoryLine } from '../jobs/writeChange'
import { useInvoiceList } from '../lists/invoiceList'
import { isCreditNote } from '../records/invoices/invoiceFacts'
import { sweepInvoice } from '../records/invoices/sweepInvoice'
import type { InvoiceRecord } from '../records/types/invoice'
import { buildSystemActor } from '../storage/audit/auditActors'
import { readStoredSettings } from '../storage/stores/settings'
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
  // Not those in memory: whoever types 14 days begins with 1.
  const settings = readStoredSettings()
  const sweep = (invoice: InvoiceRecord) => sweepInvoice(invoice, creditNotes, settings)
  for (const invoice of invoices) {
    if (Object.keys(sweep(invoice)).length === 0) continue
    await changeStoredInvoice(invoice.id, {
      right: 'always',
      isAutomatic: true,
      // It may have been paid since the list was read.
      change: (newest) => ({ ...newest, ...sweep(newest) }),
      event: (before, after) =>
        after.invoiceStatus === 'Zahlungserinnerung' && before.invoiceStatus !== after.invoiceStatus
          ? describeReminder(before, after)
          : undefined,
    })
  }
}

const describeReminder = (
  { invoiceNumber, invoiceStatus: from }: InvoiceRecord,
  { invoiceStatus: to }: InvoiceRecord,
): HistoryLine => ({
  ...buildSystemActor(),
  eventCategory: 'status',
  eventName: 'status.changed',
  severity: 'audit',
  summary: `${invoiceNumber}: ${from} → ${to}`,
  metadata: { from, to, trigger: 'overdue_sweep' },
})
