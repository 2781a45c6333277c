import type { TextTable } from '../locales/types'
import { writeCount } from '../locales/writeCount'
import type { ArchiveGaps } from './writing/writeFullBackupArchive'

/** What a backup lacks; empty for a whole one. */
export const describeGaps = ({ missingPhotos, unreadableRows }: ArchiveGaps, t: TextTable) =>
  [
    missingPhotos > 0 && writeCount(t, 'backupLacksFiles', missingPhotos),
    unreadableRows > 0 && writeCount(t, 'backupLacksRows', unreadableRows),
  ]
    .filter(Boolean)
    .join(' ')
