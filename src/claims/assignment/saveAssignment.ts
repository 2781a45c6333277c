import { loadTextsOfJob } from '../../documents/loadDocumentTexts'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { updateInsurerBill } from '../../jobs/insurance/billedInsurer'
import { isForInsurerOfJob } from '../../jobs/insurance/caseInsurer'
import { isAssignmentLocked } from '../../records/assignments'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import { withNextAssignmentNumber } from '../../storage/numbering/assignmentNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { generateUUID } from '../../utils/uuid'
import type { AssignmentForm } from './assignmentForm'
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
        const isForJob = isForInsurerOfJob(job, newest.insuranceCompany)
        if (isAssignmentLocked(newest) && isForJob) throw new Error(t.abtretungLocked)
        return newest.signedAt === existing.signedAt ? { ...newest, ...content } : undefined
      })
    : await withNextAssignmentNumber((assignmentNumber) =>
        estimateRepo.addAssignment({ ...content, id: generateUUID(), assignmentNumber }),
      )
  if (!stored) return undefined
  const backfilled = isForInsurerOfJob(job, content.insuranceCompany)
    ? await completeNumbers(job, content)
    : undefined
  // Its mail tries it again.
  await updateInsurerBill(job.id).catch((failure) =>
    console.warn('[claims] the bill did not get the numbers', failure),
  )
  logAssignment(stored, { isNew: !existing, backfilled })
  return stored
}

const claimNumberOf = ({ estimatePayload }: EstimateRecord) =>
  estimatePayload?.vehicle?.schadenNr?.trim()

/**
 * The job learns the claim number that was typed here, where it had none, and a corrected policy number.
 * Gives the claim number that it had not.
 */
async function completeNumbers(job: EstimateRecord, { claimNumber, policyNumber }: AssignmentForm) {
  const isClaimNew = claimNumber !== '' && !claimNumberOf(job)
  const { policyNumber: known } = job.estimatePayload?.vehicle ?? {}
  // One that the job lacks counts on the paper alone, and no longer once the job has another insurer.
  const isPolicyNew = Boolean(known && policyNumber) && policyNumber !== known
  if (!isClaimNew && !isPolicyNew) return undefined
  try {
    await changeStoredJob(job.id, {
      right: 'always',
      change: (newest) => {
        const { estimatePayload: entries = {} } = newest
        const numbers = {
          ...(!claimNumberOf(newest) && isClaimNew && { schadenNr: claimNumber }),
          ...(isPolicyNew && { policyNumber }),
        }
        return {
          ...newest,
          estimatePayload: { ...entries, vehicle: { ...entries.vehicle, ...numbers } },
        }
      },
      event: () => undefined,
    })
    return isClaimNew ? claimNumber : undefined
  } catch (failure) {
    console.warn('[claims] the job did not get its claim number', failure)
    return undefined
  }
}
