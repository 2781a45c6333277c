import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { getPayableStatement, isSubAssignmentPaid } from '../../records/subWork/subPayments'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { nextSubPaperNumber } from '../../storage/numbering/subPaperNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { generateUUID } from '../../utils/uuid'
import { findSubcontractor } from '../assigning/subNumbers'
import { readDelegation } from '../papers/readDelegation'
import { buildDelegatedBillingStatement } from './buildStatement'

/**
 * The statement of a job as it would go out now. What was paid on one stays as it was. Throws what to
 * tell the user where nothing can be owed.
 */
export async function draftStatement(jobId: string, findNumber = nextSubPaperNumber) {
  const { assignment, job } = await readDelegation(jobId)
  const { subBillingStatementId = '' } = assignment
  const stored = await estimateRepo.getSubBillingStatement(subBillingStatementId)
  const issued = getPayableStatement(assignment, stored)
  if (issued && isSubAssignmentPaid(assignment)) {
    return { assignment, statement: issued, isStored: true }
  }
  const { t } = await loadDocumentTexts(resolveDocumentLanguage(useSettings.getState()))
  const base = stored ?? { id: generateUUID() }
  const { senderTax } = findSubcontractor(assignment.subcontractorId) ?? {}
  const pricing = { ...getSubPricing(), t }
  const statement = buildDelegatedBillingStatement(job, assignment, pricing, base, senderTax)
  if (!statement) throw new Error(currentTexts().subAmountRequired)
  const isSamePay =
    issued?.totals?.netTotal === statement.totals?.netTotal &&
    issued?.currency === statement.currency
  // The taxes of who holds it may be known better by now: what went out stays.
  const kept = isSamePay && issued?.totals ? { totals: issued.totals } : {}
  const statementNumber = stored?.statementNumber || (await findNumber('statement'))
  return {
    assignment,
    statement: { ...statement, ...kept, statementNumber },
    isStored: stored !== undefined,
  }
}
