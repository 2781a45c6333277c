import { findFolderFailure } from './records/findFolderFailure'
import { useWorkFolder } from './useWorkFolder'
import type { FileOutcome } from './waitingQueue'

/** After a write that did not succeed: whether the folder takes nothing, or only this file fails. */
export async function failedOutcome(): Promise<FileOutcome> {
  const reason = await findFolderFailure()
  if (!reason) return 'failed'
  useWorkFolder.setState({ reason })
  return 'away'
}
