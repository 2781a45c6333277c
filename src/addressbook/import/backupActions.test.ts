/*
 * Runs a backup through the real store and a work folder in memory: written, read back, merged and
 * used as a replacement. The IndexedDB substitute is imported first, so that it is in place when
 * the storage modules load.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import { readContactsBackup } from '../../records/contacts/contactsBackup'
import type { CustomerRecord } from '../../records/types/customer'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { onExportCustomers, onImportCustomers } from './backupActions'

vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined })
// The export writes through this host, and readVaultFile reads from the same memory.
vi.stubGlobal('window', { zelvanoHost: { fs: createMemoryVaultFs() } })
// Undoes spies, but not stubbed globals; those last until they are stubbed again.
afterEach(() => vi.restoreAllMocks())

const own: CustomerRecord = { id: 'a', company: 'Own', pricingUnitVersion: 2, updatedAt: 1 }
const companies = () =>
  useMasterLists.getState().customers.flatMap((row) => (row.archivedAt ? [] : row.company))

test('what was saved in the work folder is restored', async () => {
  storeMasterList('customers', () => [own])
  const path = await onExportCustomers()
  expect(path).toMatch(/^_backups\/contacts-[\d-]+\.json$/)
  const text = new TextDecoder().decode((await readVaultFile(path ?? '')) ?? undefined)
  const backup = readContactsBackup(text, 'CH')
  if (!backup) throw new Error('Not readable')

  // Own is now archived with a newer updatedAt than the backup has, and Later is unknown to the
  // backup.
  storeMasterList('customers', () => [
    { ...own, archivedAt: 2, updatedAt: 2 },
    { id: 'b', company: 'Later' },
  ])
  // Merging brings Own back although the archived row is newer, and keeps Later: 1 from the file,
  // 2 shown.
  expect(onImportCustomers(backup, 'merge')).toEqual({ importedCount: 1, resultCount: 2 })
  expect(companies()).toEqual(['Own', 'Later'])
  expect(onImportCustomers(backup, 'replace')).toEqual({ importedCount: 1, resultCount: 1 })
  expect(companies()).toEqual(['Own'])
})

test('a backup that could not be written is no backup', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  // Without a host there is no work folder to write to. The export must then give undefined
  // instead of a path.
  vi.stubGlobal('window', {})
  expect(await onExportCustomers()).toBeUndefined()
})
