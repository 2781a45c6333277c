import { pickExchangedEntries } from '../../records/jobFiles/exchangedEntries'
import { withValidTerms } from '../../records/subPayment/validTerms'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import type { PartyId } from '../../records/types/stamp'
import type { SubAssignment } from '../../records/types/subAssignment'
import { storablePhotos } from '../../storage/jobFiles/packagePhotos'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { ReportedWork } from '../../storage/repository/partnerWork'
import { useMasterLists } from '../../storage/stores/masterLists'
import { parseDayValue } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import { changeReportedJob } from '../changeStoredJob'
import { saveEntriesOf } from '../saveEntriesOf'
import { acceptReportedPay } from '../subWork/acceptReportedPay'
import { refreshAgreedAmount } from '../subWork/refreshAgreedAmount'
import type { StoredChange } from '../writeChange'
import {
  answersSettledOrder,
  type FoundDelegation,
  findDelegation,
  numberOfCompletion,
} from './findDelegation'
import { getClaimedAmount } from './getOfferedAmount'
import { markReimportChangedAfterIssue } from './incomingUpdate'
import { type PartnerFile, type PartnerJobFile, requireJob } from './readPartnerFile'
import { refuseArchived } from './refuseArchived'
import { readReportedHistory } from './reportedHistory'
import {
  finishJob,
  isOtherWork,
  keepBeforeReport,
  refuseClosedJob,
  takeReportedWork,
} from './takeReportedWork'
import { getEntriesBefore, tellChange } from './tellChange'
import { workDoneAt, workWrittenAt } from './workWrittenAt'

export type CompletionImport = {
  assignmentId: string
  subcontractorId: PartyId | undefined
  estimateId: string
  rapportModified: boolean
  changeNote?: string | undefined
  originalReportNumber: string
}

/** When the subcontractor got the photos that he has. Later files bring him none. */
function getPhotosSentAt({ job }: PartnerJobFile, assignment: SubAssignment) {
  const { jobExportSentAt, assignedAt } = assignment
  const times = [job.subJobOrigin?.exportedAt, jobExportSentAt].filter(Boolean).sort()
  return times[0] ?? assignedAt
}

/**
 * The photos of the report in place of those that the subcontractor had. What was added here since
 * stays, and so does everything when some photos are missing in the report.
 */
function replacePhotos(
  file: PartnerJobFile,
  { jobId, sentAt, importedAt }: { jobId: string; sentAt: string | undefined; importedAt: string },
) {
  const reported = storablePhotos(file.photos, jobId, importedAt)
  const hashes = new Set(reported.map(({ contentHash }) => contentHash))
  const isAddedSince = ({ isReported, addedAt = '' }: PhotoRecord) =>
    !isReported && sentAt !== undefined && addedAt > sentAt
  return (stored: readonly PhotoRecord[]): PhotoRecord[] => {
    const others = stored.filter(({ contentHash }) => !hashes.has(contentHash))
    const kept = file.hasAllPhotos ? others.filter(isAddedSince) : others
    const taken = reported.map((photo) => {
      const same = stored.find(({ contentHash }) => contentHash === photo.contentHash)
      const { caption, rotation } = photo
      return same ? patchFields(same, { caption, rotation }) : { ...photo, isReported: true }
    })
    return [...taken, ...kept].map((photo, sortOrder) => ({ ...photo, sortOrder }))
  }
}

