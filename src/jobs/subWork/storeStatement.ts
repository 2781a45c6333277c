import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { numberOrZero } from '../../engine/values'
import {
  getIssuedStatement,
  hasSubBillingLineChanged,
  isSubAssignmentPaid,
} from '../../records/subWork/subPayments'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { countSubPaper } from '../../storage/numbering/subPaperNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { withKeyedLock } from '../../utils/keyedLock'
import { patchFields } from '../../utils/patchFields'
import { storeBilling } from '../storeBilling'
import { logHistory } from '../writeChange'

/** One after the other, also between windows: no number is given out twice, no amount paid that changes. */
export const holdStatements = <Result>(run: () => Promise<Result>) =>
  withKeyedLock('sub statements', run)

/** Keeps the number for a paper that may never go out. Nobody is owed anything by it yet. */
export async function reserveStatement(statement: SubBillingStatement, assignmentId: string) {
  await storeBilling({
    added: { subStatements: [statement] },
    subAssignments: [
      { id: assignmentId, change: (row) => ({ ...row, subBillingStatementId: statement.id }) },
    ],
  })
  countSubPaper('statement', statement.statementNumber ?? '')
}

/** Who was paid stays paid, with what he got. */
const markBilled = (
  row: SubAssignment,
  { id, totals, currency }: SubBillingStatement,
  now: string,
): SubAssignment => ({
  ...patchFields(row, { isStatementOutdated: undefined }),
  subBillingStatementId: id,
  billingGeneratedAt: row.billingGeneratedAt ?? now,
  ...(!isSubAssignmentPaid(row) && {
    paymentStatus: row.paymentStatus === 'Teilbezahlt' ? 'Teilbezahlt' : 'Abrechnung erstellt',
    agreedAmount: totals?.netTotal,
    ...(currency && { currency }),
  }),
})

function isNews(
  statement: SubBillingStatement,
  stored: SubBillingStatement | undefined,
  row: SubAssignment | undefined,
) {
  const [before] = getIssuedStatement(row ?? {}, stored)?.lines ?? []
  const [after] = statement.lines ?? []
  return !before || !after || hasSubBillingLineChanged(before, after)
}

/**
 * Stores a statement as it goes out, with what that means for its delegation: all of it or nothing.
 * `sent` is what a mail adds. Runs within `holdStatements`.
 */
export async function storeIssuedStatement(
  statement: SubBillingStatement,
  sent: Pick<SubBillingStatement, 'emailSentAt' | 'emailSentTo'> = {},
) {
  const { assignmentId = '' } = statement.lines?.[0] ?? {}
  const row = await estimateRepo.getSubAssignment(assignmentId)
  const stored = await estimateRepo.getSubBillingStatement(statement.id)
  const issued = { ...statement, ...sent }
  const now = new Date().toISOString()
  await storeBilling({
    ...(stored
      ? { subStatements: [{ id: issued.id, change: (newest) => ({ ...newest, ...issued }) }] }
      : { added: { subStatements: [issued] } }),
    // The subcontractor keeps his statement also where the job was taken back meanwhile.
    subAssignments: row
      ? [{ id: row.id, change: (newest) => markBilled(newest, issued, now) }]
      : [],
  })
  if (isNews(issued, stored, row)) tellIssued(issued)
}

function tellIssued({ id, ...statement }: SubBillingStatement) {
  const { statementNumber = '', subcontractorSnapshot, totals, currency } = statement
  const gross = numberOrZero(totals?.gross)
  const money = formatMoney(gross, getCurrencyFormat(currency))
  logHistory({ entityType: 'sub_billing' }, id, () => ({
    eventName: 'sub_billing.created',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${currentTexts().auditBillingCreated} ${statementNumber} (${money})`,
    metadata: {
      statementNumber,
      subName: subcontractorSnapshot?.companyName,
      lineCount: 1,
      gross,
    },
  }))
}
