import type { ZipWriter } from '@zip.js/zip.js'
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import type { BackupArchiveSink } from '../archiveSink'
import type { BackupProgressHooks } from '../runGuard'
import type { BackupTier } from '../tiers'
import { writeFullBackupArchive } from './writeFullBackupArchive'

export const TOO_LARGE_FOR_DEVICE =
  'Sicherung zu gross für dieses Gerät (Bridge-Grenze überschritten).'

/** Photos and papers are compressed already. */
const PACKED = /\.(jpe?g|png|webp|heic|pdf|zip|docx|xlsx)$/i

type Limits = {
  /** Refused as soon as it is longer, before it fills the memory. */
  maxBytes?: number | undefined
}

function zipSink(zip: ZipWriter<Blob>, { maxBytes = Infinity }: Limits): BackupArchiveSink {
  /** Of the entry that is being written; as blobs they leave the memory of the page. */
  let pieces: Blob[] = []
  let size = 0

  async function add(path: string, content: Blob) {
    const { BlobReader } = await import('@zip.js/zip.js')
    const level = PACKED.test(path) ? 0 : 6
    const { compressedSize } = await zip.add(path, new BlobReader(content), { level })
    size += compressedSize
    if (size > maxBytes) throw new Error(TOO_LARGE_FOR_DEVICE)
  }

  return {
    addText: (path, text) => add(path, new Blob([text])),
    addBinary: (path, bytes) => add(path, new Blob([bytes])),
    async addPhotoFromVault(path, vaultRelativePath) {
      const bytes = await readVaultFile(vaultRelativePath)
      if (!bytes) return { missing: true }
      await add(path, new Blob([bytes]))
      return {}
    },
    async addTextChunk(path, text, isFinal) {
      pieces.push(new Blob([text]))
      if (!isFinal) return
      const whole = new Blob(pieces)
      pieces = []
      await add(path, whole)
    },
  }
}

/** For hosts that write no files by themselves: the whole archive, in the memory of the browser. */
export async function buildBackupZipBlob(
  tier: BackupTier = 'vollstaendig',
  progress?: BackupProgressHooks,
  limits: Limits = {},
) {
  const { BlobWriter, ZipWriter } = await import('@zip.js/zip.js')
  const zip = new ZipWriter(new BlobWriter('application/zip'), { useWebWorkers: false })
  const gaps = await writeFullBackupArchive(zipSink(zip, limits), tier, progress)
  const whole = await zip.close()
  if (whole.size > (limits.maxBytes ?? Infinity)) throw new Error(TOO_LARGE_FOR_DEVICE)
  return { zip: whole, ...gaps }
}
