import { useEffect } from 'react'
import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import { useInvoiceList } from '../../lists/invoiceList'
import { probeVaultRoot } from '../../vault/presence/probeVaultRoot'
import { useIsFolderRead } from '../../vault/running/folderRead'
import { enqueueCreation } from '../billingQueue'

const EVERY_MS = 20_000

/** Numbers that were given without a connection are verified soon after there is one. */
export function useUnverifiedNumbers() {
  const isFolderRead = useIsFolderRead()
  useEffect(() => {
    if (!isFolderRead) return undefined
    const timer = setInterval(() => {
      verifyNumbers().catch((failure) => console.warn('[invoicing] numbers not verified', failure))
    }, EVERY_MS)
    return () => clearInterval(timer)
  }, [isFolderRead])
}

/** A phone counts its server as granted wherever it is: only an answer tells. */
const isWorkFolderReached = async () =>
  (await isWorkFolderInUse()) && (await probeVaultRoot()).reachable

export async function verifyNumbers() {
  const { invoices = [] } = useInvoiceList.getState()
  const unverified = invoices.filter(({ issueIncomplete }) => issueIncomplete)
  if (unverified.length === 0 || !(await isWorkFolderReached())) return
  const { issueInvoiceCore } = await import('./issueInvoiceCore')
  for (const { id } of unverified) {
    const { outcome } = await enqueueCreation(() => issueInvoiceCore(id, { keepsNumber: true }))
    if (outcome === 'offline') return
  }
}
