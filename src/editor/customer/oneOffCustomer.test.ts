/*
 * Runs one-off customers through the real stores. One kind is saved in the customer list and
 * chosen by id, the other exists only as the snapshot in the job, and editing must change each
 * where it lives.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { putInEditor, useOpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { createOneOffCustomer, editOneOffCustomer } from './oneOffCustomer'

beforeEach(() => vi.stubGlobal('localStorage', { setItem: () => undefined }))
// The `true` replaces the whole state instead of merging, so no customer of one test reaches the
// next.
afterEach(() => {
  vi.unstubAllGlobals()
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

test('a new customer is stored and chosen; taken into the contacts he is an ordinary one', () => {
  putInEditor({ currentEstimate: { jobType: 'HAGEL', privateCustomer: { name: 'Old' } } })
  createOneOffCustomer({ company: 'Garage', omitFromAddressBook: true })
  const [stored] = useMasterLists.getState().customers
  expect(stored).toMatchObject({ company: 'Garage', customerType: 'private' })
  expect(useOpenJob.getState().currentEstimate).toMatchObject({
    customerId: stored?.id,
    privateCustomer: null,
  })

  // The explicit `undefined` takes the mark away: the stored customer then lacks the key
  // altogether, while his id stays the same.
  editOneOffCustomer({ company: 'Garage Seeblick', omitFromAddressBook: undefined })
  const { customers } = useMasterLists.getState()
  expect(customers).toMatchObject([{ id: stored?.id, company: 'Garage Seeblick' }])
  expect(customers[0]).not.toHaveProperty('omitFromAddressBook')
})

test('a customer who lives only in the job is edited there', () => {
  // No entry of the customer list matches this snapshot, so the edit has to go to the job.
  const customerSnapshot = { surname: 'Steiner', omitFromAddressBook: true, standardrabatt: 5 }
  putInEditor({ currentEstimate: { documentType: 'sub_arbeitsrapport', customerSnapshot } })
  editOneOffCustomer({ surname: 'Steiner-Roth', omitFromAddressBook: true })
  expect(useOpenJob.getState().currentEstimate.customerSnapshot).toMatchObject({
    surname: 'Steiner-Roth',
    standardrabatt: 5,
  })
  // Editing him must not slip him into the address book.
  expect(useMasterLists.getState().customers).toEqual([])
})
