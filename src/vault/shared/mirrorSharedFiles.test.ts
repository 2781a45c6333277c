import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { PRICING_UNIT_VERSION } from '../../records/pricingUnit'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editMasterList } from '../../storage/stores/masterLists'
import { mirrorSharedFiles } from './mirrorSharedFiles'

freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(() => {
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
})
afterEach(() => editMasterList('customers', () => []))

test('what was changed while the folder was away follows at the next run, and only once', async () => {
  const away = vi.spyOn(fs, 'writeVaultFile').mockResolvedValue({ status: 503, body: {} })
  const customer = { id: 'c', company: 'Garage', pricingUnitVersion: PRICING_UNIT_VERSION }
  editMasterList('customers', () => [customer])
  expect(await mirrorSharedFiles()).toBe(false)
  away.mockRestore()
  expect(await mirrorSharedFiles()).toBe(true)
  expect(await readVaultJson('_index/customers.json')).toEqual([customer])
  const write = vi.spyOn(fs, 'writeVaultFile')
  expect(await mirrorSharedFiles()).toBe(true)
  expect(write).not.toHaveBeenCalled()
})
