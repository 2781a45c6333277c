/*
 * Shows how the net value of a job divides into what this workshop keeps and what the
 * subcontractor gets. It stores nothing and works out the kept share from its props and the
 * settings at each render, so the same display serves a draft and an agreed assignment.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import type { InvoiceTotals } from '../../records/types/invoice'
import { useSettings } from '../../storage/stores/settings'
import { Figure } from '../../ui/Figure'
import { getBorneVat } from '../statements/payTotals'

type Props = {
  amount: number
  /** 0 where nobody knows it. */
  jobValue: number
  currency: string
  /** Of what the subcontractor gets, with his VAT. */
  totals: InvoiceTotals
}

/** The net of the job, split between the two workshops. */
export function SharedAmount({ amount, jobValue, currency, totals }: Props) {
  const { t } = useI18n()
  // VAT that this business has to bear lowers its own share, not the subcontractor's. With a job
  // value of 1000, an amount of 600 and 50 of borne VAT, 350 is kept and 600 is shown for the
  // partner.
  const borneVat = useSettings((settings) => getBorneVat(totals, settings))
  const write = (money: number) => formatMoney(money, getCurrencyFormat(currency))
  const isTooMuch = jobValue > 0 && amount > jobValue
  return (
    <div className="flex gap-6">
      <Figure label={t.subCalcYouKeep}>
        <span className={isTooMuch ? 'text-red-700' : undefined}>
          {amount > 0 && jobValue > 0 ? write(jobValue - amount - borneVat) : '—'}
        </span>
      </Figure>
      <Figure label={t.subCalcSubGets}>
        <strong className="font-semibold">{amount > 0 ? write(amount) : '—'}</strong>
      </Figure>
    </div>
  )
}
