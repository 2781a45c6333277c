/*
 * Shows one delegated job in a dialog and offers what can be done with it. The job id comes from
 * subAssignmentTarget, useDelegatedJob turns it into one delegated object, and the parts below
 * receive that object and don't load anything for themselves. Delegation works out the owed amount
 * once and passes it on, so the heading and the statement notice compare the same figure. The
 * parts that start actions each use their own useAction, so a problem appears beside the button
 * that caused it.
 */
import { RotateCcw } from 'lucide-react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { stepBack } from '../../jobs/subWork/changeProgress'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { useI18n } from '../../locales/LocaleProvider'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { listFeeParts } from '../../records/subPayment/feeParts'
import { isParkJob } from '../../records/subPayment/paymentModel'
import { isSubUpdatePending } from '../../records/subWork/subJobs'
import {
  getPaidAmount,
  isPaymentBegun,
  isSubAssignmentPaid,
} from '../../records/subWork/subPayments'
import { SUB_WORK_STEPS, subWorkStepRank } from '../../records/subWork/subWorkSteps'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { StepIndicator } from '../../ui/StepIndicator'
import { useAction } from '../../ui/useAction'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { removeAssignment } from '../assigning/removeAssignment'
import { PaidDifference } from '../PaidDifference'
import { GrossLine, TermsLine } from '../PayLines'
import { getOwedAmount } from '../panel/owedAmount'
import { SharedAmount } from '../panel/SharedAmount'
import { sendOrder } from '../sending/sendOrder'
import { getPayTotals } from '../statements/payTotals'
import { downloadStatement, sendStatement } from '../statements/statementFiles'
import { DocumentRows } from './DocumentRows'
import { NextStep } from './NextStep'
import { PartnerFacts } from './PartnerFacts'
import { subAssignmentTarget } from './subAssignmentTarget'
import { type DelegatedJob, useDelegatedJob } from './useDelegatedJob'

/** Follows a job at its subcontractor, from the order to the payment. */
export function SubAssignmentModal() {
  // The target may be unset while the component renders. The id then falls back to an empty text,
  // because the hook below has to be called in any case.
  const { jobId = '' } = subAssignmentTarget.use() ?? {}
  const { t } = useI18n()
  const delegated = useDelegatedJob(jobId)
  const company = delegated?.assignment.subcontractorSnapshot?.companyName
  // Without a delegation the dialog still opens, with a general title, a short text and no footer
  // actions.
  return (
    <Dialog
      title={company ?? t.subModalTitle}
      onClose={subAssignmentTarget.close}
      closeOnBackdrop
      footer={delegated && <QuietActions delegated={delegated} />}
    >
      {delegated ? <Delegation delegated={delegated} /> : <p>{t.noSubAssigned}</p>}
    </Dialog>
  )
}

/**
 * Orders the dialog by urgency: amount and progress first, then notices about changes, the next
 * step, the papers, and the partner's details last.
 */
function Delegation({ delegated }: { delegated: DelegatedJob }) {
  const { t } = useI18n()
  const { job, assignment, input, sub, statement } = delegated
  const { workStatus, paymentStatus, notes, paymentTermsDays } = assignment
  // The payload or the vehicle in it may be missing; the three values are then undefined.
  const { make, model: type, licensePlate } = job.estimatePayload?.vehicle ?? {}
  const figures = { input, currency: getJobCurrency(job), isParking: isParkJob(job) }
  // Gives the amount to show and, as newAmount, the one that is compared with it further down.
  const owed = getOwedAmount(assignment, figures)
  const { amount, model, currency } = owed
  // The tax details are taken from the partner's record and replace any in the snapshot, while the
  // rest stays as it was when assigned.
  const paid = { ...assignment.subcontractorSnapshot, senderTax: sub?.senderTax }
  const totals = getPayTotals(amount, currency, paid, getSubPricing(), statement)
  // The fee parts are listed only when owed.isAsComputed is set. The difference notice needs a
  // payment already begun and a changed amount: with 400 paid and a newAmount of 450, it sets 400
  // against 450. If no paid amount is recorded, the shown amount stands in for it.
  return (
    <div className="grid grid-cols-1 gap-4">
      <div className="flex flex-wrap items-end gap-x-8 gap-y-2">
        <SharedAmount {...{ amount, currency, totals }} jobValue={owed.jobValue} />
        <div className="text-ink-soft tabular-nums">
          <TermsLine {...{ model, input, currency, paymentTermsDays }} />
          {owed.isAsComputed &&
            listFeeParts(model, input, t, currency).map((part) => <p key={part}>{part}</p>)}
          <GrossLine totals={totals} currency={currency} />
        </div>
      </div>
      <p>
        {joinSearchDetails([
          job.reportNumber,
          job.customerName,
          joinNameParts(make, type),
          licensePlate,
        ])}
      </p>
      <StepIndicator
        steps={SUB_WORK_STEPS.map((key) => t[key])}
        reached={subWorkStepRank(workStatus, paymentStatus)}
        cancelled={workStatus === 'Storniert' && t.subWorkStorniert}
      />
      {isSubUpdatePending(assignment) && <UpdateNews delegated={delegated} />}
      {isPaymentBegun(assignment) && owed.newAmount !== amount && (
        <Notice title={t.vonSubPaidDeltaTitle}>
          <PaidDifference
            paidAmount={getPaidAmount(assignment) ?? amount}
            currentAmount={owed.newAmount}
            currencyCode={currency}
          />
        </Notice>
      )}
      <StatementNews delegated={delegated} amount={amount} currency={currency} />
      <NextStep delegated={delegated} />
      <DocumentRows delegated={delegated} />
      {notes && <p className="whitespace-pre-line">{notes}</p>}
      <PartnerFacts delegated={delegated} />
    </div>
  )
}

