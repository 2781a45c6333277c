/*
 * Offers the action that fits how far the assignment has come: send the order, mark the work as
 * done, pay, or nothing more once it is complete. The rank of the work and payment status picks
 * one entry from a table of steps. The buttons run through one useAction, so they share the busy
 * state and the place where a problem is shown.
 */
import { CircleCheck, Send } from 'lucide-react'
import type { ReactNode } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDateTime, formatMoney } from '../../engine/format'
import { changeWorkStatus, markAsPaid } from '../../jobs/subWork/changeProgress'
import { useI18n } from '../../locales/LocaleProvider'
import {
  getDueAmount,
  getOpenAmount,
  isPartlyPaid,
  isSubAssignmentPaid,
} from '../../records/subWork/subPayments'
import { subWorkStepRank } from '../../records/subWork/subWorkSteps'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useAction } from '../../ui/useAction'
import { joinSearchDetails } from '../../utils/joinTexts'
import { StepBox } from '../StepBox'
import { sendOrder } from '../sending/sendOrder'
import { ImportReportButton, ReturnedReport } from './ReturnedReport'
import type { DelegatedJob } from './useDelegatedJob'

/** The one thing that moves the job on; all else is quiet. */
export function NextStep({ delegated }: { delegated: DelegatedJob }) {
  const { t } = useI18n()
  const { assignment, statement, sub } = delegated
  const { isBusy, problem, run } = useAction()
  const { workStatus, paymentStatus, subcontractorSnapshot: snapshot } = assignment
  // This rank is the key into steps below, so the two must agree; a rank without an entry there
  // draws no step.
  const step = subWorkStepRank(workStatus, paymentStatus)
  // A missing amount is written as zero, in the currency of the assignment and not that of the
  // job.
  const write = (money: number | undefined = 0) =>
    formatMoney(money, getCurrencyFormat(assignment.currency))
  // The job may have become another one since the statement went out, which is what is paid.
  const open = `${t.subAmountOwed}: ${write(getOpenAmount(assignment, statement))}`
  const isPartly = isPartlyPaid(assignment)
  // After a part payment the hint names both the paid and the open sum. Otherwise the open sum
  // appears only if a statement exists; without one there is no hint.
  const hint = isPartly
    ? joinSearchDetails([`${t.subAmountPaid}: ${write(assignment.paidAmount)}`, open])
    : statement && open
  const hasAddress = Boolean(snapshot?.email)
  // Shared by steps 1 and 2. It is the primary button unless the order can still be sent by email,
  // since sending then takes that place.
  const finish = (
    <Button
      variant={step === 1 && hasAddress ? 'secondary' : 'primary'}
      icon={CircleCheck}
      busy={isBusy}
      onClick={() => void run(() => changeWorkStatus(assignment, 'Erledigt'))}
    >
      {t.markCompleted}
    </Button>
  )
  // Without an address, step 1 says so and leaves only the button to complete, so the job can
  // still move on. Step 2 offers completion by hand as well as importing the returned report, and
  // step 3 still allows an import before payment. Step 4 gives the date and amount only if the
  // assignment counts as paid.
  const steps: { readonly [step: number]: ReactNode } = {
    1: (
      <StepBox title={t.subStepSendOrder} hint={!hasAddress && t.subNoEmail}>
        {hasAddress && (
          <Button
            variant="primary"
            icon={Send}
            busy={isBusy}
            onClick={() => void run(() => sendOrder(delegated.job.id, sub))}
          >
            {t.subSendBtn}
          </Button>
        )}
        {finish}
      </StepBox>
    ),
    2: (
      <StepBox
        title={t.subStepInProgress}
        hint={t.subWaitingForCompletion.replace('{name}', () => snapshot?.companyName ?? '')}
      >
        {finish}
        <ImportReportButton delegated={delegated} />
      </StepBox>
    ),
    3: (
      <StepBox title={t.subWorkErledigt} hint={hint}>
        <Button
          variant="primary"
          icon={CircleCheck}
          busy={isBusy}
          onClick={() => void run(() => markAsPaid(assignment))}
        >
          {t.subMarkPaid}
        </Button>
        <ImportReportButton delegated={delegated} />
      </StepBox>
    ),
    4: (
      <Notice tone="success" title={t.subStepOrderComplete}>
        {isSubAssignmentPaid(assignment) && (
          <>
            {assignment.paidAt && `${t.subPaidOn} ${formatDateTime(assignment.paidAt)} · `}
            {write(getDueAmount(assignment, statement))}
          </>
        )}
      </Notice>
    ),
  }
  // What the subcontractor reported stands above the payment step, so it is seen before the money
  // is marked as paid. It isn't repeated in the other steps.
  return (
    <>
      {step === 3 && <ReturnedReport job={delegated.job} />}
      {steps[step]}
      {problem && <Notice tone="error">{problem}</Notice>}
    </>
  )
}
