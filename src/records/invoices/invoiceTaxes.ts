import { normalizeCountry } from '../../engine/regions/countries'
import { getVatExemptionType, isVatExempt, type TaxContext } from '../../engine/taxTreatment'
import type { CustomerRecord } from '../types/customer'
import type { AppSettings } from '../types/settings'

type Seller = Pick<AppSettings, 'region' | 'mwstPflichtig'>

export const buildTaxContext = (
  seller: Seller,
  customer: Pick<CustomerRecord, 'country' | 'kundeUstIdNr'> | null | undefined,
) =>
  ({
    sellerRegion: seller.region,
    sellerIsMwstPflichtig: seller.mwstPflichtig !== false,
    customerCountry: normalizeCountry(customer?.country),
    customerVatId: customer?.kundeUstIdNr,
  }) satisfies TaxContext

/** How a subcontractor taxes what it bills its principal. The rate is a percentage. */
export function resolveCounterpartyVatTreatment(
  ownSettings: Seller,
  partner: { country?: string; vatNumber?: string } | null | undefined,
  vatRate: number,
) {
  const context = buildTaxContext(ownSettings, {
    country: partner?.country,
    kundeUstIdNr: partner?.vatNumber,
  })
  const chargesVat = context.sellerIsMwstPflichtig && !isVatExempt(context)
  return {
    chargesVat,
    effectiveVatRate: chargesVat ? vatRate : 0,
    vatExemptionType: getVatExemptionType(context) ?? undefined,
  }
}
