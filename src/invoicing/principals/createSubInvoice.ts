import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { logHistory } from '../../jobs/writeChange'
import type { TextTable } from '../../locales/types'
import type { InvoiceRecord } from '../../records/types/invoice'
import { readJobs } from '../fromJobs/billedJobs'
import { type VatStatus, withVatStatus } from '../fromJobs/chooseVatStatus'
import { createBill } from '../fromJobs/createBill'
import { writeGross } from '../issuing/logIssue'
import { buildSubInvoiceDraft } from './buildSubInvoiceDraft'
import { ensureSubLinesBillable, refuseUnpaid } from './ensureSubLinesBillable'
import { refuseSubJobs } from './refuseSubJobs'

/**
 * One bill for jobs of one principal, whoever their customers are. Gives what was issued, or the draft
 * when the issue did not end well; nothing when the user gave up. Throws why they can't be billed.
 */
export async function createSubBatchInvoice(
  jobIds: readonly string[],
  replacedId?: string,
  status?: VatStatus,
): Promise<InvoiceRecord | undefined> {
  await refuseSubJobs(await readJobs(jobIds))
  if (!(await ensureSubLinesBillable(jobIds))) return undefined
  return createBill({
    jobIds,
    replacedId,
    status,
    async build(replaced, status) {
      // While the user was asked, another window may have billed or changed them.
      const jobs = await readJobs(jobIds)
      await refuseSubJobs(jobs)
      const context = withVatStatus(getSubPricing(), status)
      refuseUnpaid(jobs, context)
      return buildSubInvoiceDraft(jobs, context, replaced)
    },
    logDraft,
  })
}

export const createSubInvoice = (jobId: string, status?: VatStatus) =>
  createSubBatchInvoice([jobId], undefined, status)

function logDraft(draft: InvoiceRecord) {
  const { id, jobIds = [], totals, customerName: auftraggeber } = draft
  const writeFacts = (t: TextTable) => {
    const count = jobIds.length > 1 ? `${jobIds.length} ${t.auditJobs}, ` : ''
    return `${count}${writeGross(draft)} → ${auftraggeber}`
  }
  logHistory(STORED_INVOICES, id, (t) => ({
    eventCategory: 'document',
    eventName: 'invoice.draft_created',
    severity: 'audit',
    summary: `${t.auditSubInvoice} (${t.draftBadge}) ${t.auditCreated} (${writeFacts(t)})`,
    metadata: {
      ...{ jobIds, jobCount: jobIds.length, amount: totals?.gross },
      ...{ isSubInvoice: true, auftraggeber },
    },
  }))
}
