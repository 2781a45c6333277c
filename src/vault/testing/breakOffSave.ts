import { vi } from 'vitest'
import type { VaultFs } from '../../host/workFolder/vaultFs'

/** The files of the next save are written, but nobody notes it any more. */
export function breakOffSave(vault: VaultFs) {
  const save = vault.saveFiles.bind(vault)
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.spyOn(vault, 'saveFiles').mockImplementationOnce(async (request) => {
    await save(request)
    throw new Error('the power is gone')
  })
}
