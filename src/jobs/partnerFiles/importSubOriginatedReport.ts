/*
 * Takes a report that a subcontractor made by himself into the workshop's stored jobs, as a new
 * job or over one that came earlier. The exported function looks for an earlier report first. If
 * there is one, its stored job is changed in place: refusals come first, then the reported work is
 * laid over it. Otherwise the file's job is turned into a report of this business and stored with
 * its photos and history, under the sender's number or the next one here. That search is repeated
 * once the number is at hand, since two imports can run side by side.
 */
import { isParkingPayload } from '../../engine/documentTypes'
import { canonicalProfileId } from '../../engine/profiles'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { hasOwnEntries, pickExchangedEntries } from '../../records/jobFiles/exchangedEntries'
import { withoutOwnTerms } from '../../records/jobFiles/ownTerms'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { withoutPrincipalPrices } from '../../records/jobFiles/principalPrices'
import { subImportError } from '../../records/jobFiles/subImportError'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { OriginatedBySub } from '../../records/types/partnerWork'
import { storablePhotos } from '../../storage/jobFiles/packagePhotos'
import { withNextReportNumber } from '../../storage/numbering/nextReportNumber'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { patchFields } from '../../utils/patchFields'
import { normalizeName } from '../../utils/textMatching'
import { changeStoredJob } from '../changeStoredJob'
import { countPast } from '../issueReportNumber'
import { acceptVonSubPay } from '../pricing/vonSubAmount'
import { saveEntriesOf } from '../saveEntriesOf'
import { describeSub } from './describeSub'
import { findEarlierReport, numberOfReport } from './findTargets'
import { markReimportChangedAfterIssue } from './incomingUpdate'
import { settleForOwnCustomer } from './partnerPrices'
import { type PartnerFile, type PartnerJobFile, requireJob } from './readPartnerFile'
import { readReportedHistory } from './reportedHistory'
import {
  finishJob,
  isOtherWork,
  keepBeforeReport,
  refuseClosedJob,
  takeReportedWork,
} from './takeReportedWork'
import { workDayOf } from './workWrittenAt'

export type SubReportImport = {
  estimateId: string
  reportNumber: string
  /** An earlier report was brought up to date. */
  overwritten: boolean
  /**
   * An empty string where the file names no company.
   */
  subCompany: string
  subRapportNumber: string
  /**
   * Set only where an earlier report went from one company to another, as when "Dritte AG" takes
   * over a report of "Dellen GmbH".
   */
  previousSubCompany?: string
}

/**
 * Either sign is enough, the enclosed invoice or the status in the file. A file with neither
 * doesn't reopen a finished report: it merely skips finishJob.
 */
const isSentAsFinal = ({ manifest, job }: PartnerJobFile) =>
  manifest.withInvoice === true || job.status === 'Erledigt'

/** Where the number belonged to another subcontractor before. */
function getFormerCompany({ sender }: PartnerManifest, { originatedBySub }: EstimateRecord) {
  // Both names must be known, and they are compared in normalized form, so another spelling that
  // normalizes alike is no change of company. The result is the name as it was stored.
  const [now, before] = [sender.company, originatedBySub?.subCompany]
  return now && before && normalizeName(now) !== normalizeName(before) ? before : undefined
}

/** Whoever was paid keeps his money until the user says otherwise. */
function refuseWhilePaid(manifest: PartnerManifest, job: EstimateRecord) {
  const previousSubCompany = getFormerCompany(manifest, job)
  // The same company may send its report again after it was paid; only a change of company is
  // stopped.
  if (!previousSubCompany || !job.originatedBySub?.paidAt) return
  const { reportNumber } = job
  throw subImportError(
    'SUB_ORIGINATED_SUB_CHANGED_WHILE_PAID',
    `Rapport ${reportNumber} is marked paid to ${previousSubCompany} — clear the paid mark, then re-import`,
    { reportNumber, previousSubCompany, incomingSubCompany: manifest.sender.company },
  )
}

/**
 * Without a notice in the file nothing is spread into the job, so a notice from an earlier import
 * stays.
 */
const getNotice = ({ customerNotifiedAt, customerNotifiedTo }: PartnerManifest) =>
  customerNotifiedAt ? { customerNotifiedAt, customerNotifiedTo } : {}

