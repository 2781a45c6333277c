/*
 * Shows the price for the customer from the subtotal down to the gross sum, which is also the
 * summary of the section. The figures arrive computed with the received job; here the lines that
 * apply are picked and formatted.
 */
import { formatMoney, formatNumber } from '../../engine/format'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { useRegion } from '../../ui/region'
import { Section } from '../../ui/Section'
import type { ReceivedJob } from './describeReceivedJob'

/** What the principal asks his customer for. */
export function JobPrice({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const ownRegion = useRegion()
  const { figures, origin } = received
  if (!figures || figures.subtotal <= 0) return null
  // The tax is named as in the sender's region; the user's own region stands in when the origin
  // has none.
  const vat = getVatLabel(t, origin.senderTax?.region ?? ownRegion)
  const { subtotal, discount, discountPercent, net, vatRate, gross, currency } = figures
  // A discount given as a plain sum has rate 0 and gets no bracket.
  const inPercent = (rate: number) => (rate > 0 ? ` (${rate}%)` : '')
  // With subtotal 200, discount 20 at 10% and no tax, the rows are 200, -20 with "(10%)", the net
  // and the gross; the tax row is `false` and is filtered out.
  const lines = [
    discount > 0 && [t.zwischentotal, subtotal],
    discount > 0 && [t.subCustomerDiscount + inPercent(discountPercent), -discount],
    [`${t.totalExcl} ${t.exclPrefix} ${vat}`, net],
    figures.vat > 0 && [vat + inPercent(vatRate), figures.vat],
    [t.gesamttotal, gross],
  ].filter((line) => line !== false) as [string, number][]
  return (
    <Section title={t.gesamttotal} summary={formatMoney(gross, currency)}>
      <dl className="grid grid-cols-[1fr_auto] gap-x-6 gap-y-1 tabular-nums">
        {lines.map(([label, amount]) => (
          <div key={label} className="contents last:font-semibold">
            <dt>{label}</dt>
            <dd className="text-right">{formatNumber(amount, currency)}</dd>
          </div>
        ))}
      </dl>
    </Section>
  )
}
