import { isAndroid } from '../host/detect'
import { downloadBlob } from '../host/downloads'
import { isDemo } from '../storage/demoMark'
import { exportFileName } from './fileNames'
import { ANDROID_BRIDGE_CEILING_BYTES } from './runBackup'
import type { BackupProgressHooks } from './runGuard'
import type { BackupTier } from './tiers'
import { buildBackupZipBlob } from './writing/buildBackupZipBlob'
import { streamBackupViaHost } from './writing/streamBackupViaHost'
import type { ArchiveGaps } from './writing/writeFullBackupArchive'

export type ExportedBackup = ArchiveGaps & {
  filename: string
  /** Where the host has put it. */
  filePath?: string
  /** Nobody knows what became of a browser's download, or of what was handed to a share sheet. */
  isKept: boolean
}

type ExportOptions = {
  tier?: BackupTier
  /** Where a host writes the file, it reads all of it back. */
  isReadWhole?: boolean
  progress?: BackupProgressHooks
}

/** The copy that the user takes along. Throws the reason when there is none. */
export async function exportFullBackup({
  tier = 'vollstaendig',
  isReadWhole = false,
  progress,
}: ExportOptions = {}): Promise<ExportedBackup> {
  const outputName = exportFileName(new Date(), tier, await isDemo())
  const place = { target: 'downloads', outputName, isReadWhole } as const
  const written = await streamBackupViaHost(tier, place, progress)
  if (written) {
    const { filePath, missingPhotos, unreadableRows } = written
    const filename = filePath.split(/[\\/]/).pop() || outputName
    return { filename, filePath, missingPhotos, unreadableRows, isKept: true }
  }
  const maxBytes = isAndroid() ? ANDROID_BRIDGE_CEILING_BYTES : undefined
  const { zip, ...gaps } = await buildBackupZipBlob(tier, progress, { maxBytes })
  await downloadBlob(zip, outputName)
  return { filename: outputName, ...gaps, isKept: false }
}
