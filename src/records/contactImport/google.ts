/*
 * Maps one row of a Google export to the common form of an imported contact. Numbered columns and
 * cells with several values are first spread into lists; the first mail address, one mobile
 * number, one office number and the first address fill the fields, and the rest goes into the
 * notes.
 */
import { joinNameParts } from '../../utils/joinTexts'
import { type ImportedRow, noteOf, type ReadCell, splitList } from './importedContact'

/**
 * Mail addresses and phones in columns numbered above 8 are not read.
 */
const NUMBERED = [1, 2, 3, 4, 5, 6, 7, 8]

/** One cell may hold several values. */
const SEPARATOR = ':::'

type Phone = { label: string; number: string }

/** The mobile and the office number, and what is left over. */
function sortPhones(phones: readonly Phone[]) {
  const find = (pattern: RegExp) => phones.find(({ label }) => pattern.test(label))
  const mobile = find(/mobil/i)
  const isFree = (phone: Phone) => phone !== mobile
  // Without a fitting label the first phone is taken, but only if there is no mobile number: a
  // lone 044 becomes the office number, while 081 from home beside a mobile goes to the others.
  const office =
    phones.find((phone) => isFree(phone) && /work|office|gesch/i.test(phone.label)) ??
    (mobile ? undefined : phones[0])
  return { mobile, office, others: phones.filter((phone) => isFree(phone) && phone !== office) }
}

/**
 * Empty parts are kept, unlike in `splitList`, because the position in the cell tells to which
 * address a part belongs.
 */
const readAddressCell = (cell: ReadCell, column: string) =>
  cell(`Address 1 - ${column}`).split(SEPARATOR)

/** Addresses with the same label stand in the same cells, part by part. */
function readAddress(cell: ReadCell, index: number) {
  const part = (column: string) => readAddressCell(cell, column)[index]?.trim() ?? ''
  return {
    street: part('Street'),
    addressExtra: [part('PO Box'), part('Extended Address')].filter(Boolean).join(', '),
    postalCode: part('Postal Code'),
    city: part('City'),
    state: part('Region'),
    country: part('Country'),
  }
}

function describeOtherAddresses(cell: ReadCell) {
  // The longer of the two cells decides how many addresses there are. An empty cell still splits
  // into one part, so a row without an address gives none here.
  const counts = ['Street', 'City'].map((column) => readAddressCell(cell, column).length)
  return Array.from({ length: Math.max(...counts) - 1 }, (_, index) =>
    Object.values(readAddress(cell, index + 1))
      .filter(Boolean)
      .join(', '),
  )
}

export function mapGoogleContact(cell: ReadCell): ImportedRow {
  const company = cell('Organization Name')
  const firstName = joinNameParts(cell('First Name'), cell('Middle Name'))
  const surname = cell('Last Name')
  const emails = NUMBERED.flatMap((n) => splitList(cell(`E-mail ${n} - Value`), SEPARATOR))
  const [email = '', ...otherEmails] = emails
  // Several numbers in one cell share its label.
  const phones = NUMBERED.flatMap((n) =>
    splitList(cell(`Phone ${n} - Value`), SEPARATOR).map((number) => ({
      number,
      label: cell(`Phone ${n} - Label`),
    })),
  )
  const { mobile, office, others } = sortPhones(phones)
  const { country, ...address } = readAddress(cell, 0)
  return {
    company,
    firstName,
    surname,
    salutation: cell('Name Prefix'),
    email,
    officeTel: office?.number ?? '',
    mobile: mobile?.number ?? '',
    address,
    country,
    website: cell('Website 1 - Value'),
    notes: [
      cell('Notes'),
      ...otherEmails.map((address) => noteOf('E-Mail', address)),
      ...others.map(({ label, number }) => noteOf(label || 'Telefon', number)),
      ...describeOtherAddresses(cell).map((other) => noteOf('Adresse', other)),
    ],
    // Those with a star are the program's own.
    categories: splitList(cell('Labels'), SEPARATOR).filter((label) => !label.startsWith('* ')),
    hashed: [company, firstName, surname, email, address.postalCode, address.city],
    hashPrefix: 'gcsv-',
  }
}
