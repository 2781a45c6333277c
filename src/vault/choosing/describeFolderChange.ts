import { formatDateTime } from '../../engine/format'
import type { TextTable } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { FolderChange } from '../useWorkFolder'
import { readMovedNote } from './recognizeFolder'

/** Why the work folder rests, and what the user can do about it. */
export async function describeFolderChange(change: FolderChange, t: TextTable) {
  if (change === 'emptied') return t.folderEmptied
  if (change === 'exchanged') return t.folderExchanged
  const { to = '', by: name, at } = (await readMovedNote()) ?? {}
  const author = name && at && { name, date: formatDateTime(at) }
  return [
    fillPlaceholders(t.folderMoved, { to }),
    ...(author ? [fillPlaceholders(t.folderMovedBy, author)] : []),
  ].join('\n\n')
}
