import { findFolderFailure } from './records/findFolderFailure'
import { useWorkFolder } from './useWorkFolder'
import type { FileOutcome } from './waitingQueue'

/** After something was refused: whether the work folder takes nothing, or only this one file. */
export async function explainFailure(): Promise<FileOutcome> {
  const reason = await findFolderFailure()
  if (!reason) return 'failed'
  useWorkFolder.setState({ reason })
  return 'away'
}
