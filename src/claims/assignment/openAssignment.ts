/*
 * Leads from a job to its assignment: a signed one opens as a preview, while a missing or unsigned
 * one opens the dialog to sign. From the preview the paper can be signed anew or deleted, as far
 * as its lock allows. Two shared targets, preview and dialog, decide what is on the screen, so one
 * is closed before the other opens. Records are read from the repository on each opening, not
 * taken from what a view still holds.
 */
import { PenLine, Trash2 } from 'lucide-react'
import { assignmentOfferId } from '../../delivery/jobMails/offerClaims'
import { showConfirm } from '../../dialogs/confirm'
import { loadAssignmentPage } from '../../documents/claims/assignmentPdf'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { isAssignmentLocked, isAssignmentSigned } from '../../records/assignments'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import { openSettings } from '../../settings/openSettings'
import { previewTarget } from '../../state/previewTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { showSignedPaper } from '../showSignedPaper'
import { assignmentTarget } from './assignmentTarget'
import { describeFormerInsurer } from './describeFormerInsurer'
import { logDeletedAssignment } from './logAssignment'

/** The customer would give his claim to nobody. */
function tellNoCompany() {
  const t = currentTexts()
  showToast({
    text: `${t.company}: ${t.required}`,
    tone: 'warning',
    action: {
      label: t['settings.nav.betrieb'],
      onClick: () => openSettings('betrieb', 'company', 'company'),
    },
  })
}

/** Nothing in the dialog is stored without the signature of the customer. */
async function letCustomerSign(jobId: string) {
  // Checked first, so nobody fills in a declaration that names no assignee. A name of blanks
  // counts as none.
  if (!useSettings.getState().company?.trim()) return tellNoCompany()
  // Has to come before the job is read, or the dialog would start without the latest entries. If
  // they are not saved, the dialog stays closed.
  if (!(await saveEntriesOf(jobId))) return
  const job = await estimateRepo.get(jobId)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  // Read again even after openAssignment has looked, because saving the entries takes time and
  // signing anew comes here directly.
  const existing = await estimateRepo.readAssignmentOfJob(jobId)
  previewTarget.close()
  assignmentTarget.open({ job, existing })
}

/** The signed paper, or the dialog in which the customer signs it. Throws what to tell the user. */
export async function openAssignment(jobId: string) {
  const existing = await estimateRepo.readAssignmentOfJob(jobId)
  // An existing but unsigned record goes to the dialog too, where it is signed under the number it
  // has.
  if (!existing || !isAssignmentSigned(existing)) return letCustomerSign(jobId)
  const job = await estimateRepo.get(jobId)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  showAssignment(job, existing)
}

export function showAssignment(job: EstimateRecord, assignment: AbtretungRecord) {
  const t = currentTexts()
  const isLocked = isAssignmentLocked(assignment)
  // A former insurer outweighs the lock twice: its notice replaces the one about the lock, and
  // editing is offered again.
  const formerInsurer = describeFormerInsurer(job, assignment, t)
  const remove = { icon: Trash2, label: t.delete, run: () => deleteAssignment(assignment) }
  const edit = { icon: PenLine, label: t.edit, run: () => signAnew(assignment) }
  // An unlocked paper offers delete and edit. A locked one offers neither, or edit alone if it is
  // for a former insurer. This matches saveAssignment, which refuses a locked paper just while its
  // insurer is still that of the job.
  showSignedPaper({
    title: `${t.abtretungserklaerungTitle} ${assignment.assignmentNumber ?? ''}`.trim(),
    notice: formerInsurer ?? (isLocked ? t.abtretungLocked : undefined),
    loadPage: () => loadAssignmentPage(assignment, job),
    jobId: job.id,
    offerId: assignmentOfferId(job.id),
    isOutdated: formerInsurer !== undefined,
    others: [...(isLocked ? [] : [remove]), ...(isLocked && !formerInsurer ? [] : [edit])],
  })
}

/** Whatever is changed on it, the customer has to sign again. */
async function signAnew({ estimateId = '' }: AbtretungRecord) {
  const t = currentTexts()
  const isAgreed = await showConfirm({
    title: t.abtretungserklaerungTitle,
    message: t.abtretungEditWarning,
    confirmLabel: t.abtretungEditConfirm,
    variant: 'warning',
  })
  // Agreeing changes nothing in storage yet: the old signature stands until the new one is saved.
  if (isAgreed) await letCustomerSign(estimateId)
}

/** Its number is never given again. */
export async function deleteAssignment(assignment: AbtretungRecord) {
  const t = currentTexts()
  const message = fillPlaceholders(t.abtretungDeleteConfirm, {
    number: assignment.assignmentNumber ?? '',
  })
  const question = { title: t.delete, message, confirmLabel: t.delete } as const
  if (!(await showConfirm({ ...question, variant: 'danger' }))) return
  // Logged after the deletion, so one that fails leaves no entry and keeps the views open.
  await estimateRepo.deleteAssignment(assignment.id)
  logDeletedAssignment(assignment)
  // Deleting can start from the preview or from the dialog, so both are closed; either would go on
  // showing a record that is gone.
  previewTarget.close()
  assignmentTarget.close()
  showToast({ text: t.abtretungDeleted, tone: 'success' })
}
