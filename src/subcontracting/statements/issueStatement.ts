import { resolveDocumentLanguage } from '../../data/documentLanguage'
import type { SubBillingStatement } from '../../data/records/subBillingStatement'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { storeSettings, useSettings } from '../../data/state/settings'
import { isSubAssignmentPaid } from '../../data/subWork/subPayments'
import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { numberOrZero } from '../../engine/values'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { storeBilling } from '../../jobs/storeBilling'
import { logHistory } from '../../jobs/writeChange'
import { withKeyedLock } from '../../utils/keyedLock'
import { generateUUID } from '../../utils/uuid'
import { buildDelegatedBillingStatement } from './buildStatement'
import { nextStatementNumber } from './statementNumber'

/** One after the other, also between windows, so that no number is given out twice. */
export const holdStatements = <Result>(run: () => Promise<Result>) =>
  withKeyedLock('sub statements', run)

/**
 * The statement of a job as it would go out now. A paid one stays as it was. Throws what to tell the
 * user where there is none.
 */
export async function draftStatement(jobId: string) {
  const t = currentTexts()
  const assignment = await estimateRepo.getSubAssignmentForEstimate(jobId)
  const job = await estimateRepo.get(jobId)
  if (!assignment || !job) throw new Error(t.subAssignmentGone)
  const { subBillingStatementId: id } = assignment
  const stored = id ? await estimateRepo.getSubBillingStatement(id) : undefined
  if (stored && isSubAssignmentPaid(assignment)) {
    return { assignment, stored, statement: stored, isNews: false }
  }
  const settings = useSettings.getState()
  const texts = await loadDocumentTexts(resolveDocumentLanguage(settings))
  const pricing = { ...getSubPricing(), t: texts.t }
  const built = buildDelegatedBillingStatement(job, assignment, pricing, stored)
  if (!built) throw new Error(t.subAmountRequired)
  const { statementNumber } = stored
    ? built
    : nextStatementNumber(settings, await estimateRepo.listSubBillingStatements())
  return { assignment, stored, statement: { ...built, statementNumber }, isNews: true }
}

/**
 * Stores the statement of a job as it goes out, with its number and what that means for the
 * delegation: all of it or nothing. `sent` is what its sending adds.
 */
export const issueStatement = (jobId: string, sent: Partial<SubBillingStatement> = {}) =>
  holdStatements(async () => {
    const { assignment, stored, statement, isNews } = await draftStatement(jobId)
    const issued = { ...statement, ...sent, id: stored?.id ?? generateUUID() }
    if (!isNews && Object.keys(sent).length === 0) return issued
    const billingGeneratedAt = new Date().toISOString()
    await storeBilling({
      ...(stored
        ? { subStatements: [{ id: stored.id, change: (now) => ({ ...now, ...issued }) }] }
        : { added: { subStatements: [issued] } }),
      subAssignments: [
        {
          id: assignment.id,
          change: (row) => ({
            ...row,
            subBillingStatementId: issued.id,
            billingGeneratedAt,
            // Who was paid stays paid, with what he got.
            ...(!isSubAssignmentPaid(row) && {
              paymentStatus: 'Abrechnung erstellt',
              agreedAmount: issued.totals?.netTotal,
            }),
          }),
        },
      ],
    })
    if (!stored) noteNumber(issued)
    return issued
  })

function noteNumber(statement: SubBillingStatement) {
  const { statementNumber = '', subcontractorSnapshot, totals, currency } = statement
  storeSettings((now) => ({
    ...now,
    subBillingNextNumber: nextStatementNumber(now, [statement]).counter,
  }))
  const gross = numberOrZero(totals?.gross)
  logHistory({ entityType: 'sub_billing' }, statement.id, () => ({
    eventName: 'sub_billing.created',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${currentTexts().auditBillingCreated} ${statementNumber} (${formatMoney(gross, getCurrencyFormat(currency))})`,
    metadata: {
      statementNumber,
      subName: subcontractorSnapshot?.companyName,
      lineCount: 1,
      gross,
    },
  }))
}
