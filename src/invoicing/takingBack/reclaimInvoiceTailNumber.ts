import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { computeNextInvoiceCounterFromStore } from '../../storage/numbering/freedInvoiceNumbers'
import {
  invoiceCounterFields,
  invoicePrefixOf,
  numberStem,
} from '../../storage/numbering/invoiceNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import { INVOICE_FORCED_APPLIED_KEY } from '../../vault/shared/appliedCounters'

/**
 * After the newest invoices were deleted, the series goes on from the last one that is left. Only the
 * freed numbers are given out again: those before them may come from another program.
 */
export async function reclaimInvoiceTailNumber(freed: ReadonlySet<number>) {
  const settings = useSettings.getState()
  const { invoiceNextNumber = 0, invoiceCounter = 0, invoiceNextNumberStr } = settings
  const typed = /\d+$/.exec(invoiceNextNumberStr ?? '')?.[0]
  const stem = numberStem(invoicePrefixOf(settings))
  const store = await computeNextInvoiceCounterFromStore(stem)
  const current = Math.max(Number(typed ?? 0), invoiceNextNumber, invoiceCounter)
  let newNext = current
  while (newNext > store.newNext && freed.has(newNext - 1)) newNext -= 1
  if (newNext === current) return
  const fields = invoiceCounterFields(newNext, Math.max(typed?.length ?? 3, store.maxPadWidth))
  storeSettings((now) => ({ ...now, ...fields }))
  const { forceSetInvoiceCounter } = await workFolderMirror()
  const setAt = await forceSetInvoiceCounter(newNext, fields.invoiceNextNumberStr)
  if (setAt) await estimateRepo.setAppStorage(INVOICE_FORCED_APPLIED_KEY, setAt)
}
