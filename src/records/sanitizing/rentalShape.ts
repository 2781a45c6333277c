/*
 * Fits both the settings for rental cars and the single agreements to their types. An agreement
 * carries its own snapshots of vehicle, excess and included services, and these are read by the
 * same or similar cleaners as the settings.
 */
import type { RentalAgreementRecord } from '../types/rental'
import type {
  FleetVehicle,
  RentalCarSettings,
  RentalExcess,
  RentalIncluded,
} from '../types/rentalSettings'
import type { RecordStamps } from '../types/stamp'
import { anyRecord, each, flag, listOf, number, record, text } from './shape'

/**
 * Used for the settings and for the snapshot in an agreement, so an amount added here is read in
 * both.
 */
const excess = record<RentalExcess>(each(number, 'haftpflicht neulenker under25 vollkasko'))

export const rentalSettings = record<RentalCarSettings>({
  ...each(text, 'terms termsTitle invoiceIntro invoiceClosing emailSubject emailBody'),
  enabled: flag,
  vehicles: listOf(
    record<FleetVehicle>({ ...each(text, 'id make model plate colour'), dailyRateGross: number }),
  ),
  excess,
  included: anyRecord<RentalIncluded>(),
})

/**
 * The vehicle snapshot has neither id nor daily rate, unlike a vehicle of the fleet: the rate
 * stands on the agreement itself. The included services and the stamps are only held to being
 * records.
 */
const rental = record<RentalAgreementRecord>({
  ...each(
    text,
    'id createdAt updatedAt lastEditedByDeviceId rentalNumber rapportId rapportNumber status',
    'replacesRentalId replacedByRentalId customerCompany customerName customerAddress',
    'customerCountry startDate startTime endDate endTime returnedAt currency termsSnapshot',
    'paymentMethod paymentMethodOther signature signatureType signedBy place signedAt',
    'operatorSignature operatorSignatureType operatorSignedBy',
    'pdfRelativePath invoiceId receiptId cancelledAt cancellationReason',
  ),
  ...each(number, 'version days dailyRateGross vatRate netTotal vatAmount grossTotal'),
  kostenlos: flag,
  vehicleSnapshot: record<NonNullable<RentalAgreementRecord['vehicleSnapshot']>>(
    each(text, 'make model plate colour'),
  ),
  excessSnapshot: excess,
  includedSnapshot: anyRecord<RentalIncluded>(),
  stamps: anyRecord<RecordStamps>(),
})

/** As receipts, agreements come from other devices, backups and older releases. */
export const fitRentalShape = (value: object) => rental(value) as RentalAgreementRecord
