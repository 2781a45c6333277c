import type { DocumentStatus } from '../../engine/documentTypes'
import { canonicalProfileId } from '../../engine/profiles'
import { mixEntries } from '../../records/jobFiles/exchangedEntries'
import { withoutOwnTerms } from '../../records/jobFiles/ownTerms'
import { computeWorkHash } from '../../records/jobFiles/payloadHash'
import { withPrincipalPrices } from '../../records/jobFiles/principalPrices'
import { statusDatePatch } from '../../records/jobs/jobDates'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { ExchangedEntries } from '../../records/types/partnerWork'
import { todayIso } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import { getPolicyOfJob, STORED_JOBS } from '../changeStoredJob'
import { isOpenEditStatus } from '../documentPolicy'
import { getPinnedRates } from '../saving/pinRates'
import { getLockText } from '../writeChange'
import { type ImportSource, keepBeforeImport } from './incomingUpdate'
import { countTotal } from './partnerPrices'
import type { PartnerJobFile } from './readPartnerFile'
import { workDayOf } from './workWrittenAt'

/** No report of a subcontractor changes what is this business's own: numbers, taxes, customers. */
const UNREPORTED_ENTRIES = [
  'documentType',
  'previousDocumentNumber',
  'auftragsNr',
  'customerId',
  'customerSnapshot',
  'privateCustomer',
  'subJobOrigin',
  'originatedBySub',
  'region',
  'mwstRateUsed',
  'parkCurrencyCode',
  'status',
  'listDisplayDate',
] as const satisfies readonly (keyof JobPayload)[]

/** Another tariff has rates of another kind. */
const hasSameTariff = (a: JobPayload, b: JobPayload) =>
  a.jobType === b.jobType && canonicalProfileId(a.profileId) === canonicalProfileId(b.profileId)

/**
 * A job of this business with the work that its subcontractor reports. What the customer pays for that
 * work stays the business of this workshop, so the total is counted anew. `before` are the entries as
 * both had them last, by which a change of this workshop is told from one of the subcontractor.
 */
export function takeReportedWork(
  job: EstimateRecord,
  { job: { estimatePayload: reported = {}, customerSnapshot: customer }, manifest }: PartnerJobFile,
  before: ExchangedEntries | undefined,
): EstimateRecord {
  const { estimatePayload: own = {} } = job
  const work = withPrincipalPrices(reported, own)
  const estimatePayload = patchFields<JobPayload>(
    { ...work, ...(hasSameTariff(work, own) && getPinnedRates(own)) },
    {
      ...Object.fromEntries(UNREPORTED_ENTRIES.map((name) => [name, own[name]])),
      ...mixEntries({ own, reported, before }),
      repairDate: reported.repairDate || own.repairDate,
      profileId: canonicalProfileId(work.profileId),
      reportNumber: own.reportNumber || job.reportNumber,
      techniker: work.techniker || manifest.sender.contact || undefined,
    },
  )
  return countTotal({
    ...patchFields(job, { technicianShareDerived: undefined }),
    customerSnapshot: job.customerSnapshot ?? (customer && withoutOwnTerms(customer)),
    estimatePayload,
  })
}

/** A job that has gone further than its work doesn't come back from there. */
export const isUnfinished = (status: DocumentStatus | undefined) =>
  !status || isOpenEditStatus(status) || status === 'Akzeptiert'

/** The file that tells of it may be opened days later: the lists show that day, papers the one of the work. */
export function finishJob(
  job: EstimateRecord,
  { manifest, job: { estimatePayload: reported } }: PartnerJobFile,
): EstimateRecord {
  if (!isUnfinished(job.status)) return job
  const { estimatePayload } = job
  // The bill for it names the reported day too, whichever that is.
  const repairDay = reported?.repairDate || workDayOf(manifest)
  const dates = statusDatePatch(estimatePayload, 'Erledigt', todayIso(), repairDay)
  return {
    ...job,
    status: 'Erledigt',
    estimatePayload: { ...estimatePayload, status: 'Erledigt', ...dates },
  }
}

/** A cancelled job, or one that another workshop has now, isn't brought back by a report. */
export function refuseClosedJob(job: EstimateRecord) {
  if (job.status !== 'Storniert' && job.status !== 'Übergeben') return
  throw new Error(getLockText(getPolicyOfJob(job)))
}

/** The old state is to be looked up, whatever the report says of itself. */
export const isOtherWork = (before: EstimateRecord, after: EstimateRecord) =>
  before.totalCHF !== after.totalCHF ||
  computeWorkHash(before.estimatePayload) !== computeWorkHash(after.estimatePayload)

export const keepBeforeReport =
  (source: ImportSource) => (before: EstimateRecord, after: EstimateRecord) =>
    isOtherWork(before, after) ? keepBeforeImport(source) : STORED_JOBS.keep(before, after)
