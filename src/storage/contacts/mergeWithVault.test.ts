/*
 * Checks how the lists of customers and insurers on the device are merged with those in the work
 * folder. The tests write files into a folder in memory, run the merge, and look at the result and
 * at what was handed to the mirror. The mirror functions are replaced by one shared mock, so its
 * calls have to be cleared between tests.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { attachWorkFolderMirror, workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { storeMasterList, useMasterLists } from '../stores/masterLists'
import { customersMergeMigration, mergeInsuranceCompaniesWithVault } from './mergeWithVault'
import { runCustomersBackfill } from './runCustomersBackfill'

const mirrored = vi.fn(async () => true)
let fs: VaultFs

beforeEach(async () => {
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  // The existing mirror is fetched before the replacement is attached, so that its other functions
  // stay as they are.
  const unattached = await workFolderMirror()
  attachWorkFolderMirror(async () => ({
    ...unattached,
    mirrorCustomers: mirrored,
    mirrorInsuranceCompanies: mirrored,
  }))
})

afterEach(() => {
  attachWorkFolderMirror(null)
  mirrored.mockClear()
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

const own = { id: 'a', company: 'Own', pricingUnitVersion: 2, updatedAt: 2 }

test('customers of device and folder become one list, with rates as they count today', async () => {
  // This customer carries no pricingUnitVersion, and its rate of 12 comes out as 120.
  await writeVaultRelative('_index/customers.json', '[{"id":"b","hourlyRate":12}]')
  const { merged, changed, vaultReadOk } = await customersMergeMigration([own])
  expect([changed, vaultReadOk]).toEqual([true, true])
  expect(merged).toMatchObject([own, { id: 'b', hourlyRate: 120 }])
  expect(mirrored).toHaveBeenCalledWith(merged)
})

test('a folder without the list gets that of the device', async () => {
  expect(await customersMergeMigration([own])).toEqual({
    merged: [own],
    changed: false,
    vaultReadOk: true,
  })
  expect(mirrored).toHaveBeenCalledWith([own])
})

test('what cannot be read or written is tried again, and nothing is written over it', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const again = { merged: [own], changed: false, vaultReadOk: false }
  // Holds for one call: the first merge reads well but can't write, which is enough for
  // vaultReadOk to be false.
  mirrored.mockResolvedValueOnce(false)
  expect(await customersMergeMigration([own])).toEqual(again)
  // Forgets the call of the failed write, so that the last expectation speaks of the two failed
  // readings alone.
  mirrored.mockClear()
  await writeVaultRelative('_index/customers.json', '{"damaged')
  expect(await customersMergeMigration([own])).toEqual(again)
  vi.spyOn(fs, 'readVaultFile').mockResolvedValue({ status: 500, body: {} })
  expect(await customersMergeMigration([own])).toEqual(again)
  expect(mirrored).not.toHaveBeenCalled()
})

test('insurers are read from either form of their file', async () => {
  for (const text of [
    '[null,{"id":3,"city":{"a":1}}]',
    '{"schemaVersion":1,"records":[{"id":3}]}',
  ]) {
    await writeVaultRelative('_index/insurance-companies.json', text)
    expect((await mergeInsuranceCompaniesWithVault([{ id: 5 }])).merged).toEqual([
      { id: 5 },
      { id: 3 },
    ])
  }
})

test('loading by hand keeps whoever is saved meanwhile', async () => {
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined })
  await writeVaultRelative('_index/customers.json', '[{"id":"b"}]')
  storeMasterList('customers', () => [own])
  // Not awaited yet, so that customer c is saved while the loading is still under way.
  const running = runCustomersBackfill()
  storeMasterList('customers', (list) => [...list, { id: 'c' }])
  // The count of 2 covers a and b. The list ends with three, as c was kept and b was put behind
  // it.
  expect(await running).toEqual({ merged: 2, changed: true, vaultReadOk: true })
  expect(useMasterLists.getState().customers.map(({ id }) => id)).toEqual(['a', 'c', 'b'])
})
