/*
 * Checks importing and deleting in bulk against the real store: the two in succession, the undo,
 * and the same file twice. The store outlives each test, so every test begins by setting the
 * customer list itself.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { parseCsv } from '../../records/contactImport/csvText'
import { createKnownContacts } from '../../records/contactImport/knownContacts'
import { parseContactsExport } from '../../records/contactImport/parseContactsExport'
import { mergeByIdNewestWins } from '../../records/contacts/mergeByIdNewestWins'
import type { CustomerRecord } from '../../records/types/customer'
import { auditService } from '../../storage/audit/auditService'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { deleteAllContacts, importContactsCsv } from './bulkActions'

vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined })

/**
 * Details that go into the log; the tests do not depend on them.
 */
const facts = {
  format: 'bexio',
  fileName: 'a.csv',
  totalRows: 0,
  skippedDuplicates: 0,
  skippedInvalid: 0,
  selectedCategories: [],
}
const stored = () => useMasterLists.getState().customers
/**
 * Deleted contacts stay in the store with archivedAt, so the tests must filter before they count.
 */
const live = (list: readonly CustomerRecord[]) => list.filter(({ archivedAt }) => !archivedAt)

test('contacts that were deleted and imported again outlive the exchange with an older copy', () => {
  // The ids begin at 0, so a falsy id is among them.
  const contacts = Array.from({ length: 5000 }, (_, id) => ({ id, company: `Garage ${id}` }))
  storeMasterList('customers', () => contacts.map((contact) => ({ ...contact, updatedAt: 1 })))
  expect(deleteAllContacts().archivedCount).toBe(5000)
  // The copy another device might still have: all 5000 contacts, archived.
  const older = stored()
  importContactsCsv(contacts, facts)
  // Merged in both orders, so that the outcome cannot hang on which list comes first. The imported
  // rows must win over the archived ones each time.
  expect(live(mergeByIdNewestWins(older, stored()))).toHaveLength(5000)
  expect(live(mergeByIdNewestWins(stored(), older))).toHaveLength(5000)
})

test('an import leaves alone who is there, and can be taken back', () => {
  storeMasterList('customers', () => [
    { id: 'a', company: 'Own' },
    { id: 'b', archivedAt: 1 },
  ])
  // The spy lets the call through and only records it.
  const log = vi.spyOn(auditService, 'logActivity')
  const restore = importContactsCsv(
    [
      { id: 'b', company: 'B' },
      { id: 'c', company: 'C' },
    ],
    facts,
  )
  expect(live(stored()).map(({ company }) => company)).toEqual(['Own', 'B', 'C'])
  // b was archived and is revived, c is new: 1 + 1 makes the 2 imported.
  expect(log.mock.lastCall?.[0].metadata).toMatchObject({ importedCount: 2, added: 1, revived: 1 })
  restore()
  // The undo removes c from view and puts b back among the archived; Own was never touched.
  expect(live(stored()).map(({ company }) => company)).toEqual(['Own'])
})

test('the same export twice brings each contact once', () => {
  // Rows 0 and 1 have no name, which makes the 2 skipped ones; the other 120 are contacts.
  const names = Array.from({ length: 122 }, (_, row) => (row < 2 ? '' : `Garage ${row}`))
  const rows = names.map((name, row) => `Firma;${name};${row}`)
  const file = ['Kontaktart;Name 1;Nr.', ...rows].join('\n')
  // Three of the 120 are there before the import, so the first pass has 117 left to bring.
  storeMasterList('customers', () => names.slice(2, 5).map((company) => ({ id: company, company })))
  // The passes run one after the other, and isKnown is made anew in each, so the second one sees
  // what the first has stored.
  const counts = [1, 2].map(() => {
    const read = parseContactsExport(parseCsv(file).rows)
    const found = read?.candidates.map(({ customer }) => customer) ?? []
    const isKnown = createKnownContacts(stored())
    const fresh = found.filter((customer) => !isKnown(customer))
    importContactsCsv(fresh, facts)
    return { found: found.length, fresh: fresh.length, skipped: read?.skippedInvalid }
  })
  expect(counts).toEqual([
    { found: 120, fresh: 117, skipped: 2 },
    { found: 120, fresh: 0, skipped: 2 },
  ])
  // 3 from before and 117 from the first pass; the second added none.
  expect(live(stored())).toHaveLength(120)
})
