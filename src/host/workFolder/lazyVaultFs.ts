import type { HostReply } from '../hostReply'
import type { VaultFs } from './vaultFs'

const OPERATIONS = {
  pickDirectory: true,
  getStoredPath: true,
  setStoredPath: true,
  clearStoredPath: true,
  queryState: true,
  saveFiles: true,
  readFile: true,
  checkExisting: true,
  cleanupSubfolder: true,
  revealJobFolder: true,
  readVaultFile: true,
  writeVaultFile: true,
  appendVaultFile: true,
  listVaultDir: true,
  renameVaultPath: true,
  removeVaultPath: true,
  moveVaultContents: true,
  copyMissingFiles: true,
} satisfies { [Name in keyof VaultFs]: true }

type Operation = (request: unknown) => Promise<HostReply<object>>

/** A work folder whose code is loaded when it is first used: most devices never need it. */
export function createLazyVaultFs(load: () => Promise<VaultFs>) {
  let loading: Promise<VaultFs> | undefined
  const callLater =
    (name: string): Operation =>
    async (request) => {
      loading ??= load()
      const folder = await loading.catch(() => undefined)
      if (folder) return (folder[name as keyof VaultFs] as Operation)(request)
      loading = undefined
      return { status: 503, body: { error: 'The code of the work folder could not be loaded' } }
    }
  const operations = Object.keys(OPERATIONS).map((name) => [name, callLater(name)])
  return Object.fromEntries(operations) as VaultFs
}
