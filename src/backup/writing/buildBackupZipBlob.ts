/*
 * Builds the whole backup as one ZIP blob. writeFullBackupArchive decides what goes in and hands
 * it to a sink, which turns each call into entries of the blob archive. Its gaps are returned
 * beside the finished ZIP.
 */
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import type { BackupArchiveSink } from '../archiveSink'
import type { BackupProgressHooks } from '../runGuard'
import type { BackupTier } from '../tiers'
import { createBlobZip } from './blobZip'
import { writeFullBackupArchive } from './writeFullBackupArchive'

export const TOO_LARGE_FOR_DEVICE =
  'Sicherung zu gross für dieses Gerät (Bridge-Grenze überschritten).'

type Limits = {
  /** Refused as soon as it is longer, before it fills the memory. */
  maxBytes?: number | undefined
}

function zipSink(
  zip: ReturnType<typeof createBlobZip>,
  { maxBytes = Infinity }: Limits,
): BackupArchiveSink {
  /** An entry whose text comes in pieces. */
  let open: ReturnType<typeof zip.begin> | undefined

  async function add(path: string, bytes: Uint8Array<ArrayBuffer>) {
    const entry = zip.begin(path)
    entry.append(bytes)
    await entry.end()
    // Measured after the entry is packed, so the archive can pass the limit by that one entry
    // before it is refused.
    if (zip.size() > maxBytes) throw new Error(TOO_LARGE_FOR_DEVICE)
  }

  return {
    addText: (path, text) => add(path, new TextEncoder().encode(text)),
    addBinary: add,
    async addPhotoFromVault(path, vaultRelativePath) {
      const bytes = await readVaultFile(vaultRelativePath)
      // An unreadable photo is reported as missing and leaves no entry, so the backup goes on.
      if (!bytes) return { missing: true }
      await add(path, bytes)
      return {}
    },
    async addTextChunk(path, text, isFinal) {
      // Only the first piece sets the path. There is one open slot, so a text must get its final
      // piece before the next one begins.
      open ??= zip.begin(path)
      open.append(new TextEncoder().encode(text))
      if (!isFinal) return
      const entry = open
      open = undefined
      await entry.end()
      if (zip.size() > maxBytes) throw new Error(TOO_LARGE_FOR_DEVICE)
    },
  }
}

/** For hosts that write no files by themselves: the whole archive, in the storage of the browser. */
export async function buildBackupZipBlob(
  tier: BackupTier = 'vollstaendig',
  progress?: BackupProgressHooks,
  limits: Limits = {},
) {
  const zip = createBlobZip()
  const gaps = await writeFullBackupArchive(zipSink(zip, limits), tier, progress)
  return { zip: zip.finish(), ...gaps }
}
