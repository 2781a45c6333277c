import { normalizeCountry } from '../../engine/regions/countries'
import {
  getVatExemptionReason,
  getVatExemptionType,
  isVatExempt,
  type TaxContext,
  type VatExemptionType,
} from '../../engine/taxTreatment'
import type { CustomerRecord } from '../types/customer'
import type { InvoiceRecord } from '../types/invoice'
import type { AppSettings } from '../types/settings'
import { isSplitHalf } from './invoiceFacts'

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

/**
 * What an invoice keeps as the reason for having no VAT, in every region: once its business is registered,
 * nothing else tells it from a sale whose tax passes to the customer.
 */
export const findVatExemption = (context: TaxContext): VatExemptionType | null =>
  context.sellerIsMwstPflichtig === false ? 'small_business' : getVatExemptionReason(context)

/** Outside the EU, invoices of earlier releases don't say that their business charged no VAT yet. */
export function isFromBeforeVat(invoice: InvoiceRecord, { vatLiableSince = '' }: AppSettings) {
  const { vatExemptionType, totals, customerSnapshot, issuedAt, createdAt } = invoice
  const hasVat = totals?.vatRate || totals?.vatAmount || customerSnapshot?.repairVatRate
  const madeAt = issuedAt || createdAt
  return !vatExemptionType && !hasVat && madeAt !== undefined && madeAt < vatLiableSince
}

/** The settings as an invoice is to be read, where the business has begun to charge VAT since. */
export const settingsOfInvoice = <Settings extends AppSettings>(
  invoice: InvoiceRecord,
  settings: Settings,
): Settings =>
  isFromBeforeVat(invoice, settings) ? { ...settings, mwstPflichtig: false } : settings

/** Whether the business charged VAT when it made an invoice, be it that this customer owed none. */
export function wasVatLiable(invoice: InvoiceRecord, settings: AppSettings): boolean {
  const { totals, vatExemptionType, customerSnapshot } = invoice
  // The halves of a split have the VAT in their amounts.
  const vatRate = isSplitHalf(invoice) ? customerSnapshot?.repairVatRate : totals?.vatRate
  if (vatRate || totals?.vatAmount) return true
  if (vatExemptionType) return vatExemptionType !== 'small_business'
  if (vatRate === undefined) return settings.mwstPflichtig !== false
  return isVatExempt(buildTaxContext(settingsOfInvoice(invoice, settings), customerSnapshot))
}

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
