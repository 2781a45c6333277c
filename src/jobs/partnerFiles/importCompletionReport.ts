import { storablePhotos } from '../../data/jobFiles/packagePhotos'
import type { EstimateRecord } from '../../data/records/estimate'
import type { PhotoRecord } from '../../data/records/photo'
import type { SubAssignment } from '../../data/records/subAssignment'
import { estimateRepo } from '../../data/repository/estimateRepo'
import type { ReportedWork } from '../../data/repository/partnerWork'
import { useMasterLists } from '../../data/state/masterLists'
import { todayIso } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import { changeReportedJob, STORED_JOBS } from '../changeStoredJob'
import { saveEntriesOf } from '../saveEntriesOf'
import { findDelegation, numberOfCompletion } from './findDelegation'
import { keepBeforeImport, markReimportChangedAfterIssue } from './incomingUpdate'
import { type PartnerFile, type PartnerJobFile, requireJob } from './readPartnerFile'
import { refuseArchived } from './refuseArchived'
import { readReportedHistory } from './reportedHistory'
import { finishJob, isOtherWork, refuseClosedJob, takeReportedWork } from './takeReportedWork'

export type CompletionImport = {
  assignmentId: string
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
  (jobId: string, rapportModified: boolean, now: string) =>
  (row: SubAssignment): SubAssignment => ({
    ...patchFields(row, { figuresChangedAt: undefined }),
    completionReportReceivedAt: now,
    completionReportEstimateId: jobId,
    rapportModified,
    ...(row.workStatus !== 'Erledigt' && { workStatus: 'Erledigt', completedAt: now }),
  })

/**
 * Takes the work that a subcontractor reports into the job that he was given, and closes what he was
 * given. Nothing when the user's own entries in the job could not be saved, which he has been told.
 */
export async function importCompletionReport(
  received: PartnerFile,
): Promise<CompletionImport | undefined> {
  const { manifest } = received
  if (!manifest.isCompletionReport) throw new Error('Not a completion report')
  const file = requireJob(received)
  const { assignment, job: found } = findDelegation(manifest, {
    assignments: await estimateRepo.listSubAssignments(),
    jobs: await estimateRepo.list(),
    subcontractors: useMasterLists.getState().subcontractors,
  })
  const { id: jobId, region = '' } = found
  const check = (job: EstimateRecord) => {
    if (job.isArchived) refuseArchived('SUB_RESEND_ARCHIVED', job)
    refuseClosedJob(job)
  }
  check(found)
  if (!(await saveEntriesOf(jobId))) return undefined

  const now = new Date().toISOString()
  const day = todayIso()
  const { rapportModified = false, changeNote, sender } = manifest
  const isFirst = !assignment.completionReportReceivedAt
  const work: ReportedWork = {
    ...(file.photos.length > 0 && {
      photos: replacePhotos(file, {
        jobId,
        sentAt: getPhotosSentAt(file, assignment),
        importedAt: now,
      }),
    }),
    ...(isFirst && { history: readReportedHistory(manifest, { jobId, region, importedAt: now }) }),
    assignment: { id: assignment.id, change: closeDelegation(jobId, rapportModified, now) },
  }
  const change = (job: EstimateRecord): EstimateRecord => ({
    ...finishJob(
      takeReportedWork(
        rapportModified ? markReimportChangedAfterIssue(job) : job,
        file.job,
        sender,
      ),
      day,
    ),
    customerSnapshot: job.customerSnapshot ?? file.job.customerSnapshot,
    subDeviationReceivedAt: now,
    subDeviationSender: sender.company ?? '',
    subDeviationRapportModified: rapportModified,
    ...(rapportModified && changeNote && { subDeviationChangeNote: changeNote }),
  })
  const keep = (before: EstimateRecord, after: EstimateRecord) =>
    isOtherWork(before, after)
      ? keepBeforeImport('completion_import')
      : STORED_JOBS.keep(before, after)
  await changeReportedJob(
    jobId,
    { right: 'always', check, change, keep, event: () => undefined },
    work,
  )
  return {
    assignmentId: assignment.id,
    estimateId: jobId,
    rapportModified,
    changeNote,
    originalReportNumber: numberOfCompletion(manifest),
  }
}
