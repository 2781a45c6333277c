/*
 * Looks through the stored jobs for those at another VAT rate than the usual one and hands them,
 * split into open and done, to vatRateTarget. The settings are read at the moment of the call, so
 * a new rate has to be stored before offerNewVatRate runs. Finding changes no job; storeVatRate
 * moves a single one, and its caller decides which.
 */
import { changeStoredJob } from '../../../jobs/changeStoredJob'
import { classifyChange } from '../../../jobs/classifyChange'
import { atVatRate, usualVatRate, vatRateOfJob } from '../../../jobs/pricing/atVatRate'
import { getBillingContext } from '../../../jobs/pricing/billingContext'
import { markChange } from '../../../jobs/saving/markChange'
import { describeEdit } from '../../../jobs/saving/saveEvent'
import { isJobVatExempt } from '../../../records/jobs/jobMoney'
import type { EstimateRecord } from '../../../records/types/estimate'
import type { AppSettings } from '../../../records/types/settings'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { readStoredSettings } from '../../../storage/stores/settings'
import { type JobsOfOtherRate, vatRateTarget } from './vatRateTarget'

const isPutAside = ({ isArchived, status }: EstimateRecord) =>
  isArchived || status === 'Storniert' || status === 'Übergeben'

const isUnbilled = ({ invoiceId, quittungId, externBilledAt }: EstimateRecord) =>
  !invoiceId && !quittungId && !externBilledAt

/** What a principal pays is taxed by its own bill. */
const isOwn = (job: EstimateRecord, { region = 'CH' }: AppSettings) =>
  !job.subJobOrigin && !job.originatedBySub && (job.region ?? 'CH') === region

/**
 * A repair date is enough, whatever the status says.
 */
const isDone = ({ status, estimatePayload }: EstimateRecord) =>
  status === 'Erledigt' || Boolean(estimatePayload?.repairDate)

async function findJobsOfOtherRate(): Promise<JobsOfOtherRate> {
  const settings = readStoredSettings()
  const vatRate = usualVatRate(settings)
  // A job without a rate of its own counts as being at the usual one and is left out. With a usual
  // rate of 8.5, a job at 8.1 is meant, one at 8.5 or with none is not.
  const isMeant = (job: EstimateRecord) =>
    isUnbilled(job) &&
    !isPutAside(job) &&
    isOwn(job, settings) &&
    !isJobVatExempt(job) &&
    (vatRateOfJob(job) ?? vatRate) !== vatRate
  // Only an explicit false skips the search; an unset mwstPflichtig counts as liable for VAT.
  const jobs = settings.mwstPflichtig === false ? [] : await estimateRepo.list()
  const found = jobs.filter(isMeant)
  // Both lists are cut by the same test, so a found job stands in exactly one of them.
  return { vatRate, open: found.filter((job) => !isDone(job)), done: found.filter(isDone) }
}

/** Gives whether there are any. */
export async function offerNewVatRate() {
  const found = await findJobsOfOtherRate()
  const hasJobs = found.open.length + found.done.length > 0
  // Without any jobs the target is left as it was.
  if (hasJobs) vatRateTarget.open(found)
  return hasJobs
}

/** As if the rate had been typed into the job: what others hold of it is marked as changed. */
export const storeVatRate = (id: string, vatRate: number) => {
  const texts = currentTexts()
  // Needed twice with the same texts: for the marks on the changed job and for the event that
  // describes the edit.
  const classify = (before: EstimateRecord, after: EstimateRecord) =>
    classifyChange(before, after, after.estimatePayload ?? {}, { isRepairAction: false }, texts)
  return changeStoredJob(id, {
    right: 'canEdit',
    change(job) {
      // The job as it was must stay at hand, since the marks come from comparing it with the moved
      // one.
      const moved = atVatRate(job, vatRate, getBillingContext())
      return markChange(moved, job, classify(job, moved))
    },
    event: (before, after) => describeEdit(before, after, classify(before, after)),
  })
}
