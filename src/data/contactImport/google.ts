import { joinNameParts } from '../../utils/joinTexts'
import { type ImportedRow, noteOf, type ReadCell, splitList } from './importedContact'

const NUMBERED = [1, 2, 3, 4, 5, 6, 7, 8]

/** One cell may hold several values. */
const SEPARATOR = ':::'

type Phone = { label: string; number: string }

/** The mobile and the office number, and what is left over. */
function sortPhones(phones: readonly Phone[]) {
  const find = (pattern: RegExp) => phones.find(({ label }) => pattern.test(label))
  const mobile = find(/mobil/i)
  const isFree = (phone: Phone) => phone !== mobile
  const office =
    phones.find((phone) => isFree(phone) && /work|office|gesch/i.test(phone.label)) ??
    (mobile ? undefined : phones[0])
  return { mobile, office, others: phones.filter((phone) => isFree(phone) && phone !== office) }
}

export function readGoogleContact(cell: ReadCell): ImportedRow {
  const company = cell('Organization Name')
  const firstName = joinNameParts(cell('First Name'), cell('Middle Name'))
  const surname = cell('Last Name')
  const emails = NUMBERED.flatMap((n) => splitList(cell(`E-mail ${n} - Value`), SEPARATOR))
  const [email = '', ...otherEmails] = emails
  const phones = NUMBERED.flatMap((n) =>
    splitList(cell(`Phone ${n} - Value`), SEPARATOR).map((number) => ({
      number,
      label: cell(`Phone ${n} - Label`),
    })),
  )
  const { mobile, office, others } = sortPhones(phones)
  const postalCode = cell('Address 1 - Postal Code')
  const city = cell('Address 1 - City')
  const extra = [cell('Address 1 - PO Box'), cell('Address 1 - Extended Address')]
  return {
    company,
    firstName,
    surname,
    salutation: cell('Name Prefix'),
    email,
    officeTel: office?.number ?? '',
    mobile: mobile?.number ?? '',
    address: {
      street: cell('Address 1 - Street'),
      addressExtra: extra.filter(Boolean).join(', '),
      postalCode,
      city,
      state: cell('Address 1 - Region'),
    },
    country: cell('Address 1 - Country'),
    website: cell('Website 1 - Value'),
    notes: [
      cell('Notes'),
      ...otherEmails.map((address) => noteOf('E-Mail', address)),
      ...others.map(({ label, number }) => noteOf(label || 'Telefon', number)),
    ],
    // Those with a star are the program's own.
    categories: splitList(cell('Labels'), SEPARATOR).filter((label) => !label.startsWith('* ')),
    hashed: [company, firstName, surname, email, postalCode, city],
    hashPrefix: 'gcsv-',
  }
}
