import { normalizeCountry } from '../../engine/regions/countries'
import { formatCityLine } from '../../engine/regions/regionTexts'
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
  const { addressExtra, street, postalCode, city, state } = billing
  const place = formatCityLine(city, postalCode, state, region)
  const fullName = customerFullName(customer)
  const person = fullName ? joinNameParts(salutation && t[salutation], fullName) : name
  return {
    customerName: shouldShowContactPerson(customer) ? person : undefined,
    customerCompany: customer?.company,
    customerAddress: [addressExtra, street, place].filter(Boolean).join('\n') || address,
    customerCountry: normalizeCountry(country),
    customerVatId: customer?.kundeUstIdNr,
  }
}
