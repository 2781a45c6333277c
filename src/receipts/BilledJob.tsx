import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'
import { round2 } from '../engine/money'
import { getVatLabel } from '../engine/regions/regionTexts'
import { writeSkipped } from '../invoicing/rentals/tellSkippedRentals'
import { useI18n } from '../locales/LocaleProvider'
import { rentalPaymentMethodLabel } from '../records/rentalLabels'
import { Figure } from '../ui/Figure'
import { Notice } from '../ui/Notice'
import { useRegion } from '../ui/region'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import type { ReceiptTarget } from './receiptTarget'

type Props = Pick<ReceiptTarget, 'bill' | 'rentals' | 'insurer'>

/** What the customer pays and signs for. */
export function BilledJob({ bill, rentals, insurer }: Props) {
  const { t } = useI18n()
  const { netTotal, vatAmount, vatRate, grossTotal, currency } = bill
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(currency))
  const vat = getVatLabel(t, useRegion())
  const customer = bill.customerCompany || bill.customerName
  return (
    <div>
      <Figure large label={t.receiptModalAmountLabel}>
        {write(grossTotal)}
      </Figure>
      <p className="text-ink-soft text-xs tabular-nums">
        {write(netTotal)} + {vat} {vatRate > 0 ? `(${vatRate}%) ${write(vatAmount)}` : t.mwstKein}
      </p>
      <p className="mt-2">{[bill.vehicleSummary, customer].filter(Boolean).join(' — ')}</p>
      <BilledCar bill={bill} rentals={rentals} write={write} />
      {insurer && (
        <Notice tone="warning" className="mt-3">
          {fillPlaceholders(t.receiptInsuranceHint, {
            versicherung: insurer.name,
            betrag: formatMoney(insurer.amount, getCurrencyFormat(insurer.currency)),
          })}
        </Notice>
      )}
      <LeftCars {...rentals} />
    </div>
  )
}

/** The insurer may be the one who was to pay for the car: then the customer has to claim it from him. */
function BilledCar({ bill, rentals, write }: Props & { write: (amount: number) => string }) {
  const { t } = useI18n()
  const { rental } = rentals
  if (!rental) return null
  const { rentalNumber: nummer = '', grossTotal: price = 0 } = rental
  const label = fillPlaceholders(t.quittungBreakdownRental, { nummer })
  const payer = rentalPaymentMethodLabel(rental.paymentMethod, rental.paymentMethodOther, t)
  return (
    <dl className="mt-2 grid max-w-md grid-cols-[1fr_auto] gap-x-6">
      <dt>{t.quittungBreakdownRapport}</dt>
      <dd className="text-right tabular-nums">{write(round2(bill.grossTotal - price))}</dd>
      <dt>
        {label}
        <span className="text-ink-soft block text-xs">{payer}</span>
      </dt>
      <dd className="text-right tabular-nums">{write(price)}</dd>
    </dl>
  )
}

/** They have to be billed on their own. */
function LeftCars({ skipped, extraCount }: ReceiptTarget['rentals']) {
  const { t } = useI18n()
  const lines = skipped.map((one) => writeSkipped(one, t))
  if (extraCount > 0) lines.push(t.quittungRentalExtraContractsHint)
  if (lines.length === 0) return null
  return (
    <Notice className="mt-3">
      {lines.map((line) => (
        <p key={line}>{line}</p>
      ))}
    </Notice>
  )
}
