import { countryCodeOrEmpty, normalizeCountry } from '../../engine/regions/countries'
import { ownEntry, trimmedText } from '../../engine/values'
import { resolveCustomerAddress } from '../contacts/customerAddress'
import { customerFullName } from '../contacts/customerNames'
import type { CustomerRecord } from '../types/customer'
import type { InvoiceRecord } from '../types/invoice'

type Customer = CustomerRecord | null | undefined

export const hasText = (value: unknown) => trimmedText(value) !== ''

/** The codes of a credit note and of an invoice. */
export const invoiceTypeCode = ({ invoiceType }: Pick<InvoiceRecord, 'invoiceType'>) =>
  invoiceType === 'credit_note' ? '381' : '380'

export function smallEnterpriseVatExemption(region: string | undefined) {
  const exemptionReason =
    region === 'DE'
      ? 'Kein Ausweis von Umsatzsteuer gemäß § 19 UStG (Kleinunternehmerregelung)'
      : 'Exempt – small enterprise scheme (Art. 282 Directive 2006/112/EC)'
  return { categoryCode: 'E', rate: 0, exemptionReason }
}

export const einvoicePartyName = (
  party: Pick<CustomerRecord, 'company' | 'firstName' | 'surname'> | null | undefined,
) => trimmedText(party?.company) || customerFullName(party)

export const einvoiceBuyerName = (customer: Customer) =>
  einvoicePartyName(customer) || trimmedText(customer?.name)

export function einvoiceBuyerAddress(customer: Customer) {
  const { street = '', postalCode = '', city = '' } = resolveCustomerAddress(customer, true) ?? {}
  const country =
    customer?.country || customer?.billingAddress?.country || customer?.deliveryAddress?.country
  return { street, postalCode, city, country: normalizeCountry(country) }
}

/** Without blanks; empty for one without the country before it, which no receiver takes. */
export function einvoiceVatId(typed: string | undefined) {
  const id = trimmedText(typed).replace(/\s/g, '').toUpperCase()
  const country = id.slice(0, 2)
  // Greece alone has letters of its own for this.
  return country === 'EL' || countryCodeOrEmpty(country) ? id : ''
}

export type SentinelLineLabels = { rental?: string; deduction?: string; insuranceCover?: string }

/** The name of a line that stands for no job; undefined for all others. */
export function sentinelLineName(
  reportNumber: string | undefined,
  labels: SentinelLineLabels = {},
): string | undefined {
  const names = {
    RENTAL: labels.rental || 'Ersatzwagen',
    DEDUCTION: labels.deduction || 'Selbstbehalt',
    INSURANCE_COVER: labels.insuranceCover || 'Zahlung Versicherung',
  }
  return ownEntry(names, reportNumber)
}
