import { normalizeCountry } from '../regions/countries'
import { getCustomerHourlyRate, getDemontageRate } from '../regions/regionDefaults'
import { getDefaultHourlyRate, getDefaultVatRate } from '../regions/regions'
import { isVatExempt } from '../taxTreatment'
import type { CustomerInput, Maybe, SettingsInput } from '../types'
import { positiveRate, readNumber } from '../values'
import type { EstimateCalc, HailJobInput } from './estimateCalc'

/** The rates a hail job is billed at. */
export type HailTerms = {
  hourlyRate: number
  demontageRate: number
  discountPercent: number
  vatPercent: number
}

function getVatPercent(
  payload: HailJobInput,
  customer: Maybe<CustomerInput>,
  settings: SettingsInput,
): number {
  const isLiable = settings.mwstPflichtig !== false
  const isExempt = isVatExempt({
    sellerRegion: settings.region,
    sellerIsMwstPflichtig: isLiable,
    customerCountry: normalizeCountry(customer?.country),
    customerVatId: customer?.kundeUstIdNr,
  })
  if (!isLiable || isExempt) return 0
  return (
    readNumber(payload.mwstRateUsed) ??
    readNumber(settings.vatRate) ??
    getDefaultVatRate(settings.region)
  )
}

/** What was pinned on the job wins over the customer's terms, and these over the settings. */
export function getHailTerms(
  payload: HailJobInput,
  customers: readonly CustomerInput[],
  settings: SettingsInput,
  profileId: Maybe<string>,
): HailTerms {
  const { customerId } = payload
  const customer = customerId ? customers.find(({ id }) => id === customerId) : undefined
  const hourlyRate =
    positiveRate(payload.hourlyRateUsed) ??
    getCustomerHourlyRate(customer, profileId) ??
    positiveRate(settings.hourlyRate) ??
    getDefaultHourlyRate(settings.region)
  return {
    hourlyRate,
    demontageRate: getDemontageRate(payload, customer, settings, hourlyRate),
    discountPercent: readNumber(payload.discountUsed) ?? readNumber(customer?.standardrabatt) ?? 0,
    vatPercent: getVatPercent(payload, customer, settings),
  }
}

/** A calculation of nothing at these terms, on which each kind of job lays its figures. */
export function createEmptyCalc(terms: HailTerms): EstimateCalc {
  return {
    totalAW: 0,
    preparationAW: 0,
    breakdown: [],
    laborCost: 0,
    consumables: 0,
    teileTotal: 0,
    fremdleistungenTotal: 0,
    nebenkostenTotal: 0,
    discount: 0,
    subtotal: 0,
    vat: 0,
    grandTotal: 0,
    discountPercent: terms.discountPercent,
    zwischentotalRounded: 0,
    subtotalAfterDiscountRounded: 0,
    grandTotalRounded: 0,
    noDiscountTotalRounded: 0,
    currency: 'CHF',
    zurichOutOfScope: false,
    hasOutOfTariff: false,
    effectiveHourlyRate: terms.hourlyRate,
    effectiveVatRate: terms.vatPercent,
    effectiveDiscountPercent: terms.discountPercent,
    demontageAW: 0,
    demontageLaborCost: 0,
  }
}
