import { afterEach, expect, test, vi } from 'vitest'
import {
  attachFolderGuard,
  type FolderGuard,
  markFolderSettled,
  markFolderUnsettled,
  restWhileUnsettled,
} from './unsettledFolder'
import type { VaultFs } from './vaultFs'

afterEach(markFolderSettled)

test('what waits for a look into the folder never reaches one that is chosen meanwhile', async () => {
  const look = vi.fn<FolderGuard>(async () => 'ours')
  look.mockImplementationOnce(async () => {
    markFolderUnsettled('/demo')
    return 'ours'
  })
  attachFolderGuard(async () => look)
  const writeVaultFile = vi.fn(async () => ({ status: 200, body: {} }))
  const folder = restWhileUnsettled({ writeVaultFile } as unknown as VaultFs)
  const request = { relativePath: '2026/job.json', content: '', encoding: 'text' } as const
  expect(await folder.writeVaultFile(request)).toMatchObject({ status: 503 })
  expect(writeVaultFile).not.toHaveBeenCalled()

  markFolderSettled()
  expect(await folder.writeVaultFile(request)).toMatchObject({ status: 200 })
})
