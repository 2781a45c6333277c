/*
 * Prepares and checks what a rental agreement's form holds, apart from the signature. `listCars`
 * offers the choice of cars, `startRentalForm` fills the first state from an earlier agreement or
 * from defaults, `settleReturnTime` adjusts the return time, and `readRentalForm` either throws a
 * translated message or returns the normalised values. Changed values come back in a new object;
 * the form that was passed in is not written to. The signature has its own start in
 * `startRentalSigning`.
 */
import type { TextTable } from '../../locales/types'
import { sameContent } from '../../records/merging/fieldRules'
import { listFleet } from '../../records/rentals/billRental'
import { defaultRentalEndTime, parseTimeOfDay } from '../../records/rentals/rentalTimes'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { FleetVehicle } from '../../records/types/rentalSettings'
import type { AppSettings } from '../../records/types/settings'
import { type Signing, startSigning } from '../../ui/SigningFields'
import { todayIso } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'
import type { RentalValues } from './buildRental'
import type { RentalTarget } from './rentalTarget'

/** All that is agreed on but the signature. */
export type RentalForm = Omit<RentalValues, 'signature' | 'signatureType' | 'signedBy' | 'place'>

export type LentCar = Pick<RentalForm, 'vehicleSnapshot' | 'dailyRateGross'>

/**
 * A fleet rate of 0 becomes undefined. `readRentalForm` counts that as 0 again and refuses it
 * unless the car is free.
 */
const toCar = ({ make, model, plate, colour, dailyRateGross }: FleetVehicle): LentCar => ({
  vehicleSnapshot: patchFields({}, { make, model, plate, colour }),
  dailyRateGross: dailyRateGross || undefined,
})

/** The fleet, and the car of the agreement as it was signed, also when it has left the fleet. */
export function listCars(settings: AppSettings, agreed?: RentalAgreementRecord): LentCar[] {
  const fleet = listFleet(settings).map(toCar)
  const own = agreed && pickFields(agreed, ['vehicleSnapshot', 'dailyRateGross'])
  if (!own) return fleet
  // Only the vehicle is compared, not the rate. A car agreed at 80 that now costs 90 in the fleet
  // is listed once, first, and at 80.
  const isOwn = ({ vehicleSnapshot }: LentCar) => sameContent(vehicleSnapshot, own.vehicleSnapshot)
  return [own, ...fleet.filter((car) => !isOwn(car))]
}

/**
 * These fields carry over from an earlier agreement. `satisfies` rejects a name the form doesn't
 * know, but a form field missing from this list goes unnoticed and is not carried over.
 */
const AGREED = [
  'vehicleSnapshot',
  'startDate',
  'startTime',
  'endDate',
  'endTime',
  'dailyRateGross',
  'kostenlos',
  'termsSnapshot',
  'paymentMethod',
  'paymentMethodOther',
] as const satisfies (keyof RentalForm)[]

/** A new agreement begins today, with a car that is there. */
export function startRentalForm(
  { existing, reissueOf, usualTerms, usualPayment = 'cash' }: RentalTarget,
  cars: readonly LentCar[],
  isFree: (car: LentCar) => boolean,
): RentalForm {
  const agreed = existing ?? reissueOf
  // Nothing is mixed with the defaults here: an agreement without terms stays without them,
  // whatever `usualTerms` says.
  if (agreed) return pickFields(agreed, AGREED)
  // If no car is free, the first is proposed all the same. With no cars at all, spreading
  // undefined adds nothing and the form starts without a vehicle.
  return {
    ...(cars.find(isFree) ?? cars[0]),
    startDate: todayIso(),
    paymentMethod: usualPayment,
    termsSnapshot: usualTerms,
  }
}

/** Whoever takes over an agreement signs anew; a correction keeps the signature. */
export function startRentalSigning(
  existing: RentalAgreementRecord | undefined,
  proposed: Pick<Signing, 'signedBy' | 'place'>,
): Signing {
  if (!existing) return startSigning(proposed)
  const { signature = '', signatureType, signedBy = '', place = '' } = existing
  // Consent isn't read from the record but follows from a typed signature. An agreement signed
  // with 'none' opens on the canvas with an empty signature.
  const isTyped = signatureType === 'typed'
  return {
    mode: isTyped ? 'typed' : 'canvas',
    signature: signatureType === 'none' ? '' : signature,
    hasConsent: isTyped,
    signedBy,
    place,
  }
}

/** On the day of the pick-up a car comes back an hour later at the earliest. */
export function settleReturnTime(form: RentalForm): RentalForm {
  const { startDate, endDate, startTime, endTime } = form
  const earliest = defaultRentalEndTime(startTime)
  if (!earliest || !endDate || startDate !== endDate) return form
  // A missing return time counts as -1 and is therefore replaced. If the earliest is 11:00, 10:30
  // becomes 11:00, while 11:00 itself stays.
  const isLater = (parseTimeOfDay(endTime) ?? -1) >= (parseTimeOfDay(earliest) ?? 0)
  return isLater ? form : { ...form, endTime: earliest }
}

/** What the paper keeps. Throws what is missing. */
export function readRentalForm(form: RentalForm, t: TextTable): RentalForm {
  const { vehicleSnapshot, startDate, endDate, startTime, kostenlos, paymentMethod } = form
  const { dailyRateGross = 0, paymentMethodOther = '' } = form
  // With an open end the time is dropped before the checks, so a leftover time can neither fail
  // them nor be kept.
  const endTime = endDate ? form.endTime : undefined
  const [start, end] = [parseTimeOfDay(startTime), parseTimeOfDay(endTime)]
  if (!vehicleSnapshot) throw new Error(t.rentalErrorNoVehicle)
  if (!startDate) throw new Error(t.rentalErrorNoStart)
  // ISO dates sort as text in the order of the calendar, so comparing the strings is enough.
  if (endDate && endDate < startDate) throw new Error(t.rentalErrorEndBeforeStart)
  // Clock times matter only within one day: 18:00 to 09:00 passes overnight, but on the same day
  // it fails, and so do two equal times.
  if (startDate === endDate && start !== null && end !== null && end <= start) {
    throw new Error(t.rentalErrorEndTimeBeforeStart)
  }
  if (!kostenlos && dailyRateGross <= 0) throw new Error(t.rentalErrorRate)
  // A text left over from 'other' is dropped once another method is chosen. Only an empty or blank
  // text under 'other' becomes '' and fails below.
  const other = paymentMethod === 'other' ? paymentMethodOther.trim() : undefined
  if (other === '') throw new Error(t.rentalErrorPaymentOther)
  // The spread comes first so that the cleaned values replace the raw ones. Empty strings turn
  // into undefined, and a free car is kept at rate 0 whatever was typed.
  return {
    ...form,
    startTime: startTime || undefined,
    endDate: endDate || undefined,
    endTime: endTime || undefined,
    dailyRateGross: kostenlos ? 0 : dailyRateGross,
    paymentMethodOther: other,
  }
}