const closeDelegation =
  (jobId: string, file: PartnerJobFile, now: string) =>
  (row: SubAssignment, job: EstimateRecord): SubAssignment => {
    const { manifest } = file
    const rapportModified = manifest.rapportModified === true
    const agreed = withValidTerms(row, manifest.assignment, job)
    const accepted = acceptReportedPay(agreed, job, rapportModified)
    const claimed = getClaimedAmount(file) ?? accepted.agreedAmount
    return {
      ...patchFields(accepted, {
        // Prices stay as they are here: he bills by the old ones until he hears of it.
        figuresChangedAt: claimed === accepted.agreedAmount ? undefined : row.figuresChangedAt,
        workWrittenAt: workWrittenAt(manifest),
        exchangedEntries: pickExchangedEntries(file.job.estimatePayload),
      }),
      completionReportReceivedAt: now,
      completionReportEstimateId: jobId,
      rapportModified,
      workStatus: 'Erledigt',
      // His statement names the day that the customer's bill names, also where he corrects it.
      completedAt:
        parseDayValue(job.estimatePayload?.repairDate)?.toISOString() ??
        (row.workStatus === 'Erledigt' ? row.completedAt : workDoneAt(manifest)),
    }
  }

/** What is written beside the job. */
function describeWork(
  file: PartnerJobFile,
  { assignment, job }: FoundDelegation,
  importedAt: string,
): ReportedWork {
  const { id: jobId, region = '' } = job
  const sentAt = getPhotosSentAt(file, assignment)
  return {
    // The new order is neither done with it, nor paid by it.
    ...(!answersSettledOrder(file.manifest, job) && {
      assignment: { id: assignment.id, change: closeDelegation(jobId, file, importedAt) },
    }),
    ...(file.photos.length > 0 && { photos: replacePhotos(file, { jobId, sentAt, importedAt }) }),
    ...(!assignment.completionReportReceivedAt && {
      history: readReportedHistory(file.manifest, { jobId, region, importedAt }),
    }),
  }
}

const takeReport = (file: PartnerJobFile, assignment: SubAssignment, now: string) => {
  const { rapportModified = false, changeNote, sender } = file.manifest
  return (job: EstimateRecord): EstimateRecord => {
    const work = takeReportedWork(job, file, getEntriesBefore(file, assignment))
    // An answer to an older order changes the job too, though nobody there has changed it.
    const isChanged = rapportModified || isOtherWork(job, work)
    const taken = isChanged ? markReimportChangedAfterIssue(work) : work
    return {
      ...(answersSettledOrder(file.manifest, job) ? taken : finishJob(taken, file)),
      subDeviationReceivedAt: now,
      subDeviationSender: sender.company ?? '',
      subDeviationRapportModified: rapportModified,
      ...(rapportModified && changeNote && { subDeviationChangeNote: changeNote }),
    }
  }
}

function refuseJob(job: EstimateRecord) {
  if (job.isArchived) refuseArchived('SUB_RESEND_ARCHIVED', job)
  refuseClosedJob(job)
}

/**
 * Takes the work that a subcontractor reports into the job that he was given, and closes what he was
 * given. Nothing when the user's own entries in the job could not be saved, which he has been told.
 */
export async function importCompletionReport(
  received: PartnerFile,
): Promise<CompletionImport | undefined> {
  if (!received.manifest.isCompletionReport) throw new Error('Not a completion report')
  const found = findDelegation(received.manifest, {
    assignments: await estimateRepo.listSubAssignments(),
    jobs: await estimateRepo.list(),
    subcontractors: useMasterLists.getState().subcontractors,
  })
  const { assignment, job } = found
  refuseJob(job)
  const file = tellChange(requireJob(received), found)
  const { manifest } = file
  if (!(await saveEntriesOf(job.id))) return undefined
  const now = new Date().toISOString()
  const change: StoredChange<EstimateRecord> = {
    right: 'always',
    check: refuseJob,
    change: takeReport(file, assignment, now),
    keep: keepBeforeReport('completion_import'),
    event: () => undefined,
  }
  const { before, after } = await changeReportedJob(job.id, change, describeWork(file, found, now))
  if (answersSettledOrder(manifest, after) && isOtherWork(before, after)) {
    await refreshAgreedAmount(after)
  }
  return {
    assignmentId: assignment.id,
    subcontractorId: assignment.subcontractorId,
    estimateId: job.id,
    rapportModified: manifest.rapportModified === true,
    changeNote: manifest.changeNote,
    originalReportNumber: numberOfCompletion(manifest),
  }
}
