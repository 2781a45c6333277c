import { isEuCountry, normalizeCountry } from './regions/countries'
import { isEuEngineRegion } from './regions/regions'
import type { CustomerInput, JobInput, Maybe, RecordInput } from './types'
import { trimmedText } from './values'

export type TaxContext = {
  sellerRegion?: string | null
  sellerIsMwstPflichtig?: boolean
  /** An upper-case ISO code; pass typed text through `normalizeCountry` first. */
  customerCountry?: string | null
  customerVatId?: string | null
}

export type RecordTaxContext = {
  sellerRegion?: string | null
  sellerIsMwstPflichtig?: boolean
  customer?: CustomerInput | null
}

export type VatExemptionReason = 'reverse_charge' | 'out_of_scope_export'
export type VatExemptionType = VatExemptionReason | 'small_business'

/** A sale by a registered seller to a business abroad; only such a sale can be exempt. */
function foreignBusinessSale(context: TaxContext) {
  const region = context.sellerRegion || 'CH'
  const country = context.customerCountry || ''
  const isForeign = country !== '' && country !== region
  const isBusiness = trimmedText(context.customerVatId) !== ''
  if (context.sellerIsMwstPflichtig !== true || !isBusiness || !isForeign) return undefined
  return { region, country }
}

export function isReverseCharge(context: TaxContext): boolean {
  const sale = foreignBusinessSale(context)
  if (!sale || !isEuCountry(sale.country)) return false
  return isEuCountry(sale.region) || sale.region === 'CH'
}

export function isOutOfScopeExport(context: TaxContext): boolean {
  const sale = foreignBusinessSale(context)
  return sale !== undefined && !isEuCountry(sale.country) && isEuCountry(sale.region)
}

export function isVatExempt(context: TaxContext): boolean {
  return isReverseCharge(context) || isOutOfScopeExport(context)
}

export function getVatExemptionReason(context: TaxContext): VatExemptionReason | null {
  if (isReverseCharge(context)) return 'reverse_charge'
  return isOutOfScopeExport(context) ? 'out_of_scope_export' : null
}

/** Outside the EU a business without VAT registration simply charges none. */
export function getSmallBusinessExemption(
  sellerIsMwstPflichtig: Maybe<boolean>,
  sellerRegion: Maybe<string>,
): 'small_business' | null {
  return sellerIsMwstPflichtig === false && isEuEngineRegion(sellerRegion) ? 'small_business' : null
}

export function getVatExemptionType(context: TaxContext): VatExemptionType | null {
  return (
    getSmallBusinessExemption(context.sellerIsMwstPflichtig, context.sellerRegion) ??
    getVatExemptionReason(context)
  )
}

export function isRecordVatLiable(
  record: Maybe<Pick<RecordInput, 'customerSnapshot'>>,
  context?: Maybe<RecordTaxContext>,
): boolean {
  if (!context) return true
  if (context.sellerIsMwstPflichtig !== true) return false
  const customer = context.customer ?? record?.customerSnapshot
  return !isVatExempt({
    sellerRegion: context.sellerRegion,
    sellerIsMwstPflichtig: true,
    customerCountry: normalizeCountry(customer?.country),
    customerVatId: customer?.kundeUstIdNr,
  })
}

/** A job received from another workshop follows that workshop's taxes. */
export function getTaxRegion(
  payload: Maybe<JobInput>,
  ownRegion: Maybe<string>,
): string | undefined {
  return payload?.subJobOrigin?.senderTax?.region || ownRegion || undefined
}
