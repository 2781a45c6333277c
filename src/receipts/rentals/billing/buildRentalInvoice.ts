import { loadDocumentTexts } from '../../../documents/loadDocumentTexts'
import { getCurrencyFormat } from '../../../engine/currencies'
import { formatDate, formatMoney } from '../../../engine/format'
import { round2 } from '../../../engine/money'
import { countryCodeOrEmpty } from '../../../engine/regions/countries'
import { getDefaultVatRate } from '../../../engine/regions/regions'
import { isVatExempt } from '../../../engine/taxTreatment'
import { positiveRate } from '../../../engine/values'
import { findCustomer } from '../../../invoicing/fromJobs/buildInvoiceDraft'
import {
  type ManualCustomer,
  type ManualInvoiceInput,
  type ManualLine,
  readCustomer,
} from '../../../invoicing/manual/manualInvoice'
import type { BillingContext } from '../../../jobs/pricing/priceStoredJob'
import type { TextTable } from '../../../locales/types'
import { buildTaxContext } from '../../../records/invoices/invoiceTaxes'
import {
  formatRentalPeriodLabel,
  formatRentalVehicleLabel,
} from '../../../records/rentals/billRental'
import { endWithReturn } from '../../../records/rentals/rentalPeriod'
import type { EstimateRecord } from '../../../records/types/estimate'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import type { AppSettings } from '../../../records/types/settings'
import { resolveDocumentLanguage, settingsLanguageIs } from '../../../storage/documentLanguage'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'

type Rental = RentalAgreementRecord

/** The customer of the job as he stands by now, else as the agreement names him. */
function describeRenter(
  rental: Rental,
  job: EstimateRecord | undefined,
  context: BillingContext,
): ManualCustomer {
  const found = job && findCustomer(job, context)
  const { region = 'CH', mwstPflichtig } = context.userSettings
  const { customerCompany: company = '', customerName: name = '', customerCountry } = rental
  const renter = readCustomer({ ...found })
  const id = job?.estimatePayload?.customerId
  const isListed = id != null && context.customers.some((customer) => customer.id === id)
  const country = renter.country || countryCodeOrEmpty(customerCountry) || region
  const sale = { country, kundeUstIdNr: renter.vatId }
  // The car was lent here, and its VAT agreed: by his number the bill would leave that out.
  const isAgreedVat = mwstPflichtig !== false && isVatExempt(buildTaxContext({ region }, sale))
  return {
    ...renter,
    customerId: isListed ? id : null,
    ...(!renter.company && !renter.name && { company, name }),
    ...(isAgreedVat && { vatId: '' }),
    country,
  }
}

/** The VAT of the agreement is fixed; with another rate it no longer fits. */
const isTaxedAlike = ({ vatRate }: Rental, settings: AppSettings) =>
  settings.mwstPflichtig !== false &&
  vatRate === (positiveRate(settings.vatRate) ?? getDefaultVatRate(settings.region))

/** Without an agreed end, a day is billed and the user sets how many, unless the car is back. */
function describeLine(rental: Rental, settings: AppSettings, t: TextTable): ManualLine {
  const { startDate, days, netTotal, vatAmount, vatRate = 0, dailyRateGross = 0 } = rental
  const car = [t.rentalInvoiceLineLabel, formatRentalVehicleLabel(rental)].filter(Boolean).join(' ')
  const line = { date: startDate?.slice(0, 10), quantity: 1 }
  if (days && netTotal !== undefined) {
    const description = `${car} — ${t.rentalInvoiceLineRentLabel} ${formatRentalPeriodLabel(rental)}`
    const fixedVat = isTaxedAlike(rental, settings) ? vatAmount : undefined
    return { ...line, description, unitPrice: netTotal, vatAmount: fixedVat }
  }
  const unitPrice = round2(dailyRateGross / (1 + vatRate / 100))
  const rate = formatMoney(unitPrice, getCurrencyFormat(rental.currency))
  const description = `${car} (${rate} ${t.rentalInvoicePerDay} ${t.rentalDay})`
  return { ...line, description, unitPrice }
}

function fillText(text: string, rental: Rental, t: TextTable) {
  const { rentalNumber = '', startDate, endDate, days, dailyRateGross = 0, currency } = rental
  return fillPlaceholders(text, {
    fahrzeug: formatRentalVehicleLabel(rental),
    vertrag: rentalNumber,
    von: formatDate(startDate?.slice(0, 10)),
    bis: endDate ? formatDate(endDate.slice(0, 10)) : t.rentalOpenShort,
    tage: days ?? '',
    tagessatz: formatMoney(dailyRateGross, getCurrencyFormat(currency)),
  })
}

/** Nobody knows yet how long a car will be away that is lent without an end. */
function getUsualIntro({ days }: Rental, t: TextTable) {
  if (!days) return t.rentalInvoiceIntroDefaultOpen
  return days === 1 ? t.rentalInvoiceIntroDefaultOne : t.rentalInvoiceIntroDefault
}

/** An invoice for the replacement car alone, ready to be looked through. */
export async function buildRentalInvoice(
  agreed: Rental,
  job: EstimateRecord | undefined,
  context: BillingContext,
): Promise<Partial<ManualInvoiceInput>> {
  const rental = endWithReturn(agreed)
  const { userSettings: settings } = context
  const language = resolveDocumentLanguage(settings)
  const { t } = await loadDocumentTexts(language)
  // What the business wrote itself is in one language only.
  const own = settingsLanguageIs(settings, language) ? settings.mietfahrzeug : undefined
  const write = (typed: string | undefined, usual: string) =>
    fillText(typed?.trim() ? typed : usual, rental, t)
  return {
    customer: describeRenter(rental, job, context),
    lines: [describeLine(rental, settings, t)],
    customIntroText: write(own?.invoiceIntro, getUsualIntro(rental, t)),
    customClosingText: write(own?.invoiceClosing, t.rentalInvoiceClosingDefault),
    currency: rental.currency,
  }
}
