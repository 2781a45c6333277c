/*
 * Describes a receipt as it is stored, with customer, vehicle and amounts written into the record
 * itself beside the ids of the job and the rental agreement. Only `id` is required, so whoever
 * reads a receipt has to cope with any other field being absent.
 */
import type { OperatorSignature, RecordStamp, SignatureType } from './stamp'

/** The billed rental as the receipt prints it. */
export type ReceiptRental = {
  rentalNumber?: string
  vehicleStr?: string
  plate?: string
  periodLabel?: string
  days?: number
  dailyRateGross?: number
  netTotal?: number
  vatAmount?: number
  grossTotal?: number
  vatRate?: number
}

export type ReceiptItem = {
  description?: string
  quantity?: number
  unitPrice?: number
  lineTotal?: number
}

/** A receipt that settles one job on the spot. */
export type ReceiptRecord = RecordStamp &
  OperatorSignature & {
    id: string
    receiptNumber?: string
    rapportId?: string
    rapportNumber?: string
    /**
     * The type doesn't tie this to `cancelledAt` and `cancellationReason`: code that cancels has
     * to set them together.
     */
    status?: 'active' | 'cancelled'

    customerCompany?: string
    customerName?: string
    customerAddress?: string
    customerCountry?: string
    vehicleSummary?: string
    /** Calendar day. */
    repairDate?: string

    currency?: string
    netTotal?: number
    /** Percentage, 0 when no VAT is charged. */
    vatRate?: number
    vatAmount?: number
    grossTotal?: number
    isMwstPflichtig?: boolean
    items?: ReceiptItem[]
    rentalAgreementId?: string
    rental?: ReceiptRental

    paymentMethod?: 'cash' | 'card' | 'twint' | 'transfer' | 'other'
    paymentMethodOther?: string
    paymentDate?: string
    paymentAmount?: number

    /**
     * Separate from the `operatorSignature` fields; only this pair's type also allows 'none'.
     */
    signature?: string
    signatureType?: SignatureType
    signedBy?: string
    place?: string
    signedAt?: string

    pdfRelativePath?: string
    cancelledAt?: string
    cancellationReason?: string
  }
