import { buildTaxContext } from '../../data/invoices/invoiceTaxes'
import type { CustomerSnapshot } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import type { AppSettings } from '../../data/records/settings'
import { getVatExemptionType } from '../../engine/taxTreatment'

type Parties = {
  issuer: AppSettings
  customer: CustomerSnapshot | undefined
  followsJobs: boolean
}

/**
 * Whether VAT is charged, and if not, why. Once an invoice stands for itself it stays taxed as it was
 * billed: a VAT id that the customer gets later doesn't make a paid invoice cheaper.
 */
export function getInvoiceTaxes(invoice: InvoiceRecord, parties: Parties) {
  const { issuer, customer, followsJobs } = parties
  const billed: Partial<InvoiceRecord> = followsJobs ? {} : invoice
  const billedRate = billed.totals?.vatRate
  const context = buildTaxContext(issuer, billed.customerSnapshot ?? customer)
  const sellerIsMwstPflichtig = context.sellerIsMwstPflichtig || Boolean(billedRate)
  const exemption = getVatExemptionType({ ...context, sellerIsMwstPflichtig })
  return {
    chargesVat: sellerIsMwstPflichtig && !exemption && billedRate !== 0,
    vatExemptionType: billed.vatExemptionType ?? exemption ?? undefined,
  }
}
