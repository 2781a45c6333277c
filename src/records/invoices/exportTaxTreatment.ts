import { isEuCountry, isSwissOrEmpty, normalizeCountry } from '../../engine/regions/countries'
import { getVatExemptionReason, type VatExemptionType } from '../../engine/taxTreatment'
import type { TextKey } from '../../locales/types'

export const EXPORT_TAX_LABEL_KEYS = {
  standard: 'exportTaxStandard',
  reverse_charge: 'exportTaxReverseCharge',
  exempt: 'exportTaxExempt',
  out_of_scope: 'exportTaxOutOfScope',
} as const satisfies Record<string, TextKey>

/** How a document is entered in the VAT return. */
export type TaxTreatment = keyof typeof EXPORT_TAX_LABEL_KEYS

export type TaxFacts = {
  /** As typed. */
  customerCountry: string | undefined
  customerVatId: string | undefined
  /** By which it was billed, where that is known. */
  vatRate?: number | undefined
  vatAmount: number
  storedExemption: VatExemptionType | undefined
  sellerRegion: string
}

export function classifyExportTaxTreatment(
  { customerCountry, customerVatId, vatRate, vatAmount, storedExemption, sellerRegion }: TaxFacts,
  sellerIsMwstPflichtig: boolean,
): TaxTreatment {
  if (storedExemption === 'reverse_charge') return 'reverse_charge'
  if (storedExemption === 'out_of_scope_export') return 'out_of_scope'
  // VAT that stands on a bill is owed, whatever the business and its customer have become since.
  if (vatAmount !== 0) return 'standard'
  if (storedExemption === 'small_business' || !sellerIsMwstPflichtig) return 'exempt'
  const country = normalizeCountry(customerCountry)
  const reason = getVatExemptionReason({
    sellerRegion,
    sellerIsMwstPflichtig,
    customerCountry: country,
    customerVatId,
  })
  if (reason) return reason === 'reverse_charge' ? 'reverse_charge' : 'out_of_scope'
  const isAbroad = !isSwissOrEmpty(country) && !isEuCountry(country)
  if (sellerRegion === 'CH' && isAbroad) return 'out_of_scope'
  // The business has registered since. Outside the EU its bills keep no reason.
  return vatRate === 0 ? 'exempt' : 'standard'
}
