import { findFolderFailure } from './records/findFolderFailure'
import { useWorkFolder } from './useWorkFolder'

/** After something was refused: whether the work folder takes nothing, or only this one file. */
export async function explainFailure() {
  const reason = await findFolderFailure()
  if (!reason) return 'failed'
  useWorkFolder.setState({ reason })
  return 'away'
}
