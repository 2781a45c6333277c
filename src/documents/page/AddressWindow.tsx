import { getCountryLabel, isCustomerCountryForeign } from '../../engine/regions/countries'
import type { TranslationSet } from '../../locales/types'

/** Typed addresses may have the postal code behind the house number, and the town below. */
export const tidyAddress = (address = '') =>
  address
    .replace(/^(.*\d[a-z]?) (\d{4})\s*\n\s*(?=\S)/gim, '$1\n$2 ')
    .replace(/\n\s*\n/g, '\n')
    .trim()

/** As invoices, receipts and protocols keep it. */
export type Recipient = {
  customerCompany?: string | undefined
  customerName?: string | undefined
  /** Street and place, a line each. */
  customerAddress?: string | undefined
  /** ISO code. */
  customerCountry?: string | undefined
}

type WindowProps = {
  recipient: Recipient
  /** Of the business: the country is told abroad only. */
  region: string | undefined
  locale: TranslationSet['locale']
  /** Below the address. */
  lastLine?: string | undefined
}

/** Stands where the window of the envelope is. */
export function AddressWindow({ recipient, region, locale, lastLine }: WindowProps) {
  const { customerCompany, customerName, customerAddress, customerCountry = '' } = recipient
  const isForeign = isCustomerCountryForeign(region, customerCountry)
  const lines = [
    customerName,
    tidyAddress(customerAddress),
    isForeign && getCountryLabel(customerCountry, locale),
    lastLine,
  ]
  return (
    <address>
      {customerCompany && <b>{customerCompany}</b>}
      {lines.filter(Boolean).join('\n')}
    </address>
  )
}
