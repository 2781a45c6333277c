import { useEffect } from 'react'
import { queryFsPermissionState } from '../../host/workFolder/baseDirectory'
import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import { useInvoiceList } from '../../lists/invoiceList'
import { useIsFolderRead } from '../../vault/running/folderRead'
import { enqueueCreation } from '../billingQueue'

const EVERY_MS = 60_000

/** Numbers that were given without a connection are verified soon after there is one. */
export function useUnverifiedNumbers() {
  const isFolderRead = useIsFolderRead()
  useEffect(() => {
    if (!isFolderRead) return undefined
    const timer = setInterval(() => {
      verifyNumbers().catch((failure) => {
        clearInterval(timer)
        console.warn('[invoicing] numbers not verified', failure)
      })
    }, EVERY_MS)
    return () => clearInterval(timer)
  }, [isFolderRead])
}

const isWorkFolderReached = async () =>
  (await isWorkFolderInUse()) && (await queryFsPermissionState()) === 'granted'

export async function verifyNumbers() {
  const { invoices = [] } = useInvoiceList.getState()
  const unverified = invoices.filter(({ issueIncomplete }) => issueIncomplete)
  if (unverified.length === 0 || !(await isWorkFolderReached())) return
  const { issueInvoiceCore } = await import('./issueInvoiceCore')
  for (const { id } of unverified) {
    const { outcome } = await enqueueCreation(() => issueInvoiceCore(id, { keepsNumber: true }))
    // Each try leaves a line in the history.
    if (outcome === 'offline') throw new Error('The work folder takes no invoices')
  }
}
