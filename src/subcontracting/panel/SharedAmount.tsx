import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { Figure } from '../../ui/Figure'

type Props = {
  amount: number
  /** 0 where nobody knows it. */
  jobValue: number
  currency: string
}

/** The net of the job, split between the two workshops. */
export function SharedAmount({ amount, jobValue, currency }: Props) {
  const { t } = useI18n()
  const write = (money: number) => formatMoney(money, getCurrencyFormat(currency))
  const isTooMuch = jobValue > 0 && amount > jobValue
  return (
    <div className="flex gap-6">
      <Figure label={t.subCalcYouKeep}>
        <span className={isTooMuch ? 'text-red-700' : undefined}>
          {amount > 0 && jobValue > 0 ? write(jobValue - amount) : '—'}
        </span>
      </Figure>
      <Figure label={t.subCalcSubGets}>
        <strong className="font-semibold">{amount > 0 ? write(amount) : '—'}</strong>
      </Figure>
    </div>
  )
}
