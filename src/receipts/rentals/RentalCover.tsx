/*
 * Lists what a damage costs the renter and which insurance options the agreement includes. The
 * label lists set the order and the wording, while the snapshots stored in the agreement decide
 * which entries show up. A group without entries is left out with its heading, and when both are
 * empty the list element has no children, so its CSS hides it.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { rentalExcessCategories, rentalInsuranceOptions } from '../../records/rentalLabels'
import type { RentalAgreementRecord } from '../../records/types/rental'

type Props = Pick<RentalAgreementRecord, 'excessSnapshot' | 'includedSnapshot' | 'currency'>

/** What the renter pays himself after a damage, and what comes with the car. */
export function RentalCover({ excessSnapshot = {}, includedSnapshot = {}, currency }: Props) {
  const { t } = useI18n()
  // Compared with undefined, not for truth, so an agreed excess of 0 is still written out.
  const excess = rentalExcessCategories(t).flatMap(({ key, label }) => {
    const amount = excessSnapshot[key]
    return amount === undefined
      ? []
      : `${label} ${formatMoney(amount, getCurrencyFormat(currency))}`
  })
  // False and a missing key both leave the option out.
  const included = rentalInsuranceOptions(t).flatMap(({ key, label }) =>
    includedSnapshot[key] === true ? label : [],
  )
  const facts = [
    [t.rentalExcessHeading, excess],
    [t.rentalIncludedHeading, included],
  ] as const
  return (
    <dl className="text-ink-soft grid gap-2 text-xs empty:hidden max-sm:hidden">
      {facts.map(
        ([label, values]) =>
          values.length > 0 && (
            <div key={label}>
              <dt className="font-medium">{label}</dt>
              <dd className="text-ink flex flex-wrap gap-x-3 text-base">
                {values.map((value) => (
                  <span key={value}>{value}</span>
                ))}
              </dd>
            </div>
          ),
      )}
    </dl>
  )
}
