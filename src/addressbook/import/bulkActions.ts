/*
 * Adds, archives and restores many customers of the master list in one step and writes one audit
 * event for each such action. Importing and deleting each hand back a function that takes the
 * action back. Both work on the list's state before the change: the import compares it with the
 * result to count what it did, the deletion picks its ids from it. Rows are archived by setting a
 * time, not removed.
 */
import { auditLog } from '../../locales/de/auditLog'
import { stampRow } from '../../records/contacts/changedRow'
import { isInAddressBook } from '../../records/contacts/isInAddressBook'
import type { CustomerRecord } from '../../records/types/customer'
import type { PartyId } from '../../records/types/stamp'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'
import { logContactsEvent } from './logContactsEvent'

type Customers = readonly CustomerRecord[]
type Ids = ReadonlySet<PartyId | undefined>

/** Whom the address book hides comes back as in the file; whom it shows stays as he is. */
export function addContacts(list: Customers, contacts: Customers): CustomerRecord[] {
  // Whatever is still in this map after the pass over the list is new and goes to the end. An id
  // that comes twice in the file keeps only its last contact.
  const missing = new Map(contacts.map((contact) => [contact.id, contact]))
  const kept = list.map((row) => {
    const contact = missing.get(row.id)
    // Also done when the row stays as it is, or a customer already shown would be appended a
    // second time.
    missing.delete(row.id)
    return contact && !isInAddressBook(row) ? stampRow(contact, row) : row
  })
  return [...kept, ...missing.values()]
}

/**
 * A number archives the rows with these ids, undefined restores them. Other rows keep their
 * identity.
 */
const setArchived = (ids: Ids, archivedAt: number | undefined) =>
  storeMasterList('customers', (list) =>
    list.map((row) => (ids.has(row.id) ? stampRow(patchFields(row, { archivedAt }), row) : row)),
  )

export type ImportFacts = {
  format: string
  fileName: string
  totalRows: number
  skippedDuplicates: number
  skippedInvalid: number
  selectedCategories: readonly string[]
}

/** The answer takes it back. */
export function importContactsCsv(contacts: Customers, facts: ImportFacts) {
  // Read before storing: the counts below compare this list with the new one.
  const before = useMasterLists.getState().customers
  storeMasterList('customers', (list) => addContacts(list, contacts))
  const resultCount = useMasterLists.getState().customers.length
  // Counts appended rows only. A hidden customer who comes back takes his old place and leaves the
  // length alone, so he is counted as revived. With 10 rows before, two new contacts and one
  // hidden one, the list has 12: added 2, revived 1, imported 3.
  const added = resultCount - before.length
  const hidden = new Set(before.filter((row) => !isInAddressBook(row)).map(({ id }) => id))
  const revived = contacts.filter(({ id }) => hidden.has(id)).length
  const importedCount = added + revived
  const { format, fileName, skippedDuplicates, skippedInvalid } = facts
  logContactsEvent({
    entityType: 'settings',
    entityId: 'customers-import-csv',
    eventCategory: 'system',
    eventName: 'customers.import_contacts_csv',
    actorId: 'user:customers-import',
    actorName: auditLog.actorContactsCsv,
    severity: 'info',
    summary: fillPlaceholders(auditLog.logContactsImported, {
      format,
      n: importedCount,
      added,
      revived,
      known: skippedDuplicates,
      incomplete: skippedInvalid,
      file: fileName,
    }),
    metadata: { ...facts, importedCount, added, revived, resultCount },
  })
  // The time is taken when the import is undone, not when it ran.
  return () => setArchived(new Set(contacts.map(({ id }) => id)), Date.now())
}

/** Jobs and invoices keep what they know of them. */
export function deleteAllContacts() {
  const shown = useMasterLists.getState().customers.filter(isInAddressBook)
  // Fixed before archiving, so that restoring brings back these rows and leaves alone those that
  // were hidden earlier.
  const ids = new Set(shown.map(({ id }) => id))
  setArchived(ids, Date.now())
  logContactsEvent({
    entityType: 'customer',
    entityId: 'all',
    eventCategory: 'lifecycle',
    eventName: 'customer.archived_all',
    actorId: 'user',
    actorName: 'User',
    severity: 'warning',
    summary: fillPlaceholders(auditLog.logContactsRemoved, { n: ids.size }),
    metadata: { archivedCount: ids.size },
  })
  return { archivedCount: ids.size, restore: () => setArchived(ids, undefined) }
}
