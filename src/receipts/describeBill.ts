/*
 * Turns a job into the amounts, recipient and texts that a receipt stores. The job is first priced
 * as an invoice draft of its own, and a rental found for it is then added to the totals. The
 * caller gets the bill together with the whole result of the rental search, since it also needs
 * the rentals that were skipped.
 */
import { describeRecipient } from '../documents/invoicePdf/recipient'
import { loadDocumentTexts } from '../documents/loadDocumentTexts'
import { buildInvoiceDraft } from '../invoicing/fromJobs/buildInvoiceDraft'
import { addRental } from '../invoicing/rentals/addRental'
import { findRentalToBill } from '../invoicing/rentals/findRentalToBill'
import type { BillingContext } from '../jobs/pricing/priceStoredJob'
import { formatRentalPeriodLabel, formatRentalVehicleLabel } from '../records/rentals/billRental'
import type { EstimateRecord } from '../records/types/estimate'
import type { ReceiptRecord } from '../records/types/receipt'
import type { RentalAgreementRecord } from '../records/types/rental'
import { resolveDocumentLanguage } from '../storage/documentLanguage'
import { joinSearchDetails } from '../utils/joinTexts'
import { pickFields } from '../utils/pickFields'

/** The replacement car as the receipt prints it. */
const describeRental = (
  rental: RentalAgreementRecord,
): Pick<ReceiptRecord, 'rentalAgreementId' | 'rental'> => ({
  rentalAgreementId: rental.id,
  rental: {
    rentalNumber: rental.rentalNumber,
    vehicleStr: formatRentalVehicleLabel(rental),
    plate: rental.vehicleSnapshot?.plate,
    periodLabel: formatRentalPeriodLabel(rental),
    ...pickFields(rental, [
      'days',
      'dailyRateGross',
      'netTotal',
      'vatAmount',
      'grossTotal',
      'vatRate',
    ]),
  },
})

/** What a receipt takes from its job: the same cent as on the invoice that the job would have got. */
export async function describeBill(job: EstimateRecord, context: BillingContext) {
  const { userSettings } = context
  const draft = buildInvoiceDraft([job], context)
  const rentals = await findRentalToBill(job, draft)
  const { rental } = rentals
  // With a rental the totals come from addRental, without one straight from the draft. The receipt
  // has one sum either way.
  const { totals } = rental ? addRental(draft, rental, userSettings.region) : draft
  // A draft without totals gives a bill of zeros and not an exception.
  const { netTotal = 0, vatAmount = 0, vatRate = 0, gross: grossTotal = 0 } = totals ?? {}
  const { t } = await loadDocumentTexts(resolveDocumentLanguage(userSettings))
  const recipient = describeRecipient(draft.customerSnapshot ?? undefined, t, userSettings.region)
  const { customerName, customerCompany = '', customerAddress = '', customerCountry } = recipient
  const { vehicle, repairDate, documentDate } = job.estimatePayload ?? {}
  const vehicleSummary = joinSearchDetails([vehicle?.make, vehicle?.model, job.rego])
  // Empty parts drop out together with the dash: the number ARB-1 without a vehicle gives just
  // "ARB-1". With neither, the item below falls back to a general text.
  const description = [job.reportNumber, vehicleSummary].filter(Boolean).join(' — ')
  // Read from the draft and not from the totals above, which may include the rental. The car has
  // its own block in the bill, so the single item stands for the work alone.
  const jobNet = draft.totals?.netTotal ?? 0
  // Country, vehicle and rental are spread in only when there is something to tell, so a bill
  // without them lacks those keys.
  const bill = {
    rapportId: job.id,
    rapportNumber: job.reportNumber ?? '',
    customerName: customerName ?? '',
    customerCompany,
    customerAddress,
    ...(customerCountry && { customerCountry }),
    ...(vehicleSummary && { vehicleSummary }),
    repairDate: repairDate || documentDate,
    currency: draft.currency,
    netTotal,
    vatRate,
    vatAmount,
    grossTotal,
    isMwstPflichtig: userSettings.mwstPflichtig !== false,
    items: [
      {
        description: description || t.quittungBreakdownRapport,
        quantity: 1,
        unitPrice: jobNet,
        lineTotal: jobNet,
      },
    ],
    ...(rental && describeRental(rental)),
  }
  return { bill, rentals }
}

/**
 * Derived from the return value, so that a field added to the bill reaches this type by itself.
 */
export type ReceiptBill = Awaited<ReturnType<typeof describeBill>>['bill']
