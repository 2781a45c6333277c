/*
 * Checks how keys from partner files reach the contact records, with the real master list store
 * and a mocked dialog. Each test fills the store, calls storePartnerKey or confirmPartnerKey and
 * reads the record back.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { useMasterLists } from '../../storage/stores/masterLists'
import { confirmPartnerKey, storePartnerKey } from './partnerKeys'

// The user says no unless a test asks for a yes beforehand.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => false) }))

beforeEach(() => vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined }))
afterEach(() => {
  vi.unstubAllGlobals()
  vi.clearAllMocks()
  // With true the state is replaced and not merged, so no record reaches the next test.
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

const subs = () => useMasterLists.getState().subcontractors

test('only the very key that opened the file is confirmed, however the company is spelt', () => {
  const subcontractors = [{ id: 1, companyName: 'Auto Meier AG', encryptionKey: 'PDR-a' }]
  useMasterLists.setState({ subcontractors })
  // The name finds the record despite case and double space, but the key differs, so no date is
  // set.
  confirmPartnerKey({ company: 'auto  meier ag' }, 'PDR-b')
  expect(subs()[0]?.keyConfirmedAt).toBeUndefined()
  confirmPartnerKey({ company: 'auto  meier ag' }, 'PDR-a')
  expect(subs()[0]?.keyConfirmedAt).toBeDefined()
})

test('another key takes the place of a stored one only when the user wants it', async () => {
  useMasterLists.setState({ subcontractors: [{ id: 1, companyName: 'M', encryptionKey: 'PDR-a' }] })
  await storePartnerKey({ company: 'M' }, 'PDR-b', 'subcontractor')
  expect(subs()[0]?.encryptionKey).toBe('PDR-a')
  // This holds for one question only; the next gets the no again.
  vi.mocked(showConfirm).mockResolvedValueOnce(true)
  await storePartnerKey({ company: 'M' }, 'PDR-b', 'subcontractor')
  expect(subs()[0]).toMatchObject({ encryptionKey: 'PDR-b', keyConfirmedAt: expect.any(String) })
})

test('who is on no record gets one of the side on which he stands', async () => {
  await storePartnerKey({ company: 'Neu' }, 'PDR-a', 'subcontractor')
  expect(subs()).toMatchObject([{ companyName: 'Neu', encryptionKey: 'PDR-a' }])
  // The other list has to stay empty, as the role picks just one.
  expect(useMasterLists.getState().auftraggeber).toEqual([])
})
