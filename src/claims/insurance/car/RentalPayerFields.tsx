/*
 * Asks who pays the replacement car as long as the case is open, and shows what was billed
 * afterwards. The contracts come with car, where those that can't go into the split carry a
 * reason. Eligible ones are offered in PayerChoice, the others are listed below it with a hint.
 * The choices go straight back to the car's own functions, so nothing is kept here.
 */
import type { SplitFacts } from '../../../invoicing/split/readSplitFacts'
import { useI18n } from '../../../locales/LocaleProvider'
import type { TextKey } from '../../../locales/types'
import {
  hasReplacementCarSurcharge,
  isInvoiceBilledRental,
} from '../../../records/rentals/billRental'
import { RENTAL_REASON_DISPLAY, type RentalReason } from '../../../records/rentals/rentalBilling'
import { Notice } from '../../../ui/Notice'
import { RadioGroup } from '../../../ui/RadioGroup'
import { Select } from '../../../ui/Select'
import { useVatWords } from '../useVatWords'
import { BilledCar } from './BilledCar'
import type { SplitCar } from './useSplitCar'
import { writeContractLine } from './writeContractLine'

type Props = { facts: SplitFacts; car: SplitCar }

/** Who pays the replacement car. Jobs without one show nothing of it. */
export function RentalPayerFields({ facts, car }: Props) {
  const { t } = useI18n()
  const nameVat = useVatWords()
  const { insuranceCase, billing } = facts
  // The snapshot's contract counts only when the case isn't open, so one left in an open case is
  // ignored.
  const hasBilledCar = Boolean(
    billing.state !== 'open' && insuranceCase?.splitSnapshot?.rentalAgreementId,
  )
  // This check comes first, because without the contracts nothing below can be told.
  if (!car.cars) {
    // Contracts that could not be read matter only if a car was billed or a payer is stored. Other
    // jobs see no warning about a car they may never have had.
    const isConcerned = hasBilledCar || (insuranceCase?.rentalBilling ?? 'none') !== 'none'
    return isConcerned && <Notice tone="warning">{t.insuranceRentalProbeError}</Notice>
  }
  // A contract without a reason can be billed and stays in. One with a reason stays unless that
  // reason is marked hidden.
  const shown = car.cars.candidates.filter(
    ({ reason }) => !reason || RENTAL_REASON_DISPLAY[reason] !== 'hidden',
  )
  // A billed car is shown even when no contract is left to list.
  if (shown.length === 0 && !hasBilledCar) return null
  if (billing.state !== 'open') return <BilledCar facts={facts} cars={car.cars} />
  // Contracts without a reason are skipped in this list, since PayerChoice already shows them. A
  // reason that has no entry in HINTS gets its contract line without a hint.
  return (
    <div className="grid gap-2">
      <PayerChoice facts={facts} car={car} />
      {shown.map(
        ({ rental, reason }) =>
          reason && (
            <p key={rental.id} className="text-ink-soft">
              {writeContractLine(rental, t)}
              {HINTS[reason] && <span className="block text-xs">{nameVat(t[HINTS[reason]])}</span>}
            </p>
          ),
      )}
    </div>
  )
}

/** Why a car can't be billed with the split, and what to do about it. */
const HINTS: { readonly [Reason in RentalReason]?: TextKey } = {
  open_ended: 'insuranceRentalOpenEndedHint',
  already_invoiced: 'insuranceRentalAlreadyBilledHint',
  billed_by_this_split: 'insuranceRentalAlreadyBilledHint',
  currency_mismatch: 'insuranceRentalCurrencyMismatchHint',
  vat_rate_mismatch: 'insuranceRentalVatRateMismatchHint',
  vat_exempt_job: 'insuranceRentalVatExemptHint',
  billed_by_pending_split: 'insuranceRentalPendingSplitHint',
  draft_pending: 'insuranceRentalDraftPendingHint',
  billed_by_receipt: 'insuranceRentalReasonBilledByReceipt',
}

function PayerChoice({ facts, car }: Props) {
  const { t } = useI18n()
  const { rental, eligible, payer } = car
  // The list of contracts with a reason can still follow when none is in use here.
  if (!rental) return null
  // Such a rental can still be put on the split, but the user is told: a quiet hint while the
  // payer is 'none', a warning once insurer or customer is chosen.
  const isPaidOtherwise = !isInvoiceBilledRental(rental)
  // With two or more contracts the Select shows their lines, so the single line under the payer
  // buttons is left out.
  const hasSeveral = eligible.length > 1
  // The surcharge warning depends on the job alone and appears whichever payer is chosen.
  return (
    <>
      {hasSeveral && (
        <Select
          label={t.insuranceRentalPickerLabel}
          hint={t.insuranceRentalMoreContractsHint}
          wraps
          value={rental.id}
          options={eligible.map((one) => ({ value: one.id, label: writeContractLine(one, t) }))}
          onChange={car.chooseRental}
        />
      )}
      <RadioGroup
        look="buttons"
        label={t.insuranceRentalPayerLabel}
        value={payer}
        onChange={car.choosePayer}
        options={[
          { value: 'insurance', label: t.insuranceRentalPayerInsurance },
          { value: 'customer', label: t.insuranceRentalPayerCustomer },
          { value: 'none', label: t.insuranceRentalPayerNone },
        ]}
      />
      {!hasSeveral && <p className="text-ink-soft text-xs">{writeContractLine(rental, t)}</p>}
      {isPaidOtherwise && payer === 'none' && (
        <p className="text-ink-soft text-xs">{t.insuranceRentalSeedCashHint}</p>
      )}
      {isPaidOtherwise && payer !== 'none' && (
        <Notice tone="warning">{t.insuranceRentalCashOverrideHint}</Notice>
      )}
      {hasReplacementCarSurcharge(facts.job) && (
        <Notice tone="warning">{t.rentalInvoiceParkSurchargeWarning}</Notice>
      )}
    </>
  )
}
