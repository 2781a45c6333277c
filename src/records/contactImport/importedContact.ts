import { normalizeCountry } from '../../engine/regions/countries'
import { COUNTRIES } from '../../engine/regions/countryTable'
import { AU_STATES } from '../../engine/regions/regions'
import { ownEntry } from '../../engine/values'
import { filledFields } from '../../utils/filledFields'
import { PRICING_UNIT_VERSION } from '../pricingUnit'
import type { CustomerAddress, CustomerRecord, Salutation } from '../types/customer'

/** The cell of the first of these columns that the file has; empty when it has none. */
export type ReadCell = (...columns: string[]) => string

/** What the row of a contact export tells. Empty texts count as nothing. */
export type ImportedRow = {
  company?: string
  firstName?: string
  surname?: string
  salutation?: string
  email?: string
  officeTel?: string
  mobile?: string
  address?: CustomerAddress
  country?: string
  website?: string
  kundeUstIdNr?: string
  perDu?: boolean
  notes?: readonly string[]
  categories?: readonly string[]
  /** The contact's own id in the other program. */
  id?: string | undefined
  /** Without an own id: by what the same contact is known in the next export. */
  hashed: readonly (string | undefined)[]
  hashPrefix: string
}

const SALUTATIONS: { readonly [word: string]: Salutation } = {
  herr: 'mr',
  mr: 'mr',
  hr: 'mr',
  mister: 'mr',
  frau: 'mrs',
  mrs: 'mrs',
  ms: 'mrs',
  mme: 'mrs',
  fr: 'mrs',
}

export const normalizeSalutation = (text = ''): Salutation | '' => {
  const word = text.trim().toLowerCase().replace(/\.$/, '')
  return Object.hasOwn(SALUTATIONS, word) ? (SALUTATIONS[word] ?? '') : ''
}

/** What is no country that can be chosen is none. */
function normalizeImportCountry(text: string | undefined) {
  const code = normalizeCountry(text)
  return COUNTRIES.some((country) => country.code === code) ? code : ''
}

const AUSTRALIAN_STATES: { readonly [name: string]: string } = {
  'new south wales': 'NSW',
  victoria: 'VIC',
  queensland: 'QLD',
  'south australia': 'SA',
  'western australia': 'WA',
  tasmania: 'TAS',
  'northern territory': 'NT',
  'australian capital territory': 'ACT',
}

/** Forms offer the short names, as letters carry them. */
function shortenState(state = '') {
  const code = AU_STATES.find((known) => known === state.toUpperCase())
  return code ?? ownEntry(AUSTRALIAN_STATES, state.toLowerCase()) ?? state
}

export const splitList = (text: string, delimiter: string) =>
  text
    .split(delimiter)
    .map((part) => part.trim())
    .filter(Boolean)

/** A note line, or nothing without a value. */
export const noteOf = (label: string, value: string) => (value ? `${label}: ${value}` : '')

/** Excel turns +41 79 123 45 67 into 4.17912E+10: the rest of the number is lost. */
const isRuinedNumber = (phone = '') => /^\d+([.,]\d+)?E\+\d+$/i.test(phone)

export function toCustomer(row: ImportedRow, id: string, now: number): CustomerRecord {
  const { company = '', firstName = '', surname = '', email = '', address, country } = row
  const { officeTel = '', mobile = '' } = row
  const ruined = [officeTel, mobile].filter(isRuinedNumber).map((phone) => noteOf('Telefon', phone))
  const notes = [...(row.notes ?? []), ...ruined].filter(Boolean)
  return {
    id,
    customerType: company ? 'company' : 'private',
    salutation: normalizeSalutation(row.salutation),
    firstName,
    surname,
    company,
    email,
    officeTel: isRuinedNumber(officeTel) ? '' : officeTel,
    mobile: isRuinedNumber(mobile) ? '' : mobile,
    perDu: row.perDu ?? false,
    deliveryAddress: {
      postalCode: '',
      city: '',
      ...filledFields({ ...address, state: shortenState(address?.state) }),
      // Others write it in several lines, which a field of one line would run together.
      street: splitList(address?.street ?? '', '\n').join(', '),
    },
    billingAddress: { street: '', postalCode: '', city: '', sameAsDelivery: true },
    discountPercent: 0,
    // His rates will be typed by the hour.
    pricingUnitVersion: PRICING_UNIT_VERSION,
    updatedAt: now,
    ...filledFields({
      country: normalizeImportCountry(country),
      notiz: notes.join('\n'),
      kundeUstIdNr: row.kundeUstIdNr,
      website: row.website,
    }),
  }
}
