import { estimateRepo } from '../../data/repository/estimateRepo'
import { resolveFrozenSubAmount } from '../../data/subPayment/subAmount'
import { isSubUpdatePending } from '../../data/subWork/subJobs'
import { isSubAssignmentPaid } from '../../data/subWork/subPayments'
import { isFinancialChange } from '../classifyChange'
import { computeAssignedAmount, getSubPricing } from '../pricing/subAmountOfJob'
import { changeSubAssignment } from '../subWork/changeSubAssignment'
import type { SaveContext } from './saveContext'

/**
 * The subcontractor is owed his part of the new price, and has to hear of it. What was paid stays. The
 * job is safe by now: a failure here never fails its save.
 */
export async function updateDelegation({ written, change }: SaveContext) {
  if (!written?.subcontractorAssignmentId || !isFinancialChange(change)) return
  try {
    const assignment = await estimateRepo.getSubAssignmentForEstimate(written.id)
    if (!assignment || isSubAssignmentPaid(assignment)) return
    const computed = computeAssignedAmount(written, assignment, getSubPricing())
    const agreedAmount = resolveFrozenSubAmount(computed, assignment).amount
    const isNews = Boolean(assignment.jobExportSentAt) && !isSubUpdatePending(assignment)
    if (agreedAmount === assignment.agreedAmount && !isNews) return
    const figuresChangedAt = new Date().toISOString()
    await changeSubAssignment(assignment.id, {
      right: 'always',
      change: (row) =>
        isSubAssignmentPaid(row) ? row : { ...row, agreedAmount, figuresChangedAt },
      event: () => undefined,
      isAutomatic: true,
    })
  } catch (failure) {
    console.warn('[subcontracting] the delegation of a saved job was not updated', failure)
  }
}
