import { loadTextsOfJob } from '../../documents/loadDocumentTexts'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { isAssignmentLocked } from '../../records/assignments'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import { withNextAssignmentNumber } from '../../storage/numbering/assignmentNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { generateUUID } from '../../utils/uuid'
import { buildAssignment, type SignedAssignment } from './buildAssignment'
import { logAssignment } from './logAssignment'

/**
 * Nothing when another window or device had it signed meanwhile: then that one stands. Throws what to
 * tell the user; then nothing is stored either.
 */
export async function saveAssignment(
  signed: SignedAssignment,
  existing: AbtretungRecord | undefined,
): Promise<AbtretungRecord | undefined> {
  const { id: jobId } = signed.job
  const t = currentTexts()
  const job = await estimateRepo.get(jobId)
  if (!job) throw new Error(t.estimateNotFound)
  const texts = await loadTextsOfJob(job)
  const content = buildAssignment(signed, useSettings.getState(), texts.t)
  const stored = existing
    ? await estimateRepo.changeAssignment(existing.id, (newest) => {
        if (isAssignmentLocked(newest)) throw new Error(t.abtretungLocked)
        return newest.signedAt === existing.signedAt ? { ...newest, ...content } : undefined
      })
    : await withNextAssignmentNumber((assignmentNumber) =>
        estimateRepo.addAssignment({ ...content, id: generateUUID(), assignmentNumber }),
      )
  if (!stored) return undefined
  const backfilled = await completeClaimNumber(job, content.claimNumber)
  logAssignment(stored, { isNew: !existing, backfilled })
  return stored
}

const claimNumberOf = ({ estimatePayload }: EstimateRecord) =>
  estimatePayload?.vehicle?.schadenNr?.trim()

/** The job learns the number that was typed here. One that it has already is never replaced. */
async function completeClaimNumber(job: EstimateRecord, schadenNr: string) {
  if (!schadenNr || claimNumberOf(job)) return undefined
  try {
    await changeStoredJob(job.id, {
      right: 'always',
      change: (newest) => {
        if (claimNumberOf(newest)) return newest
        const { estimatePayload: entries = {} } = newest
        return {
          ...newest,
          estimatePayload: { ...entries, vehicle: { ...entries.vehicle, schadenNr } },
        }
      },
      event: () => undefined,
    })
    return schadenNr
  } catch (failure) {
    console.warn('[claims] the job did not get its claim number', failure)
    return undefined
  }
}
