/*
 * Maps one row of a bexio export to the common form of an imported contact. What has no field of
 * its own there goes into the notes.
 */
import { type ImportedRow, noteOf, type ReadCell, splitList } from './importedContact'

export function mapBexioContact(cell: ReadCell): ImportedRow {
  const isCompany = cell('Kontaktart').toLowerCase() === 'firma'
  const name = cell('Name 1')
  const company = isCompany ? name : ''
  const surname = isCompany ? '' : name
  const firstName = cell('Name 2')
  const email = cell('E-Mail')
  const postalCode = cell('PLZ')
  // The first filled line is the street, the others are joined: "Weg 1\nHaus B" gives "Weg 1" and
  // "Haus B".
  const [street = '', ...extra] = splitList(cell('Adresse'), '\n')
  const mobile = cell('Mobile')
  // It stands in for a missing mobile number, and becomes a note only when there is one.
  const secondPhone = cell('Telefon 2')
  // The two ids have different prefixes, so record 17 and number 17 stay apart.
  const recordId = cell('Datensatz ID')
  const number = cell('Nr.')
  return {
    company,
    firstName,
    surname,
    salutation: cell('Anrede'),
    email,
    officeTel: cell('Telefon'),
    mobile: mobile || secondPhone,
    address: { street, addressExtra: extra.join(', '), postalCode, city: cell('Ort') },
    country: cell('Land'),
    website: cell('Website'),
    kundeUstIdNr: cell('Umsatzsteuer-Identifikationsnummer') || cell('MWST-Nummer'),
    perDu: cell('Anredeform').toLowerCase() === 'du',
    notes: [
      cell('Bemerkungen'),
      noteOf('E-Mail 2', cell('E-Mail 2')),
      mobile && noteOf('Telefon 2', secondPhone),
    ],
    categories: splitList(cell('Kategorie'), ';'),
    id: recordId ? `bexio-${recordId}` : number && `bexio-nr-${number}`,
    hashed: [company, surname, firstName, email, postalCode],
    hashPrefix: 'bexio-h-',
  }
}
