import { previewUpdate } from '../../jobs/partnerFiles/importSubJob'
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

/** What the job costs here, where that changes. */
function comparePrice(
  { totalCHF: before = 0 }: EstimateRecord,
  { totalCHF: after = 0 }: EstimateRecord,
) {
  return after === before ? undefined : { before, after }
}

/** What the newest state of a principal, or the report of a subcontractor, does to the job that is here. */
export function findReportedChanges(file: PartnerFile, { target: stored, assignment }: Affected) {
  const { kind, job, manifest } = file
  if (!stored || !job) return undefined
  const target = withUnsaved(stored)
  if (kind === 'job' && manifest.assignment) {
    const price = comparePrice(target, previewUpdate(file, target))
    return { price, isForOlderOrder: false, losesWork: false, disputed: [] }
  }
  if (kind !== 'completion' && kind !== 'sub_originated') return undefined
  const report = { ...file, job }
  const before = assignment
    ? getEntriesBefore(report, assignment)
    : target.originatedBySub?.exchangedEntries
  const price = comparePrice(target, takeReportedWork(target, report, before))
  const { estimatePayload: own = {} } = target
  const isForOlderOrder = assignment !== undefined && answersOlderOrder(manifest, assignment)
  return {
    price,
    isForOlderOrder,
    /** What the subcontractor was told of since. */
    losesWork: isForOlderOrder && price !== undefined,
    disputed: findDisputedEntries({ own, reported: job.estimatePayload ?? {}, before }),
  }
}

export type ReportedChanges = ReturnType<typeof findReportedChanges>
