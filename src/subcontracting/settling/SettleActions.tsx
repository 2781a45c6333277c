/*
 * Offers the steps that settle an assignment, with a line above them on the statement and the
 * payment. Which buttons appear follows from the assignment alone: unfinished work can be
 * completed, finished work can be billed, paid or taken back. The clicks go through one shared
 * action, which holds the busy state and the problem shown below the buttons. The changes
 * themselves are made in changeProgress and the documents in statementFiles.
 */
import { CircleCheck, Download, Eye, RotateCcw } from 'lucide-react'
import type { SubAssignment } from '../../data/records/subAssignment'
import { isSubAssignmentPaid } from '../../data/subWork/subPayments'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatMoney } from '../../engine/format'
import { numberOrZero } from '../../engine/values'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { joinSearchDetails } from '../../utils/joinTexts'
import { useAction } from '../panel/useAction'
import { downloadStatement, previewStatement } from '../statements/statementFiles'
import { changeWorkStatus, markAsPaid, stepBack } from './changeProgress'

type Props = { assignment: SubAssignment }

/** From the finished work to the payment, one step after the other. */
export function SettleActions({ assignment }: Props) {
  const { t } = useI18n()
  // One state for the whole row: while one step runs, the other buttons are busy too, so a payment
  // can't be started from here during a download.
  const { isBusy, problem, run } = useAction()
  const { estimateId: jobId = '', subBillingStatementId } = assignment
  const isPaid = isSubAssignmentPaid(assignment)
  // A paid assignment counts as done whatever its work status says. So 'In Arbeit' with a payment
  // offers the documents and the way back, but neither completing nor paying.
  const isDone = isPaid || assignment.workStatus === 'Erledigt'
  return (
    <>
      <StatementLine assignment={assignment} />
      <div className="flex flex-wrap gap-2">
        {!isDone && (
          <Button
            icon={CircleCheck}
            busy={isBusy}
            onClick={() => void run(() => changeWorkStatus(assignment, 'Erledigt'))}
          >
            {t.markCompleted}
          </Button>
        )}
        {isDone && (
          <>
            <Button
              icon={Eye}
              busy={isBusy}
              onClick={() => void run(() => previewStatement(jobId))}
            >
              {t.subBillingDocument}
            </Button>
            <Button
              icon={Download}
              busy={isBusy}
              onClick={() => void run(() => downloadStatement(jobId))}
            >
              {subBillingStatementId ? t.subDownloadBilling : t.generateSubBilling}
            </Button>
          </>
        )}
        {isDone && !isPaid && (
          <Button
            icon={CircleCheck}
            busy={isBusy}
            onClick={() => void run(() => markAsPaid(assignment))}
          >
            {t.subMarkPaid}
          </Button>
        )}
        {isDone && (
          <Button
            variant="ghost"
            icon={RotateCcw}
            busy={isBusy}
            onClick={() => void run(() => stepBack(assignment))}
          >
            {t.zuruecksetzen}
          </Button>
        )}
      </div>
      {problem && <Notice tone="error">{problem}</Notice>}
    </>
  )
}

/** What the subcontractor holds may differ from what the job has become since. */
function StatementLine({ assignment }: Props) {
  const { t } = useI18n()
  const { subBillingStatementId = '', paidAt } = assignment
  // Looks up the statement that was stored, not a fresh calculation, so the amount is the one last
  // issued.
  const statement = useSubAssignments(({ statements }) => statements.get(subBillingStatementId))
  // Either of the two is enough. An assignment can be paid without a statement ever having been
  // issued, as paying does not store one; then the line holds just the payment date.
  if (!statement && !paidAt) return null
  const { statementNumber, totals, currency } = statement ?? {}
  // The order here is the order on the screen: document and number, net amount, date of payment.
  // What is missing turns into undefined below and takes no place in the line.
  const facts = [
    statement && `${t.subBillingDocument} ${statementNumber ?? ''}`,
    statement && formatMoney(numberOrZero(totals?.netTotal), getCurrencyFormat(currency)),
    paidAt && `${t.subPaidOn} ${formatDate(paidAt)}`,
  ]
  return (
    <p className="text-ink-soft">{joinSearchDetails(facts.map((fact) => fact || undefined))}</p>
  )
}
