/*
 * Turns the rows of a contacts export into customer candidates. The header alone decides which
 * program wrote the file, and that format picks the reader for the rows. Blank rows are dropped
 * silently, rows without a name are counted, and the rest get an id before they become customers.
 * The id function remembers what it has given out, so one instance has to serve the whole file.
 */
import { fnv1aHex } from '../../utils/fnv1aHex'
import type { CustomerRecord } from '../types/customer'
import { mapBexioContact } from './bexio'
import { cleanCsvValue } from './csvText'
import { mapGoogleContact } from './google'
import { type ImportedRow, type ReadCell, toCustomer } from './importedContact'
import { mapOutlookContact, mapOutlookCrmContact } from './outlook'

export type ContactsExportFormat = 'bexio' | 'google' | 'outlook-crm' | 'outlook'

export type ContactImportCandidate = { customer: CustomerRecord; categories: readonly string[] }

export type ContactsExport = {
  format: ContactsExportFormat
  candidates: readonly ContactImportCandidate[]
  /** Rows without any name. */
  skippedInvalid: number
}

const READERS: { readonly [format in ContactsExportFormat]: (cell: ReadCell) => ImportedRow } = {
  bexio: mapBexioContact,
  google: mapGoogleContact,
  'outlook-crm': mapOutlookCrmContact,
  outlook: mapOutlookContact,
}

/**
 * The first test that fits decides, so a header that could pass for several formats gets the
 * earliest one. Names must match exactly, case included; surrounding spaces have to be gone
 * already.
 */
export function detectContactsFormat(header: readonly string[]): ContactsExportFormat | undefined {
  const has = (...columns: string[]) => columns.every((column) => header.includes(column))
  if (has('Kontaktart', 'Name 1')) return 'bexio'
  if (has('Email (map to Primary email)')) return 'outlook-crm'
  if (has('E-mail 1 - Value') || has('First Name', 'Labels')) return 'google'
  const isGerman = has('E-Mail-Adresse', 'Vorname') || has('E-Mail-Adresse', 'Nachname')
  return has('E-mail Address') || isGerman ? 'outlook' : undefined
}

/**
 * The same contact gets the same id with every export. Among many contacts two can have one hash by
 * chance; the later one then counts on.
 */
function createIds() {
  // Remembers which text took an id. If texts A and B share hash h, A takes h, B finds it taken
  // and gets h-2, and a repeated B row walks the same way to h-2 again.
  const textOfId = new Map<string, string>()
  return ({ id, hashed, hashPrefix }: ImportedRow) => {
    if (id) return id
    const text = hashed.join('|').toLowerCase()
    const hash = hashPrefix + fnv1aHex(text)
    for (let count = 1; ; count++) {
      const numbered = count === 1 ? hash : `${hash}-${count}`
      const known = textOfId.get(numbered) ?? text
      textOfId.set(numbered, known)
      if (known === text) return numbered
    }
  }
}

/** Nothing when no program that is known has written the file. */
export function parseContactsExport(
  [header = [], ...rows]: readonly (readonly string[])[],
  now = Date.now(),
): ContactsExport | undefined {
  // Trimming keeps the positions, so an index found here also finds the cell in each row.
  const columns = header.map((column) => column.trim())
  const format = detectContactsFormat(columns)
  if (!format) return undefined
  const candidates = new Map<string, ContactImportCandidate>()
  const idOf = createIds()
  let skippedInvalid = 0
  for (const row of rows) {
    if (row.every((value) => cleanCsvValue(value) === '')) continue
    const cell: ReadCell = (...names) => {
      // The first name that the header has wins, even when its cell in this row is empty; later
      // names are not tried then.
      const index = names.map((name) => columns.indexOf(name)).find((found) => found >= 0)
      return index === undefined ? '' : cleanCsvValue(row[index])
    }
    const contact = READERS[format](cell)
    if (!contact.company && !contact.firstName && !contact.surname) {
      skippedInvalid++
      continue
    }
    const id = idOf(contact)
    const customer = toCustomer(contact, id, now)
    // Of several rows with one id the first stays. The later ones are left out and do not count as
    // skipped.
    if (!candidates.has(id)) candidates.set(id, { customer, categories: contact.categories ?? [] })
  }
  return { format, candidates: [...candidates.values()], skippedInvalid }
}
