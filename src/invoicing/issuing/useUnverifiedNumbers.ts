import { useEffect } from 'react'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import { enqueueCreation } from '../billingQueue'

/** Numbers that were given without a connection are verified by the next start that has one. */
export function useUnverifiedNumbers() {
  useEffect(() => {
    completeIssues().catch((failure) => console.warn('[invoicing] numbers not verified', failure))
  }, [])
}

async function completeIssues() {
  if (!(await isWorkFolderInUse())) return
  const { issueInvoiceCore } = await import('./issueInvoiceCore')
  for (const { id, issueIncomplete } of await estimateRepo.listInvoices()) {
    if (issueIncomplete) await enqueueCreation(() => issueInvoiceCore(id, { keepsNumber: true }))
  }
}
