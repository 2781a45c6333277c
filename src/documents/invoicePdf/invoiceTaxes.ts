import {
  buildTaxContext,
  findVatExemption,
  settingsOfInvoice,
} from '../../records/invoices/invoiceTaxes'
import type { CustomerSnapshot } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'

/**
 * Whether VAT is charged, and if not, why. An invoice stays taxed as it was billed: neither a VAT id
 * that the customer gets later nor a new status or region of the business changes what he owes.
 */
export function getInvoiceTaxes(
  invoice: InvoiceRecord,
  issuer: AppSettings,
  customer: CustomerSnapshot | undefined,
) {
  const { vatRate: billedRate, vatAmount } = invoice.totals ?? {}
  // Older invoices don't tell by which rate.
  const wasTaxed = billedRate !== 0 && Boolean(vatAmount)
  const context = buildTaxContext(
    settingsOfInvoice(invoice, issuer),
    invoice.customerSnapshot ?? customer,
  )
  const sellerIsMwstPflichtig = context.sellerIsMwstPflichtig || wasTaxed || Boolean(billedRate)
  const exemption = wasTaxed ? null : findVatExemption({ ...context, sellerIsMwstPflichtig })
  return {
    chargesVat: sellerIsMwstPflichtig && !exemption && billedRate !== 0,
    vatExemptionType: invoice.vatExemptionType ?? exemption ?? undefined,
  }
}
