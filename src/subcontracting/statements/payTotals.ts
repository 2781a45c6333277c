import { countryCodeOrEmpty } from '../../engine/regions/countries'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { getVatExemptionReason } from '../../engine/taxTreatment'
import { numberOrZero, positiveRate } from '../../engine/values'
import type { SubPricing } from '../../jobs/pricing/subAmountOfJob'
import { findPartnerByIdentity } from '../../records/contacts/partnerIdentity'
import { buildTaxContext } from '../../records/invoices/invoiceTaxes'
import { sumUpLines } from '../../records/invoices/sumUpLines'
import type { InvoiceTotals } from '../../records/types/invoice'
import type { SenderTax } from '../../records/types/partnerWork'
import type { AppSettings } from '../../records/types/settings'
import type { SubcontractorSnapshot } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'

/** The subcontractor as papers name him, with what his own files have told of his taxes. */
export type PaidSub = SubcontractorSnapshot & { senderTax?: SenderTax | undefined }

/** On which the pay depends. Whoever keeps only some settings takes these from here. */
export const PAY_SETTINGS = [
  'region',
  'country',
  'vatNumber',
  'mwstPflichtig',
  'vatRate',
] as const satisfies readonly (keyof AppSettings)[]

type PaySettings = Pick<AppSettings, (typeof PAY_SETTINGS)[number]>

type Business = Pick<SubPricing, 'principals'> & { userSettings: PaySettings }

/**
 * His contact may say no more than whether he charges VAT. A company that also gives jobs to this one has told
 * the rest with these. Of all others the statement goes by where they are, and else by what the business
 * itself is.
 */
function findTaxes(sub: PaidSub, { principals, userSettings: own }: Business) {
  const { companyName: company, email, vatNumber } = sub
  const principal = findPartnerByIdentity(principals, { company, email, vatNumber })
  const told: SenderTax = { ...principal?.rateSnapshot, ...sub.senderTax }
  const { region: ownRegion = 'CH' } = own
  const region = told.region || countryCodeOrEmpty(sub.country) || ownRegion
  return {
    region,
    mwstPflichtig: told.mwstPflichtig ?? own.mwstPflichtig,
    vatRate:
      positiveRate(told.vatRate) ??
      (region === ownRegion ? positiveRate(own.vatRate) : undefined) ??
      getDefaultVatRate(region),
  }
}

/** The pay of a subcontractor with the VAT that stands on his own bill. */
export function sumUpPay(amount: number, currency: string, sub: PaidSub, pricing: Business) {
  const { region: country, vatNumber, ...own } = pricing.userSettings
  const { vatRate, ...seller } = findTaxes(sub, pricing)
  const context = buildTaxContext(seller, {
    country: countryCodeOrEmpty(own.country) || country || 'CH',
    kundeUstIdNr: vatNumber,
  })
  const vatExemptionType = getVatExemptionReason(context)
  const chargesVat = context.sellerIsMwstPflichtig && !vatExemptionType
  return {
    ...sumUpLines([{ amount }], { vatRate, chargesVat, currency, region: seller.region }),
    ...(vatExemptionType && { vatExemptionType }),
  }
}

/** As they stand on the statement that he holds, while that asks for the same. */
export const getPayTotals = (
  amount: number,
  currency: string,
  sub: PaidSub,
  pricing: Business,
  statement: SubBillingStatement | undefined,
) =>
  statement?.totals?.netTotal === amount
    ? statement.totals
    : sumUpPay(amount, currency, sub, pricing)

/** Whoever charges no VAT gets none back: what his subcontractor charges, he bears himself. */
export const getBorneVat = (
  { vatAmount }: Pick<InvoiceTotals, 'vatAmount'>,
  { mwstPflichtig }: PaySettings,
) => (mwstPflichtig === false ? numberOrZero(vatAmount) : 0)
