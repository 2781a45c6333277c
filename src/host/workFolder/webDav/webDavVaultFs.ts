import type { HostReply } from '../../hostReply'
import { Refusal, replyWith } from '../../refusal'
import { withCheckedPaths } from '../checkedVaultFs'
import { jobFolderOperations } from '../jobFolderOperations'
import { refuseMove } from '../refuseMove'
import { pieceOf } from '../vaultContent'
import type { VaultFs } from '../vaultFs'
import { encodePath } from '../vaultPaths'
import { AUDIT_SHARD_READ_CEILING_BYTES } from '../workFolderLayout'
import { listDavFolder, webDavBaseUrl } from './webDavListing'
import { failuresIn } from './webDavMultistatus'
import { ZelvanoWebDav } from './webDavPlugin'
import {
  davGetWithRetry,
  davPathExists,
  ensureDavParentCollections,
  getDavFile,
  sendDav,
  unexpectedStatus,
} from './webDavRequests'
import { appendToDavFile, writeDavFile } from './webDavWriting'

/** The server is chosen in the settings, not in a folder dialog. */
const USE_SETTINGS = 'WEBDAV_USE_PICKER'

async function readDavFile(relativePath: string, maxResponseBytes?: number) {
  const file = await getDavFile(relativePath, maxResponseBytes)
  if (!file) throw new Refusal(404, 'Datei nicht gefunden')
  return { base64: file.base64, ...(file.etag && { etag: file.etag }) }
}

/** A server may send the whole file all the same. */
async function readDavPiece(relativePath: string, fromByte: number, longest?: number) {
  const to = longest === undefined ? '' : fromByte + longest - 1
  const { status, body = '' } = await davGetWithRetry(relativePath, {
    headers: { Range: `bytes=${fromByte}-${to}` },
    maxResponseBytes: AUDIT_SHARD_READ_CEILING_BYTES,
  })
  if (status === 206) return { base64: body }
  if (status === 200) return { base64: pieceOf(body, fromByte, longest) }
  // Nothing stands from there on.
  if (status === 416) return { base64: '' }
  if (status === 404) throw new Refusal(404, 'Datei nicht gefunden')
  throw unexpectedStatus('GET', status)
}

/** Some of it was done, some not. */
function partialFailure(method: string, status: number, body = '') {
  try {
    return new Refusal(status, `${method} partial failure (207)`, { failures: failuresIn(body) })
  } catch {
    return new Refusal(status, `${method} partial failure (207, body unparseable)`)
  }
}

async function removeDavPath(path: string) {
  const { status, body } = await sendDav({
    method: 'DELETE',
    path,
    headers: { Depth: 'infinity' },
  })
  if (status === 207) throw partialFailure('DELETE', status, body)
  if (![200, 204, 404].includes(status ?? 500)) throw unexpectedStatus('DELETE', status)
  return { success: true }
}

/** Encodes every segment: a "#" or "%" in a name would otherwise cut or break the address. */
export async function webDavDestinationUrl(path: string) {
  return new URL(encodePath(path), await webDavBaseUrl()).href
}

async function renameDavPath(oldPath: string, newPath: string) {
  if (oldPath === newPath) return { success: false, code: 'SAME_PATH' }
  if (!(await davPathExists(oldPath))) return { success: false, code: 'OLD_MISSING' }
  await ensureDavParentCollections(newPath)
  const Destination = await webDavDestinationUrl(newPath)
  const headers = { Destination, Overwrite: 'F', Depth: 'infinity' }
  const { status, body } = await sendDav({ method: 'MOVE', path: oldPath, headers })
  if (status === 201 || status === 204) return { success: true }
  if (status === 412) return { success: false, code: 'NEW_EXISTS' }
  if (status === 404) return { success: false, code: 'OLD_MISSING' }
  if (status === 207) throw partialFailure('MOVE', 500, body)
  if (status === 502) throw new Refusal(status, 'MOVE: cross-server destination not supported')
  throw unexpectedStatus('MOVE', status)
}

const refuse =
  (error: string, fields: object = {}) =>
  async (): Promise<HostReply> => ({ status: 400, body: { error, ...fields } })

/** The work folder on a server that the devices of one workshop share. */
export function buildWebDavVaultAdapter(): VaultFs {
  const files = {
    exists: davPathExists,
    readVaultFile: ({ relativePath, maxResponseBytes, fromByte }) =>
      replyWith(
        () =>
          fromByte === undefined
            ? readDavFile(relativePath, maxResponseBytes)
            : readDavPiece(relativePath, fromByte, maxResponseBytes),
        'readVaultFile fehlgeschlagen',
      ),
    writeVaultFile: (request) =>
      replyWith(() => writeDavFile(request), 'writeVaultFile fehlgeschlagen'),
    listVaultDir: (request) =>
      replyWith(() => listDavFolder(request), 'listVaultDir fehlgeschlagen'),
    removeVaultPath: ({ relativePath }) =>
      replyWith(() => removeDavPath(relativePath), 'removeVaultPath fehlgeschlagen'),
  } satisfies Partial<VaultFs> & { exists: (relativePath: string) => Promise<boolean> }

  return withCheckedPaths({
    ...files,
    ...jobFolderOperations({ ...files, maxListed: 1000 }),
    appendVaultFile: ({ relativePath, line }) =>
      replyWith(() => appendToDavFile(relativePath, line), 'appendVaultFile fehlgeschlagen'),
    renameVaultPath: ({ oldPath, newPath }) =>
      replyWith(() => renameDavPath(oldPath, newPath), 'renameVaultPath fehlgeschlagen'),
    moveVaultContents: refuseMove(
      'Verschieben des Arbeitsordners ist auf WebDAV nicht verfügbar (baseUrl-Wechsel via Picker)',
      USE_SETTINGS,
    ),
    copyMissingFiles: refuse('NOT_AVAILABLE'),
    revealJobFolder: refuse('NOT_AVAILABLE'),
    pickDirectory: refuse('NOT_AVAILABLE', { code: USE_SETTINGS }),
    setStoredPath: refuse('NOT_SUPPORTED', {
      code: USE_SETTINGS,
      hint: 'Configure baseUrl/credentials via the WebDAV settings panel, not via setStoredPath.',
    }),

    async getStoredPath() {
      const { baseUrl } = await ZelvanoWebDav.getStatus().catch(() => ({ baseUrl: undefined }))
      return { status: 200, body: { path: baseUrl || null } }
    },
    async queryState() {
      const { configured, baseUrl = null } = await ZelvanoWebDav.getStatus().catch(() => ({
        configured: false,
        baseUrl: null,
      }))
      const body = configured
        ? ({ state: 'granted', path: baseUrl } as const)
        : ({ state: 'none', path: null } as const)
      return { status: 200, body }
    },
    clearStoredPath: () =>
      replyWith(async () => {
        const { success, error, code } = await ZelvanoWebDav.clearServerConfig()
        if (success) return { success }
        throw new Refusal(500, error || 'clearServerConfig fehlgeschlagen', code ? { code } : {})
      }, 'clearServerConfig threw'),
  })
}
