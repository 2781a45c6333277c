import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { getExclusionSuffix } from '../../records/subPayment/exclusions'
import { listFeeParts } from '../../records/subPayment/feeParts'
import { describeSubPaymentModelShort, lookupIn } from '../../records/subPayment/termsTexts'
import { Figure } from '../../ui/Figure'
import { SharedAmount } from '../panel/SharedAmount'
import { writeDifference } from '../writeDifference'
import type { SubReport } from './useSubReport'

/** What is asked for, what is owed and what differs; one amount where both are the same. */
export function ReportAmount({ report }: { report: SubReport }) {
  const { t } = useI18n()
  const { job, due, claim, difference, figures } = report
  const { amount, currencyCode: currency, model, calcInput } = due
  const write = (money: number) => formatMoney(money, getCurrencyFormat(currency))
  const isJobMoney = currency === getJobCurrency(job)
  const isFigured = !due.isPaidOtherwise && !due.frozen
  return (
    <div className="flex flex-wrap items-end gap-x-8 gap-y-2">
      {difference === 0 ? (
        <SharedAmount
          amount={amount}
          jobValue={isJobMoney ? figures.after.net : 0}
          currency={currency}
        />
      ) : (
        <div className="flex flex-wrap items-end gap-x-6 gap-y-2">
          <Figure label={t.vonSubOverrideSubCalculates}>{write(claim)}</Figure>
          <Figure label={t.vonSubOverrideYouPay}>
            <strong className="font-semibold">{write(amount)}</strong>
          </Figure>
          <Figure label={t.vonSubPaidDeltaDiff}>{writeDifference(difference, currency)}</Figure>
        </div>
      )}
      <div className="text-ink-soft tabular-nums">
        {due.frozen && <p>{t.subAgreedAmount}</p>}
        {due.isPaidOtherwise && <p>{t.vonSubPaidAmountLabel}</p>}
        {isFigured && model && calcInput && (
          <>
            <p>
              {describeSubPaymentModelShort(model, t, currency)}
              {getExclusionSuffix(model, lookupIn(t), calcInput)}
            </p>
            {listFeeParts(model, calcInput, t, currency).map((part) => (
              <p key={part}>{part}</p>
            ))}
          </>
        )}
      </div>
    </div>
  )
}
