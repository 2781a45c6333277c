/*
 * Shows the part of a rental form that covers the car, its daily rate and the payment. The values
 * live in the caller's form: each field reports just its changes through `onChange` and is drawn
 * again from the new form. The only state kept here is whether the rate was typed by hand. A
 * locked form blocks the car, the rate and the free-of-charge box, while the way of paying can
 * still be changed.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { sameContent } from '../../records/merging/fieldRules'
import { rentalPaymentMethodLabel } from '../../records/rentalLabels'
import { isInvoiceBilledRental } from '../../records/rentals/billRental'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { Checkbox } from '../../ui/Checkbox'
import { NumberField } from '../../ui/NumberField'
import { Select } from '../../ui/Select'
import { TextField } from '../../ui/TextField'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { type BookedDays, isTaken } from './bookedDays'
import type { LentCar, RentalForm } from './rentalForm'

/**
 * The order is that of the list on screen. `satisfies` checks the values against the record type
 * and still keeps them as literals.
 */
const RENTAL_PAYMENT_METHODS = [
  'cash',
  'invoice_renter',
  'invoice_insurance',
  'other',
] as const satisfies RentalAgreementRecord['paymentMethod'][]

type Props = {
  form: RentalForm
  cars: readonly LentCar[]
  booked: BookedDays
  currency: string | undefined
  /** A document has billed the car already. */
  isLocked: boolean
  onChange: (changes: Partial<RentalForm>) => void
}

/** Which car, for how much, and who pays it. */
export function LentCarFields({ form, cars, booked, currency, isLocked, onChange }: Props) {
  const { t } = useI18n()
  // Once set it stays set for as long as the fields are mounted, so a rate agreed by hand outlasts
  // a change of car.
  const [isRateTyped, setRateTyped] = useState(false)
  const { vehicleSnapshot, kostenlos = false, paymentMethod, startDate, endDate } = form
  const describe = (car: LentCar) => {
    const { make, model, plate } = car.vehicleSnapshot ?? {}
    const name = joinSearchDetails([joinNameParts(make, model), plate])
    // The car is tested against the dates in the form, so the mark in the list follows a change of
    // dates. It is only a hint: a taken car can still be chosen.
    const isAway = !isLocked && isTaken(booked, { ...car, startDate, endDate })
    return isAway ? `${name} (${t.rentalBookedLegend})` : name
  }
  // Passes on the fields of the chosen car, but its rate only if none was typed. With 80 typed,
  // choosing a car at 95 keeps 80; untouched, the form takes 95. An index without a car changes no
  // car field.
  function choose(index: number) {
    const { dailyRateGross, ...car } = cars[index] ?? {}
    onChange({ ...car, ...(!isRateTyped && { dailyRateGross }) })
  }
  return (
    <div className="grid gap-3">
      <Select
        required
        label={t.rentalModalVehicle}
        disabled={isLocked}
        value={cars.findIndex((car) => sameContent(car.vehicleSnapshot, vehicleSnapshot))}
        options={cars.map((car, index) => ({ value: index, label: describe(car) }))}
        onChange={choose}
      />
      <NumberField
        required={!kostenlos}
        label={`${t.rentalModalDailyRate} (${t.rentalGrossShort})`}
        unit={currency}
        min={0}
        fixed
        placeholder={kostenlos ? t.rentalKostenlosShort : '0.00'}
        disabled={isLocked || kostenlos}
        value={kostenlos ? undefined : form.dailyRateGross}
        onChange={(dailyRateGross) => {
          // Emptying the field counts as typing too. Ticking the free-of-charge box doesn't: it
          // blanks the display and leaves the rate in the form, to reappear when the box is
          // cleared.
          setRateTyped(true)
          onChange({ dailyRateGross })
        }}
      />
      <Checkbox
        label={t.rentalKostenlosLabel}
        disabled={isLocked}
        checked={kostenlos}
        onChange={(isFree) => onChange({ kostenlos: isFree || undefined })}
      />
      <Select
        required
        label={t.rentalModalPayment}
        hint={kostenlos || isInvoiceBilledRental(form) ? undefined : t.rentalModalPaymentApartHint}
        value={paymentMethod}
        options={RENTAL_PAYMENT_METHODS.map((method) => ({
          value: method,
          label: rentalPaymentMethodLabel(method, '', t) ?? method,
        }))}
        onChange={(method) => onChange({ paymentMethod: method })}
      />
      {paymentMethod === 'other' && (
        <TextField
          required
          hideLabel
          label={t.rentalPaymentOther}
          placeholder={t.rentalModalPaymentOtherPlaceholder}
          value={form.paymentMethodOther ?? ''}
          onChange={(paymentMethodOther) => onChange({ paymentMethodOther })}
        />
      )}
    </div>
  )
}
