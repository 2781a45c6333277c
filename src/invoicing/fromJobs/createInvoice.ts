/*
 * Bills jobs as they are stored. Jobs of a principal go to createSubBatchInvoice; for others
 * createBill asks the user, stores and issues, and calls back `build` for the draft and `logDraft`
 * when no number was given. `build` may run more than once, as createBill can also need it to find
 * the price a customer was told, so it must not store anything.
 */
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { logHistory } from '../../jobs/writeChange'
import type { TextTable } from '../../locales/types'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import type { InvoiceRecord } from '../../records/types/invoice'
import { writeGross } from '../issuing/logIssue'
import { createSubBatchInvoice } from '../principals/createSubInvoice'
import { addRental } from '../rentals/addRental'
import { findRentalOfInvoice } from '../rentals/findRentalToBill'
import { tellSkippedRentals } from '../rentals/tellSkippedRentals'
import { readJobs } from './billedJobs'
import { buildInvoiceDraft } from './buildInvoiceDraft'
import { withVatStatus } from './chooseVatStatus'
import { createBill } from './createBill'
import { refuseJobs } from './refuseJobs'

/**
 * One invoice for jobs of one customer, or of one principal. Gives what was issued, or the draft when
 * the issue did not end well; nothing when the user gave up. Throws why the jobs can't be billed.
 */
export async function createInvoiceFromJobs(
  jobIds: readonly string[],
  replacedId?: string,
): Promise<InvoiceRecord | undefined> {
  // One such job is enough, so a mixed selection takes this way too.
  if ((await readJobs(jobIds)).some(isAuftraggeberBilledJob)) {
    return createSubBatchInvoice(jobIds, replacedId)
  }
  let rentals: Awaited<ReturnType<typeof findRentalOfInvoice>> | undefined
  const invoice = await createBill({
    jobIds,
    replacedId,
    async build(replaced, status) {
      // Read again, because the jobs may have changed while the user was answering questions or
      // another creation was in the queue.
      const jobs = await readJobs(jobIds)
      await refuseJobs(jobs)
      const context = withVatStatus(getBillingContext(), status)
      const draft = buildInvoiceDraft(jobs, context, replaced)
      // Kept outside of `build` for the message at the end. A later run overwrites it, so it fits
      // the draft that was stored.
      rentals = await findRentalOfInvoice(jobs, draft, replaced)
      const { region } = context.userSettings
      return rentals.rental ? addRental(draft, rentals.rental, region) : draft
    },
    logDraft,
  })
  // Where the user chose to issue a draft that was there already, `build` never ran and there are
  // no rentals to tell about.
  if (invoice && rentals) tellSkippedRentals(rentals)
  return invoice
}

function logDraft(draft: InvoiceRecord) {
  const { id, jobIds = [], totals, customerName } = draft
  const writeFacts = (t: TextTable) =>
    `${jobIds.length} ${jobIds.length === 1 ? t.auditJob : t.auditJobs}, ${writeGross(draft)}`
  logHistory(STORED_INVOICES, id, (t) => ({
    eventCategory: 'document',
    eventName: 'invoice.draft_created',
    severity: 'audit',
    summary: `${t.draftBadge} ${t.auditCreated} (${writeFacts(t)})`,
    metadata: {
      jobIds,
      jobCount: jobIds.length,
      amount: totals?.gross,
      netTotal: totals?.netTotal,
      vatAmount: totals?.vatAmount,
      vatRate: totals?.vatRate,
      customerName,
    },
  }))
}