/** The author of a report whose new state was taken into the job. */
function describeAgain(
  { manifest, job: { estimatePayload: reported = {} } }: PartnerJobFile,
  { estimatePayload: own = {}, originatedBySub: known = {} }: EstimateRecord,
  importedAt: string,
) {
  // These come from the job after the reported work was taken in, so hasOwnEntries below finds
  // only what still differs from the report.
  const { figuresChangedAt, correctionSentAt } = known
  return patchFields<OriginatedBySub>(describeSub(manifest, importedAt, known), {
    exchangedEntries: pickExchangedEntries(reported),
    // Of what was corrected here and stays he still has to hear.
    ...(hasOwnEntries({ own, reported }) && { figuresChangedAt, correctionSentAt }),
  })
}

async function overwriteReport(
  id: string,
  file: PartnerJobFile,
): Promise<SubReportImport | undefined> {
  const { manifest } = file
  // One moment serves for both the origin's import time and updatedAt. If they differed, the job
  // would look as if it had been changed here after the import.
  const importedAt = new Date().toISOString()
  // What is typed in an open editor has to reach the stored job first, or the import would work on
  // an outdated state. If that fails, nothing has been changed yet.
  if (!(await saveEntriesOf(id))) return undefined
  const overwrite = (job: EstimateRecord) => {
    const own = patchFields(job, { currencyOverride: undefined })
    // The entries exchanged last time are the base for telling the workshop's own changes from the
    // subcontractor's. They must be read from the stored job, because describeAgain replaces them
    // with those of this file.
    const work = takeReportedWork(own, file, job.originatedBySub?.exchangedEntries)
    return isSentAsFinal(file) ? finishJob(work, file) : work
  }
  const { before, after } = await changeStoredJob(id, {
    right: 'always',
    // Both refusals throw, which ends the import without the new state. A closed job is reported
    // as closed even if it is also marked paid to another company.
    check(job) {
      refuseClosedJob(job)
      refuseWhilePaid(manifest, job)
    },
    change(job) {
      const work = overwrite(job)
      // The order counts: the notice and the new origin are laid over the work, and
      // acceptVonSubPay comes last so that it sees the finished record. The mark for a change
      // after issue is set only if the work differs, so sending the same file twice doesn't set
      // it.
      return acceptVonSubPay({
        ...(isOtherWork(job, work) ? markReimportChangedAfterIssue(work) : work),
        ...getNotice(manifest),
        originatedBySub: describeAgain(file, work, importedAt),
        // By it a later change of this workshop is told from the report.
        updatedAt: importedAt,
      })
    },
    keep: keepBeforeReport('sub_originated_reimport'),
    event: () => undefined,
    preserveUpdatedAt: true,
  })
  // Has to look at the job as it was before, since the changed one already carries the origin
  // described from this file.
  const previousSubCompany = getFormerCompany(manifest, before)
  return {
    ...tell(after, manifest),
    overwritten: true,
    ...(previousSubCompany && { previousSubCompany }),
  }
}

const tell = ({ id, reportNumber = '' }: EstimateRecord, manifest: PartnerManifest) => ({
  estimateId: id,
  reportNumber,
  subCompany: manifest.sender.company ?? '',
  subRapportNumber: numberOfReport(manifest),
})

/**
 * Decided by the payload and not by a job type the file claims. The number range and the stored
 * payload both use it and so can't disagree.
 */
const jobTypeOf = ({ estimatePayload }: EstimateRecord) =>
  isParkingPayload(estimatePayload) ? 'PARKSCHADEN' : 'HAGEL'

