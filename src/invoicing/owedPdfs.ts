import { useEffect } from 'react'
import { isCreditNote, isInvoiceDelivered } from '../records/invoices/invoiceFacts'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { withFreeLock, withKeyedLock } from '../utils/keyedLock'
import { keepInvoicePdf } from './keepInvoicePdf'

const PREFIX = 'owedPdf:'

/**
 * Before an invoice becomes a delivered one: whoever closes the application right after that leaves its
 * PDF to the next start. Of invoices that other devices have delivered, it owes none.
 */
export const owePdf = (id: string) =>
  // On a full disk it is delivered all the same.
  estimateRepo.setAppStorage(PREFIX + id, true).catch(console.warn)

export const forgetOwedPdf = (id: string) =>
  estimateRepo.deleteAppStorage(PREFIX + id).catch(console.warn)

/** As the customer has got it. */
async function keepPdf(id: string, versionId?: string) {
  const invoice = await estimateRepo.getInvoice(id)
  if (invoice && isInvoiceDelivered(invoice)) {
    const variant = isCreditNote(invoice) ? 'gutschrift_zugestellt' : 'rechnung_zugestellt'
    await keepInvoicePdf(id, variant, versionId)
  }
  await forgetOwedPdf(id)
}

export const keepDeliveredPdf = (id: string, versionId: string | undefined) =>
  withKeyedLock(PREFIX + id, () => keepPdf(id, versionId))

/** Those that another window is printing are left to it. */
export async function keepOwedPdfs() {
  for (const key of await estimateRepo.listAppStorageKeys(PREFIX)) {
    await withFreeLock(key, async () => {
      // It may be done since they were listed.
      if (await estimateRepo.getAppStorage(key)) await keepPdf(key.slice(PREFIX.length))
    })
  }
}

export function useOwedPdfs() {
  useEffect(() => void keepOwedPdfs().catch(console.warn), [])
}
