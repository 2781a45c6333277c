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

/** What stands in the window of the envelope. */
export function describeRecipient(
  customer: CustomerSnapshot | undefined,
  t: TextTable,
  region: string | undefined,
) {
  const { salutation, name, address, country } = customer ?? {}
  const billing = resolveCustomerAddress(customer, true) ?? {}
  const lines = [billing.addressExtra, ...listAddressLines(billing, region)]
  const fullName = customerFullName(customer)
  const person = fullName ? joinNameParts(salutation && t[salutation], fullName) : name
  return {
    customerName: shouldShowContactPerson(customer) ? person : undefined,
    customerCompany: customer?.company,
    customerAddress: lines.filter(Boolean).join('\n') || address,
    customerCountry: normalizeCountry(country),
    customerVatId: customer?.kundeUstIdNr,
  }
}
