import { formatDate } from '../../engine/format'
import type { ParkSurcharge } from '../../engine/parking/parkWork'
import { getRegionCapabilities } from '../../engine/regions/regions'
import { numberOrZero } from '../../engine/values'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceCustomerSnapshot, InvoiceLine } from '../types/invoice'
import type { RentalAgreementRecord } from '../types/rental'
import type { AppSettings } from '../types/settings'

/** Nothing of replacement cars shows anywhere while it is not. */
export const isRentalFeatureOn = ({
  region,
  mietfahrzeug,
}: Pick<AppSettings, 'region' | 'mietfahrzeug'>) =>
  Boolean(mietfahrzeug?.enabled) && getRegionCapabilities(region).hasRentalAgreement

export const isInvoiceBilledRental = ({
  paymentMethod,
}: Pick<RentalAgreementRecord, 'paymentMethod'>) =>
  paymentMethod === 'invoice_renter' || paymentMethod === 'invoice_insurance'

/** What still has to be billed. */
export const isUnbilledInvoiceRental = (rental: RentalAgreementRecord) =>
  isInvoiceBilledRental(rental) &&
  rental.status !== 'cancelled' &&
  !rental.kostenlos &&
  !rental.invoiceId &&
  !rental.receiptId

type ReplacementCar = ParkSurcharge & { days?: number | string | null }

/** Then the price of the job has a car in it already. */
export const hasReplacementCarSurcharge = ({
  estimatePayload,
}: Pick<EstimateRecord, 'estimatePayload'>) =>
  (estimatePayload?.parkSurcharges ?? []).some(
    ({ type, priceCHF, days }: ReplacementCar) =>
      type === 'Ersatzwagen' && (numberOrZero(priceCHF) > 0 || numberOrZero(days) > 0),
  )

export const formatRentalVehicleLabel = ({
  vehicleSnapshot = {},
}: Pick<RentalAgreementRecord, 'vehicleSnapshot'>) =>
  [vehicleSnapshot.make, vehicleSnapshot.model].filter(Boolean).join(' ') ||
  (vehicleSnapshot.plate ?? '')

/** Somebody may have added a car and not yet said which one. */
export const listFleet = ({ mietfahrzeug }: Pick<AppSettings, 'mietfahrzeug'>) =>
  (mietfahrzeug?.vehicles ?? []).filter((car) => formatRentalVehicleLabel({ vehicleSnapshot: car }))

export const formatRentalPeriodLabel = ({
  startDate,
  endDate,
}: Pick<RentalAgreementRecord, 'startDate' | 'endDate'>) =>
  [startDate, endDate].flatMap((day) => formatDate(day?.slice(0, 10)) || []).join('–')

/** Its VAT is fixed: taken from the net again it would often be a cent beside the agreement. */
export const buildRentalInvoiceLine = (rental: RentalAgreementRecord): InvoiceLine => ({
  jobId: '',
  date: formatRentalPeriodLabel(rental),
  vehicle: formatRentalVehicleLabel(rental),
  reportNumber: 'RENTAL',
  amount: rental.netTotal,
  vatAmount: rental.vatAmount,
  vatRate: rental.vatRate,
})

/** What an invoice says of the car, beside its line. */
export const buildRentalSnapshotFields = (
  rental: RentalAgreementRecord,
): Partial<InvoiceCustomerSnapshot> => ({
  rentalAgreementId: rental.id,
  rentalNumber: rental.rentalNumber,
  rentalVehicleStr: formatRentalVehicleLabel(rental),
  rentalPlate: rental.vehicleSnapshot?.plate ?? '',
  rentalPeriodLabel: formatRentalPeriodLabel(rental),
  ...(rental.days !== undefined && { rentalDays: rental.days }),
  rentalDailyRateGross: rental.dailyRateGross,
  rentalGrossTotal: rental.grossTotal,
  rentalVatRate: rental.vatRate,
})
