/*
 * Gives the open job to a subcontractor and renumbers it in his series. The order is first checked
 * against the job in the editor, then one of two paths follows: an unstored job is saved together
 * with its delegation, while a stored one is saved first and then changed along with the new row.
 * Both paths take the number inside withNextSubNumber and note it as given after the job is
 * stored. The history line about the assignment is written last, so a failed attempt leaves none.
 */
import { computeJobTotals } from '../../jobs/computeJobTotals'
import { getCurrentPricing } from '../../jobs/pricing/currentPricing'
import { getSubCalcInput } from '../../jobs/pricing/subCalcInput'
import { saveCurrentEstimate } from '../../jobs/saveCurrentEstimate'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { storeBilling } from '../../jobs/storeBilling'
import { loadSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { type HistoryLine, logHistory } from '../../jobs/writeChange'
import { pickSubAssignmentWinner } from '../../records/subWork/subAssignments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { type AssignmentOrder, agreeAmount, buildDelegation } from './assignmentOrder'
import {
  findKnownNumber,
  findSubcontractor,
  keepNumber,
  noteGivenNumber,
  withNextSubNumber,
} from './subNumbers'

/**
 * Gives the open job to a subcontractor, under a number of his series. Job and delegation are stored
 * together. False when the job could not be saved, and the user has been told; throws what else
 * speaks against it.
 */
export async function assignSubcontractor(order: AssignmentOrder): Promise<boolean> {
  // Read once, before anything is awaited, so the path is chosen by the job that was open when the
  // user gave the order.
  const { currentEstimateId, currentEstimate } = useOpenJob.getState()
  const sub = findSubcontractor(order.subId)
  if (!sub) throw new Error(currentTexts().subcontractorGone)
  checkOpenJob(order)
  // Whoever does the work stands on the report.
  if (!currentEstimate.techniker?.trim() && sub.contactPerson) {
    // Done after the check, so a refused order leaves the report unchanged. A removal clears the
    // name again if it still equals the contact person in the snapshot.
    changeEstimate((now) => ({ ...now, techniker: sub.contactPerson }))
  }
  // The stored path works on the database record, so entries still in the editor must be saved
  // first. If that fails, nothing is delegated.
  const isDone = currentEstimateId
    ? (await saveEntriesOf(currentEstimateId)) && (await delegateStored(currentEstimateId, order))
    : await delegateNew(order)
  if (isDone) await loadSubAssignments()
  return isDone
}

/** Nothing is saved or numbered for a delegation that would be refused. */
function checkOpenJob(order: AssignmentOrder) {
  const job = useOpenJob.getState()
  const totals = computeJobTotals(job.currentEstimate, getCurrentPricing(job))
  const input = getSubCalcInput(totals, job.currentEstimate)
  // Called for what it throws; the amount is dropped. The one that counts is worked out by
  // buildDelegation from the job as it is stored.
  agreeAmount(job.currentEstimate, input, order, order.paymentModel.currency ?? 'CHF')
}

async function delegateNew(order: AssignmentOrder) {
  // Filled by the assign callback while the job is being saved, and read afterwards for the
  // history.
  let assignment: SubAssignment | undefined
  const id = await saveCurrentEstimate({
    suppressNavigation: true,
    delegation: {
      issueNumber: async (store) => {
        const isNumbered = await withNextSubNumber(order.subId, async (takeNumber, sub) => {
          const reportNumber = await takeNumber()
          // The job is stored while the number is still held, and the number is noted after that.
          // If storing throws, it is never noted as given.
          await store(reportNumber)
          noteGivenNumber(reportNumber, sub)
          return true
        })
        // Throwing here keeps the job from being saved without a number when the subcontractor has
        // vanished since the check.
        if (!isNumbered) throw new Error(currentTexts().subcontractorGone)
      },
      assign: (job) => {
        const sub = findSubcontractor(order.subId) ?? {}
        assignment = buildDelegation(job, sub, order)
        return assignment
      },
    },
  })
  if (!id || !assignment) return false
  tellAssigned(assignment)
  return true
}

/** Of two that assign it at once, also in two windows, the second finds the delegation of the first. */
async function delegateStored(id: string, order: AssignmentOrder) {
  const t = currentTexts()
  const assignment = await withNextSubNumber(order.subId, async (takeNumber, sub) => {
    // Read inside withNextSubNumber, not before it: an answer from outside could be out of date by
    // the time the number is taken. A cancelled delegation does not stand in the way.
    const live = pickSubAssignmentWinner(await estimateRepo.readSubAssignmentsOfJob(id))
    if (live && live.workStatus !== 'Storniert') {
      const name = live.subcontractorSnapshot?.companyName ?? ''
      // The replacement is a function because a string would have patterns such as $& in a company
      // name interpreted.
      throw new Error(t.subAlreadyAssigned.replace('{name}', () => name))
    }
    const job = await estimateRepo.get(id)
    if (!job) throw new Error(t.estimateNotFound)
    // Comes before the number is taken, as it throws when the terms are refused. The other way
    // round, a refusal would cost a number of the series.
    const row = buildDelegation(job, sub, order)
    // A number by which he knows this job already goes before the next of the series, and then
    // takeNumber is not called.
    const knownNumber = await findKnownNumber(job, sub)
    const nextNumber = knownNumber ?? (await takeNumber())
    await storeBilling({
      added: { subAssignments: [row] },
      jobs: [
        {
          id,
          // Applied to the record as it is when the change is written, so edits made after the
          // read above survive.
          change: (now) => ({
            ...withNumber(now, nextNumber),
            subcontractorAssignmentId: row.id,
          }),
          keep: () => undefined,
          // A job that keeps its number, as when it returns to the same subcontractor, gets no
          // line about renumbering.
          event: (before, after) =>
            before.reportNumber === after.reportNumber
              ? undefined
              : describeNumber(before, after, sub),
        },
      ],
    })
    if (knownNumber) keepNumber(knownNumber)
    else noteGivenNumber(nextNumber, sub)
    return row
  })
  // The result is undefined when the subcontractor is no longer there, and nothing has been stored
  // by then.
  if (!assignment) throw new Error(t.subcontractorGone)
  tellAssigned(assignment)
  return true
}

/** The number before stays to be found. An open job may have the new one already. */
export const withNumber = (job: EstimateRecord, reportNumber: string): EstimateRecord =>
  job.reportNumber === reportNumber
    ? job
    : {
        ...job,
        reportNumber,
        ...(job.reportNumber && { previousDocumentNumber: job.reportNumber }),
        estimatePayload: { ...job.estimatePayload, reportNumber },
      }

export const describeNumber = (
  before: EstimateRecord,
  after: EstimateRecord,
  { id, companyName = '', assignedRapportPrefix }: SubcontractorRecord,
): HistoryLine => ({
  eventName: 'document.renumbered_for_sub',
  eventCategory: 'lifecycle',
  severity: 'audit',
  summary: `${before.reportNumber ?? ''} → ${after.reportNumber}: ${companyName}`,
  metadata: {
    oldReportNumber: before.reportNumber,
    newReportNumber: after.reportNumber,
    subId: id,
    subName: companyName,
    subPrefix: assignedRapportPrefix,
  },
})

function tellAssigned(assignment: SubAssignment) {
  const { estimateId, subcontractorId, subcontractorSnapshot, paymentModel } = assignment
  const subName = subcontractorSnapshot?.companyName ?? ''
  logHistory({ entityType: 'sub_assignment' }, assignment.id, () => ({
    eventName: 'sub_assignment.created',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${subName} ${currentTexts().auditAssigned}`,
    metadata: {
      subId: subcontractorId,
      subName,
      estimateId,
      paymentModelType: paymentModel?.type,
      isExternallyBilled: false,
    },
  }))
}
