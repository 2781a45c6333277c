/*
 * Fits a receipt, with its items and the rental it may bill, to the kinds of value its type
 * declares. The figures are neither recalculated nor compared with each other here.
 */
import type { ReceiptItem, ReceiptRecord, ReceiptRental } from '../types/receipt'
import type { RecordStamps } from '../types/stamp'
import { anyRecord, each, flag, listOf, number, record, text } from './shape'

/**
 * The rental repeats names such as netTotal and vatRate from the receipt, so a new amount may have
 * to be entered at both levels. Of the stamps only the outer record is checked, not what it holds.
 */
const receipt = record<ReceiptRecord>({
  ...each(
    text,
    'id createdAt updatedAt lastEditedByDeviceId receiptNumber rapportId rapportNumber status',
    'customerCompany customerName customerAddress customerCountry vehicleSummary repairDate',
    'currency rentalAgreementId paymentMethod paymentMethodOther paymentDate',
    'signature signatureType signedBy place signedAt',
    'operatorSignature operatorSignatureType operatorSignedBy',
    'pdfRelativePath cancelledAt cancellationReason',
  ),
  ...each(number, 'version netTotal vatRate vatAmount grossTotal paymentAmount'),
  isMwstPflichtig: flag,
  items: listOf(
    record<ReceiptItem>({
      description: text,
      ...each(number, 'quantity unitPrice lineTotal'),
    }),
  ),
  rental: record<ReceiptRental>({
    ...each(text, 'rentalNumber vehicleStr plate periodLabel'),
    ...each(number, 'days dailyRateGross netTotal vatAmount grossTotal vatRate'),
  }),
  stamps: anyRecord<RecordStamps>(),
})

/** Receipts come from other devices, backups and older releases: one wrong field must not empty a list. */
export const fitReceiptShape = (value: object) => receipt(value) as ReceiptRecord
