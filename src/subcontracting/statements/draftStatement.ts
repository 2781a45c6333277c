import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { nextPaperNumber } from '../../records/subWork/paperNumbers'
import { getIssuedStatement, isSubAssignmentPaid } from '../../records/subWork/subPayments'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { generateUUID } from '../../utils/uuid'
import { readDelegation } from '../papers/readDelegation'
import { buildDelegatedBillingStatement } from './buildStatement'

async function drawNumber() {
  const stored = await estimateRepo.listSubBillingStatements()
  const used = stored.map(({ statementNumber }) => statementNumber)
  return nextPaperNumber('statement', useSettings.getState(), used)
}

/**
 * The statement of a job as it would go out now. What was paid on one stays as it was. Throws what to
 * tell the user where nothing can be owed.
 */
export async function draftStatement(jobId: string) {
  const { assignment, job } = await readDelegation(jobId)
  const { subBillingStatementId = '' } = assignment
  const stored = await estimateRepo.getSubBillingStatement(subBillingStatementId)
  const issued = getIssuedStatement(assignment, stored)
  if (issued && isSubAssignmentPaid(assignment)) {
    return { assignment, statement: issued, isStored: true }
  }
  const { t } = await loadDocumentTexts(resolveDocumentLanguage(useSettings.getState()))
  const base = stored ?? { id: generateUUID(), statementNumber: await drawNumber() }
  const statement = buildDelegatedBillingStatement(job, assignment, { ...getSubPricing(), t }, base)
  if (!statement) throw new Error(currentTexts().subAmountRequired)
  return { assignment, statement, isStored: stored !== undefined }
}
