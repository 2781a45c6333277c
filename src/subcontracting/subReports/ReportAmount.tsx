/*
 * Shows the pay for a subcontractor's report, using the due and the claim already worked out in
 * `report`. Without a difference there is one amount, set against the value of the job; otherwise
 * claim, due and difference stand side by side. Below them comes how the amount came about, and
 * the gross.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { useI18n } from '../../locales/LocaleProvider'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { listFeeParts } from '../../records/subPayment/feeParts'
import { Figure } from '../../ui/Figure'
import { GrossLine, TermsLine } from '../PayLines'
import { SharedAmount } from '../panel/SharedAmount'
import { sumUpPay } from '../statements/payTotals'
import { writeDifference } from '../writeDifference'
import { describeAuthor, findAuthor } from './findAuthor'
import type { SubReport } from './useSubReport'

/** What is asked for, what is owed and what differs; one amount where both are the same. */
export function ReportAmount({ report }: { report: SubReport }) {
  const { t } = useI18n()
  const { job, origin, due, claim, difference, figures } = report
  const { amount, currencyCode: currency, model, calcInput } = due
  // Based on what is owed, not on what is claimed, with the taxes of the author as found now. The
  // gross line therefore belongs to the due amount even where the two differ.
  const totals = sumUpPay(
    amount,
    currency,
    describeAuthor(origin, findAuthor(origin)),
    getSubPricing(),
  )
  const write = (money: number) => formatMoney(money, getCurrencyFormat(currency))
  // `figures` are in the money of the job, so in another currency the two can't be compared and 0
  // is handed on instead.
  const isJobMoney = currency === getJobCurrency(job)
  // Terms and fee parts explain an amount only where it was calculated from them. A frozen one or
  // one paid otherwise gets its own label instead.
  const isFigured = !due.isPaidOtherwise && !due.frozen
  return (
    <div className="flex flex-wrap items-end gap-x-8 gap-y-2">
      {difference === 0 ? (
        <SharedAmount
          {...{ amount, currency, totals }}
          jobValue={isJobMoney ? figures.after.net : 0}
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
            <TermsLine
              {...{ model, currency, input: calcInput }}
              paymentTermsDays={report.terms?.paymentTermsDays}
            />
            {listFeeParts(model, calcInput, t, currency).map((part) => (
              <p key={part}>{part}</p>
            ))}
          </>
        )}
        <GrossLine totals={totals} currency={currency} />
      </div>
    </div>
  )
}
