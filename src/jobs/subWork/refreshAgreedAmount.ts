import { isSubUpdatePending } from '../../records/subWork/subJobs'
import { isPaymentBegun, isStatementPayable } from '../../records/subWork/subPayments'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { computeOwedWork } from '../pricing/owedSubWork'
import { getSubPricing } from '../pricing/subAmountOfJob'
import { changeSubAssignment } from './changeSubAssignment'

/**
 * The subcontractor is owed his part of the price that the job got here, of which he has not heard yet.
 * What was paid stays, and so does a statement that he holds.
 */
export async function refreshAgreedAmount(job: EstimateRecord) {
  const assignment = await estimateRepo.getSubAssignmentForEstimate(job.id)
  if (!assignment || isPaymentBegun(assignment)) return
  const owed = computeOwedWork(job, assignment, getSubPricing())
  const { amount: agreedAmount } = owed
  // A statement that he holds is paid in its own currency.
  const currency = isStatementPayable(assignment) ? assignment.currency : owed.currency
  const isToBeTold = Boolean(assignment.jobExportSentAt) && !isSubUpdatePending(assignment)
  if (agreedAmount === undefined) return
  const isSame = agreedAmount === assignment.agreedAmount && currency === assignment.currency
  if (isSame && !isToBeTold) return
  const figuresChangedAt = new Date().toISOString()
  await changeSubAssignment(assignment.id, {
    right: 'always',
    change: (row) =>
      isPaymentBegun(row)
        ? row
        : {
            ...row,
            agreedAmount,
            ...(currency && { currency }),
            figuresChangedAt,
          },
    event: () => undefined,
    isAutomatic: true,
  })
}
