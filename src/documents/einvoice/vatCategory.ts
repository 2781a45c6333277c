/*
 * Picks the VAT category that both the check and the XML of an invoice rely on. The order of the
 * tests matters: reverse charge and export come before the small enterprise exemption, even for an
 * issuer who owes no VAT.
 */
import { smallEnterpriseVatExemption } from '../../records/invoices/einvoiceTexts'
import type { InvoiceRecord } from '../../records/types/invoice'

export type ZugferdVatCategory = {
  categoryCode: string
  /** Percentage. */
  rate: number
  exemptionReason?: string
  exemptionReasonCode?: string
}

/** One for the whole invoice. */
export function getZugferdVatCategory(
  { vatExemptionType, totals }: Pick<InvoiceRecord, 'vatExemptionType' | 'totals'>,
  region: string | undefined,
  isVatLiable: boolean,
): ZugferdVatCategory {
  if (vatExemptionType === 'reverse_charge') {
    const exemptionReason = 'Reverse charge'
    return { categoryCode: 'AE', rate: 0, exemptionReason, exemptionReasonCode: 'VATEX-EU-AE' }
  }
  if (vatExemptionType === 'out_of_scope_export') {
    const exemptionReason =
      region === 'DE'
        ? 'Export outside EU – §3a Abs. 2 / §4 Nr. 1a UStG'
        : 'Not taxable – place of supply abroad; recipient liable for VAT in the destination country'
    return { categoryCode: 'G', rate: 0, exemptionReason, exemptionReasonCode: 'VATEX-EU-G' }
  }
  // Also catches invoices without an exemption type when the issuer owes no VAT.
  if (vatExemptionType === 'small_business' || !isVatLiable) {
    return smallEnterpriseVatExemption(region)
  }
  // A missing rate becomes 0, which `areTotalsSound` refuses for `S`.
  return { categoryCode: 'S', rate: totals?.vatRate ?? 0 }
}
