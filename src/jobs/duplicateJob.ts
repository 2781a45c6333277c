/*
 * Copies a stored job under a new report number, logs the copy and opens it in the editor.
 * `copyJob` reads the job and picks one of two ways: a report of one's own for a principal is
 * numbered by `issueOwnReportNumber`, anything else by `issueReportNumber` and moved to the usual
 * VAT rate. Both create the copy inside the callback that receives the number.
 */
import { CopyPlus } from 'lucide-react'
import { mayReportFor } from '../records/subWork/openDelegations'
import { isOwnReport } from '../records/subWork/subJobs'
import type { EstimateRecord } from '../records/types/estimate'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'
import { STORED_JOBS } from './changeStoredJob'
import { issueReportNumber } from './issueReportNumber'
import type { JobAction } from './jobActions'
import { getLoggedLabel } from './lifecycle/statusHistory'
import { openRecordInEditor } from './openRecord'
import { issueOwnReportNumber } from './ownReports/issueOwnReportNumber'
import { atVatRate, usualVatRate } from './pricing/atVatRate'
import { getBillingContext } from './pricing/billingContext'
import { saveEntriesOf } from './saveEntriesOf'
import { findPrincipal } from './subWork/principalSeries'
import { type HistoryLine, logHistory } from './writeChange'

const describeCopy = (job: EstimateRecord, copy: EstimateRecord): HistoryLine => ({
  eventCategory: 'lifecycle',
  eventName: 'document.duplicated',
  severity: 'info',
  summary: `${getLoggedLabel(job)} → ${copy.reportNumber}`,
  metadata: { duplicatedFrom: job.id },
})

/** It is new work, taxed as such is by now. */
function copyOther({ id, estimatePayload }: EstimateRecord) {
  // A job without a payload is still numbered, as a `kostenvoranschlag`.
  const { documentType = 'kostenvoranschlag', jobType } = estimatePayload ?? {}
  const context = getBillingContext()
  const adapt = (copy: EstimateRecord) =>
    atVatRate(copy, usualVatRate(context.userSettings), context)
  return issueReportNumber(documentType, jobType, (reportNumber) =>
    estimateRepo.duplicate(id, { reportNumber }, adapt),
  )
}

/** It is a new report for the principal: he has to allow it, and pays it by the terms of today. */
function copyOwnReport({
  id,
  estimatePayload = {},
  subJobOrigin,
  customerSnapshot,
}: EstimateRecord) {
  const principal = findPrincipal(subJobOrigin?.auftraggeberId)
  // Thrown before a number is requested, so a refusal uses none up. If the principal is not found,
  // the check is skipped and the copy goes ahead.
  if (principal && !mayReportFor(principal)) throw new Error(currentTexts().subCreateRapportBlocked)
  const customer = customerSnapshot ?? undefined
  return issueOwnReportNumber({ ...estimatePayload, subJobOrigin }, customer, (fields) =>
    estimateRepo.duplicate(id, fields),
  )
}

async function copyJob(id: string) {
  const job = await estimateRepo.get(id)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  // A report that is marked `originatedBySub` takes the ordinary way in spite of being an own
  // report.
  const copy = await (isOwnReport(job) && !job.originatedBySub
    ? copyOwnReport(job)
    : copyOther(job))
  // The entry belongs to the copy; its metadata points back to the job it came from.
  logHistory(STORED_JOBS, copy.id, () => describeCopy(job, copy))
  return copy
}

export const duplicateJob: JobAction = {
  describe: (_, t) => ({ icon: CopyPlus, label: t.parkDuplicate }),
  async run(id) {
    // The copy is made from the stored record, so open entries must be saved first. If that does
    // not succeed, nothing is copied.
    if (await saveEntriesOf(id)) await openRecordInEditor((await copyJob(id)).id)
  },
}