/** A report of this business, which bills the customer for the work of another one. */
function becomeOwnReport(file: PartnerJobFile, reportNumber: string, importedAt: string) {
  const { manifest, job } = file
  const { estimatePayload = {}, customerSnapshot } = job
  // The region is that of this workshop's settings, whatever the file says; the park currency
  // follows from it.
  const { region = 'CH' } = useSettings.getState()
  const isWorkDone = isSentAsFinal(file)
  // No other status of the file gets in: a new report is either done or in progress.
  const status = isWorkDone ? 'Erledigt' : 'In Arbeit'
  const customer = customerSnapshot && withoutOwnTerms(customerSnapshot)
  // The principal's prices are removed before the fields are set. A repair date in the file wins;
  // without one, finished work gets the day on which the file was written, and unfinished work
  // none.
  const payload = patchFields<JobPayload>(withoutPrincipalPrices(estimatePayload), {
    profileId: canonicalProfileId(estimatePayload.profileId),
    documentType: 'arbeitsrapport',
    jobType: jobTypeOf(job),
    reportNumber,
    status,
    repairDate: estimatePayload.repairDate || (isWorkDone ? workDayOf(manifest) : undefined),
    customerId: undefined,
    customerSnapshot: customer,
    techniker: estimatePayload.techniker || manifest.sender.contact || undefined,
    parkCurrencyCode: getDefaultCurrencyCode(region),
    subJobOrigin: undefined,
  })
  // Number, status and customer go into the record as well as its payload and have to be the same
  // in both. Prices are settled last, on the complete record.
  return settleForOwnCustomer(
    patchFields<EstimateRecord>(job, {
      ...(job.documentType && { documentType: 'arbeitsrapport' }),
      reportNumber,
      status,
      region,
      createdAt: importedAt,
      updatedAt: importedAt,
      customerSnapshot: customer,
      customerNotifiedAt: manifest.customerNotifiedAt,
      customerNotifiedTo: manifest.customerNotifiedTo,
      currencyOverride: undefined,
      subJobOrigin: undefined,
      originatedBySub: {
        ...describeSub(manifest, importedAt),
        subRapportNumber: numberOfReport(manifest),
        exchangedEntries: pickExchangedEntries(estimatePayload),
        ...(manifest.delegationId && { delegationId: manifest.delegationId }),
      },
      estimatePayload: payload,
    }),
  )
}

/** The subcontractor's own number, so that both speak of the same one. */
async function chooseNumber(wanted: string) {
  const numbered = await estimateRepo.listJobsNumbered(wanted)
  // Archived jobs don't hold their number, so it can be given out again.
  const taken = new Set(
    numbered.flatMap(({ isArchived, reportNumber }) => (isArchived ? [] : reportNumber)),
  )
  let number = wanted
  // Counts up from 2 to the first free number: with SUB-1 and SUB-1-2 taken, SUB-1 becomes
  // SUB-1-3.
  for (let suffix = 2; taken.has(number); suffix += 1) number = `${wanted}-${suffix}`
  return number
}

async function addReport(file: PartnerJobFile, reportNumber: string): Promise<SubReportImport> {
  const { manifest, photos } = file
  const importedAt = new Date().toISOString()
  const job = becomeOwnReport(file, reportNumber, importedAt)
  const { id: jobId, region = '' } = job
  const history = readReportedHistory(manifest, { jobId, region, importedAt })
  const rows = storablePhotos(photos, jobId, importedAt)
  const options = { history, preserveUpdatedAt: true }
  // Job, photos and history are handed over in one call, so that an import that breaks off leaves
  // none of them without the others.
  return {
    ...tell(await estimateRepo.addWithPhotos(job, rows, options), manifest),
    overwritten: false,
  }
}

/**
 * Takes over a report that a subcontractor has made by himself. Nothing when the user's own entries in
 * an earlier one could not be saved, which he has been told.
 */
export async function importSubOriginatedReport(
  received: PartnerFile,
): Promise<SubReportImport | undefined> {
  const { manifest } = received
  if (!manifest.isSubOriginated) throw new Error('Not a sub-originated rapport')
  const file = requireJob(received)
  const target = findEarlierReport(file, await estimateRepo.list())
  if (target) return overwriteReport(target.id, file)
  const jobType = jobTypeOf(file.job)
  return withNextReportNumber('arbeitsrapport', jobType, useSettings.getState, async (next) => {
    // Another window may have been quicker.
    const twin = findEarlierReport(file, await estimateRepo.listNewJobs())
    // Nothing is written here, as the other import has just stored the same report. The caller
    // still gets its id and hears that it was there already.
    if (twin) return { ...tell(twin, manifest), overwritten: true }
    const wanted = numberOfReport(manifest)
    // The sender's number uses up none of the workshop's own, so the counter isn't moved on this
    // path.
    if (wanted) return addReport(file, await chooseNumber(wanted))
    const added = await addReport(file, next.reportNumber)
    // Counted only after the report was stored; a failed import leaves the number for the next
    // one.
    countPast(next, 'arbeitsrapport', jobType)
    return added
  })
}
