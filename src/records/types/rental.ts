/*
 * Describes a rental agreement as it is stored, with customer, car, price and conditions held in
 * the record, and ids that lead to the job, the invoice and the receipt. Only `id` is required.
 */
import type { RentalExcess, RentalIncluded } from './rentalSettings'
import type { OperatorSignature, RecordStamp, SignatureType } from './stamp'

/** The agreement on a replacement car lent to the customer of a job. */
export type RentalAgreementRecord = RecordStamp &
  OperatorSignature & {
    id: string
    rentalNumber?: string
    rapportId?: string
    rapportNumber?: string
    status?: 'active' | 'cancelled'
    /**
     * The two ids link agreements in both directions. Nothing in the type keeps them in step, so a
     * replacement has to be noted on both records.
     */
    replacesRentalId?: string
    replacedByRentalId?: string

    customerCompany?: string
    customerName?: string
    customerAddress?: string
    customerCountry?: string
    vehicleSnapshot?: { make?: string; model?: string; plate?: string; colour?: string }

    /** Calendar days and times of day. */
    startDate?: string
    startTime?: string
    /** Absent means open-ended. */
    endDate?: string
    endTime?: string
    returnedAt?: string
    days?: number

    /** Including VAT. */
    dailyRateGross?: number
    /**
     * Either true or left out: the type has no false.
     */
    kostenlos?: true
    currency?: string
    /** Percentage. */
    vatRate?: number
    netTotal?: number
    vatAmount?: number
    grossTotal?: number

    /**
     * The snapshots hold their own values, typed like the excess and inclusions in the rental
     * settings.
     */
    termsSnapshot?: string
    excessSnapshot?: RentalExcess
    includedSnapshot?: RentalIncluded
    paymentMethod?: 'cash' | 'invoice_renter' | 'invoice_insurance' | 'other'
    paymentMethodOther?: string

    signature?: string
    signatureType?: SignatureType
    signedBy?: string
    place?: string
    signedAt?: string

    pdfRelativePath?: string
    invoiceId?: string
    receiptId?: string
    cancelledAt?: string
    cancellationReason?: string
  }
