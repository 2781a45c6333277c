import { countTotal } from '../../jobs/partnerFiles/partnerPrices'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { takeReportedWork } from '../../jobs/partnerFiles/takeReportedWork'
import { answersOlderOrder, getEntriesBefore } from '../../jobs/partnerFiles/tellChange'
import { findDisputedEntries } from '../../records/jobFiles/exchangedEntries'
import type { EstimateRecord } from '../../records/types/estimate'
import { findUnsavedJob } from '../../state/openJob'
import type { Affected } from './findAffected'

/** With what is typed in it by now: that is saved before a report changes the job. */
function withUnsaved(job: EstimateRecord) {
  const { currentEstimate: estimatePayload } = findUnsavedJob(job.id) ?? {}
  return estimatePayload ? countTotal({ ...job, estimatePayload }) : job
}

/** What the report of a subcontractor does to the job that is here. */
export function findReportedChanges(file: PartnerFile, { target: stored, assignment }: Affected) {
  const { kind, job, manifest } = file
  if (!stored || !job || (kind !== 'completion' && kind !== 'sub_originated')) return undefined
  const target = withUnsaved(stored)
  const report = { ...file, job }
  const before = assignment
    ? getEntriesBefore(report, assignment)
    : target.originatedBySub?.exchangedEntries
  const { totalCHF: priceAfter = 0 } = takeReportedWork(target, report, before)
  const { totalCHF: priceBefore = 0, estimatePayload: own = {} } = target
  const isForOlderOrder = assignment !== undefined && answersOlderOrder(manifest, assignment)
  const isOtherPrice = priceAfter !== priceBefore
  return {
    ...(isOtherPrice && { price: { before: priceBefore, after: priceAfter } }),
    isForOlderOrder,
    /** What the subcontractor was told of since. */
    losesWork: isForOlderOrder && isOtherPrice,
    disputed: findDisputedEntries({ own, reported: job.estimatePayload ?? {}, before }),
  }
}

export type ReportedChanges = ReturnType<typeof findReportedChanges>
