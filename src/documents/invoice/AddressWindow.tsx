/*
 * Prints the recipient of an invoice: the company in bold, then name, address, country and VAT id
 * as one text, in which missing parts leave no blank line. `tidyAddress` turns `Hauptstr. 5 1010`
 * with `Wien` below it into `Hauptstr. 5` and `1010 Wien`.
 */
import { getCountryLabel, isCustomerCountryForeign } from '../../engine/regions/countries'
import type { TranslationSet } from '../../locales/types'
import type { InvoicePdfInput } from './invoicePdfInput'

/** Typed addresses may have the postal code behind the house number, and the town below. */
export const tidyAddress = (address = '') =>
  address
    .replace(/^(.*\d[a-z]?) (\d{4})\s*\n\s*(?=\S)/gim, '$1\n$2 ')
    .replace(/\n\s*\n/g, '\n')
    .trim()

type WindowProps = { input: InvoicePdfInput; texts: TranslationSet }

/** Stands where the window of the envelope is. */
export function AddressWindow({ input, texts: { t, locale } }: WindowProps) {
  const { userSettings, customerCompany, customerName, customerVatId } = input
  const { customerCountry = '', vatExemptionType } = input
  // The country is printed only when it is foreign to the region of the issuer.
  const isForeign = isCustomerCountryForeign(userSettings.region, customerCountry)
  // The small business exemption is the one that doesn't call for the customer's VAT id.
  const needsVatId = vatExemptionType && vatExemptionType !== 'small_business'
  const lines = [
    customerName,
    tidyAddress(input.customerAddress),
    isForeign && getCountryLabel(customerCountry, locale),
    needsVatId && customerVatId && `${t.pdfCustomerVatIdLabel}: ${customerVatId}`,
  ]
  return (
    <address>
      {customerCompany && <b>{customerCompany}</b>}
      {lines.filter(Boolean).join('\n')}
    </address>
  )
}
