import { describeRecipient } from '../../documents/invoicePdf/recipient'
import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { getDefaultCurrencyCode, getDefaultVatRate } from '../../engine/regions/regions'
import { positiveRate } from '../../engine/values'
import { countRentalDays, splitRentalGross } from '../../records/rentals/rentalPeriod'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { AppSettings } from '../../records/types/settings'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'

type Rental = RentalAgreementRecord

/** What is agreed on and signed in the dialog. */
export type RentalValues = Pick<
  Rental,
  | 'vehicleSnapshot'
  | 'startDate'
  | 'startTime'
  | 'endDate'
  | 'endTime'
  | 'dailyRateGross'
  | 'kostenlos'
  | 'termsSnapshot'
  | 'paymentMethod'
  | 'paymentMethodOther'
  | 'signature'
  | 'signatureType'
  | 'signedBy'
  | 'place'
>

export type RentalTax = Pick<Rental, 'vatRate' | 'currency'>

/** A car is lent in the currency of the region, whatever its job counts in. */
export function getRentalTax({ region, vatRate, mwstPflichtig }: AppSettings): RentalTax {
  const rate = positiveRate(vatRate) ?? getDefaultVatRate(region)
  return { vatRate: mwstPflichtig === false ? 0 : rate, currency: getDefaultCurrencyCode(region) }
}

/** Of a new agreement; in one that was signed it stays as it was. */
export const getRentalCover = ({
  mietfahrzeug: { excess = {}, included = {} } = {},
}: AppSettings) => ({
  excessSnapshot: excess,
  includedSnapshot: included,
})

/** Nobody knows the price of a car before the day on which it comes back. */
export function priceRental(
  { startDate, endDate, dailyRateGross = 0, kostenlos }: Partial<RentalValues>,
  { vatRate = 0, currency }: RentalTax,
): Pick<Rental, 'days' | 'netTotal' | 'vatAmount' | 'grossTotal'> {
  const days = countRentalDays(startDate, endDate)
  const none = { netTotal: undefined, vatAmount: undefined, grossTotal: undefined }
  if (days === undefined || kostenlos) return { days, ...none }
  return { days, ...splitRentalGross(days, dailyRateGross, vatRate, currency) }
}

/** As a company's contact he may be left out of its invoices, but here he drives the car. */
export async function describeRenter(job: EstimateRecord, settings: AppSettings) {
  const { customerSnapshot, estimatePayload } = job
  const customer: CustomerSnapshot = customerSnapshot ?? estimatePayload?.privateCustomer ?? {}
  const { t } = await loadDocumentTexts(resolveDocumentLanguage(settings))
  const renter = describeRecipient(
    { ...customer, showContactPersonOnInvoice: true },
    t,
    settings.region,
  )
  return {
    customerCompany: renter.customerCompany ?? '',
    customerName: renter.customerName || job.customerName || '',
    customerAddress: renter.customerAddress ?? '',
    ...(renter.customerCountry && { customerCountry: renter.customerCountry }),
  }
}

/** What the job and the settings add to it on the day of the signature. */
export async function describeRental(
  job: EstimateRecord,
  values: RentalValues,
  settings: AppSettings,
): Promise<Omit<Rental, 'id'>> {
  const tax = getRentalTax(settings)
  return {
    rapportId: job.id,
    rapportNumber: job.reportNumber ?? '',
    ...(await describeRenter(job, settings)),
    ...values,
    ...tax,
    ...priceRental(values, tax),
    ...getRentalCover(settings),
  }
}
