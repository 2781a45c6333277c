import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { takeReportedWork } from '../../jobs/partnerFiles/takeReportedWork'
import { answersOlderOrder } from '../../jobs/partnerFiles/tellChange'
import { findDisputedEntries } from '../../records/jobFiles/exchangedEntries'
import type { Affected } from './findAffected'

/** What the report of a subcontractor does to the job that is here. */
export function findReportedChanges(file: PartnerFile, { target, assignment }: Affected) {
  const { kind, job, manifest } = file
  if (!target || !job || (kind !== 'completion' && kind !== 'sub_originated')) return undefined
  const { exchangedEntries: before } = assignment ?? target.originatedBySub ?? {}
  const { totalCHF: priceAfter = 0 } = takeReportedWork(target, { ...file, job }, before)
  const { totalCHF: priceBefore = 0, estimatePayload: own = {} } = target
  return {
    ...(priceAfter !== priceBefore && { price: { before: priceBefore, after: priceAfter } }),
    isForOlderOrder: assignment !== undefined && answersOlderOrder(manifest, assignment),
    disputed: findDisputedEntries({ own, reported: job.estimatePayload ?? {}, before }),
  }
}

export type ReportedChanges = ReturnType<typeof findReportedChanges>
