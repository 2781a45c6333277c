import {
  resolveCustomerAddress,
  shouldShowContactPerson,
} from '../../data/contacts/customerAddress'
import { customerFullName } from '../../data/contacts/customerNames'
import type { CustomerSnapshot } from '../../data/records/estimate'
import { normalizeCountry } from '../../engine/regions/countries'
import { formatCityLine } from '../../engine/regions/regionTexts'
import type { TextTable } from '../../locales/types'
import { joinNameParts } from '../../utils/joinTexts'

/** What stands in the window of the envelope. */
export function describeRecipient(
  customer: CustomerSnapshot | undefined,
  t: TextTable,
  region: string | undefined,
) {
  const { salutation, firstName, name, address, country } = customer ?? {}
  const { street, postalCode, city, state } = resolveCustomerAddress(customer, true) ?? {}
  const place = formatCityLine(city, postalCode, state, region)
  const person = firstName
    ? joinNameParts(salutation && t[salutation], customerFullName(customer))
    : name
  return {
    customerName: shouldShowContactPerson(customer) ? person : undefined,
    customerCompany: customer?.company,
    customerAddress: [street, place].filter(Boolean).join('\n') || address,
    customerCountry: normalizeCountry(country),
    customerVatId: customer?.kundeUstIdNr,
  }
}
