import type { Maybe } from '../types'
import { trimmedText } from '../values'
import { COUNTRIES, type CountryRow, EU_COUNTRY_CODES } from './countryTable'

const CODE_BY_NAME = new Map([
  ...COUNTRIES.flatMap(({ code, ...labels }) =>
    Object.values(labels).map((label): [string, string] => [label.toLowerCase(), code]),
  ),
  ['oesterreich', 'AT'],
  // As on cars and in old addresses.
  ['d', 'DE'],
  ['a', 'AT'],
  ['uae', 'AE'],
  ['vae', 'AE'],
  ['dubai', 'AE'],
])

function findCountry(code: string): CountryRow | undefined {
  return COUNTRIES.find((row) => row.code === code)
}

export function getCountryRecordLabel(row: CountryRow, language: Maybe<string>): string {
  switch (language) {
    case 'en':
      return row.labelEn
    case 'fr':
      return row.labelFr
    case 'it':
      return row.labelIt
    case 'nl':
      return row.labelNl
    case 'pt':
      return row.labelPt
    case 'es':
      return row.labelEs
    default:
      return row.labelDe
  }
}

export function getCountryLabel(code: string, language: Maybe<string>): string {
  const row = findCountry(code)
  return row ? getCountryRecordLabel(row, language) : code
}

/** The ISO code of what somebody typed, or that text when no country answers to it. */
export function normalizeCountry(typed: Maybe<string>): string {
  const text = trimmedText(typed)
  const code = text.toUpperCase()
  if (text.length === 2 && findCountry(code)) return code
  return CODE_BY_NAME.get(text.toLowerCase()) ?? text
}

/** "Schweiz" is what older records hold when nobody chose a country, so it says nothing. */
export function countryCodeOrEmpty(typed: Maybe<string>): string {
  if (trimmedText(typed).toLowerCase() === 'schweiz') return ''
  const code = normalizeCountry(typed)
  return findCountry(code) ? code : ''
}

export function isCustomerCountryForeign(region: Maybe<string>, typed: Maybe<string>): boolean {
  const country = normalizeCountry(typed).toUpperCase()
  return country !== '' && country !== (region || 'CH').toUpperCase()
}

export function isForeignCustomer(
  explicitCountry: Maybe<string>,
  region: Maybe<string>,
  typed: Maybe<string>,
): boolean {
  const code = countryCodeOrEmpty(explicitCountry)
  if (code && code !== (region || 'CH').toUpperCase()) return true
  return isCustomerCountryForeign(region, typed)
}

export function isEuCountry(code: Maybe<string>): boolean {
  return EU_COUNTRY_CODES.some((one) => one === code)
}

export function isSwissOrEmpty(code: Maybe<string>): boolean {
  return !code || code === 'CH'
}
