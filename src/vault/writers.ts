import { inTurn } from './inTurn'
import { bringFilesBack, bringFolderBack } from './jobFolders/bringFilesBack'
import { hasAttached, writeAttached } from './jobFolders/writeAttached'
import { sideTableWriters } from './logs/mirrorTable'
import { recordWriters } from './records/recordWriters'
import type { FileWriters, QueueWriters } from './waitingQueue'

const recordFiles = {
  ...recordWriters,
  ...sideTableWriters,
  estimates: inTurn(recordWriters.estimates, bringFolderBack),
} satisfies FileWriters

const attachedFiles = inTurn(bringFilesBack, writeAttached)

/** What lies in the work folder of each kind of record, but for what is printed. */
export const fileWriters: FileWriters = {
  ...recordFiles,
  estimates: inTurn(recordFiles.estimates, attachedFiles),
}

/** The same for the queue, where photos let all records go first. */
export const queueWriters: QueueWriters = {
  records: recordFiles,
  hasAttached,
  writeAttached: attachedFiles,
}
