import { base64ToByteArray } from '../../../utils/base64'
import { phoneFiles, phonePreferences } from '../../android/phoneBridge'
import { Refusal, replyWith } from '../../refusal'
import { withCheckedPaths } from '../checkedVaultFs'
import { jobFolderOperations } from '../jobFolderOperations'
import { refuseMove } from '../refuseMove'
import { pieceOf, sha256EntityTag } from '../vaultContent'
import type { VaultFs } from '../vaultFs'
import {
  ensureAndroidDir,
  existsInVault,
  inVault,
  readBase64,
  resolveAndroidVaultUrlBase,
} from './androidVaultFiles'
import { listFolder } from './androidVaultListing'
import { appendToFile, forgetLineEnds, renameFile, writeFile } from './androidVaultWriting'

/** Its presence means that the work folder was set up. */
export const ANDROID_VAULT_LABEL_KEY = 'zelvano.vault.label'
export const ANDROID_VAULT_LABEL = 'Zelvano Daten (App-Speicher)'

const storedLabel = async () =>
  (await phonePreferences.get({ key: ANDROID_VAULT_LABEL_KEY })).value || null

async function storeLabel(value: string) {
  await ensureAndroidDir('')
  await phonePreferences.set({ key: ANDROID_VAULT_LABEL_KEY, value })
}

async function removeEntry(relativePath: string) {
  const entry = inVault(relativePath)
  forgetLineEnds()
  await phoneFiles
    .rmdir({ ...entry, recursive: true })
    .catch(() => phoneFiles.deleteFile(entry))
    .catch(async (error) => {
      if (await existsInVault(relativePath)) throw error
    })
  return { success: true }
}

/** The work folder in the private storage of the phone. No other device sees it. */
export function buildAndroidLocalVaultAdapter(): VaultFs {
  const files = {
    exists: existsInVault,
    readVaultFile: ({ relativePath, fromByte, maxResponseBytes }) =>
      replyWith(async () => {
        const base64 = await readBase64(relativePath)
        if (base64 === null) throw new Refusal(404, 'Datei nicht gefunden')
        if (fromByte !== undefined) return { base64: pieceOf(base64, fromByte, maxResponseBytes) }
        return { base64, etag: sha256EntityTag(base64ToByteArray(base64)) }
      }, 'readVaultFile fehlgeschlagen'),
    writeVaultFile: (request) =>
      replyWith(() => writeFile(request), 'writeVaultFile fehlgeschlagen'),
    listVaultDir: (request) => replyWith(() => listFolder(request), 'listVaultDir fehlgeschlagen'),
    removeVaultPath: ({ relativePath }) =>
      replyWith(() => removeEntry(relativePath), 'removeVaultPath fehlgeschlagen'),
  } satisfies Partial<VaultFs> & { exists: (relativePath: string) => Promise<boolean> }

  return withCheckedPaths({
    ...files,
    ...jobFolderOperations(files),
    appendVaultFile: ({ relativePath, line }) =>
      replyWith(() => appendToFile(relativePath, line), 'appendVaultFile fehlgeschlagen'),
    renameVaultPath: ({ oldPath, newPath }) =>
      replyWith(() => renameFile(oldPath, newPath), 'renameVaultPath fehlgeschlagen'),
    moveVaultContents: refuseMove(
      'Verschieben des Arbeitsordners ist auf Android v1 nicht verfügbar',
    ),
    copyMissingFiles: async () => ({ status: 400, body: { error: 'NOT_AVAILABLE' } }),
    revealJobFolder: async () => ({ status: 400, body: { error: 'NOT_AVAILABLE' } }),

    pickDirectory: () =>
      replyWith(async () => {
        await storeLabel(ANDROID_VAULT_LABEL)
        await resolveAndroidVaultUrlBase()
        return { success: true, path: ANDROID_VAULT_LABEL }
      }, 'pickDirectory fehlgeschlagen'),
    getStoredPath: () =>
      replyWith(async () => ({ path: await storedLabel() }), 'getStoredPath fehlgeschlagen'),
    setStoredPath: ({ path }) =>
      replyWith(async () => {
        if (!path) throw new Refusal(400, 'path fehlt')
        await storeLabel(path)
        return { success: true }
      }, 'setStoredPath fehlgeschlagen'),
    clearStoredPath: () =>
      replyWith(async () => {
        await phonePreferences.remove({ key: ANDROID_VAULT_LABEL_KEY })
        return { success: true }
      }, 'clearStoredPath fehlgeschlagen'),
    queryState: () =>
      replyWith(async () => {
        const path = await storedLabel()
        if (!path) return { state: 'none', path }
        return { state: (await existsInVault('')) ? 'granted' : 'denied', path }
      }, 'queryState fehlgeschlagen'),
  })
}
