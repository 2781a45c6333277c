import { addAlert } from '../../dialogs/notice'
import { type Attached, findJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { withKeyedLock } from '../../utils/keyedLock'
import { type Attachments, changeRow, changeRows } from './attachments'

function findChosen<Kind extends { id: string }>(kind: Attachments<Kind>, session: number) {
  const job = findJob(session)
  return job && kind.read(job).now?.find(({ file }) => file)
}

async function takeOverNext<Kind extends { id: string }>(kind: Attachments<Kind>, session: number) {
  const row = findChosen(kind, session)
  if (!row?.file) return
  try {
    const fields = await kind.takeOver(row.file)
    changeRow(
      kind,
      session,
      row.id,
      ({ file, ...now }) => ({ ...now, ...fields }) as Attached<Kind>,
    )
  } catch (failure) {
    console.warn('[attachments] a file could not be read', failure)
    changeRows(kind, session, (rows) => rows.filter(({ id }) => id !== row.id))
    addAlert(currentTexts().attachmentUnreadable.replace('{name}', () => kind.nameOf(row) ?? ''))
  }
}

/**
 * Shrinks the chosen photos, or reads the documents, while the user goes on. One at a time: a phone
 * has no memory for more. Whoever needs them all calls it too, and waits.
 */
export async function takeOverFiles<Kind extends { id: string }>(
  kind: Attachments<Kind>,
  session: number,
) {
  while (findChosen(kind, session)) {
    await withKeyedLock('attached files', () => takeOverNext(kind, session))
  }
}
