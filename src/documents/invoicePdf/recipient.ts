/*
 * Derives the names, address, country and VAT id of the recipient from the customer snapshot. The
 * address is laid out by region, while the salutation comes from the given texts.
 */
import { normalizeCountry } from '../../engine/regions/countries'
import { listAddressLines } from '../../engine/regions/regionTexts'
import type { TextTable } from '../../locales/types'
import {
  resolveCustomerAddress,
  shouldShowContactPerson,
} from '../../records/contacts/customerAddress'
import { customerFullName } from '../../records/contacts/customerNames'
import type { CustomerSnapshot } from '../../records/types/estimate'
import { joinNameParts } from '../../utils/joinTexts'
import { sameNormalizedText } from '../../utils/textMatching'

/** What stands in the window of the envelope. */
export function describeRecipient(
  customer: CustomerSnapshot | undefined,
  t: TextTable,
  region: string | undefined,
) {
  const { salutation, name, company, address, country } = customer ?? {}
  const billing = resolveCustomerAddress(customer, true) ?? {}
  // The extra line goes above the others. If all are empty, the joined text is empty too and the
  // plain address of the customer is used.
  const lines = [billing.addressExtra, ...listAddressLines(billing, region)]
  const fullName = customerFullName(customer)
  // A company without a contact stood there twice.
  const person = fullName
    ? joinNameParts(salutation && t[salutation], fullName)
    : !sameNormalizedText(name, company) && name
  // The person may be false, when the name only repeats the company, or empty; || turns both into
  // undefined, and the company is then named once.
  return {
    customerName: (shouldShowContactPerson(customer) && person) || undefined,
    customerCompany: company,
    customerAddress: lines.filter(Boolean).join('\n') || address,
    customerCountry: normalizeCountry(country),
    customerVatId: customer?.kundeUstIdNr,
  }
}
