import { inTurn } from './inTurn'
import { bringFilesBack } from './jobFolders/bringFilesBack'
import { writeAttached } from './jobFolders/writeAttached'
import { sideTableWriters } from './logs/mirrorTable'
import { recordWriters } from './records/recordWriters'
import type { FileWriters } from './waitingQueue'

/** What lies in the work folder of each kind of record, but for what is printed. */
export const fileWriters: FileWriters = {
  ...recordWriters,
  estimates: inTurn(recordWriters.estimates, bringFilesBack, writeAttached),
  ...sideTableWriters,
}
