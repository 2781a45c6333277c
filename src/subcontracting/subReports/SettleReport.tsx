/*
 * Shows where the payment of a report stands: paid with date and amount, a bare hint when there
 * are no terms, or a box with buttons to pay and to change the terms. The checks run in that
 * order, so a paid report shows its payment even if it has no terms. The dialog for other terms
 * belongs to the parent, which is asked through `onAdjust`.
 */
import { CircleCheck, SlidersHorizontal } from 'lucide-react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDateTime, formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { isShareMissing } from '../../records/subPayment/paymentModel'
import { isReportPaid } from '../../records/subWork/subState'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useAction } from '../../ui/useAction'
import { StepBox } from '../StepBox'
import { markVonSubPayment } from './settleReport'
import type { SubReport } from './useSubReport'

type Props = { report: SubReport; onAdjust: () => void }

/** All that is left to do with the report is to pay it. */
export function SettleReport({ report, onAdjust }: Props) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const { job, origin, terms, due } = report
  const write = (money: number) => formatMoney(money, getCurrencyFormat(due.currencyCode))
  if (isReportPaid(origin)) {
    return (
      <Notice tone="success" title={t.vonSubPaidBannerTitle}>
        {t.subPaidOn} {formatDateTime(origin.paidAt)} · {write(due.amount)}
      </Notice>
    )
  }
  if (!terms) return <Notice>{t.vonSubNoTermsHint}</Notice>
  // A missing share blocks paying only while nothing is due; an amount above zero can be paid all
  // the same.
  const isUnknown = isShareMissing(due.model) && due.amount <= 0
  // Undefined `due.paid` leads to the general hint. With 500 paid of 620, the hint names 500 and
  // the open 120.
  const partHint =
    due.paid === undefined
      ? undefined
      : `${t.subAmountPaid}: ${write(due.paid)} · ${t.subAmountOwed}: ${write(due.open)}`
  // Paying records the whole `due.amount`, not the open rest: after 500 of 620 the call passes
  // 620.
  return (
    <StepBox
      problem={problem}
      title={t.vonSubVergutungLabel}
      hint={isUnknown ? t.subAmountRequired : (partHint ?? t.vonSubMarkPaidHint)}
    >
      <Button
        variant="primary"
        icon={CircleCheck}
        disabled={isUnknown}
        busy={isBusy}
        onClick={() => void run(() => markVonSubPayment(job.id, true, due.amount))}
      >
        {t.subMarkPaid}
      </Button>
      <Button icon={SlidersHorizontal} onClick={onAdjust}>
        {t.vonSubOverrideEdit}
      </Button>
    </StepBox>
  )
}
