/*
 * Lays out the customer's price as a small table from net to gross, with the discount and tax rows
 * only where they apply. The figures arrive computed; only the discount amount is derived here.
 */
import { formatMoney, formatNumber } from '../../engine/format'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import { Section } from '../../ui/Section'
import type { DelegatedJob } from './useDelegatedJob'

/** What the customer pays for the job, of which the subcontractor gets his part. */
export function JobCost({ job, figures }: Pick<DelegatedJob, 'job' | 'figures'>) {
  const { t } = useI18n()
  const { before, after, discountPercent, vatPercent } = figures
  // Written as a negation so that NaN is hidden too, along with zero and negative amounts.
  if (!(before.net > 0)) return null
  const currency = getJobCurrencyFormat(job)
  const vat = getVatLabel(t, job.region)
  // With 1000 before and 900 after, the discount is 100 and its row shows -100 beneath a subtotal
  // of 1000. Without a discount both rows drop out, as the subtotal would only repeat the net
  // total.
  const discount = before.net - after.net
  // A row without isShown is kept. The gross total must stay last, because the styling makes the
  // last row bold, and the labels must differ, as they serve as React keys.
  const rows = [
    { label: t.zwischentotal, amount: before.net, isShown: discount > 0 },
    {
      label: `${t.subCustomerDiscount} (${discountPercent}%)`,
      amount: -discount,
      isShown: discount > 0,
    },
    { label: `${t.total} ${t.exclPrefix} ${vat}`, amount: after.net },
    { label: `${vat} (${vatPercent}%)`, amount: after.vat, isShown: after.vat > 0 },
    { label: t.gesamttotal, amount: after.gross },
  ].filter(({ isShown = true }) => isShown)
  return (
    <Section title={t.gesamttotal} summary={formatMoney(after.gross, currency)}>
      <dl className="grid grid-cols-[1fr_auto_auto] gap-x-2 gap-y-1 tabular-nums">
        {rows.map(({ label, amount }) => (
          <div key={label} className="col-span-full grid grid-cols-subgrid last:font-semibold">
            <dt>{label}</dt>
            <dd className="text-ink-soft">{currency.symbol}</dd>
            <dd className="text-right">{formatNumber(amount, currency)}</dd>
          </div>
        ))}
      </dl>
    </Section>
  )
}
