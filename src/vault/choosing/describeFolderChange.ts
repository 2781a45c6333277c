/*
 * Puts into words what happened to the work folder and what to do next. Only a move needs a look
 * into the folder, for the note about where it went.
 */
import { formatDateTime } from '../../engine/format'
import type { TextTable } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { FolderChange } from '../useWorkFolder'
import { readMovedNote } from './recognizeFolder'

/** Why the work folder rests, and what the user can do about it. */
export async function describeFolderChange(change: FolderChange, t: TextTable) {
  if (change === 'emptied') return { what: t.folderEmptied, hint: t.folderEmptiedHint }
  if (change === 'exchanged') return { what: t.folderExchanged, hint: t.folderExchangedHint }
  // Without a note the new place stays empty.
  const { to = '', by: name, at } = (await readMovedNote()) ?? {}
  // The sentence about who moved it needs both name and time.
  const author = name && at && { name, date: formatDateTime(at) }
  const movedBy = author ? [fillPlaceholders(t.folderMovedBy, author)] : []
  return {
    what: fillPlaceholders(t.folderMoved, { to }),
    hint: [...movedBy, t.folderMovedHint].join(' '),
  }
}
