/*
 * Turns a job's two customer signatures, the assignment of its claim and the approval of its
 * amount, into actions and into signs. An action is offered with or without a signature and
 * changes its label and icon once there is one, while a sign shows only after it was given. Both
 * end in the same two openers, which import their page on demand. The actions leave a failed
 * opening to their caller, the signs catch it and show it as a toast.
 */
import { FileSignature, ShieldCheck, Signature } from 'lucide-react'
import { formatDate } from '../engine/format'
import { useAssignedJobs } from '../jobs/insurance/assignedJobs'
import type { JobAction } from '../jobs/jobActions'
import type { JobSign, MarkSource } from '../jobs/jobMarks'
import type { EstimateRecord } from '../records/types/estimate'
import { showToast } from '../ui/toasts'
import { errorText } from '../utils/errorText'
import { fillPlaceholders } from '../utils/fillPlaceholders'

/** The pages are loaded with the first one. */
const openAssignment = async (id: string) =>
  (await import('./assignment/openAssignment')).openAssignment(id)
const openApproval = async (id: string) =>
  (await import('./approval/openApproval')).openApproval(id)

/** What the customer signs for another workshop's job is for that to ask. */
const isSignedHere = ({ status, estimatePayload }: EstimateRecord) =>
  status !== 'Storniert' &&
  status !== 'Übergeben' &&
  estimatePayload?.documentType !== 'sub_arbeitsrapport'

export const assignClaims: JobAction = {
  describe(job, t) {
    if (!isSignedHere(job)) return undefined
    const icon = FileSignature
    // getState reads the ids once without subscribing, so a later change shows only when describe
    // is called again.
    return useAssignedJobs.getState().assignedJobIds.has(job.id)
      ? { icon, label: t.abtretungserklaerungAnzeigen, tone: 'active' }
      : { icon, label: t.abtretungserklaerungErstellen }
  },
  run: openAssignment,
}

export const approveJob: JobAction = {
  describe(job, t) {
    if (!isSignedHere(job)) return undefined
    return job.customerApprovedAt
      ? { icon: ShieldCheck, label: t.customerApprovalView, tone: 'active' }
      : { icon: Signature, label: t.customerApprovalSign }
  },
  run: openApproval,
}

/** A sign has no place of its own for what goes wrong. */
const fromSign = (open: (id: string) => Promise<unknown>) => (id: string) =>
  void open(id).catch((failure) => showToast({ text: errorText(failure), tone: 'error' }))

const openAssignmentFromSign = fromSign(openAssignment)
const openApprovalFromSign = fromSign(openApproval)

export const assignmentSign: MarkSource<JobSign> = {
  // As a hook it subscribes to the assigned ids, so a change renders the signs anew. The function
  // it returns uses no hook and can be called for one job after the other.
  useDescribe() {
    const { assignedJobIds } = useAssignedJobs()
    return ({ id }, t) =>
      assignedJobIds.has(id)
        ? {
            icon: FileSignature,
            text: t.abtretungserklaerungAnzeigen,
            open: openAssignmentFromSign,
          }
        : undefined
  },
}

export const approvalSign: MarkSource<JobSign> = (job, t) =>
  job.customerApprovedAt
    ? {
        icon: ShieldCheck,
        text: fillPlaceholders(t.customerApprovedTooltip, {
          datum: formatDate(job.customerApprovedAt),
          name: job.customerApprovedBy ?? '',
        }),
        open: openApprovalFromSign,
      }
    : undefined
