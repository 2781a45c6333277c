/*
 * Tests saving, reloading and archiving of contacts against the real list store, with an IndexedDB
 * in memory and a mocked confirmation. The tests share that one store, so each must leave it
 * written and reset for the next.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { loadStoredLists } from '../app/startup/loadStoredLists'
import { showConfirm } from '../dialogs/confirm'
import {
  onSaveAuftraggeberCustomer,
  onSaveCustomer,
  onSaveInsuranceCompany,
} from '../storage/contacts/saveRecords'
import { areMasterListsStored, editMasterList, useMasterLists } from '../storage/stores/masterLists'
import { onDeleteInsuranceCompany } from './archiveRecords'

// Vitest lifts this above the imports, so archiveRecords gets the mock too. Without a prepared
// answer it returns undefined, which counts as a no.
vi.mock('../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

beforeEach(() => vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined }))
const areStored = () => vi.waitFor(() => expect(areMasterListsStored()).toBe(true))

afterEach(async () => {
  // Waits for pending writes before the stubs and the state go away; otherwise a late write could
  // reach into the next test.
  await areStored()
  vi.unstubAllGlobals()
  // With true the state is replaced as a whole instead of merged.
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

const lists = () => useMasterLists.getState()

test('a new customer gets an id, a known one is replaced, one that is gone does not come back', () => {
  const saved = onSaveCustomer({ surname: 'Steiner' })
  expect(lists().customers).toEqual([saved])
  expect(saved).toMatchObject({ id: expect.stringMatching(/^[0-9a-f-]{36}$/), surname: 'Steiner' })

  onSaveCustomer({ ...saved, surname: 'Steiner-Roth' })
  // This id is not in the list, so the save must not add a row.
  onSaveCustomer({ id: 'merged', surname: 'Other' })
  expect(lists().customers.map(({ surname }) => surname)).toEqual(['Steiner-Roth'])
})

test('the rate of a new customer is still the same after the next start', async () => {
  onSaveCustomer({ surname: 'Steiner', hourlyRate: 420 })
  await areStored()
  // Empties the list in memory, so the rate checked below has to come from loading.
  editMasterList('customers', () => [])
  await loadStoredLists('CH')
  expect(lists().customers).toMatchObject([{ hourlyRate: 420 }])
})

test('an edited insurer no longer counts as built in; deleting archives it after a yes', async () => {
  editMasterList('insuranceCompanies', () => [{ id: 1, companyName: 'AXA', _seed: true }])
  onSaveInsuranceCompany({ id: 1, companyName: 'AXA Schweiz', _seed: true })
  expect(lists().insuranceCompanies[0]).not.toHaveProperty('_seed')

  // The no comes first, because after the yes the row would already be archived and a wrong result
  // for no would go unnoticed.
  for (const answer of [false, true]) {
    vi.mocked(showConfirm).mockResolvedValueOnce(answer)
    await onDeleteInsuranceCompany(1)
    expect(lists().insuranceCompanies[0]?.archivedAt !== undefined).toBe(answer)
  }
})

test('a customer who comes again unchanged with a job file is not written', () => {
  const customer = { id: 'a', auftraggeberId: 1, company: 'Garage' }
  onSaveAuftraggeberCustomer(customer)
  const { auftraggeberCustomers } = lists()
  onSaveAuftraggeberCustomer({ ...customer, updatedAt: 5 })
  // The same array, not just an equal one, shows that nothing was replaced; a new updatedAt alone
  // is no change.
  expect(lists().auftraggeberCustomers).toBe(auftraggeberCustomers)
  onSaveAuftraggeberCustomer({ ...customer, company: 'Garage Seeblick' })
  expect(lists().auftraggeberCustomers).toMatchObject([{ company: 'Garage Seeblick' }])

  // A form that was open since before changes only what was changed in it.
  onSaveAuftraggeberCustomer({ ...customer, phone: '079' }, customer)
  // The company is "Garage" both in the form and in the record it began with, so the stored
  // "Garage Seeblick" stays and just the phone is added.
  expect(lists().auftraggeberCustomers).toMatchObject([
    { company: 'Garage Seeblick', phone: '079' },
  ])
})
