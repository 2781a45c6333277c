import { addAlert } from '../../dialogs/notice'
import { changeOpenJob, findJob } from '../../state/openJob'
import { errorText } from '../../utils/errorText'
import { applyTurns } from '../attachments/applyTurns'
import { type Attachments, DOCUMENTS, PHOTOS } from '../attachments/attachments'
import { takeOverFiles } from '../attachments/takeOverFiles'
import type { SaveContext } from './saveContext'

type Failure = { names: string[]; reason: unknown }

/** Waits for what is still being shrunk. What is attached meanwhile stays for the next save. */
async function storeRows<Kind extends { id: string }>(
  kind: Attachments<Kind>,
  { id, isRevived, job: { session } }: SaveContext,
): Promise<Failure | undefined> {
  await takeOverFiles(kind, session)
  const job = findJob(session)
  const { now, before } = job ? kind.read(job) : {}
  if (!now || !before) return undefined
  try {
    await kind.store(id, isRevived ? [] : before, now)
    changeOpenJob(session, kind.settle(now))
    return undefined
  } catch (reason) {
    console.warn('[attachments] not stored', reason)
    const changed = now.filter((row) => !before.includes(row))
    return { names: changed.map((row) => kind.nameOf(row) ?? ''), reason }
  }
}

/** The job is stored by now. What the device has no room for stays in the editor, to be saved again. */
export async function storeAttachments(save: SaveContext) {
  await takeOverFiles(PHOTOS, save.job.session)
  await applyTurns(save.job.session)
  const failures = [await storeRows(PHOTOS, save), await storeRows(DOCUMENTS, save)].filter(
    (failure) => failure !== undefined,
  )
  const [first] = failures
  if (!first) return undefined
  const names = failures.flatMap((failure) => failure.names).join(', ')
  const text = save.pricing.texts.savedWithoutFiles.replace('{names}', () => names)
  addAlert(`${text}\n\n${errorText(first.reason)}`)
  return 'stop'
}
