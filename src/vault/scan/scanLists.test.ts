/*
 * Puts shared list files into an in-memory folder and checks what scanList makes of them and what
 * storeScannedLists leaves in the store.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { scanList, storeScannedLists } from './scanLists'
import { emptyScanResult } from './scanResult'

freshDatabaseForEachTest()

test('a customer who was entered while the folder was read stays, with what others know of the rest', async () => {
  vi.stubGlobal('window', { zelvanoHost: { fs: createMemoryVaultFs() } })
  // Each field carries its own time: the phone is known only here, the city only there, and the
  // merged row must have both.
  const own = [
    { id: '1', company: 'Meier AG', phone: '044', updatedAt: 5, times: { at: 5, phone: 5 } },
  ]
  const theirs = {
    id: '1',
    company: 'Meier AG',
    city: 'Bern',
    updatedAt: 6,
    times: { at: 6, city: 6 },
  }
  await writeVaultRelative('_index/customers.json', JSON.stringify([theirs, { id: '2' }]))
  const nextCustomers = await scanList('customers', own)
  // The scan worked with own, so its result lacks this row; only the second merge, against the
  // store, keeps it.
  storeMasterList('customers', () => [...own, { id: 'new' }])
  storeScannedLists({ ...emptyScanResult(), nextCustomers })
  const { customers } = useMasterLists.getState()
  expect(customers.map(({ id }) => id).sort()).toEqual(['1', '2', 'new'])
  expect(customers[0]).toMatchObject({ phone: '044', city: 'Bern' })
  // The store now has everything the file could add, hence null.
  expect(await scanList('customers', customers)).toBeNull()
})

test.each([
  'insuranceCompanies',
  'subcontractors',
  'auftraggeber',
  'auftraggeberCustomers',
] as const)('what is of another kind in a shared list stays outside: %s', async (name) => {
  vi.stubGlobal('window', { zelvanoHost: { fs: createMemoryVaultFs() } })
  // Turns 'auftraggeberCustomers' into 'auftraggeber-customers', the name of its file.
  const file = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
  const rows = [null, 'text', { id: 7, companyName: 'Muster', surname: 'Muster', city: { a: 1 } }]
  await writeVaultRelative(`_index/${file}.json`, JSON.stringify({ records: rows }))
  const list = await scanList(name, [])
  // Entries that aren't objects go entirely; of the third only the city goes, as it is no text.
  expect(list).toEqual([{ id: 7, companyName: 'Muster', surname: 'Muster' }])
})
