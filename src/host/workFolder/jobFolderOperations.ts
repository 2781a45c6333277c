import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { isSuccess } from '../hostReply'
import { Refusal, replyWith } from '../refusal'
import { folderPathToSafeRelative, sanitizeSegmentWithFallback } from './pathSegments'
import type { VaultFolderPath, VaultFs } from './vaultFs'
import { fileNamesIn, namesToRemove } from './vaultPaths'

/** A certificate that is not the one the user trusted: nothing more may be sent. */
export const PIN_MISMATCH = 495

const AT_ONCE = 8

type SingleFiles = Pick<
  VaultFs,
  'readVaultFile' | 'writeVaultFile' | 'listVaultDir' | 'removeVaultPath'
> & {
  /** Throws when it cannot tell. */
  exists: (relativePath: string) => Promise<boolean>
  /** For hosts to which a long listing takes long. */
  maxListed?: number
}

const folderOf = (folderPath: VaultFolderPath, subfolder?: string) =>
  [
    folderPathToSafeRelative(folderPath),
    ...(subfolder ? [sanitizeSegmentWithFallback(subfolder)] : []),
  ].join('/')

/** Answers that another attempt would not change. */
const isFinal = (status: number) => status === PIN_MISMATCH || status === 400

const passPinMismatch = (error: unknown) => {
  if (error instanceof Refusal && error.status === PIN_MISMATCH) throw error
}

/** What hosts without operations of their own on job folders do file by file. */
export function jobFolderOperations(
  files: SingleFiles,
): Pick<VaultFs, 'saveFiles' | 'readFile' | 'checkExisting' | 'cleanupSubfolder'> {
  return {
    /** Stops at the first failure; what was written before stays. */
    saveFiles: (request) =>
      replyWith(async () => {
        for (const { filename, subfolder, content, encoding } of request.files) {
          const relativePath = `${folderOf(request.folderPath, subfolder)}/${filename}`
          const { status, body } = await files.writeVaultFile({ relativePath, content, encoding })
          if (isSuccess({ status })) continue
          const error = body.error || `Speichern von ${filename} fehlgeschlagen`
          throw new Refusal(isFinal(status) ? status : 500, error, {
            code: body.code,
            upstream: { status, body },
            failedFile: filename,
          })
        }
        return { success: true }
      }, 'saveFiles fehlgeschlagen'),

    readFile: ({ folderPath, subfolder, filename }) =>
      replyWith(async () => {
        const relativePath = `${folderOf(folderPath, subfolder)}/${filename}`
        const { status, body } = await files.readVaultFile({ relativePath })
        if (status === 404) return { exists: false }
        if (isSuccess({ status })) return { exists: true, name: filename, base64: body.base64 }
        throw new Refusal(status, body.error || 'readFile fehlgeschlagen', { code: body.code })
      }, 'readFile fehlgeschlagen'),

    /** A name that cannot be checked counts as free. */
    checkExisting: ({ folderPath, filenames }) =>
      replyWith(async () => {
        const found = await mapWithConcurrency(filenames, AT_ONCE, (name) =>
          files.exists(`${folderOf(folderPath)}/${name}`).catch((error) => {
            passPinMismatch(error)
            return false
          }),
        )
        return { existing: filenames.filter((_, index) => found[index]) }
      }, 'checkExisting fehlgeschlagen'),

    cleanupSubfolder: ({ folderPath, subfolder, keepFilenames }) =>
      replyWith(async () => {
        const relativePath = folderOf(folderPath, subfolder)
        const listing = await files.listVaultDir({
          relativePath,
          maxEntries: files.maxListed ?? Number.MAX_SAFE_INTEGER,
        })
        const { status, body } = listing
        if (!isSuccess(listing)) {
          const error = status === PIN_MISMATCH ? body.error : undefined
          throw new Refusal(status, error || 'cleanupSubfolder: list failed', { code: body.code })
        }
        const names = fileNamesIn(body.entries ?? [])
        await mapWithConcurrency(namesToRemove(names, keepFilenames), AT_ONCE, async (name) => {
          const removal = await files.removeVaultPath({ relativePath: `${relativePath}/${name}` })
          if (removal.status === PIN_MISMATCH) {
            throw new Refusal(removal.status, removal.body.error ?? '', { code: removal.body.code })
          }
        })
        return { success: true }
      }, 'cleanupSubfolder fehlgeschlagen'),
  }
}
