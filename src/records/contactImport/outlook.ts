/*
 * Maps the rows of two kinds of export, Outlook contacts and its customer manager, to the common
 * form of an imported contact. For contacts each field names its English and German headings, and
 * the first one that the file has is read. Further mail addresses, the private phone and the job
 * title have no field of their own and end up in the notes.
 */
import { type ImportedRow, noteOf, type ReadCell, splitList } from './importedContact'

/** The address and country of the business, or of the home when it has none of them. */
function readAddress(cell: ReadCell) {
  // The keys must be those of an address plus the country, since the caller takes the country out
  // and passes on the rest as it is.
  const business = {
    street: cell('Business Street', 'Straße geschäftlich', 'Strasse geschäftlich'),
    city: cell('Business City', 'Ort geschäftlich'),
    postalCode: cell('Business Postal Code', 'PLZ geschäftlich', 'Postleitzahl geschäftlich'),
    state: cell('Business State', 'Bundesland/Kanton geschäftlich'),
    country: cell('Business Country/Region', 'Business Country', 'Land/Region geschäftlich'),
  }
  // One filled part is enough, even the country alone. The two addresses are never mixed: with
  // just "Chur" from business, a postal code from home is left out.
  if (Object.values(business).some(Boolean)) return business
  return {
    street: cell('Home Street', 'Straße privat', 'Strasse privat'),
    city: cell('Home City', 'Ort privat'),
    postalCode: cell('Home Postal Code', 'PLZ privat', 'Postleitzahl privat'),
    state: cell('Home State', 'Bundesland/Kanton privat'),
    country: cell('Home Country/Region', 'Home Country', 'Land/Region privat'),
  }
}

export function mapOutlookContact(cell: ReadCell): ImportedRow {
  const company = cell('Company', 'Firma')
  const firstName = cell('First Name', 'Vorname')
  const surname = cell('Last Name', 'Nachname')
  const email = cell('E-mail Address', 'E-Mail-Adresse')
  // The country belongs to the contact and not to its address.
  const { country, ...address } = readAddress(cell)
  return {
    company,
    firstName,
    surname,
    salutation: cell('Title', 'Anrede'),
    email,
    officeTel: cell('Business Phone', 'Telefon geschäftlich', 'Telefon (geschäftlich)'),
    mobile: cell('Mobile Phone', 'Mobiltelefon'),
    address,
    country,
    website: cell('Web Page', 'Webseite', 'Web Page Address'),
    notes: [
      cell('Notes', 'Notizen'),
      noteOf('E-Mail 2', cell('E-mail 2 Address', 'E-Mail-Adresse 2')),
      noteOf('E-Mail 3', cell('E-mail 3 Address', 'E-Mail-Adresse 3')),
      noteOf('Telefon privat', cell('Home Phone', 'Telefon privat', 'Telefon (privat)')),
    ],
    categories: splitList(cell('Categories', 'Kategorien'), ';'),
    hashed: [company, firstName, surname, email, address.postalCode, address.city],
    hashPrefix: 'ocsv-',
  }
}

/** The customer manager of the same program. */
export function mapOutlookCrmContact(cell: ReadCell): ImportedRow {
  const company = cell('Account name')
  const firstName = cell('First name')
  const surname = cell('Last name')
  const email = cell('Email (map to Primary email)')
  const postalCode = cell('Zip code')
  // If it is empty, `id` is empty too, and the contact is known by the hashed fields, whose own
  // prefix keeps such ids apart from these.
  const id = cell('External ID')
  return {
    company,
    firstName,
    surname,
    email,
    officeTel: cell('Work'),
    mobile: cell('Mobile'),
    address: { street: cell('Address'), city: cell('City'), postalCode, state: cell('State') },
    country: cell('Country'),
    website: cell('Account website'),
    notes: [
      noteOf('Funktion', cell('Job title')),
      noteOf('E-Mail 2', cell('Email 2 (map to Other emails)')),
    ],
    categories: splitList(cell('Tags'), ';'),
    id: id && `ocrm-${id}`,
    hashed: [company, firstName, surname, email, postalCode],
    hashPrefix: 'ocrm-h-',
  }
}
