import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { enqueueCreation } from '../../invoicing/billingQueue'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { storeSettings } from '../../storage/stores/settings'
import { INVOICE_FORCED_APPLIED_KEY } from '../../vault/shared/appliedCounters'
import { publishForcedNumbers } from '../../vault/shared/forcedNumbers'

async function forceOnAllDevices(next: number, text: string) {
  // One that somebody has typed before must not come after this one.
  const isFolderReached = await publishForcedNumbers()
  const { forceSetInvoiceCounter } = await workFolderMirror()
  const setAt = isFolderReached && (await forceSetInvoiceCounter(next, text))
  if (!setAt) throw new Error('vault counter write failed')
  return setAt
}

/** On all devices, or not at all: the others would raise a lower number again. */
export const setInvoiceNextNumber = (next: number, text: string) =>
  enqueueCreation(async () => {
    const setAt = (await isWorkFolderInUse()) && (await forceOnAllDevices(next, text))
    storeSettings((now) => ({
      ...now,
      invoiceNextNumber: next,
      invoiceCounter: next,
      invoiceNextNumberStr: text,
    }))
    if (setAt) await estimateRepo.setAppStorage(INVOICE_FORCED_APPLIED_KEY, setAt)
  })