/** He still works by the report as it was sent to him. */
function UpdateNews({ delegated: { job, assignment, sub } }: { delegated: DelegatedJob }) {
  // A useAction of its own keeps the busy state and the problem within this notice, apart from
  // those of NextStep, which can send the same order.
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const hasAddress = Boolean(assignment.subcontractorSnapshot?.email)
  // Without an email address the warning stays but has no button.
  return (
    <Notice
      tone="warning"
      action={
        hasAddress && (
          <Button size="sm" busy={isBusy} onClick={() => void run(() => sendOrder(job.id, sub))}>
            {t.subResend}
          </Button>
        )
      }
    >
      {t.subDelegatedFiguresChangedHint}
      {problem && <p>{problem}</p>}
    </Notice>
  )
}

/**
 * The amount and currency are handed in from Delegation and not worked out again, so the
 * comparison uses the figure that is displayed above.
 */
type NewsProps = { delegated: DelegatedJob; amount: number; currency: string }

/** The subcontractor holds a statement from before the job changed. */
function StatementNews({ delegated, amount, currency }: NewsProps) {
  const { assignment, statement, job } = delegated
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const issued = statement?.totals?.netTotal
  // Silent if no statement with a total exists, if its total equals the present amount, or if the
  // subcontractor is already paid. An issued total of 0 still counts as a statement, as only
  // undefined is ruled out.
  if (issued === undefined || issued === amount || isSubAssignmentPaid(assignment)) return null
  // Without an email address the new statement is downloaded for the user to pass on himself.
  const issueAnew = assignment.subcontractorSnapshot?.email ? sendStatement : downloadStatement
  // The default applies when the statement has no currency, so an old total is written in its own
  // currency where known. A statement of 400 and a present amount of 450 read as 400 → 450.
  const write = (money: number, code = currency) => formatMoney(money, getCurrencyFormat(code))
  return (
    <Notice
      tone="warning"
      title={`${t.subBillingDocument} ${statement?.statementNumber ?? ''}`}
      action={
        <Button size="sm" busy={isBusy} onClick={() => void run(() => issueAnew(job.id))}>
          {t.subResendBilling}
        </Button>
      }
    >
      {write(issued, statement?.currency)} → {write(amount)}
      {problem && <p>{problem}</p>}
    </Notice>
  )
}

/**
 * The footer holds what is rarely needed: taking the job away, going one step back, and closing.
 * The first two share one useAction, so both show as busy while either runs.
 */
function QuietActions({ delegated: { assignment, job } }: { delegated: DelegatedJob }) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  async function remove() {
    await removeAssignment(job.id)
    // Asks the store again after the wait, because the assignment in this closure dates from
    // before it. If the job is still assigned, the dialog stays open.
    const isStillGiven = useSubAssignments.getState().liveAssignments.has(job.id)
    if (!isStillGiven) subAssignmentTarget.close()
  }
  // Going back is offered from rank 3 on, so not while the order is still to be sent or the work
  // is in progress.
  const isReached = subWorkStepRank(assignment.workStatus, assignment.paymentStatus) > 2
  return (
    <>
      {problem && <span className="text-red-800">{problem}</span>}
      <Button variant="ghost" className="mr-auto" busy={isBusy} onClick={() => void run(remove)}>
        {t.removeAssignment}
      </Button>
      {isReached && (
        <Button icon={RotateCcw} busy={isBusy} onClick={() => void run(() => stepBack(assignment))}>
          {t.zuruecksetzen}
        </Button>
      )}
      <Button onClick={subAssignmentTarget.close}>{t.schliessen}</Button>
    </>
  )
}
