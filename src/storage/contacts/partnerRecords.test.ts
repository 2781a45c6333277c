/*
 * Tests how changes to partner records reach both the list at hand and the stored one, when an
 * incoming profile counts as a change, and which language a document gets. The master lists are
 * shared state of the module, so each test leaves its rows there and the hook after it waits for
 * storage and resets them.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { hasAuftraggeberProfileChanges } from '../../records/contacts/auftraggeberProfile'
import { resolveDocumentLanguage, resolveEstimateDocumentLanguage } from '../documentLanguage'
import { areMasterListsStored, editMasterList, useMasterLists } from '../stores/masterLists'
import { patchAuftraggeberRecord, patchSubcontractorRecord } from './partnerRecords'

beforeEach(() => vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined }))
// The order matters: pending writes have to finish while the stubbed localStorage is still in
// place, and the state is reset only after that.
afterEach(async () => {
  vi.useRealTimers()
  await vi.waitFor(() => expect(areMasterListsStored()).toBe(true))
  vi.unstubAllGlobals()
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

test('a patch replaces one row, also in the stored list', () => {
  vi.useFakeTimers({ now: 5000, toFake: ['Date'] })
  // The stored list differs from the one passed in on purpose: it has row 3 and lacks row 2. Both
  // must keep their own rows and change only row 1.
  editMasterList('subcontractors', () => [{ id: 1 }, { id: 3 }])
  const list = [{ id: 1, companyName: 'A', phone: '1' }, { id: 2 }]
  // The patch brings its own `updatedAt` of 3, but the stamp of the faked clock, 5000, must win.
  const patched = patchSubcontractorRecord(list, 1, { phone: '2', updatedAt: 3 })
  expect(patched).toMatchObject([
    { id: 1, companyName: 'A', phone: '2', updatedAt: 5000 },
    { id: 2 },
  ])
  expect(list[0]?.phone).toBe('1')
  const { subcontractors } = useMasterLists.getState()
  expect(subcontractors).toMatchObject([{ id: 1, phone: '2', updatedAt: 5000 }, { id: 3 }])
})

test('an unknown id changes nothing', () => {
  const list = [{ id: 1 }]
  // Ids are compared strictly, so the string '1' does not find the number 1. `toBe` checks that
  // the very same array comes back, not a copy.
  expect(patchAuftraggeberRecord(list, '1', { phone: '2' })).toBe(list)
})

test('an incoming profile adds and replaces but never clears', () => {
  const principal = { phone: '1', logoDataUrl: 'logo' }
  // An empty value in the profile is no change, though the principal has a phone number.
  expect(hasAuftraggeberProfileChanges(principal, { phone: '' })).toBe(false)
  expect(hasAuftraggeberProfileChanges(principal, { logoDataUrl: 'logo' })).toBe(false)
  expect(hasAuftraggeberProfileChanges(principal, { phone: '2' })).toBe(true)
  expect(hasAuftraggeberProfileChanges(principal, { logoDataUrl: 'new' })).toBe(true)
  expect(hasAuftraggeberProfileChanges(undefined, { iban: 'CH' })).toBe(true)
})

test('documents speak the language of the principal, of the settings, of the screen', () => {
  const settings = { language: 'de', documentLanguage: 'it' }
  const job = { subJobOrigin: { auftraggeberId: 4, senderBranding: { senderLanguage: 'en' } } }
  editMasterList('auftraggeber', () => [{ id: 4, language: 'fr' }])
  // The stored principal's 'fr' wins over the 'en' that came with the job. With the unsupported
  // 'xx', or with no stored principal, 'en' takes over, and without an origin the settings decide.
  expect(resolveEstimateDocumentLanguage(settings, job)).toBe('fr')
  editMasterList('auftraggeber', () => [{ id: 4, language: 'xx' }])
  expect(resolveEstimateDocumentLanguage(settings, job)).toBe('en')
  editMasterList('auftraggeber', () => [])
  expect(resolveEstimateDocumentLanguage(settings, job)).toBe('en')
  expect(resolveEstimateDocumentLanguage(settings, {})).toBe('it')
  expect(resolveDocumentLanguage({ language: 'de', documentLanguage: 'auto' })).toBe('de')
})
